import { setTimeout as sleep } from 'node:timers/promises';
import { logger } from '@/core/logger';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { openSocket } from '@/platform/network/openSocket';
import { withSandbox } from '@sandbox/withSandbox';
import { startStore } from '@test/startStore';
import { init } from './init';
import { realtimeActions as told } from './realtimeActions';
import { RealtimeMessagingService } from './RealtimeMessagingService';
import { socketUrlOf } from './socketUrlOf';

jest.mock('@/platform/network/openSocket', () => ({
  openSocket: jest.fn(jest.requireActual('@/platform/network/openSocket').openSocket),
}));

// Real sockets under a clock that the tests move.
Object.assign(globalThis, { WebSocket: require('../../../node_modules/ws/index.js') });
const sandbox = withSandbox();
const { setSessionToken, updateProfile, logoutRequest } = CurrentUserSlice.actions;

let app: ReturnType<typeof startStore>;
let token: string;
beforeEach(async () => {
  // A message has its conversation fetched, which is not this socket's affair.
  app = startStore({ sandbox, clients: { messaging: { get: () => new Promise(() => {}) } } });
  token = await sandbox.signIn('member');
  app.store.dispatch(updateProfile({ uuid: 'me' }));
  app.store.dispatch(setSessionToken({ sessionToken: token }));
  jest.clearAllMocks();
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
});
afterEach(() => {
  RealtimeMessagingService.destroy();
  jest.useRealTimers();
});

const attempts = () => jest.mocked(openSocket).mock.results.map(({ value }) => value as WebSocket);
const next = (event: string) =>
  new Promise((resolve) => attempts().at(-1)!.addEventListener(event, resolve, { once: true }));
const heard = () => app.actions.filter(({ type }) => type.startsWith('realtime/'));

async function connect() {
  init();
  await next('open');
}

async function receive(frame: object | string) {
  await Promise.all([next('message'), sandbox.socket.send(frame)]);
}

function expectAttemptAfter(wait: number) {
  const before = attempts().length;
  jest.advanceTimersByTime(wait - 1);
  expect(attempts()).toHaveLength(before);
  jest.advanceTimersByTime(1);
  expect(attempts()).toHaveLength(before + 1);
}

test('answered pings keep one connection alive, which also carries typing', async () => {
  init();
  RealtimeMessagingService.getInstance().sendUserTyping('dropped before the opening');
  await next('open');
  RealtimeMessagingService.getInstance().sendUserTyping('c');
  for (let pings = 0; pings < 2; pings++) {
    jest.advanceTimersByTime(30_000);
    await next('message');
  }
  jest.advanceTimersByTime(29_999);

  const ping = '{"eventType": "PING"}';
  const typing = '{"eventType":"IN_USER_TYPING","typing":{"conversationId":"c"}}';
  expect(await sandbox.socket.connections()).toMatchObject([{ state: 'open', token, received: [typing, ping, ping] }]);
  expect(() => new RealtimeMessagingService()).toThrow('is a singleton');
});

test('it closes 5 s after an unanswered ping, and comes back without waiting for the server’s farewell', async () => {
  await connect();
  await sandbox.socket.mute();
  jest.advanceTimersByTime(34_999);
  expect(attempts()[0].readyState).toBe(WebSocket.OPEN);
  jest.advanceTimersByTime(1);
  expect(attempts()[0].readyState).toBe(WebSocket.CLOSING);
  expectAttemptAfter(1000);

  expect(heard()).toEqual([]);
  await next('open');
  expect(heard()).toEqual([told.reconnected()]);
  while ((await sandbox.socket.connections())[0].state !== 'closed') await sleep(10);
  jest.advanceTimersByTime(29_000);
  expect(attempts()).toHaveLength(2);
});

test('the waits double up to a minute, each try reads the token, and an opening starts them again', async () => {
  app.store.dispatch(setSessionToken({}));
  init();
  for (const seconds of [1, 2, 4, 8, 16, 32, 60]) {
    await next('close');
    expectAttemptAfter(seconds * 1000);
  }
  await next('close');
  app.store.dispatch(setSessionToken({ sessionToken: token }));
  expectAttemptAfter(60_000);
  await next('open');

  await Promise.all([next('close'), sandbox.socket.close()]);
  expectAttemptAfter(1000);
});

