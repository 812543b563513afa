/*
 * Carries a sponsorship from request to answer: asking marks the pair's tie as awaited, then the
 * sponsor refuses or grants. The wait lives on the tie, while an accepted sponsorship is the
 * sponsor's uuid in the sponsee's `sponsorUuids`, so the pending lists check `statusOf` again for
 * each tie. The sponsor is the first argument of the tie functions, and swapping the two means the
 * opposite direction. Granting can also verify a newcomer and open the wait for a sponsorship in
 * return.
 */
import { problem, type ProblemFormat } from '@sandbox/kit/problem';
import { hasBlocked } from '@sandbox/members/blocks';
import type { Member } from '@sandbox/members/Member';
import { findMember } from '@sandbox/members/members';
import { aboutMember, notify } from '@sandbox/notifications/notifications';
import { NEWCOMERS_A_MONTH, quotaOf } from './quotas';
import { changeTie, findTie, statusOf, type Tie, ties } from './ties';

const SPONSORS_NEEDED = 3;

/** The ties that await their sponsor's answer, newest first. A newcomer answers nothing before being a member. */
const awaitedTies = (isWanted: (tie: Tie) => boolean) =>
  ties
    .filter(isWanted)
    .sort((one, other) => (other.awaitedSince ?? 0) - (one.awaitedSince ?? 0))
    .flatMap((tie) => {
      const [sponsor, sponsee] = [findMember(tie.sponsorUuid), findMember(tie.sponseeUuid)];
      if (!sponsor?.verifiedAt || !sponsee || sponsor.isDeleted || sponsee.isDeleted) return [];
      // Granting leaves `awaitedSince` on the tie, so without this check an accepted request would
      // stay in the lists.
      return statusOf(sponsor, sponsee) === 'PENDING' ? [{ sponsor, sponsee }] : [];
    });

/** Those who wait to be sponsored by this member. */
export const pendingSponseesOf = ({ uuid }: Member) =>
  awaitedTies(({ sponsorUuid }) => sponsorUuid === uuid).map(({ sponsee }) => sponsee);

/** Those whom this member has asked, and who haven't answered. */
export const pendingSponsorsOf = ({ uuid }: Member) =>
  awaitedTies(({ sponseeUuid, isRequested }) => sponseeUuid === uuid && !!isRequested).map(({ sponsor }) => sponsor);

export function requestSponsorship(asker: Member, asked: Member, motivation?: string, format?: ProblemFormat) {
  const refusal = (detail: string) => problem(422, detail, { format });
  if (asked === asker || !asked.verifiedAt || hasBlocked(asked.uuid, asker.uuid)) {
    throw refusal('Ce membre ne peut pas vous parrainer.');
  }
  if (statusOf(asked, asker) === 'ACCEPTED') throw refusal(`${asked.firstName} vous parraine déjà.`);
  if (findTie(asked, asker)?.isRequested) throw refusal(`Vous avez déjà sollicité ${asked.firstName}.`);
  // Clearing `isRefused` serves a tie that was refused without a request, such as a sponsorship in
  // return. A refused request keeps `isRequested` and stops at the check above.
  changeTie(asked, asker, { awaitedSince: Date.now(), isRequested: true, isRefused: false, motivation });
  notify(asked, aboutMember(asker, 'referral.refer_pending_member', 'vous demande votre parrainage.'));
}

export const refuseSponsorship = (sponsor: Member, sponsee: Member) => changeTie(sponsor, sponsee, { isRefused: true });

function countNewcomer(sponsor: Member) {
  const quota = quotaOf(sponsor);
  if (quota.newcomersThisMonth >= NEWCOMERS_A_MONTH) {
    throw problem(422, 'Vous avez déjà parrainé deux nouveaux inscrits ce mois-ci.');
  }
  quota.newcomersThisMonth += 1;
}

/** For someone who is sponsored already, only the relationship changes. */
export function grantSponsorship(sponsor: Member, sponsee: Member, relationship: string) {
  if (!sponsor.verifiedAt) throw problem(403, 'Seuls les membres validés peuvent parrainer.');
  if (sponsor === sponsee) throw problem(422, 'Vous ne pouvez pas vous parrainer vous-même.');
  if (relationship.trim().length < 3 || relationship.length > 32) {
    throw problem(422, 'Le lien de parrainage doit contenir de 3 à 32 caractères.');
  }
  if (statusOf(sponsor, sponsee) !== 'ACCEPTED') {
    // Comes before the first change, so that a sponsor whose quota is used up leaves the sponsee
    // as they were.
    if (!sponsee.verifiedAt) countNewcomer(sponsor);
    sponsee.sponsorUuids.push(sponsor.uuid);
    notify(sponsee, aboutMember(sponsor, 'referral.one_more_referrer', 'vous parraine.'));
    // The pair is swapped: the sponsee may now sponsor in return. Without `isRequested`, this
    // shows among those waiting for the sponsee, but not among the requests that the sponsor made.
    if (statusOf(sponsee, sponsor) === 'OTHER') changeTie(sponsee, sponsor, { awaitedSince: Date.now() });
  }
  changeTie(sponsor, sponsee, { relationship: relationship.trim(), isRefused: false });
  // Must follow the push above: a newcomer with two sponsors reaches three here and is verified
  // within the same call.
  if (!sponsee.verifiedAt && sponsee.sponsorUuids.length >= SPONSORS_NEEDED) {
    sponsee.verifiedAt = new Date().toISOString();
    sponsee.badge = 'BEGINNER';
  }
}
