/*
 * Runs sequences of actions through the real messaging reducer and looks at the outcome through
 * its selectors. Most cases concern order: an answer, its echo over the socket, a reload and a
 * list page may come in any succession, and the thread must end up the same. Others check that old
 * messages aren't read or copied, that unchanged rows keep their identity, and that ids which
 * aren't held leave no trace. The builders at the top make wire-side and local records that match
 * one another, so each case is only a list of steps.
 */
import type { Action } from '@reduxjs/toolkit';
import { AskQuestionSlice } from '@/domain/bookings/store/rlx/AskQuestionSlice';
import { realtimeActions as told } from '@/services/realtime/realtimeActions';
import type { Conversation } from '../model/Conversation';
import type { LocalMessage, Message } from '../model/Message';
import { entriesOf } from '../model/Thread';
import type { ListRequest } from './ConversationListSlice';
import { FileViewSelectors, FileViewSlice } from './FileViewSlice';
import { MessagingSelectors as selectors, MessagingSlice } from './MessagingSlice';
import { initialState } from './MessagingState';

const { actions } = MessagingSlice;
const about = { conversationId: 'c' };

/**
 * Counts above 59 run on into the hours, so minute(129) is 02:09. A higher count is always a later
 * date, which keeps long histories in order.
 */
const minute = (count: number) => new Date(Date.UTC(2024, 4, 3, 0, count)).toISOString();

/**
 * The number gives both the id and the date, so m3 is always later than m2.
 */
const stored = (count: number, fields?: Partial<Message>): Message => ({
  ...about,
  id: `m${count}`,
  from: 'you',
  text: '',
  createdAt: minute(count),
  updatedAt: minute(count),
  ...fields,
});
const history = (length: number) => Array.from({ length }, (_, count) => stored(count));

/**
 * Has the date of m1, the message that it becomes once stored, but an id of its own.
 */
const local: LocalMessage = {
  ...about,
  id: 'local',
  from: 'me',
  text: 'Bonjour',
  title: '',
  createdAt: minute(1),
  isReplyExpected: true,
  attachment: { type: 'pdf', mime: 'application/pdf', url: 'file:///bail.pdf', pdfMetadata: { name: 'bail.pdf' } },
};

const conversation = (fields?: Partial<Conversation>): Conversation => ({
  id: 'c',
  title: '',
  isActive: true,
  createdAt: minute(0),
  updatedAt: minute(0),
  correspondant: { uuid: 'you', vanity: 'marc' },
  nbUnreadMessages: 0,
  messages: [stored(0)],
  flags: [],
  ...fields,
});

const fetched = (fields?: Partial<Conversation>) => actions.conversationSuccess({ conversation: conversation(fields) });
/**
 * Without a request this is a plain first page, the kind that drops conversations it doesn't list.
 */
const listed = (list: Partial<Conversation>[], request: ListRequest = {}, nextPageToken?: string) =>
  actions.conversationListSuccess({ conversationList: list.map(conversation), request, nextPageToken });
const pushed = (message: Message, localId?: string) =>
  actions.pushMessage({ message, localId, isOwnMessage: message.from === 'me' });

/**
 * The stored form of the local message. It has no attachment, so a transfer status found beside it
 * can only come from the entry that it replaced.
 */
const mine = stored(1, { from: 'me' });
const send = actions.sendMessage({ ...about, message: local });
const sent = actions.messageSentSuccess({ message: mine, localMessage: local });
const failed = actions.messageSentFailure({ ...about, localMessage: local, error: 'Non' });
/**
 * Carries both ids, because an upload may report before or after its message has been given the
 * service's id.
 */
const upload = { ...about, localId: 'local', messageId: 'm1' };

/**
 * Starts from the initial state, or from the outcome of an earlier run so that a test can go on
 * from there. The item is undefined at runtime when 'c' isn't held, in spite of the assertion.
 */
function after(steps: Action[], from = initialState) {
  const Conversations = steps.reduce(MessagingSlice.reducer, from);
  const root = { Conversations };
  const thread = selectors.messagesById(root, 'c');
  const entries = entriesOf(thread);
  const ids = entries.map(({ item }) => item.id);
  return { ...root, thread, entries, ids, item: selectors.conversationById(root, 'c')! };
}

