/*
 * Lets a caller steer the WebSocket server from outside through control routes that act on two
 * shared stores, `openSockets` and `realtime`. Closing and sending walk the live sockets at once,
 * whereas muting and refusing only set flags.
 */
import type { AccountName } from '../accounts';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { memberOf } from '../members/members';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { sendFrame, sendOn } from '@sandbox/kit/sendFrame';
import { openSockets, realtime } from './realtime';

/** The code of a connection that ended without a closing frame: it can be caused, but not sent. */
const LOST = 1006;

export default sandboxModule(({ control }) => {
  control.get('/socket/connections', (c) => c.json(realtime.connections));

  control.post('/socket/close', async (c) => {
    // A caller may leave `code` out: `JSON.stringify` drops an undefined field, the body arrives
    // as `{}`, and the default 1000 applies.
    const { code = 1000 } = await bodyOf<{ code: number }>(c);
    for (const socket of openSockets.keys()) {
      // `close(1006)` would throw, because ws rejects that reserved code. `terminate()` destroys
      // the connection, and the client then reports 1006 by itself.
      if (code === LOST) socket.terminate();
      else socket.close(code);
    }
    return c.body(null, 204);
  });

  control.post('/socket/mute', async (c) => {
    // A missing `on` counts as true, so `false` has to be sent to lift it.
    realtime.isMuted = (await bodyOf<{ on: boolean }>(c)).on ?? true;
    return c.body(null, 204);
  });

  control.post('/socket/refuse', async (c) => {
    realtime.isRefusing = (await bodyOf<{ on: boolean }>(c)).on ?? true;
    return c.body(null, 204);
  });

  control.post('/socket/send', async (c) => {
    const { frame = '', account } = await bodyOf<{ frame: object | string; account: AccountName }>(c);
    if (account) sendFrame(memberOf(account).uuid, frame);
    else for (const socket of openSockets.keys()) sendOn(socket, frame);
    return c.body(null, 204);
  });
});
