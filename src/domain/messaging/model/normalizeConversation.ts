/*
 * Turns a conversation of the messaging API into the one that the app shows, from the side of the
 * member who is signed in. The other member and the read cursor are both picked by comparing ids
 * with the member's own, which is looked up in the store at the time of the call. The result is
 * therefore right only once the profile is in the store. Absent and null fields become defaults or
 * undefined, and fields that aren't renamed pass through.
 */
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { storeAccess } from '@/core/storeAccess';
import type {
  Conversation,
  ConversationClassified,
  Correspondant,
  MessagingApiAd,
  MessagingApiConversation,
  MessagingApiParticipant,
} from './Conversation';
import { normalizeMessageList } from './Message';

/**
 * An empty or missing id counts as nobody, not as another member.
 */
const isAnotherMember = (id?: string) => !!id && id !== CurrentUserSelectors.memberId(storeAccess.getState());

function normalizeCorrespondant(participants: MessagingApiParticipant[]): Correspondant {
  // With several others the first one wins; with none, as when only the member is left, the result
  // is a correspondant without a uuid.
  const other = participants.find(({ id }) => isAnotherMember(id));
  if (!other) return { vanity: '' };
  const { id, vanity, pictureUrl, referrerCount, firstName, lastName, fullName, ...rest } = other;
  // Who has left may have no name any more.
  const names = { firstName: firstName ?? undefined, lastName: lastName ?? undefined, fullName: fullName ?? undefined };
  return { ...rest, ...names, uuid: id, vanity: vanity ?? '', picture: pictureUrl, nbSponsors: referrerCount };
}

/**
 * The ad's own fields stay beside the renamed ones, since the spread comes first.
 */
const normalizeMessagingApiConversationClassified = (ad: MessagingApiAd): ConversationClassified => ({
  ...ad,
  picture: ad.pictureUrl,
  price: ad.formattedPrice,
  owner: ad.ownerId,
  onlineBookingActivated: ad.isOnlineBookingActivated,
});

/** As the signed-in member sees it. */
export function normalizeConversation(conversation: MessagingApiConversation): Conversation {
  // Whatever is taken out here doesn't reach the result under its wire name; a field unknown to
  // this code stays in rest and is kept.
  const { unreadMessageCount, participants, expectedReplier, ad, cursorsRead, messages, ...rest } = conversation;
  // The date of the last update is that of messages[0] as received, so it counts on the newest
  // message coming first; without messages it is the creation date.
  return {
    ...rest,
    title: rest.title ?? '',
    flags: rest.flags ?? [],
    isActive: rest.status === 'active',
    updatedAt: messages?.[0]?.createdAt ?? rest.createdAt,
    correspondant: normalizeCorrespondant(participants ?? []),
    nbUnreadMessages: unreadMessageCount ?? 0,
    messages: normalizeMessageList(messages ?? []),
    expectedReplierId: expectedReplier ?? undefined,
    classified: ad ? normalizeMessagingApiConversationClassified(ad) : undefined,
    cursorRead: cursorsRead?.find(({ userId }) => isAnotherMember(userId))?.cursorRead ?? undefined,
  };
}

export const normalizeConversationList = (list: MessagingApiConversation[]) => list.map(normalizeConversation);