describe('a message that is sent', () => {
  // In the slow reload, the fetch begins while only m0 and local are held, and m1 is stored before
  // it answers. Being neither in the early copy nor in the answer, m1 is kept. When a reload or
  // the list brings m1 first, local still waits beside it, and the answer has to merge the two.
  test.each<[string, Action[]]>([
    ['its echo comes first', [pushed(mine, 'local'), sent]],
    ['its echo comes last', [sent, pushed(mine, 'local')]],
    ['a reload misses it', [fetched(), sent]],
    ['a slow reload misses it', [actions.requestConversation(about), sent, fetched({ updatedAt: minute(1) })]],
    ['a reload brings it', [fetched({ messages: [stored(0), mine] }), sent]],
    ['the list brings it', [listed([{ messages: [mine] }]), sent]],
    ['it is sent again', [failed, fetched(), send, sent]],
  ])('shows once when %s', (_, steps) => {
    const { ids, entries, item } = after([fetched(), send, ...steps]);
    expect(ids).toEqual(['m0', 'm1']);
    // The transfer status set at sending must pass to the stored message, since the upload goes on
    // after the answer.
    expect(entries[1]).toEqual({
      item: mine,
      statusType: 'RESOLVED',
      attachmentStatus: { transferStatus: 'WAITING_FOR_TRANSFER' },
    });
    expect(item).toMatchObject({ nbUnreadMessages: 0, updatedAt: minute(1) });
  });

  // Without a file the echo alone is enough to mark a message as sent; with one, the entry goes on
  // waiting for the answer.
  const words = { ...local, attachment: undefined };
  const sendWords = actions.sendMessage({ ...about, message: words });
  const wordsFailed = actions.messageSentFailure({ ...about, localMessage: words, error: 'Non' });

  // When the echo comes first, the failure finds no entry under the local id any more and changes
  // nothing. When it comes last, the rejected entry still counts as unsent and is replaced, and
  // the copy that a reload brought is removed.
  test.each<[string, Action[]]>([
    ['before', [pushed(mine, 'local'), wordsFailed]],
    ['after', [wordsFailed, pushed(mine, 'local')]],
    ['and a reload come after', [wordsFailed, fetched({ messages: [stored(0), mine] }), pushed(mine, 'local')]],
  ])('is sent although its answer is lost: its echo comes %s', (_, steps) => {
    const { entries, item } = after([fetched({ expectedReplierId: 'me' }), sendWords, ...steps]);
    // The entry also has an attachmentStatus that is undefined, which toEqual passes over.
    expect(entries.slice(1)).toEqual([{ item: mine, statusType: 'RESOLVED' }]);
    expect(item.nbUnreadMessages).toBe(0);
  });

  test('stays when it fails, through a reload and a list that lacks its conversation, and waits again at a retry', () => {
    // The empty first page would drop 'c', were it not for its unsent message. The reload brings
    // 50 messages, none of which had followed the failed one, so that one goes last, at index 50.
    const { entries, Conversations } = after([fetched(), send, failed, fetched({ messages: history(50) }), listed([])]);
    expect(entries).toHaveLength(51);
    expect(entries[50]).toEqual({ item: local, statusType: 'REJECTED', error: 'Non' });
    // Sending the same id again replaces the rejected entry where it stands, and its error goes
    // with it.
    expect(after([send], Conversations).entries.slice(50)).toEqual([
      { item: local, statusType: 'PENDING', attachmentStatus: { transferStatus: 'WAITING_FOR_TRANSFER' } },
    ]);
  });

  test('keeps its place before what has come since, through a reload', () => {
    const [first, second] = [stored(2), stored(3)];
    // The failed message was followed by m2 before the reload, so it goes back in front of m2, not
    // to the end after m3.
    const steps = [fetched(), send, failed, pushed(first), fetched({ messages: [stored(0), first, second] })];
    expect(after(steps).ids).toEqual(['m0', 'local', 'm2', 'm3']);
  });

  // A second message that expects no reply, so sending it leaves nobody expected to answer.
  const answer = actions.sendMessage({ ...about, message: { ...local, id: 'other', isReplyExpected: false } });
  const answerFailed = actions.messageSentFailure({ ...about, localMessage: answer.payload.message, error: 'Non' });

  // In the fourth row the first sending notes 'me' and the second keeps that note; 'me' returns
  // only when both have failed. In the last row one message has arrived, which clears the note, so
  // the later failure leaves 'you' in place.
  test.each<[Action[], string | undefined]>([
    [[send], 'you'],
    [[answer], undefined],
    [[send, failed], 'me'],
    [[send, answer, answerFailed, failed], 'me'],
    [[answer, send, sent, answerFailed], 'you'],
  ])('decides who is expected to reply, unless nothing arrived (%#)', (steps, expected) => {
    expect(after([fetched({ expectedReplierId: 'me' }), ...steps]).item.expectedReplierId).toBe(expected);
  });

  test('takes its conversation along when it is stored in another', () => {
    // The answer names another conversation than the one written to, so the whole entry moves to
    // the id 'd' and nothing remains under 'c'.
    const elsewhere = actions.messageSentSuccess({ message: { ...mine, conversationId: 'd' }, localMessage: local });
    const state = after([fetched(), send, elsewhere]);
    expect(selectors.conversationList(state).map(({ id }) => id)).toEqual(['d']);
    expect(selectors.lastMessageById(state, 'd')?.id).toBe('m1');
  });

  test('is followed by its upload under either id', () => {
    // The progress comes while the entry is still called local, and the success below once it is
    // m1; both actions carry the same pair of ids.
    const steps = [send, actions.uploadProgress({ ...upload, progress: 10 }), sent];
    const { Conversations, entries } = after([fetched(), ...steps]);
    expect(entries[1].attachmentStatus).toEqual({ transferStatus: 'TRANSFERRING', progress: 10 });
    const { attachmentStatus } = after([actions.uploadSuccess(upload)], Conversations).entries[1];
    // Each report is laid over the one before, so the progress stays when the status changes.
    expect(attachmentStatus).toEqual({ transferStatus: 'SUCCESS', progress: 10 });
  });

  test('stays sent when its file arrives, and when the conversation is loaded again', () => {
    const arrived = { ...mine, attachment: { ...local.attachment!, url: 'https://files.example.com/bail.pdf' } };
    const { entries, Conversations } = after([fetched(), send, sent, actions.updateMessage({ message: arrived })]);
    // The update replaces the entry without its transfer status, as the message now has the file's
    // address, but it must not turn a sent message back into an idle one.
    expect(entries[1]).toEqual({ item: arrived, statusType: 'RESOLVED' });
    const reloaded = after([fetched({ messages: [stored(0), arrived] })], Conversations);
    // m0 has no status because this phone didn't send it; m1 gets its own back from the held
    // thread, as the answer of a fetch says nothing of it.
    expect(reloaded.entries.map(({ statusType }) => statusType)).toEqual([undefined, 'RESOLVED']);
  });

  // The failure is kept only while the reloaded attachment has no url.
  test.each([
    [undefined, 'FAILURE'],
    ['https://files.example.com/bail.pdf', undefined],
  ])('keeps its failed upload through a reload, unless the file arrived all the same (%s)', (url, transferStatus) => {
    const messages = [stored(0), { ...mine, attachment: { ...local.attachment!, url } }];
    const refused = actions.uploadFailure({ ...upload, error: 'Non' });
    const { entries } = after([fetched(), send, sent, refused, fetched({ messages })]);
    expect(entries[1].attachmentStatus?.transferStatus).toBe(transferStatus);
  });
});

