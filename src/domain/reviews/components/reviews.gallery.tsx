import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { Person } from '@/core/member/normalizePerson';
import { useTypedSelector } from '@/core/useTypedSelector';
import { navigateToReplyReviewScreen } from '@/navigation/destinations/reviews';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { samplePicture } from '@/ui/gallery/samplePicture';
import { Specimen } from '@/ui/gallery/Specimen';
import { getBookingRatingLabel } from '@/ui/rating/ratingWords';
import type { Review } from '../model/Review';
import { ReviewsSelectors, ReviewsSlice } from '../store/ReviewsSlice';
import { ReviewCard } from './ReviewCard';
import { ReviewStarRating } from './ReviewStarRating';
import { ReviewsView } from './ReviewsView';

const { requestMemberReviews } = ReviewsSlice.actions;

const recipient = { id: 'jeanne', firstName: 'Jeanne' };
const common = {
  recipient,
  isReviewCreationEnabled: true,
  emptyStateTitle: 'Soyez le premier membre à recommander Jeanne',
};

const review: Review = {
  id: 'sample',
  type: 'duo',
  category: 'booking',
  status: 'accepted',
  rating: 4,
  text: 'Un mas au calme, entre les oliviers.',
  createdAt: '2024-08-19T09:00:00Z',
  externalMetadata: { title: 'Mas provençal', pictureUrl: samplePicture('ads/vacations__rentals/mas-1') },
  memberFrom: { uuid: 'paul', firstName: 'Paul', lastName: 'Roy', fullName: 'Paul Roy', hasPicture: false },
};
const reply = { text: 'Merci Paul, à l’été prochain !', createdAt: '2024-08-21T09:00:00Z' };

export default function ReviewsGallery() {
  const [stars, setStars] = useState<number>();
  const member = useTypedSelector(CurrentUserSelectors.currentPerson);
  return (
    <GalleryPage title="Reviews">
      <Specimen name="Of an ad">
        <ReviewsView
          {...common}
          reviews={[{ ...review, reply }]}
          totalReviews={12}
          rating={4.25}
          qualities={['Belle vue', 'Bien équipé', 'Propreté impeccable']}
          hasTitles={false}
          shouldShowAdImage={false}
        />
      </Specimen>
      <Specimen name="Hidden, for its author">
        <ReviewCard recipient={recipient} review={{ ...review, status: 'waiting_for_back_review' }} />
      </Specimen>
      <Specimen name="None yet">
        <ReviewsView {...common} reviews={[]} totalReviews={0} />
      </Specimen>
      <Specimen name="Input">
        <ReviewStarRating
          isEditable
          centered
          starSize={48}
          value={stars}
          onChange={setStars}
          getRatingLabelFunction={getBookingRatingLabel}
        />
      </Specimen>
      {!!member?.id && <Received member={member} />}
    </GalleryPage>
  );
}

/** The host has one of every kind. */
function Received({ member }: { member: Person }) {
  const dispatch = useDispatch();
  const memberToId = member.id;
  const reviews = useTypedSelector((state) => ReviewsSelectors.memberReviews(state, { memberToId }));
  const qualities = useTypedSelector((state) => ReviewsSelectors.memberQualities(state, { memberToId }));
  useEffect(() => void dispatch(requestMemberReviews({ memberToId })), [dispatch, memberToId]);

  return (
    reviews && (
      <Specimen name="Received">
        <ReviewsView
          recipient={member}
          reviews={reviews}
          totalReviews={reviews.length}
          qualities={qualities}
          isReviewCreationEnabled={false}
          emptyStateTitle="Vous n’avez pas encore de recommandation"
          emptyStateBody="Les membres avec qui vous échangez peuvent vous recommander en laissant un avis."
          onReply={(one) => dispatch(navigateToReplyReviewScreen({ review: one, memberToId }))}
          onReportSuccessCallback={() => dispatch(requestMemberReviews({ memberToId }))}
        />
      </Specimen>
    )
  );
}
