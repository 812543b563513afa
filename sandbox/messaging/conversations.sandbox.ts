/*
 * Serves a member's conversations: the paged list, opening, reading, hiding and the typing signal.
 * Handlers with an id in their path start from askedConversation, which gives the conversation and
 * the asking member or throws a 404. Changes are made directly on the shared conversation objects,
 * and frames then tell one or both members. The list is sorted by newest message, and its page
 * token is the id of the last message shown, or of the conversation when it has none.
 */
import { createHash } from 'node:crypto';
import { findAd } from '@sandbox/ads/ads';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { onFrame } from '@sandbox/kit/onFrame';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { sendFrame } from '@sandbox/kit/sendFrame';
import { signedIn } from '@sandbox/kit/signedIn';
import { findMember } from '@sandbox/members/members';
import { askedConversation, CONVERSATION, CONVERSATIONS } from './askedConversation';
import type { Conversation } from './Conversation';
import {
  conversationFrame,
  conversations,
  conversationsOf,
  demandReachable,
  findConversation,
  openConversation,
  otherThan,
  refusal,
  setExpectedReplier,
  tellBoth,
} from './conversations';
import { toWireConversation } from './toWireConversation';

const PAGE_SIZE = 20;

/**
 * Sorted, so the hash is the same whichever of the two members comes first.
 */
const hashOf = ({ between, adUuid = '' }: Conversation) =>
  createHash('sha256')
    .update([...between, adUuid].sort().join(':'))
    .digest('hex');

/** The newest message of a conversation; one without any stands for itself. */
const markOf = (conversation: Conversation) => conversation.messages.at(-1) ?? conversation;

/**
 * The id settles the order of two entries with the same time. Without it, a page could skip one of
 * them.
 */
const rankOf = ({ createdAt, id }: { createdAt: string; id: string }) => `${createdAt} ${id}`;

/** A token keeps its place in time when its conversation moves to the top. */
function olderThan(token: string | undefined, listed: Conversation[]) {
  if (!token) return listed;
  // Looked up among all messages, not just the newest ones. If a page ended on a message of 10:00
  // and its conversation gets another at 11:00, the token still means 10:00.
  const mark = conversations.flatMap((one) => [one, ...one.messages]).find(({ id }) => id === token);
  if (!mark) throw refusal(400, 'Cette page n’existe pas.');
  return listed.filter((one) => rankOf(markOf(one)) < rankOf(mark));
}

export default sandboxModule(({ services }) => {
  services.get(CONVERSATIONS, (c) => {
    const member = signedIn(c);
    const { hash, nextPageToken } = c.req.query();
    const listed = conversationsOf(member.uuid)
      .filter((one) => hash === undefined || hashOf(one) === hash)
      .sort((a, b) => (rankOf(markOf(a)) < rankOf(markOf(b)) ? 1 : -1));
    const rest = olderThan(nextPageToken, listed);
    // With 21 left, 20 go out with a token; with exactly 20 there is no token, so no empty page
    // follows.
    return c.json({
      conversations: rest.slice(0, PAGE_SIZE).map((one) => toWireConversation(one, member, 1)),
      nextPageToken: rest.length > PAGE_SIZE ? markOf(rest[PAGE_SIZE - 1]).id : undefined,
    });
  });

  services.post(CONVERSATIONS, async (c) => {
    const member = signedIn(c);
    const sent = await bodyOf<{ title: string; participantIds: string[]; adId: string }>(c);
    const { title, participantIds: ids, adId } = sent;
    if (ids?.length !== 2 || !ids.includes(member.uuid)) throw refusal(422, 'Une conversation se tient à deux.');
    const other = findMember(ids.find((id) => id !== member.uuid));
    if (!other) throw refusal(404, 'Ce membre n’existe pas.');
    const ad = findAd(adId);
    if (adId && !ad) throw refusal(404, 'Cette annonce n’existe plus.');
    // Asked before opening, so a refusal leaves no conversation behind.
    demandReachable(member.uuid, other.uuid);

    const conversation = openConversation({ between: [member.uuid, other.uuid], adUuid: ad?.uuid, title });
    // The pair may already have a conversation about this ad, hidden by the one who now opens it.
    // The other member's hiding stays until a message is posted.
    conversation.hiddenBy = conversation.hiddenBy.filter((uuid) => uuid !== member.uuid);
    return c.json(toWireConversation(conversation, member), 201);
  });

  services.get(CONVERSATION, (c) => {
    const { conversation, member } = askedConversation(c);
    return c.json(toWireConversation(conversation, member));
  });

  services.post(`${CONVERSATION}/mark_as_read`, async (c) => {
    const { conversation, member } = askedConversation(c);
    const { cursorRead: messageId } = await bodyOf<{ cursorRead: string }>(c);
    const { id: conversationId, messages, cursors } = conversation;
    const positionOf = (wanted?: string) => messages.findIndex(({ id }) => id === wanted);
    if (messageId !== '' && positionOf(messageId) < 0) throw refusal(422, 'Ce message n’existe pas.');

    // The cursor only moves forward. With the fourth message read, marking the second changes
    // nothing and tells nobody. Before any reading the position is -1, so even the first message
    // counts.
    if (positionOf(messageId) > positionOf(cursors[member.uuid])) {
      cursors[member.uuid] = messageId;
      tellBoth(conversation, { type: 'CURSOR_READ', cursorRead: { conversationId, userId: member.uuid, messageId } });
    }
    return c.body(null, 204);
  });

  services.post(`${CONVERSATION}/cancel_expected_replier`, (c) => {
    setExpectedReplier(askedConversation(c).conversation, undefined);
    return c.body(null, 204);
  });

  services.post(`${CONVERSATION}/hide`, (c) => {
    const { conversation, member } = askedConversation(c);
    conversation.hiddenBy.push(member.uuid);
    // Only the member who hid it is told, since it stays in the other's list.
    sendFrame(member.uuid, conversationFrame('conversation_deleted', conversation));
    return c.body(null, 204);
  });

  onFrame<{ typing?: { conversationId?: string } }>('IN_USER_TYPING', ({ typing }, userId) => {
    const conversation = findConversation(typing?.conversationId);
    // A frame has no answer to carry a refusal, so one from a stranger to the conversation is
    // dropped.
    if (!conversation?.between.includes(userId)) return;
    const frame = { type: 'OUT_USER_TYPING', typing: { conversationId: conversation.id, userId } };
    sendFrame(otherThan(userId, conversation), frame);
  });
});
