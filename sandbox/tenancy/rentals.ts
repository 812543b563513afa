/*
 * Holds the contacts and fees of long-term rentals, with the rules that the route modules and
 * seeds share. `addContact` ties a message to its conversation and records who wrote about which
 * ad; `mayReadFileOf` later relies on that conversation to decide whether an owner sees a tenant's
 * file. Fees are identified by ad and member, while their amounts are worked out from the ad's
 * rent on each request.
 */
import type { Context } from 'hono';
import { seeded } from '@sandbox/kit/seeded';
import { signedIn } from '@sandbox/kit/signedIn';
import { uuidOf } from '@sandbox/kit/uuidOf';
import { demandReachable, findConversation, openConversation, postMessage } from '@sandbox/messaging/conversations';
import type { Ad } from '../ads/Ad';
import { findAd } from '../ads/ads';
import type { Member } from '../members/Member';
import { findMember } from '../members/members';
import { refusal } from './refusal';

/** A message to the owner of a long-term rental. */
export interface Contact {
  adUuid: string;
  memberUuid: string;
  conversationId: string;
  title: string;
  content: string;
  phoneNumber: string;
  replyExpected: boolean;
}

/** What is owed once an ad has been rented to a member. */
export interface Fee {
  id: string;
  adUuid: string;
  memberUuid: string;
  isPaid: boolean;
}

/**
 * In the same unit as an ad's `price`; `toTenantFee` turns both into hundredths.
 */
export const TENANT_PACK_PRICE = 29;
const SHARE_OF_RENT = 0.2;

export const contacts = seeded<Contact[]>(() => []);
export const fees = seeded<Fee[]>(() => []);

/** Writes to the owner, or throws the refusal. `at` dates a seed's. */
export function addContact(contact: Omit<Contact, 'conversationId'>, at?: string) {
  const { adUuid, memberUuid, title, content: text, replyExpected } = contact;
  // The caller must pass the uuid of an existing ad, since nothing here handles a missing one.
  const ownerUuid = findAd(adUuid)!.owner.uuid;
  // Has to precede the opening, so that a refused message leaves neither a conversation nor a
  // contact behind.
  demandReachable(memberUuid, ownerUuid);
  const conversation = openConversation({ between: [memberUuid, ownerUuid], adUuid, title, at });
  postMessage(conversation, memberUuid, { text, replyExpected, at });
  contacts.push({ ...contact, conversationId: conversation.id });
  return conversation.id;
}

/** Only the owner of the ad that a conversation is about reads the file of the member who wrote. */
export function mayReadFileOf(tenantUuid: string, reader: Member, conversationId?: string) {
  // An unknown conversation falls through to false. The tenant must have posted in it: being a
  // party to it isn't enough.
  const conversation = findConversation(conversationId);
  const ad = findAd(conversation?.adUuid);
  const hasWritten = conversation?.messages.some(({ authorUuid }) => authorUuid === tenantUuid);
  if (!ad || !hasWritten || !conversation?.between.includes(reader.uuid)) return false;
  return isLongTermRental(ad) && ad.owner.uuid === reader.uuid;
}

export const feeIdOf = (adUuid: string, memberUuid: string) => uuidOf(`tenant fee ${adUuid} ${memberUuid}`);

export const findFee = (id: string | undefined) => fees.find((fee) => fee.id === id);

export const newFee = (adUuid: string, memberUuid: string): Fee => ({
  id: feeIdOf(adUuid, memberUuid),
  adUuid,
  memberUuid,
  isPaid: false,
});

/** The amounts, in hundredths, for this member or for anyone. */
export function toTenantFee({ price: rent = 0 }: Ad, memberUuid?: string) {
  // Rounded before the conversion, so the fee has no cents: a rent of 1152 gives 230.4, hence 230.
  // A priority tenant then owes 230 - 29 = 201, sent as 20100. With a rent of 100, 20 - 29 would
  // be negative, so the total stops at 0.
  const subtotal = Math.round(rent * SHARE_OF_RENT);
  const pack = findMember(memberUuid)?.isPriorityTenant ? TENANT_PACK_PRICE : 0;
  return {
    classifiedRentPrice100: Math.round(rent * 100),
    subtotal100: subtotal * 100,
    tenantPackPrice100: pack * 100,
    total100: Math.max(0, subtotal - pack) * 100,
  };
}

export const isLongTermRental = ({ category, type }: Ad) =>
  type === 'offering' && ['realestate__rent', 'realestate__share'].includes(category);

export function adOfPath(c: Context) {
  const ad = findAd(c.req.param('classifiedId'));
  // A deleted ad answers like an unknown one. An unpublished ad passes, so callers that need a
  // published one must check that themselves.
  if (!ad || ad.status === 'deleted') throw refusal(404, 'Cette annonce n’existe pas.');
  return ad;
}

export function ownAdOfPath(c: Context) {
  const member = signedIn(c);
  const ad = adOfPath(c);
  if (ad.owner.uuid !== member.uuid) throw refusal(403, 'Cette annonce n’est pas la vôtre.');
  return ad;
}
