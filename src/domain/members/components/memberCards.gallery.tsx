import { useState } from 'react';
import { normalizePerson } from '@/core/member/normalizePerson';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { samplePicture } from '@/ui/gallery/samplePicture';
import { Specimen } from '@/ui/gallery/Specimen';
import { Badge } from '../model/Badge';
import { AvatarWithBadge } from './AvatarWithBadge';
import { BaseCardView } from './card/BaseCardView';
import type { CardUser } from './card/UserCardViewContext';
import { UserCardViews as Lines } from './card/UserCardViews';
import { UsersList } from './UsersList';

const member = (vanity: string, fullName: string, fields?: CardUser): CardUser => ({
  vanity,
  fullName,
  firstName: fullName.split(' ')[0],
  picture: samplePicture(`members/${vanity}`),
  nbSponsors: 12,
  nbSponsees: 32,
  city: 'Lyon',
  verifiedAt: '2016-06-02T07:45:00+00:00',
  ...fields,
});

export default function MemberCardsGallery() {
  const [isAsked, setAsked] = useState(false);
  const sophie = member('sophie-lefevre', 'Sophie Lefèvre', {
    memberStatus: 'CAPTAIN',
    isMySponsor: true,
    nbCommonFriends: 7,
    relationship: 'Voisines à Lyon pendant dix ans, et toujours amies',
  });
  const marc = member('marc-dubois', 'Marc Dubois', { memberStatus: 'AMBASSADOR' });
  const others = [
    member('awa-diallo', 'Awa Diallo', { isMySponsee: true }),
    member('julien-marty', 'Julien Marty', { hasReceivedSponsorshipRequestFromMe: true }),
    member('emma-barbier', 'Emma-Louise Barbier de La Rochefoucauld', {
      nbSponsors: 0,
      picture: undefined,
      gender: 'female',
    }),
  ];
  const proProfile = { title: 'Agent immobilier', jobs: [], reviewStats: { averageRating: 4.5, total: 12 } };
  const ties = (
    <>
      <Lines.FullName />
      <Lines.UserRelationShip />
      <Lines.SponsorshipRow />
      <Lines.CommonFriends />
    </>
  );

  return (
    <GalleryPage title="Member cards">
      <Specimen name="Badges" isRow>
        {Object.values(Badge).map((badge) => (
          <AvatarWithBadge key={badge} person={normalizePerson({ user: marc })} size={44} gamificationStatus={badge} />
        ))}
      </Specimen>
      <Specimen name="Whole, shortened, anonymous">
        {[{}, { isNameTruncated: true }, { isAnonymous: true }].map((flags, index) => (
          <BaseCardView key={index} user={sophie} {...flags} renderRightComponent={() => <Lines.Arrow />}>
            {ties}
          </BaseCardView>
        ))}
      </Specimen>
      <Specimen name="Seniority">
        <BaseCardView user={marc} renderRightComponent={() => <Lines.ItsYouComponent />}>
          <Lines.FullName />
          <Lines.Verified />
          <Lines.AnswerDuration />
        </BaseCardView>
        <BaseCardView
          user={{ ...sophie, fullName: undefined }}
          renderRightComponent={() => <Lines.ReferredComponent />}
        >
          <Lines.FullName />
          <Lines.SponsorshipRow isSponseesDisplayed={false} />
        </BaseCardView>
      </Specimen>
      <Specimen name="A list">
        <UsersList
          users={[marc, ...others]}
          userCardViewComponent={(user) => (
            <BaseCardView user={user} renderRightComponent={() => <Lines.InviteComponent />}>
              <Lines.FullName />
              <Lines.SponsorsAndCity />
            </BaseCardView>
          )}
        />
        <UsersList isFetching nbItemToFirstShow={2} userCardViewComponent={() => null} />
      </Specimen>
      <Specimen name="Professionals">
        {[false, true].map((isTransparent) => (
          <BaseCardView
            key={String(isTransparent)}
            user={sophie}
            hideGamificationStatus
            onPress={() => setAsked(false)}
            renderRightComponent={() => (
              <Lines.ProProfileRequestReview
                hasPendingReviewRequest={isAsked && !isTransparent}
                hasRightButtonTransparentBackground={isTransparent}
                onPress={() => setAsked(true)}
              />
            )}
          >
            <Lines.FullName />
            {isTransparent ? (
              <Lines.ProProfileInfos proProfile={proProfile} />
            ) : (
              <Lines.ReviewsRanking proProfile={proProfile} />
            )}
          </BaseCardView>
        ))}
      </Specimen>
      <Specimen name="An owner's line">
        <BaseCardView user={marc} imageSize={24} isNameTruncated hideGamificationStatus fullWidth={false}>
          <Lines.FullName size={12} fontWeight={400} />
        </BaseCardView>
      </Specimen>
    </GalleryPage>
  );
}
