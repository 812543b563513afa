import { findAd } from '@sandbox/ads/ads';
import { daysAgo } from '@sandbox/kit/daysAgo';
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

/** One page with one line of plain letters. */
function pdfOf(line: string) {
  const drawing = `BT /F1 24 Tf 72 760 Td (${line}) Tj ET`;
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>',
    `<</Length ${drawing.length}>>\nstream\n${drawing}\nendstream`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>',
  ];
  let body = '%PDF-1.4\n';
  let table = 'xref\n0 6\n0000000000 65535 f \n';
  for (const [index, object] of objects.entries()) {
    table += `${String(body.length).padStart(10, '0')} 00000 n \n`;
    body += `${index + 1} 0 obj\n${object}\nendobj\n`;
  }
  return Buffer.from(`${body}${table}trailer\n<</Size 6/Root 1 0 R>>\nstartxref\n${body.length}\n%%EOF\n`);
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
