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

interface ReadState {
  memberId?: string;
  correspondantId?: string;
  nbUnreadMessages: number;
  /** The last message that the correspondent has read. */
  cursorRead?: string;
}

const timeOf = ({ item }: MessageStateType) => Date.parse(item.createdAt);

/** A message goes before its file, and has that one's address once it has reached the service. */
const hasFile = ({ item: { attachment }, attachmentStatus }: MessageStateType) =>
  !attachment || !!attachment.url || attachmentStatus?.transferStatus === 'SUCCESS';

const isUploading = ({ attachmentStatus }: MessageStateType) =>
  attachmentStatus?.transferStatus === 'WAITING_FOR_TRANSFER' || attachmentStatus?.transferStatus === 'TRANSFERRING';

function unreadSince(thread: Thread, { correspondantId, nbUnreadMessages }: ReadState) {
  let left = nbUnreadMessages;
  const first = left > 0 && findNewest(thread, ({ item }) => item.from === correspondantId && --left === 0);
  return first ? timeOf(first) : Infinity;
}

/** The last `count` messages, newest first. */
export function messageRows(thread: Thread, count: number, readState: ReadState): MessageRow[] {
  const { memberId, correspondantId, cursorRead } = readState;
  const unreadTime = unreadSince(thread, readState);
  const isNew = (entry?: MessageStateType) => !!entry && timeOf(entry) >= unreadTime;
  const lastSent = thread.latest.findLastIndex(
    (entry) => entry.statusType === 'RESOLVED' && entry.item.from === memberId && hasFile(entry),
  );
  const lastRead = thread.latest.findLastIndex(({ item }) => item.id === cursorRead);

  function statusOf(entry: MessageStateType) {
    if (entry.statusType === 'PENDING') return 'SENDING';
    if (!hasFile(entry)) return isUploading(entry) ? 'SENDING' : undefined;
    if (entry.item.id === cursorRead) return 'READ';
    if (entry !== thread.latest[lastSent]) return undefined;
    if (lastRead < lastSent) return 'SENT';
    // An answer takes the cursor along, past what it answers. A later message of the member's own has the line itself.
    return thread.latest[lastRead].item.from === correspondantId ? 'READ' : undefined;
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
