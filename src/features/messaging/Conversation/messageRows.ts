import { isSameDay } from 'date-fns/isSameDay';
import type { MessageStateType } from '@/domain/messaging/model/MessageStateType';
import { entriesOf, findNewest, type Thread } from '@/domain/messaging/model/Thread';
import type { MessageStatusType } from '../messages/MessageItem';

export interface MessageRow {
  entry: MessageStateType;
  /** Its day is written above it. */
  opensDay: boolean;
  /** The unread messages begin with it. */
  opensUnread: boolean;
  isOldest: boolean;
  messageStatus?: MessageStatusType;
  hasError: boolean;
}

interface Reading {
  memberId?: string;
  correspondantId?: string;
  nbUnreadMessages: number;
  /** The last message that the correspondent has read. */
  cursorRead?: string;
}

const timeOf = ({ item }: MessageStateType) => Date.parse(item.createdAt);

function unreadSince(thread: Thread, { correspondantId, nbUnreadMessages }: Reading) {
  let left = nbUnreadMessages;
  const first = left > 0 && findNewest(thread, ({ item }) => item.from === correspondantId && --left === 0);
  return first ? timeOf(first) : Infinity;
}

/** The last `count` messages, newest first. */
export function messageRows(thread: Thread, count: number, reading: Reading): MessageRow[] {
  const { memberId, correspondantId, cursorRead } = reading;
  const since = unreadSince(thread, reading);
  const isNew = (entry?: MessageStateType) => !!entry && timeOf(entry) >= since;
  const lastSent = thread.latest.findLast(
    ({ item, statusType }) => statusType === 'RESOLVED' && item.from === memberId,
  );

  function statusOf(entry: MessageStateType) {
    if (entry.statusType === 'PENDING') return 'SENDING';
    if (entry.item.id === cursorRead) return 'READ';
    return entry === lastSent ? 'SENT' : undefined;
  }

  // One more than is drawn: what stands above a message depends on the one before it.
  const entries = entriesOf(thread, count + 1).reverse();
  return entries.slice(0, count).map((entry, index) => {
    const older = entries.at(index + 1);
    const isOwn = entry.item.from !== correspondantId;
    return {
      entry,
      opensDay: !older || !isSameDay(timeOf(entry), timeOf(older)),
      opensUnread: isNew(entry) && !isNew(older),
      isOldest: !older,
      messageStatus: isOwn ? statusOf(entry) : undefined,
      hasError: isOwn && entry.statusType === 'REJECTED',
    };
  });
}