test('a service that drops its sockets at once is asked ever more rarely, until one has held', async () => {
  await connect();
  const isDropped = () => Promise.all([next('close'), sandbox.socket.close()]);
  for (const seconds of [1, 2, 4, 8]) {
    await isDropped();
    expectAttemptAfter(seconds * 1000);
    await next('open');
  }
  expect(heard()).toHaveLength(4);

  // It holds until a tunnel, and again after it.
  jest.advanceTimersByTime(10_000);
  await sandbox.socket.refuse();
  await isDropped();
  for (const seconds of [1, 2, 4]) {
    expectAttemptAfter(seconds * 1000);
    await next('close');
  }
  await sandbox.socket.refuse(false);
  expectAttemptAfter(8000);
  await next('open');
  await isDropped();
  expectAttemptAfter(1000);
});

test.each([
  ['while it is open', async () => {}],
  ['during a wait', () => Promise.all([next('close'), sandbox.socket.close(1006)])],
])('a logout %s leaves nothing open', async (_, before) => {
  await connect();
  await before();
  app.store.dispatch(logoutRequest({ logoutAPI: false }));
  while ((await sandbox.socket.connections())[0].state !== 'closed') await sleep(10);
  await jest.advanceTimersByTimeAsync(120_000);
  expect(attempts()).toHaveLength(1);
});

test('events reach the store once, and malformed frames only the log', async () => {
  const logged = jest.spyOn(logger, 'warn');
  await connect();
  init();
  const conversationId = 'c';
  const message = { id: 'm', conversationId, authorUserId: 'me', localId: 'l' };
  const conversation = { id: conversationId, flags: ['f'], expectedReplier: 'me' };
  const ofMessage = (changeType: string) => ({ type: 'MESSAGE_CHANGED', messageChange: { changeType, message } });
  const ofConversation = (changeType: string) => ({
    type: 'CONVERSATION_CHANGED',
    conversationChange: { changeType, conversation },
  });
  const readBy = (userId: string) => ({ type: 'CURSOR_READ', cursorRead: { conversationId, userId, messageId: 'm' } });

  const malformed = [
    '{private',
    'null',
    { type: 'constructor' },
    { type: 'CURSOR_READ' },
    { type: 'MESSAGE_CHANGED', messageChange: {} },
  ];
  const cases: [object, object?][] = [
    [ofMessage('added'), told.messageAdded({ message, localId: 'l', isOwnMessage: true })],
    [ofMessage('updated'), told.messageUpdated({ message, localId: 'l' })],
    [ofMessage('deleted'), told.deleteMessage({ conversationId, messageId: 'm' })],
    [ofMessage('pinned')],
    [ofConversation('conversation_deleted'), told.deleteConversation({ conversationId })],
    [ofConversation('flags_updated'), told.updateFlags({ conversationId, flags: ['f'] })],
    [
      ofConversation('expected_replier_updated'),
      told.updateExpectedReplier({ conversationId, expectedReplierId: 'me' }),
    ],
    [readBy('other'), told.updateCursorRead({ conversationId, messageId: 'm' })],
    [readBy('me')],
    [{ type: 'PONG' }],
  ];
  for (const frame of [...malformed, ...cases.map(([one]) => one)]) await receive(frame);

  expect(heard()).toEqual(cases.flatMap(([, action]) => action ?? []));
  expect(logged).toHaveBeenCalledTimes(malformed.length);
  expect(JSON.stringify(logged.mock.calls)).not.toContain('private');
});

test('a stream of typing is one start, and one stop 3 s after its end', async () => {
  await connect();
  const typing = (userId: string) => receive({ type: 'OUT_USER_TYPING', typing: { conversationId: 'c', userId } });
  const [started, stopped] = [told.correspondantIsTyping({ id: 'c' }), told.correspondantStoppedTyping({ id: 'c' })];
  await typing('other');
  jest.advanceTimersByTime(2000);
  await typing('other');
  jest.advanceTimersByTime(2999);
  await typing('me');
  expect(heard()).toEqual([started]);

  jest.advanceTimersByTime(1);
  await typing('other');
  expect(heard()).toEqual([started, stopped, started]);
});

test.each([
  ['https://services.example.com/any/path', 'wss://services.example.com'],
  ['http://services.example.com:8080', 'wss://services.example.com:8080'],
  ['http://127.0.0.1.example.com', 'wss://127.0.0.1.example.com'],
  ['http://localhost:4010', 'ws://localhost:4010'],
])('the socket of %s is on %s', (url, origin) => {
  expect(socketUrlOf(url)).toBe(`${origin}/messaging/realtime/`);
});
