import { findAd } from '@sandbox/ads/ads';
import { daysAgo } from '@sandbox/kit/daysAgo';
import { pdfOf } from '@sandbox/kit/pdfOf';
import { memberUuid } from '@sandbox/members/members';
import { attachmentFiles, attachmentUrl } from './attachmentFiles';
import type { Conversation, Flag, Pair } from './Conversation';
import { conversationIdOf, openConversation, type Posting, postMessage } from './conversations';

/** Written by the first or the second member, so many days ago. */
export type Line = [author: 0 | 1, days: number, text: string, more?: Posting];

export interface ConversationRow {
  /** Accounts, or the vanities of members without one. */
  between: Pair;
  /** A slug. */
  ad?: string;
  title?: string;
  flag?: Flag;
  /** Oldest first. */
  lines: Line[];
  /** How many of the last lines their recipient hasn't read. */
  nbUnread?: number;
  /** Without lines: how many days ago it was opened. */
  opened?: number;
  status?: Conversation['status'];
}

function keysOf({ between, ad }: ConversationRow) {
  const adUuid = ad && findAd(ad)?.uuid;
  if (ad && !adUuid) throw new Error(`"${ad}", the subject of a conversation, is no ad`);
  return { between: between.map(memberUuid) as Pair, adUuid };
}

export function idOfRow(row: ConversationRow) {
  const { between, adUuid } = keysOf(row);
  return conversationIdOf(between, adUuid);
}

/** Each member has read all but the other's messages among the last `nbUnread`. */
export function markRead({ between, messages, cursors }: Conversation, nbUnread = 0) {
  for (const uuid of between) {
    const read = messages.findLast((one, index) => index < messages.length - nbUnread || one.authorUuid === uuid);
    if (read) cursors[uuid] = read.id;
  }
}

/** For a `*.seed.ts` file, inside `amendSeed`. A PDF among the lines gets its file. */
export function seedConversation(row: ConversationRow) {
  const { title, flag, lines, nbUnread, opened = lines[0][1], status = 'active' } = row;
  const keys = keysOf(row);
  const conversation = openConversation({ ...keys, title, flag, at: daysAgo(opened) });
  for (const [author, days, text, more] of lines) {
    const posting = { text, at: daysAgo(days), ...structuredClone(more) };
    const { id, attachment } = postMessage(conversation, keys.between[author], posting);
    if (!attachment?.pdfData) continue;
    attachmentFiles.set(id, { type: attachment.type, content: pdfOf(attachment.pdfData.name) });
    attachment.url = attachmentUrl(id);
  }
  markRead(conversation, nbUnread);
  conversation.status = status;
  return conversation;
}
