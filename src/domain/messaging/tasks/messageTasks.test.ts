import { waitFor } from '@testing-library/react-native';
import { logger } from '@/core/logger';
import { readFileBytes } from '@/platform/files/readFileBytes';
import { init } from '@/services/realtime/init';
import { RealtimeMessagingService } from '@/services/realtime/RealtimeMessagingService';
import { memberUuid } from '@sandbox/members/members';
import { seededConversationId } from '@sandbox/messaging/conversations.seed';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import type { LocalMessage, MessageAttachment } from '../model/Message';
import { entriesOf } from '../model/Thread';
import { MessagingSelectors as selectors, MessagingSlice } from '../store/MessagingSlice';

jest.mock('@/platform/files/readFileBytes', () => ({ readFileBytes: jest.fn(async () => new ArrayBuffer(3000)) }));
Object.assign(globalThis, { WebSocket: require('../../../../node_modules/ws/index.js') });

const sandbox = withSandbox();
const { actions } = MessagingSlice;
const conversationId = seededConversationId('withoutMessages');

const imageData = { width: 4, height: 3, blurHash: 'L0' };
const picture: MessageAttachment = {
  type: 'image',
  mime: 'image/jpeg',
  url: 'file:///a.jpg',
  imageMetadata: imageData,
};
const pdf: MessageAttachment = {
  type: 'pdf',
  mime: 'application/pdf',
  url: 'file:///b.pdf',
  pdfMetadata: { name: 'b.pdf' },
};

const sending = (id: string, fields?: Partial<LocalMessage>) =>
  actions.sendMessage({
    conversationId,
    message: {
      id,
      conversationId,
      from: memberUuid('member'),
      text: 'Bonjour',
      title: '',
      isReplyExpected: false,
      createdAt: new Date().toISOString(),
      ...fields,
    },
  });

async function connected() {
  const app = await signedInStore(sandbox);
  init();
  await waitFor(async () => expect(await sandbox.socket.connections()).toMatchObject([{ state: 'open' }]));
  await app.run(actions.requestConversation({ conversationId }), actions.fullClassifiedSuccess);
  return { ...app, entries: () => entriesOf(selectors.messagesById(app.store.getState(), conversationId)) };
}

afterEach(() => RealtimeMessagingService.destroy());

test('a message that failed is sent again, shows once despite its echo, and gets its answer', async () => {
  const { store, run, until, entries, toasts } = await connected();
  const item = () => selectors.conversationById(store.getState(), conversationId)!;
  const send = sending('local', { isReplyExpected: true });
  await sandbox.fault({ path: '/messages', abort: true, times: 1 });
  await run(send, actions.messageSentFailure);
  expect([entries()[0].statusType, toasts()]).toEqual(['REJECTED', []]);

  await run(send, actions.messageSentSuccess);
  const bodies = (await sandbox.requests('/messages')).map(({ body }) => body);
  expect(bodies).toEqual(Array(2).fill({ text: 'Bonjour', replyExpected: true, localId: 'local' }));
  expect(item().expectedReplierId).toBe(memberUuid('english'));

  await sandbox.control('messages', { account: 'english', conversationId, text: 'Hello' });
  await until(() => !item().expectedReplierId);
  expect(entries().map((entry) => entry.item.text)).toEqual(['Bonjour', 'Hello']);
  expect(item().nbUnreadMessages).toBe(1);
});

test('a stranger’s first messages bring their conversation', async () => {
  const { until, store } = await connected();
  const post = () => sandbox.control<{ conversationId: string }>('messages', { account: 'empty', to: 'member' });
  const [{ conversationId: id }] = await Promise.all([post(), post(), post()]);
  await until((state) => selectors.conversationById(state, id)?.nbUnreadMessages === 3);
  expect(entriesOf(selectors.messagesById(store.getState(), id))).toHaveLength(3);
});

test('a message counts at once, though the inbox has never been opened', async () => {
  const { store, until } = await connected();
  const count = () => selectors.unreadCount(store.getState()) ?? 0;
  await sandbox.control('messages', { account: 'empty', to: 'member' });
  await until(() => count() > 0);
  const before = count();
  await sandbox.control('messages', { account: 'english', conversationId });
  await until(() => count() === before + 1);
});

test.each([
  [picture, { type: 'image/jpeg', imageData }],
  [pdf, { type: 'application/pdf', pdfData: { name: 'b.pdf' } }],
])('a file goes up after its message, without the session (%#)', async (attachment, announced) => {
  const { store, until, entries } = await connected();
  store.dispatch(sending('local', { text: '', attachment }));
  await until(() => entries()[0].item.attachment?.url?.startsWith(sandbox.origin));
  expect(entries()[0].statusType).toBe('RESOLVED');

  expect(readFileBytes).toHaveBeenLastCalledWith(attachment.url);
  const [{ body }] = await sandbox.requests('/messages');
  expect(body).toEqual({ text: '', replyExpected: false, localId: 'local', attachment: announced });
  const [put] = await sandbox.requests('/attachments/');
  expect(put).toMatchObject({ method: 'PUT', body: { type: attachment.mime, size: 3000 } });
  expect(put.headers).not.toHaveProperty('x-session-token');
});

test.each([
  [
    'refused',
    () => sandbox.fault({ path: '/attachments/', status: 413 }),
    'Une erreur serveur est survenue\u00a0: code 413',
  ],
  [
    'unreadable',
    () => jest.mocked(readFileBytes).mockRejectedValueOnce(new Error('ENOENT')),
    'Une erreur inconnue est survenue…',
  ],
])('a file that is %s leaves its message sent, and is told once', async (_, arrange, error) => {
  jest.spyOn(logger, 'error').mockImplementation(() => {});
  const { run, entries, toasts } = await connected();
  await arrange();
  await run(sending('local', { attachment: pdf }), actions.uploadFailure);
  expect(entries()).toMatchObject([{ statusType: 'RESOLVED', attachmentStatus: { transferStatus: 'FAILURE', error } }]);
  expect(toasts()).toEqual([error]);
});