describe('a long conversation', () => {
  test('takes in messages and typing without reading or copying its past', () => {
    const read = jest.fn();
    // Any property read on the first 960 messages is counted. The last 40 are left plain, since
    // the recent part of the thread may be searched.
    const watched = history(1000).map((message, count) =>
      count < 960 ? new Proxy(message, { get: (...asked) => (read(), Reflect.get(...asked)) }) : message,
    );
    const before = after([fetched({ messages: watched })]);
    // Loading the conversation has to read every message once, so the count starts afresh after
    // that.
    read.mockClear();

    const late = stored(1001, { from: 'me' });
    // Takes the everyday actions of an open conversation one after another: typing, an arrival, a
    // sending with its answer and upload, marking as read, and a refresh that lists a message
    // already held.
    const Conversations = [
      told.correspondantIsTyping({ id: 'c' }),
      pushed(stored(1000), 'theirs'),
      send,
      actions.messageSentSuccess({ message: late, localMessage: local }),
      actions.uploadProgress({ ...upload, messageId: late.id, progress: 50 }),
      actions.requestMarkConversationAsRead({ id: 'c' }),
      listed([{ messages: [late] }], { isBackgroundRefresh: true }),
    ].reduce(MessagingSlice.reducer, before.Conversations);
    const thread = selectors.messagesById({ Conversations }, 'c');
    // Three entries asked for from the end must come from there without touching the watched ones.
    expect(entriesOf(thread, 3).map(({ item }) => item.id)).toEqual(['m999', 'm1000', 'm1001']);
    expect(read).not.toHaveBeenCalled();
    // The very same object, not an equal one: the older part was neither rebuilt nor copied.
    expect(thread.earlier).toBe(before.thread.earlier);
  });

  test('keeps its end short, its order whole, and its old messages within reach', () => {
    // Far more than the 40 that the recent part may hold, so messages have to move to the older
    // part along the way.
    const arrivals = history(130).map((message) => pushed(message));
    // The failed message is there before all arrivals. After them come a duplicate of m3, an
    // update of m5 and a deletion of m0, all of which concern messages that are no longer recent,
    // and at last the retry.
    const { ids, entries, thread, item } = after([
      fetched({ messages: [] }),
      send,
      failed,
      ...arrivals,
      arrivals[3],
      actions.updateMessage({ message: stored(5, { isDeleted: true }) }),
      told.deleteMessage({ ...about, messageId: 'm0' }),
      send,
    ]);
    expect(thread.latest.length).toBeLessThanOrEqual(40);
    // m0 is gone, and the second m3 has added nothing.
    expect(ids.filter((id) => id !== 'local')).toEqual(arrivals.slice(1).map(({ payload }) => payload.message.id));
    // The retry has found the failed entry despite the 130 arrivals since: there is one, not two.
    expect(entries.filter((entry) => entry.item.id === 'local')).toMatchObject([{ statusType: 'PENDING' }]);
    // With m0 deleted, m5 is the fifth entry, at index 4; the failed message, though older,
    // doesn't stand before it.
    expect(entries[4]).toEqual({ item: stored(5, { isDeleted: true }), statusType: 'IDLE' });
    // The duplicate doesn't count twice, and neither the deletion nor the update lowers the count.
    expect(item).toMatchObject({ nbUnreadMessages: 130, updatedAt: minute(129) });
    // 75 is more than the recent part holds, so this crosses into the older one.
    expect(entriesOf(thread, 75)).toEqual(entries.slice(-75));
  });
});

