/*
 * Checks how a thread becomes the rows on screen: day headings, the start of the unread messages,
 * and the delivery line under the member's own messages. Short tuples describe a thread from
 * oldest to newest, and a helper turns them into entries. Rows come back newest first, so the
 * tests reverse them to line up with their input.
 */
import type { StatusType } from '@/core/StatusType';
import type { AttachmentStatus } from '@/domain/messaging/model/MessageStateType';
import { appendEntries, EMPTY_THREAD } from '@/domain/messaging/model/Thread';
import { messageRows } from './messageRows';

type Line = [from: 'me' | 'her', day: number, statusType?: StatusType];

function rowsOf(lines: Line[], reading: object = {}, count = 50) {
  // The index serves as both id and minute, which keeps the messages in order and lets a read
  // cursor of '1' name the second line.
  const entries = lines.map(([from, day, statusType], index) => {
    // Late in the evening, when it is the next day in Greenwich already.
    const createdAt = new Date(2024, 4, day, index % 2 && day > 8 ? 23 : 12, index).toISOString();
    const item = { id: `${index}`, conversationId: 'c', from, text: '', createdAt, updatedAt: createdAt };
    return { item, statusType };
  });
  // The extra reading state is spread last in the call below, so a test overrides only the fields
  // it is about.
  const who = { memberId: 'me', correspondantId: 'her', nbUnreadMessages: 0 };
  return messageRows(appendEntries(EMPTY_THREAD, entries), count, { ...who, ...reading }).reverse();
}

// prettier-ignore
test.each<[string, Line[], number, string[]]>([
  ['each day is written once', [['her', 1], ['me', 1], ['her', 2], ['me', 3]], 0, ['day', '', 'day', 'day']],
  ['a day is the phone’s', [['her', 9], ['me', 9]], 0, ['day', '']],
  ['unread messages split a day', [['her', 1], ['her', 1], ['me', 1], ['her', 1]], 2, ['day', 'new', '', '']],
  ['the tag is not repeated on later days', [['me', 1], ['her', 2], ['her', 3]], 2, ['day', 'day new', 'day']],
  ['a count above what is held marks nothing', [['her', 1], ['me', 1]], 2, ['day', '']],
])('%s', (_, lines, nbUnreadMessages, above) => {
  // In the split day, the two unread are counted back over her messages only: the fourth line,
  // then the second, passing over the member's own third line. The tag therefore lands on the
  // second. When two are unread but only one of hers is held, the count never reaches zero and
  // nothing is tagged.
  const rows = rowsOf(lines, { nbUnreadMessages });
  expect(rows.map((row) => [row.opensDay && 'day', row.opensUnread && 'new'].filter(Boolean).join(' '))).toEqual(above);
});

test('the edge of the window opens neither a day nor the unread messages', () => {
  // With 54 of 55 unread, the unread part begins at index 1. The window of ten starts at index 45,
  // whose predecessor, 44, is of the same day and also unread, so neither heading belongs there.
  const rows = rowsOf(Array<Line>(55).fill(['her', 1]), { nbUnreadMessages: 54 }, 10);
  expect(rows).toHaveLength(10);
  expect(rows[0]).toMatchObject({ opensDay: false, opensUnread: false, isOldest: false });
});

// prettier-ignore
test.each<[Line[], string, (string | undefined)[]]>([
  [[['me', 1, 'RESOLVED'], ['me', 1, 'RESOLVED'], ['me', 1, 'RESOLVED']], '0', ['READ', undefined, 'SENT']],
  [[['me', 1, 'RESOLVED'], ['me', 1, 'PENDING'], ['me', 1, 'PENDING']], '', ['SENT', 'SENDING', 'SENDING']],
  [[['me', 1], ['her', 1], ['me', 1, 'REJECTED']], '1', [undefined, undefined, 'failed']],
  [[['me', 1, 'RESOLVED'], ['me', 1, 'RESOLVED']], '1', [undefined, 'READ']],
  [[['me', 1, 'RESOLVED'], ['her', 1], ['her', 1]], '1', ['READ', undefined, undefined]],
  [[['me', 1, 'RESOLVED'], ['me', 1]], '1', [undefined, 'READ']],
])('delivery lines of %j, read up to "%s"', (lines, cursorRead, expected) => {
  // With three sent messages and the cursor on '0', the first is READ, the last is SENT and the
  // middle one has no line. When the cursor stands on her reply, READ goes to the member's last
  // sent message before it, since her own rows carry no status.
  expect(rowsOf(lines, { cursorRead }).map((row) => (row.hasError ? 'failed' : row.messageStatus))).toEqual(expected);
});

test.each<[string, AttachmentStatus['transferStatus'] | undefined, string | undefined, string[]]>([
  ['waits', 'WAITING_FOR_TRANSFER', undefined, ['SENT', 'SENDING']],
  ['is on its way', 'TRANSFERRING', undefined, ['SENT', 'SENDING']],
  ['has arrived', 'SUCCESS', undefined, ['', 'SENT']],
  ['has arrived, says the service', undefined, 'https://files.example.com/a.pdf', ['', 'SENT']],
  ['has failed', 'FAILURE', undefined, ['SENT', '']],
])('a message whose file %s', (_, transferStatus, url, expected) => {
  // Both messages are RESOLVED, so only the state of the file can make their lines differ.
  const [text, file] = ['text', 'file'].map((id) => {
    const item = { id, conversationId: 'c', from: 'me', text: '', createdAt: '2024-05-03', updatedAt: '' };
    return { item, statusType: 'RESOLVED' as const };
  });
  const attachment = { type: 'pdf' as const, mime: 'application/pdf', url, pdfMetadata: { name: 'a.pdf' } };
  const attachmentStatus = transferStatus && { transferStatus };
  const thread = appendEntries(EMPTY_THREAD, [text, { ...file, item: { ...file.item, attachment }, attachmentStatus }]);
  // A file that is waiting or failed does not count as sent, so SENT stays on the text before it.
  // Once the file has arrived, SENT moves to the file's message and the text loses its line.
  const rows = messageRows(thread, 9, { memberId: 'me', nbUnreadMessages: 0, cursorRead: '' }).reverse();
  expect(rows.map(({ messageStatus = '' }) => messageStatus)).toEqual(expected);
});
