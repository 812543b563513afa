/*
 * Fetches ads, members, reviews and a payout account from the sandbox over HTTP, each as an
 * account that the request names. Every request goes through `askAs`, which signs in first, and
 * most answers then pass through the application's own normalizers, so screens get the shapes they
 * work with. The result is one object, from which the type `Records` is derived.
 */
import axios from 'axios';
import { normalizeRlxClassifiedResponse } from '@/domain/bookings/model/rental/normalizeRlxClassified';
import { normalizeClassified } from '@/domain/classified/model/records/normalizeClassified';
import { normalizeNewClassifiedResponse } from '@/domain/classified/model/records/normalizeNewClassifiedResponse';
import { normalizeUser } from '@/domain/members/model/normalizeUser';
import { normalizeProfileInfo } from '@/domain/members/model/ProfileInfo';
import { normalizeReviews } from '@/domain/reviews/model/normalizeReview';
import type { AccountName } from '@sandbox/accounts';
import { findAd } from '@sandbox/ads/ads';
import { VILLA } from '@sandbox/bookings/rentals.seed';
import type { Sandbox } from '@sandbox/launchSandbox';
import { memberUuid } from '@sandbox/members/members';
import { HOUSE } from '@sandbox/reviews/stays';
import { rentalOf } from '@sandbox/tenancy/rentals.seed';

export type Records = Awaited<ReturnType<typeof loadRecords>>;

export async function askAs(sandbox: Sandbox, account: AccountName, url: string, method = 'GET', data?: object) {
  const headers = { 'x-session-token': await sandbox.signIn(account) };
  // The Node adapter is named so that axios does not pick a browser one from the test's
  // environment, and `proxy: false` ignores proxy variables. A status outside 2xx rejects.
  return (await axios({ baseURL: sandbox.origin, url, method, data, headers, adapter: 'http', proxy: false })).data;
}

/** The whole records that some screens are handed, as the screens before them would have loaded them. */
export async function loadRecords(sandbox: Sandbox) {
  const get = (account: AccountName, url: string) => askAs(sandbox, account, url);
  const currentAd = async (account: AccountName, slug: string) =>
    normalizeNewClassifiedResponse(await get(account, `/api/v2/ads/${findAd(slug)!.uuid}`));
  const host = memberUuid('host');
  const table = 'table-de-ferme-en-chene-massif';
  const whole = 'expand=details,ownerDetails,location,photos';

  // The awaits run one after another, and one failure rejects the whole. `ownAd` and `publishedAd`
  // are the same ad through two normalizers: their shapes are not interchangeable.
  return {
    origin: sandbox.origin,
    ownAd: normalizeClassified(await get('member', `/api/v2/ads/${table}`)),
    publishedAd: await currentAd('member', table),
    publishedRental: await currentAd('host', HOUSE),
    flat: await currentAd('member', rentalOf('paidByTenant').slug),
    villa: normalizeRlxClassifiedResponse(
      await get('member', `/vacation/public/classifieds/${findAd(VILLA)!.uuid}?${whole}`),
    ),
    neighbour: normalizeUser(await get('member', '/api/v2/members/charlotte-marquet')),
    hostSummary: normalizeProfileInfo(await get('member', `/membership/public/members/${host}/summary`)),
    hostReviews: normalizeReviews(await get('host', `/membership/public/reviews?memberToId=${host}`)),
    payoutAccount: await get('host', `/api/v2/accounts/${host}`),
    payoutOnboarding: (await askAs(sandbox, 'host', '/api/v2/accounts', 'POST', {})).url as string,
  };
}
