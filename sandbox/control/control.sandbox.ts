/*
 * Gives tests their own routes to reset the state, order faults and read back what was recorded.
 */
import { bodyOf } from '@sandbox/kit/bodyOf';
import { problem } from '@sandbox/kit/problem';
import { openSockets } from '../realtime/realtime';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { restoreSeeds } from '@sandbox/kit/seeded';
import { mails } from '@sandbox/kit/sendMail';
import { dropHeldRequests, type Fault, faults } from './faults';
import { journal } from './journal';
import { untilAllAnswered } from './underway';
import { unserved } from './unserved';

export default sandboxModule(({ control }) => {
  control.post('/reset', async (c) => {
    for (const socket of openSockets.keys()) socket.terminate();
    // What a test left behind, such as an event of its last page, must not write into the next test's state.
    dropHeldRequests();
    // Requests under way may still write, so the seeds are restored after the last one ends. The
    // control routes are not counted, or the reset would wait for itself.
    await untilAllAnswered();
    restoreSeeds();
    return c.body(null, 204);
  });

  control.post('/faults', async (c) => {
    const { path, ...fault } = await bodyOf<Fault>(c);
    if (typeof path !== 'string') throw problem(400, 'A fault needs a path.');
    faults.push({ path, ...fault });
    return c.body(null, 204);
  });

  // Without a path the filter is an empty text, which every path includes, so the whole journal is
  // returned.
  control.get('/requests', (c) => c.json(journal.filter(({ path }) => path.includes(c.req.query('path') ?? ''))));

  // A Set would turn into an empty object in JSON, hence the copy into a list.
  control.get('/unserved', (c) => c.json([...unserved]));

  control.get('/mails', (c) => c.json(mails));
});
