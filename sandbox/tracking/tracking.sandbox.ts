/*
 * Keeps the bodies posted to /events in memory, in the order they are read, and lists them through
 * the control route.
 */
import { bodyOf } from '@sandbox/kit/bodyOf';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { seeded } from '@sandbox/kit/seeded';

const events = seeded<object[]>(() => []);

export default sandboxModule(({ site, control }) => {
  site.post('/events', async (c) => {
    events.push(await bodyOf(c));
    return c.body(null, 204);
  });

  control.get('/events', (c) => c.json(events));
});
