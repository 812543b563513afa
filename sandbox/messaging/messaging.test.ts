/*
 * Tests the conversation endpoints as seeded accounts and compares what each of the two members
 * sees afterwards. `as` signs in and gives back a caller bound to that account, `at` turns a seed
 * name into a path, and `idsOf` reduces a page to its ids so that its order can be compared.
 * Several tests write as one member and then read the list again, so their steps depend on their
 * order.
 */
import type { AccountName } from '../accounts';
import { bookings } from '../bookings/bookings';
import { seededBookingUuid } from '../bookings/bookings.seed';
import { testedSandbox } from '../kit/testedSandbox';
import { memberUuid } from '../members/members';
import { contacts } from '../tenancy/rentals';
import { findConversation } from './conversations';
import { seededConversationId } from './conversations.seed';

const { sandbox, call } = testedSandbox();

/**
 * The path is added straight to the collection's address: empty for the list, a query for a page
 * of it, or a slash and an id for one conversation.
 */
async function as(account: AccountName) {
  const token = await sandbox.signIn(account);
  return (path: string, body?: object) => call(`/messaging/public/conversations${path}`, { token, body });
}

const at = (name: Parameters<typeof seededConversationId>[0]) => `/${seededConversationId(name)}`;
const idsOf = ({ data }: { data: { conversations: { id: string }[] } }) => data.conversations.map(({ id }) => id);

// The host gets 404 on a conversation that the member reaches in later rows. In the last row,
// neither of the two participants named is the caller.
test.each<[number, AccountName, string, object?]>([
  [404, 'host', at('unread')],
  [404, 'host', `${at('unread')}/messages`, { text: 'Bonjour' }],
  [403, 'member', `${at('deactivated')}/messages`, { text: 'Bonjour' }],
  [422, 'member', `${at('unread')}/messages`, { text: ' ' }],
  [422, 'member', `${at('unread')}/messages`, { attachment: { type: 'video/mp4' } }],
  [422, 'member', `${at('unread')}/mark_as_read`, { cursorRead: 'local' }],
  [422, 'member', '', { participantIds: [memberUuid('host'), memberUuid('english')] }],
])('%i for %s at %s with %j', async (status, account, path, body = undefined) => {
  expect((await (await as(account))(path, body)).status).toBe(status);
});

test('every booking and contact names a conversation that exists, in the order of time', () => {
  for (const { conversationId } of [...bookings.filter((one) => one.conversationId), ...contacts]) {
    // A booking or contact that names no conversation makes this line throw, which fails the test.
    const times = findConversation(conversationId)!.messages.map(({ createdAt }) => createdAt);
    // The copy matters: `sort` works in place, so without it `times` would be compared with itself
    // and pass in any order.
    expect(times).toEqual([...times].sort());
  }
});

test('a paid request reaches the host in its conversation', async () => {
  await sandbox.control(`bookings/${seededBookingUuid('draft')}/send`, {});
  // Taking the first row also checks that the request has put its conversation at the top.
  const [newest] = (await (await as('host'))('')).data.conversations;
  expect(newest).toMatchObject({
    flags: ['booking_request'],
    unreadMessageCount: 1,
    messages: [{ isSystemMessage: true }],
  });
});

test('a page follows the last one even when that one’s last row has moved up', async () => {
  const member = await as('member');
  const first = await member('');
  const next = `?nextPageToken=${first.data.nextPageToken}`;
  const second = idsOf(await member(next));
  // This moves the first page's last row to the top. If the token were resolved by that row's
  // present place, a page A, B, C with C moved up would be followed by A and B again.
  await member(`/${idsOf(first).at(-1)}/messages`, { text: 'Encore moi.' });
  expect(idsOf(await member(next))).toEqual(second);
  expect(idsOf(await member(''))[0]).toBe(idsOf(first).at(-1));
});

test('a conversation is hidden from one member, until the other writes', async () => {
  const [member, seller] = [await as('member'), await as('seller')];
  const id = seededConversationId('attachments');
  await member(`/${id}/hide`, {});
  expect(idsOf(await member(''))).not.toContain(id);
  expect(idsOf(await seller(''))).toContain(id);
  await seller(`/${id}/messages`, { text: 'À vendredi.' });
  expect(idsOf(await member(''))[0]).toBe(id);
});

test('a message that comes twice is stored once, and its address takes one file', async () => {
  const member = await as('member');
  // Both posts carry the same `localId`, which is what marks the second one as a repeat.
  const message = { localId: 'local', attachment: { type: 'application/pdf', pdfData: { name: 'bail.pdf' } } };
  const post = () => member(`${at('withoutMessages')}/messages`, message);
  const { uploadUrl } = (await post()).data.attachment;
  expect((await post()).data.attachment.uploadUrl).toBe(uploadUrl);

  const put = () => fetch(uploadUrl, { method: 'PUT', headers: { 'content-type': 'application/pdf' }, body: '%PDF' });
  // The two uploads run one after the other, so the first is stored and the second meets a taken
  // address.
  expect([(await put()).status, (await put()).status]).toEqual([200, 409]);
  const { messages } = (await member(at('withoutMessages'))).data;
  expect(messages).toHaveLength(1);
  expect((await call(messages[0].attachment.url)).data).toBe('%PDF');
});

test('an anonymous owner and a deleted message give nothing away', async () => {
  const member = await as('member');
  // The whole answer is searched as text, so a name left in any field fails, in capitals or not.
  expect(JSON.stringify(await member(at('anonymous')))).not.toMatch(/hugo/i);
  expect(JSON.stringify(await member(at('attachments')))).not.toContain('90 €');
});
