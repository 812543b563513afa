/*
 * Serves sponsorships as numbered entries, each seen by one of its two members. An entry is built
 * from the pair on demand, and its id is derived from their uuids, so an update finds it by
 * computing the ids again. The viewer's role depends on the request: sponsor when confirming or
 * refusing, sponsee when inviting or listing possible sponsors.
 */
import { bodyOf } from '@sandbox/kit/bodyOf';
import { idOf } from '@sandbox/kit/idOf';
import { paged } from '@sandbox/kit/paged';
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import type { Member } from '@sandbox/members/Member';
import { askedMember } from '@sandbox/members/members';
import { commonFriendsOf } from '@sandbox/members/network';
import { toPlatformMember } from '@sandbox/members/toPlatformMember';
import { acquaintancesOf, hideAcquaintance } from './acquaintances';
import {
  grantSponsorship,
  pendingSponseesOf,
  pendingSponsorsOf,
  refuseSponsorship,
  requestSponsorship,
} from './sponsorships';
import { findTie, relationshipOf, statusOf } from './ties';

const format = 'ApiError';

/**
 * The flags choose the action, and when several are set `confirmed` wins over `invite`, and
 * `invite` over `hidden`.
 */
interface Referral {
  vanity: string;
  confirmed: boolean;
  relationship: string;
  invite: boolean;
  hidden: boolean;
}

/**
 * The sponsor comes first: the same two members the other way round make another text, for another
 * sponsorship.
 */
const entryIdOf = (sponsor: Member, sponsee: Member) => idOf(`referral ${sponsor.uuid} ${sponsee.uuid}`);

/** The platform's entry for one sponsorship, standing or possible, as one of the two sees it. */
function toEntry(sponsor: Member, sponsee: Member, viewer: Member, source = 'manual') {
  // Without a tie `invitationSent` is undefined and so absent from the JSON, while `relationship`
  // falls back to an empty string.
  const status = statusOf(sponsor, sponsee);
  return {
    id: entryIdOf(sponsor, sponsee),
    source,
    relationship: relationshipOf(sponsor, sponsee) ?? '',
    nbCommonFriends: commonFriendsOf(sponsor, sponsee).length,
    member: toPlatformMember(viewer === sponsor ? sponsee : sponsor, viewer),
    confirmed: status === 'ACCEPTED',
    denied: status === 'REFUSED',
    invitationSent: findTie(sponsor, sponsee)?.isRequested,
  };
}

function entriesOf(viewer: Member, type?: string) {
  // Here the viewer is the sponsor; in the suggestions below, the viewer is the sponsee, hence the
  // swapped arguments.
  if (type === 'pending_referees') return pendingSponseesOf(viewer).map((other) => toEntry(viewer, other, viewer));
  if (type !== 'suggest_referrers') throw problem(400, 'Cette liste est inconnue.', { format });
  return acquaintancesOf(viewer)
    .filter(({ member }) => member.verifiedAt)
    .map(({ member, source }) => toEntry(member, viewer, viewer, source));
}

export default sandboxModule(({ api }) => {
  api.get('/v2/referrals', (c) => paged(c, entriesOf(signedIn(c, format), c.req.query('type')), 20));

  api.post('/v2/referrals', async (c) => {
    const { vanity, confirmed, relationship = '', invite, hidden } = await bodyOf<Referral>(c);
    if (confirmed) {
      // The sign-in is checked before the member is looked up. Neither call is given `format`
      // here, unlike in the other actions.
      const [sponsor, sponsee] = [signedIn(c), askedMember(vanity)];
      grantSponsorship(sponsor, sponsee, relationship);
      return c.json(toEntry(sponsor, sponsee, sponsor), 201);
    }
    const [viewer, other] = [signedIn(c, format), askedMember(vanity, format)];
    // No motivation is passed, and this route takes nothing off the quota of motivated requests.
    if (invite) requestSponsorship(viewer, other, undefined, format);
    else if (hidden) hideAcquaintance(viewer, other);
    else throw problem(400, 'Cette action est inconnue.', { format });
    return c.body(null, 204);
  });

  api.put('/v2/referrals/:id', async (c) => {
    const viewer = signedIn(c, format);
    // Only pending requests to the viewer are searched, so one already answered, someone else's,
    // or an id that is no number ends in the 404.
    const other = pendingSponseesOf(viewer).find((one) => entryIdOf(viewer, one) === Number(c.req.param('id')));
    if (!other) throw problem(404, 'Cette demande de parrainage n’existe plus.', { format });
    // Without `hidden` nothing changes, and the entry is sent back as it stands.
    if ((await bodyOf<Referral>(c)).hidden) refuseSponsorship(viewer, other);
    return c.json(toEntry(viewer, other, viewer));
  });

  api.get('/v2/members/:vanity/pending_referrers', (c) => {
    const viewer = signedIn(c, format);
    // Members are compared by identity, so both lookups must return the same object for one
    // member.
    if (askedMember(c.req.param('vanity'), format) !== viewer) {
      throw problem(403, 'Vous ne pouvez consulter que vos propres demandes.', { format });
    }
    return c.json(pendingSponsorsOf(viewer).map((asked) => toPlatformMember(asked, viewer)));
  });
});
