/*
 * Answers the membership service's routes: the signed-in user's own profile and picture, and the
 * profile, summary and counts of others. The handlers call signedIn first, even where its result
 * goes unused, so that the session is checked before the member is looked up. Figures are worked
 * out afresh on each request from the ads, the reviews and the sponsor links.
 */
import { ads } from '@sandbox/ads/ads';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import { reviewFiguresOf } from '@sandbox/reviews/reviews';
import { isPictureAddress } from './changeMember';
import type { Member } from './Member';
import { askedMember } from './members';
import { commonFriendsOf, sponseesOf } from './network';
import { toMembershipMember, toMembershipPerson, toMembershipUser } from './toMembershipMember';

const FIRST_RELATIONS = 3;

const publishedAdsOf = ({ uuid }: Member) => ads.filter((ad) => ad.owner.uuid === uuid && ad.status === 'published');

/**
 * Gives the first three friends and the full count. With seven in common, the list holds three,
 * the count is 7 and the token is the fourth one's uuid; with three or fewer there is no token.
 * Members viewing themselves get nothing.
 */
function commonRelationsOf(member: Member, viewer: Member) {
  if (member === viewer) return undefined;
  const friends = commonFriendsOf(member, viewer);
  return {
    commonRelationMembers: friends.slice(0, FIRST_RELATIONS).map(toMembershipPerson),
    totalItemsCount: friends.length,
    nextPageToken: friends[FIRST_RELATIONS]?.uuid,
  };
}

export default sandboxModule(({ services }) => {
  const membership = services.basePath('/membership/public');

  membership.get('/user', (c) => c.json(toMembershipUser(signedIn(c))));

  membership.patch('/user', async (c) => {
    const member = signedIn(c);
    const { pictureUrl } = await bodyOf<{ pictureUrl: string }>(c);
    if (pictureUrl && !isPictureAddress(pictureUrl)) {
      throw problem(422, 'Cette photo est introuvable.', { fields: { title: 'Photo refusée' } });
    }
    // An absent field keeps the picture, while null or an empty text removes it.
    if (pictureUrl !== undefined) member.picture = pictureUrl || undefined;
    return c.json(toMembershipUser(member));
  });

  membership.get('/members/:id', (c) => {
    signedIn(c);
    return c.json(toMembershipMember(askedMember(c.req.param('id'))));
  });

  membership.get('/members/:id/summary', (c) => {
    const viewer = signedIn(c);
    const member = askedMember(c.req.param('id'));
    // One published ad with the mark is enough for the label.
    return c.json({
      booking: { labels: publishedAdsOf(member).some((ad) => ad.hasSuperHost) ? ['SUPERHOST'] : [] },
      sponsorsCount: member.sponsorUuids.length,
      yearOfRegistration: new Date(member.signedUpAt).getUTCFullYear(),
      isProfileVerified: !!member.verifiedAt,
      reviews: reviewFiguresOf(member.uuid),
      commonRelations: commonRelationsOf(member, viewer),
    });
  });

  // Referrers are read from the member's own list, whereas referees are found by searching
  // everyone else's lists for this uuid.
  membership.get('/members/:id/stats', (c) => {
    signedIn(c);
    const member = askedMember(c.req.param('id'));
    return c.json({
      adsCount: publishedAdsOf(member).length,
      referrersCount: member.sponsorUuids.length,
      refereesCount: sponseesOf(member).length,
    });
  });
});