describe('the list', () => {
  const asked = actions.requestConversationList;
  // A token alone is enough to make a request one for a later page.
  const more = { nextPageToken: 'token' };
  // 'old' shares minute 0 with 'c', so in the orders expected below 'c' precedes it as the one
  // stored first, while 'new' leads by its date.
  const page = [{ id: 'old' }, { id: 'new', updatedAt: minute(9) }];

  // In the fourth row the conversation is fetched while the list is under way, which spares it
  // from the first page. In the last one its entry exists only for a pending fetch and has no
  // item, so it must not appear as a row.
  test.each<[string, Action[], string[]]>([
    ['a first page drops', [fetched(), asked(), listed(page)], ['new', 'old']],
    ['a refresh keeps', [fetched(), listed(page, { isBackgroundRefresh: true })], ['new', 'c', 'old']],
    ['a later page keeps', [fetched(), listed(page, more)], ['new', 'c', 'old']],
    ['a first page keeps, when it was just opened,', [asked(), fetched(), listed(page)], ['new', 'c', 'old']],
    ['no row shows', [actions.requestConversation(about), listed(page)], ['new', 'old']],
  ])('%s a conversation that is not on it', (_, steps, ids) => {
    expect(selectors.conversationList(after(steps)).map(({ id }) => id)).toEqual(ids);
  });

  // A refresh and a later page have separate statuses, yet starting one puts the other back to
  // idle. The last row fails a later page and leaves the first page resolved.
  test.each<[Action[], string, string]>([
    [[asked(more), asked({ isBackgroundRefresh: true })], 'PENDING', 'IDLE'],
    [[asked({ isBackgroundRefresh: true }), asked(more)], 'IDLE', 'PENDING'],
    [[asked(more), actions.conversationListFailure({ error: 'Non', request: more })], 'RESOLVED', 'REJECTED'],
  ])('leaves no cancelled or failed request pending (%#)', (steps, requestStatusType, requestMoreStatusType) => {
    expect(after([listed(page), ...steps]).Conversations).toMatchObject({ requestStatusType, requestMoreStatusType });
  });

  test('goes on where its last page ended, whatever a refresh says', () => {
    // The refresh brings the token 'one' again; going back to it would load the second page twice.
    const steps = [
      listed(page, {}, 'one'),
      listed(page, more, 'two'),
      listed(page, { isBackgroundRefresh: true }, 'one'),
    ];
    expect(selectors.nextPage(after(steps))?.nextPageToken).toBe('two');
  });

  test('redraws only what a refresh has changed', () => {
    // Puts a pending ad request and a typing state on the item, neither of which a list page
    // carries.
    const before = after([
      fetched({ flags: ['a'] }),
      actions.requestFullClassified({ ...about, classifiedUuid: 'ad' }),
      told.correspondantIsTyping({ id: 'c' }),
    ]);
    const list = selectors.conversationList(before);
    // Each refresh builds new objects with equal contents, so identity can only last if the held
    // ones are kept.
    const refreshed = (fields: object) =>
      after([listed([{ flags: ['a'], ...fields }], { isBackgroundRefresh: true })], before.Conversations);

    // Not even the array is new, so a view that compares by reference has no reason to draw again.
    expect(selectors.conversationList(refreshed({}))).toBe(list);
    const { item, thread } = refreshed({ nbUnreadMessages: 1 });
    const fullClassified = { statusType: 'PENDING' };
    expect(item).toMatchObject({ nbUnreadMessages: 1, correspondantIsTyping: true, fullClassified });
    // Although the count has changed the item, its unchanged parts keep their identity.
    expect(item.correspondant).toBe(before.item.correspondant);
    // The listed message m0 is already held, so the thread isn't written.
    expect(thread).toBe(before.thread);
  });
});

