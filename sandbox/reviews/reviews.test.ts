/*
 * Sends requests that each break one rule of the reviews API and compares the status of the
 * answer. The ids are found by the traits of a review and read while the module loads, so the
 * seeded rows must be in `reviews` by then.
 */
import type { AccountName } from '@sandbox/accounts';
import { testedSandbox } from '@sandbox/kit/testedSandbox';
import { memberUuid } from '@sandbox/members/members';
import { type Review, reviews } from './reviews';
import { type StayName, stayUuid } from './stays';

const { sandbox, call } = testedSandbox();

/**
 * Longer than the minimum of 50 characters, so the length is never what gets a request refused.
 */
const text = 'Tout était parfait, du premier au dernier jour : merci encore !';
const idOf = (holds: (review: Review) => unknown) =>
  reviews.find((review) => review.recipientUuid === memberUuid('host') && holds(review))!.id;
const open = idOf(({ status, reply }) => status === 'accepted' && !reply);
const hidden = idOf(({ status }) => status === 'waiting_for_back_review');
/**
 * A body that is valid in itself: the stay, or who asks, is the reason for the refusal.
 */
const of = (stay: StayName) => ({ unicityId: stayUuid(stay), category: 'booking', rating: 5, text });

test.each<[string, AccountName, string, object, number]>([
  ['a second review of a stay', 'member', '', of('reviewedByTenant'), 409],
  ['a review of someone else’s stay', 'seller', '', of('unreviewed'), 403],
  ['a review that comes too late', 'member', '', of('tooOld'), 422],
  ['a reply by anyone but the recipient', 'member', `/${open}/reply`, { text }, 403],
  ['a second reply', 'host', `/${idOf(({ reply }) => reply)}/reply`, { text }, 409],
  ['a reply to a hidden review', 'host', `/${hidden}/reply`, { text }, 409],
  ['the report of a review that the reader can’t see', 'seller', `/${hidden}/report`, { reason: text }, 404],
])('%s is refused', async (_, account, path, body, status) => {
  const answer = await call(`/membership/public/reviews${path}`, { token: await sandbox.signIn(account), body });
  expect(answer.status).toBe(status);
});
