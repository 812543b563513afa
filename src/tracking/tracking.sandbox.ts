/*
 * Plays the events endpoint: keeps each posted body in arrival order, and lists them through the
 * control route for tests.
 */
import { bodyOf } from '@sandbox/bodyOf';
import { sandboxModule } from '@sandbox/sandboxModule';
import { seeded } from '@sandbox/seeded';

const events = seeded<object[]>(() => []);

export default sandboxModule(({ site, control }) => {
  site.post('/events', async (c) => {
    events.push(await bodyOf(c));
    return c.body(null, 204);
  });

  control.get('/events', (c) => c.json(events));
});
