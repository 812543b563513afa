import { randomUUID } from 'node:crypto';
import { findAd } from '@sandbox/ads/ads';
import { daysAgo } from '@sandbox/kit/daysAgo';
import { problem } from '@sandbox/kit/problem';
import { seeded } from '@sandbox/kit/seeded';
import { sendFrame } from '@sandbox/kit/sendFrame';
import { uuidOf } from '@sandbox/kit/uuidOf';
import { hasBlocked } from '@sandbox/members/blocks';
import { findMember } from '@sandbox/members/members';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { Conversation, Flag, Message, Pair } from './Conversation';
import { toWireMessage } from './toWireMessage';

export const conversations = seeded<Conversation[]>(() => []);

export const findConversation = (id: string | undefined) => conversations.find((one) => one.id === id);

/** The application shows this service's title over its detail. */
export const refusal = (status: ContentfulStatusCode, title: string) =>
  problem(status, title, { fields: { title, detail: undefined } });

/** Two members have one conversation about each ad, and one about none. */
export const conversationIdOf = (between: Pair, adUuid = '') =>
  uuidOf(`conversation ${adUuid} ${[...between].sort().join(' ')}`);

export const otherThan = (memberUuid: string, { between }: Pick<Conversation, 'between'>) =>
  between[0] === memberUuid ? between[1] : between[0];

export function nbUnreadOf(memberUuid: string, { messages, cursors }: Conversation) {
  const unread = messages.slice(messages.findIndex(({ id }) => id === cursors[memberUuid]) + 1);
  return unread.filter(({ authorUuid, isDeleted }) => authorUuid !== memberUuid && !isDeleted).length;
}

/** Those of the member's list, in no order. */
export const conversationsOf = (memberUuid: string) =>
  conversations.filter(({ between, hiddenBy }) => between.includes(memberUuid) && !hiddenBy.includes(memberUuid));

export function tellBoth({ between }: Conversation, frame: object) {
  for (const memberUuid of between) sendFrame(memberUuid, frame);
}

export const conversationFrame = (changeType: string, { id, flags, expectedReplier }: Conversation) => ({
  type: 'CONVERSATION_CHANGED',
  conversationChange: { changeType, conversation: { id, flags, expectedReplier: expectedReplier ?? null } },
});

export function tellOfMessage(changeType: 'added' | 'updated', conversation: Conversation, message: Message) {
  const wire = { ...toWireMessage(message), localId: message.localId };
  tellBoth(conversation, { type: 'MESSAGE_CHANGED', messageChange: { changeType, message: wire } });
}

/** Sets or drops a flag, and tells both members. */
export function setFlag(conversation: Conversation, flag: Flag, isSet = true) {
  if (conversation.flags.includes(flag) === isSet) return;
  conversation.flags = isSet ? [...conversation.flags, flag] : conversation.flags.filter((one) => one !== flag);
  tellBoth(conversation, conversationFrame('flags_updated', conversation));
}

export function setExpectedReplier(conversation: Conversation, memberUuid: string | undefined) {
  if (conversation.expectedReplier === memberUuid) return;
  conversation.expectedReplier = memberUuid;
  tellBoth(conversation, conversationFrame('expected_replier_updated', conversation));
}

/** Throws the refusal when the one may not write to the other. */
export function demandReachable(authorUuid: string, recipientUuid: string) {
  if (findMember(recipientUuid)?.isDeleted) throw refusal(403, 'Ce membre a quitté Quorvel.');
  if (hasBlocked(recipientUuid, authorUuid)) throw refusal(403, 'Vous ne pouvez pas écrire à ce membre.');
}

export interface Opening {
  between: Pair;
  adUuid?: string;
  /** The ad's, unless said. */
  title?: string;
  flag?: Flag;
  at?: string;
}

/** The conversation of these members about this ad: a new one, or theirs with the flag added. Checks nothing. */
export function openConversation({ between, adUuid, title, flag, at = daysAgo(0) }: Opening) {
  const id = conversationIdOf(between, adUuid);
  let conversation = findConversation(id);
  if (!conversation) {
    conversation = {
      id,
      between,
      adUuid,
      title: title || (findAd(adUuid)?.title ?? ''),
      status: 'active',
      createdAt: at,
      flags: [],
      messages: [],
      cursors: {},
      hiddenBy: [],
    };
    conversations.push(conversation);
  }
  if (flag) setFlag(conversation, flag);
  return conversation;
}

export interface Posting extends Partial<Omit<Message, 'authorUuid' | 'conversationId' | 'createdAt'>> {
  replyExpected?: boolean;
  /** For the past: nobody is told of the message, and it keeps its id across resets. Post the oldest first. */
  at?: string;
}

/** Stores a message and tells both members. Throws the refusal of a member's message; the service's own always pass. */
export function postMessage(conversation: Conversation, authorUuid: string, posting: Posting) {
  const { replyExpected, at, ...fields } = posting;
  const { id: conversationId, messages, status } = conversation;
  const recipientUuid = otherThan(authorUuid, conversation);
  if (!fields.isSystemMessage) {
    if (status !== 'active') throw refusal(403, 'Cette conversation est désactivée.');
    demandReachable(authorUuid, recipientUuid);
  }

  const id = at ? uuidOf(`message ${conversationId} ${messages.length}`) : randomUUID();
  const message: Message = { id, conversationId, authorUuid, createdAt: at ?? daysAgo(0), ...fields };
  messages.push(message);
  conversation.hiddenBy = [];
  if (!at) tellOfMessage('added', conversation, message);
  if (!fields.isSystemMessage) setExpectedReplier(conversation, replyExpected ? recipientUuid : undefined);
  return message;
}
