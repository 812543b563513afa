/*
 * Turns a stored conversation into what one of its members receives, looking up its participants
 * and its ad by their uuids. The result depends on the viewer: the unread count is theirs, and the
 * owner of an anonymous ad is masked for the other member only.
 */
import type { Ad } from '@sandbox/ads/Ad';
import { findAd } from '@sandbox/ads/ads';
import { toOlderAd } from '@sandbox/ads/toOlderAd';
import { defaultPictureUrl } from '@sandbox/kit/pictureUrl';
import type { Member } from '@sandbox/members/Member';
import { findMember } from '@sandbox/members/members';
import { wireNames } from '@sandbox/members/wireNames';
import type { Conversation } from './Conversation';
import { nbUnreadOf } from './conversations';
import { toWireMessage } from './toWireMessage';

function toParticipant(member: Member) {
  const { uuid: id, vanity, gender, picture, sponsorUuids } = member;
  return {
    id,
    vanity,
    ...wireNames(member),
    gender,
    pictureUrl: picture ?? defaultPictureUrl(gender),
    hasPicture: !!picture,
    referrerCount: sponsorUuids.length,
    isAnonymous: false,
  };
}

/**
 * Of the member only the id is kept, and the default picture is asked for without a gender.
 */
const toAnonymous = (id: string) => ({
  id,
  firstName: 'Membre',
  lastName: 'anonyme',
  fullName: 'Membre anonyme',
  pictureUrl: defaultPictureUrl(),
  hasPicture: false,
  isAnonymous: true,
});

/**
 * An ad without photos has an undefined `pictureUrl`, which JSON leaves out.
 */
function toShortAd(ad: Ad) {
  const { uuid: id, slug, title, category, type, status, currency, city } = ad;
  const { priceCurrency, statusDetails } = toOlderAd(ad);
  return {
    id,
    slug,
    title,
    category,
    type,
    status,
    statusDetails,
    currency,
    address: city,
    pictureUrl: ad.photos.at(0),
    formattedPrice: priceCurrency,
    ownerId: ad.owner.uuid,
    isOnlineBookingActivated: !!ad.secureBookingActivated,
  };
}

/** As `viewer` gets it. A list asks for one message. */
export function toWireConversation(conversation: Conversation, viewer: Member, nbMessages = Infinity) {
  const { id, title, status, createdAt, flags, between, messages, cursors, expectedReplier } = conversation;
  const ad = findAd(conversation.adUuid);
  // Owners still see themselves by name in their own anonymous ad; a deleted member is masked for
  // both.
  const isHidden = ({ uuid, isDeleted }: Member) =>
    isDeleted || (ad?.anonymous && ad.owner.uuid === uuid && uuid !== viewer.uuid);
  // Messages are stored oldest first and sent newest first: of 1, 2, 3 with `nbMessages` at 2, the
  // slice keeps 2, 3 and the answer holds 3, 2. A participant who can't be found is left out.
  return {
    id,
    title,
    status,
    createdAt,
    flags,
    expectedReplier: expectedReplier ?? null,
    unreadMessageCount: nbUnreadOf(viewer.uuid, conversation),
    participants: between
      .flatMap((uuid) => findMember(uuid) ?? [])
      .map((member) => (isHidden(member) ? toAnonymous(member.uuid) : toParticipant(member))),
    messages: messages.slice(-nbMessages).map(toWireMessage).reverse(),
    cursorsRead: Object.entries(cursors).map(([userId, cursorRead]) => ({ userId, cursorRead })),
    ad: ad && toShortAd(ad),
  };
}
