/*
 * Exercises the realtime endpoint as a client would, with real ws sockets against a running
 * sandbox. Each test signs in for a token, connects with it, steers the server through
 * `sandbox.socket` and awaits the frame or close event that should follow. Listeners have to be
 * attached before an event can arrive, since `once` misses what was emitted earlier.
 */
import { once } from 'node:events';
import { WebSocket } from 'ws';
import { testedSandbox } from '@sandbox/kit/testedSandbox';

const { sandbox } = testedSandbox();

const PING = '{"eventType": "PING"}';

async function connect(protocols: string[], headers = {}) {
  const socket = new WebSocket(`${sandbox.origin.replace('http', 'ws')}/messaging/realtime/`, protocols, { headers });
  // `once` rejects if an `error` event comes first. A refused handshake surfaces that way, with
  // the HTTP status in its message, which is what the `toThrow('401')` check reads.
  await once(socket, 'open');
  return socket;
}

const nextFrame = async (socket: WebSocket) => String((await once(socket, 'message'))[0]);

test('the token is the selected subprotocol, and a ping is answered even after garbage', async () => {
  const token = await sandbox.signIn('member');
  const socket = await connect([token]);
  socket.send('not JSON');
  socket.send(PING);
  expect(await nextFrame(socket)).toBe('{"type":"PONG"}');
  expect(socket.protocol).toBe(token);
  expect(await sandbox.socket.connections()).toMatchObject([{ state: 'open', token, received: ['not JSON', PING] }]);
});

test('a header does as well, an unknown token does not, and nothing does while it refuses', async () => {
  const token = await sandbox.signIn('member');
  await expect(connect(['unknown'])).rejects.toThrow('401');
  await sandbox.socket.refuse();
  await expect(connect([token])).rejects.toThrow('503');
  await sandbox.socket.refuse(false);
  await connect([], { 'x-session-token': token });
  // Refused attempts are recorded too: first the unknown token, then the good token during the
  // refusal, then the header.
  expect((await sandbox.socket.connections()).map(({ state }) => state)).toEqual(['refused', 'refused', 'open']);
});

test('a frame goes to one account or to all', async () => {
  const sockets = [await connect([await sandbox.signIn('member')]), await connect([await sandbox.signIn('host')])];
  // Listening starts before either send. The member's first frame being 'to all' shows that the
  // one addressed to the host went past it.
  const firstFrames = Promise.all(sockets.map(nextFrame));
  await sandbox.socket.send({ type: 'CURSOR_READ' }, 'host');
  await sandbox.socket.send('to all');
  expect(await firstFrames).toEqual(['to all', '{"type":"CURSOR_READ"}']);
});

test('a muted server hears a ping and does not answer', async () => {
  const socket = await connect([await sandbox.signIn('member')]);
  const firstFrame = nextFrame(socket);
  await sandbox.socket.mute();
  socket.send(PING);
  // Polls until the server has recorded the ping. Unmuting sooner could let a PONG through as the
  // first frame.
  while ((await sandbox.socket.connections())[0].received.length === 0);
  await sandbox.socket.mute(false);
  await sandbox.socket.send('back');
  expect(await firstFrame).toBe('back');
});

test.each([
  ['a close', () => sandbox.socket.close(), 1000],
  ['a cut', () => sandbox.socket.close(1006), 1006],
  ['a reset', () => sandbox.reset(), 1006],
])('%s ends the connection', async (_case, end, code) => {
  // `once` is called here but not awaited, so the listener is in place before `end` runs.
  const closed = once(await connect([await sandbox.signIn('member')]), 'close');
  await end();
  expect((await closed)[0]).toBe(code);
});