test('the unread total is that of the rows, and of what was counted before there were any', () => {
  // A number that no sum of the rows below gives, so it is clear which source the total comes
  // from.
  const counted = actions.setConversationStatus({ statusCounters: { unreadCount: 9 } });
  const total = (...steps: Action[]) => selectors.unreadCount(after(steps));
  const list = listed([{ nbUnreadMessages: 2 }, { id: 'd', nbUnreadMessages: 1 }]);
  expect(total()).toBeUndefined();
  // One opened conversation is not yet the list, so the counter still holds.
  expect(total(counted, fetched({ nbUnreadMessages: 2 }))).toBe(9);
  // Once the list is there, its rows decide: 2 and 1, plus the message that has just come, make 4.
  expect(total(counted, list, pushed(stored(1)))).toBe(4);
  expect(total(list, actions.requestMarkConversationAsRead({ id: 'c' }))).toBe(1);
});

test('a message that comes while the conversation is being marked as read stays counted', () => {
  // Marking sets 3 to 0, the other's message makes it 1, and the member's own adds nothing. The 0
  // in the answer must not wipe out that 1.
  const { item } = after([
    fetched({ nbUnreadMessages: 3 }),
    actions.requestMarkConversationAsRead({ id: 'c' }),
    pushed(stored(1)),
    pushed(stored(2, { from: 'me' })),
    actions.markConversationAsReadSuccess({ id: 'c', nbUnreadMessages: 0 }),
  ]);
  expect(item.nbUnreadMessages).toBe(1);
});

test('an answered question drops its flag alone', () => {
  const answered = AskQuestionSlice.actions.markQuestionAsAnswered({ ...about, questionId: 'q' });
  expect(after([fetched({ flags: ['vacation_question', 'other'] }), answered]).item.flags).toEqual(['other']);
});

// The last two are names that plain objects inherit, so a careless lookup would find something
// there and write to it.
test.each(['c', '__proto__', 'constructor'])('nothing is written of "%s", which is not held', (id) => {
  const conversationId = id;
  const { Conversations } = after([
    pushed(stored(1, { conversationId })),
    actions.sendMessage({ conversationId, message: local }),
    actions.uploadSuccess({ ...upload, conversationId }),
    actions.requestMarkConversationAsRead({ id }),
    actions.fullClassifiedSuccess({ conversationId, classified: {} }),
    told.correspondantIsTyping({ id }),
    told.updateFlags({ conversationId, flags: [] }),
    told.deleteConversation({ conversationId }),
  ]);
  // The same object as at the start: not one of the actions has left an empty entry or caused a
  // new state.
  expect(Conversations).toBe(initialState);
});

test('each file is viewed under its own address', () => {
  const { viewFile, viewFileFailure } = FileViewSlice.actions;
  // The failure of 'a' comes while 'b' is still pending, which shows that it touches only its own
  // entry.
  const steps = [viewFile({ url: 'a' }), viewFile({ url: 'b' }), viewFileFailure({ url: 'a', error: 'Non' })];
  const state = { FileViewSlice: steps.reduce(FileViewSlice.reducer, FileViewSlice.getInitialState()) };
  // 'constructor' was never viewed, and must not be answered with what plain objects inherit under
  // that name.
  const statuses = ['a', 'b', 'constructor'].map((url) => FileViewSelectors.viewFileStatus(state, url));
  expect(statuses).toEqual(['REJECTED', 'PENDING', undefined]);
  expect(FileViewSelectors.viewFileError(state, 'a')).toBe('Non');
});
