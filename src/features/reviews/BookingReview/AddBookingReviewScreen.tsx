import { useEffect, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { useActionObserver } from '@/core/actionObserver/useActionObserver';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { RootState } from '@/core/storeAccess';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { Booking } from '@/domain/bookings/model/booking/Booking';
import { BookingDetailSelectors, BookingDetailSlice } from '@/domain/bookings/store/BookingDetailSlice';
import { ReviewCategory, type ReviewQuestions } from '@/domain/reviews/model/Review';
import { ReviewsSelectors, ReviewsSlice } from '@/domain/reviews/store/ReviewsSlice';
import { NavigationActions } from '@/navigation/actions';
import type { RouteParams } from '@/navigation/RouteParams';
import { useNavigation } from '@/navigation/useNavigation';
import { tellFailure } from '@/services/answers/askAndTell';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { useEffectOnce } from '@/ui/hooks/useEffectOnce';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { ListLoader } from '@/ui/list/ListLoader';
import { Screen } from '@/ui/screen/Screen';
import { BookingReviewForm } from './BookingReviewForm';
import { refusalsOf, stayOf } from './Stay';
import { SuccessModal } from './SuccessModal';
import { t } from './texts';

const reviews = ReviewsSlice.actions;
const { getBookingRequest, clearStatus } = BookingDetailSlice.actions;

/** The one just sent, or else one of an earlier visit. A late answer about another stay is neither. */
function ownReviewOf(state: RootState, bookingId: string) {
  const sentReview = ReviewsSelectors.sendStatusType(state) === 'RESOLVED' && ReviewsSelectors.sentReview(state);
  const loadedReview =
    ReviewsSelectors.ownBookingReviewStatusType(state) === 'RESOLVED' && ReviewsSelectors.ownBookingReview(state);
  return [sentReview, loadedReview].find((review) => review && review.unicityId === bookingId) || undefined;
}

/** The lists that are held, and that a review of this stay changes: it may also publish the other party's. */
function reloadsAfterReview(state: RootState, { tenant, landlord, classified }: Booking) {
  const memberReloads = [tenant, landlord]
    .flatMap((member) => (member ? { memberToId: member.uuid } : []))
    .filter((key) => ReviewsSelectors.memberReviews(state, key))
    .map((key) => reviews.requestMemberReviews(key));
  const adKey = landlord && classified && { adOwnerId: landlord.uuid, adId: classified.uuid };
  return adKey && ReviewsSelectors.adReviews(state, adKey)
    ? [...memberReloads, reviews.requestAdReviews(adKey)]
    : memberReloads;
}

/** The store has room for one booking and one set of questions: the form keeps its own, whatever opens above it. */
function useBookingToReview(bookingId: string) {
  const dispatch = useDispatch();
  const isInFront = useIsInFront();
  const storedBooking = useTypedSelector(BookingDetailSelectors.booking);
  const [booking, setBooking] = useState<Booking>();
  if (storedBooking?.uuid === bookingId && storedBooking !== booking) setBooking(storedBooking);

  // Coming later, they would push away the field in which the member writes. Without an answer the form does without.
  const [questions, setQuestions] = useState<ReviewQuestions>();
  useActionObserver(reviews.requestQuestionsSuccess, ({ payload }) => {
    if (payload.bookingId === bookingId) setQuestions(payload.questions);
  });
  useActionObserver(reviews.requestQuestionsFailure, ({ payload }) => {
    if (payload.bookingId === bookingId) setQuestions((held) => held ?? {});
  });

  const [hasFailed, setFailed] = useState(false);
  useOutcome(useTypedSelector(BookingDetailSelectors.bookingStatus), { rejected: () => setFailed(isInFront) });

  const load = useEffectEvent(() => {
    if (storedBooking?.uuid !== bookingId) dispatch(getBookingRequest({ booking: { uuid: bookingId } }));
  });
  // The service knows no more about a stay that doesn't exist, and would have it told again.
  const isKnown = !!booking;
  useEffect(() => {
    if (!isInFront || !isKnown) return;
    dispatch(reviews.requestOwnBookingReview({ bookingId }));
    dispatch(reviews.requestQuestions({ category: ReviewCategory.BOOKING, bookingId }));
  }, [dispatch, isInFront, isKnown, bookingId]);
  useEffect(() => {
    if (!isInFront) return;
    load();
    return () => {
      const { clearQuestionsStatus, clearOwnBookingReviewStatus, clearSendStatus } = reviews;
      for (const clear of [clearQuestionsStatus, clearOwnBookingReviewStatus, clearSendStatus, clearStatus]) {
        dispatch(clear());
      }
    };
  }, [dispatch, isInFront]);

  return { booking, questions, hasFailed };
}

function BookingReview({ bookingId, rating, trackingParams }: RouteParams['ADD_BOOKING_REVIEW_SCREEN']) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const isInFront = useIsInFront();
  const memberUuid = useTypedSelector(CurrentUserSelectors.userUuid);
  // The store forgets it as another screen opens: whoever comes back has written it all the same.
  const heldReview = useTypedSelector((state) => ownReviewOf(state, bookingId));
  const [review, setReview] = useState(heldReview);
  if (heldReview && heldReview !== review) setReview(heldReview);
  const { booking, questions, hasFailed } = useBookingToReview(bookingId);

  // Judged once: midnight must not close a form that is half written.
  const [firstRefusals, setFirstRefusals] = useState<ReturnType<typeof refusalsOf>>();
  if (booking && !firstRefusals) setFirstRefusals(refusalsOf(booking, memberUuid));
  const refusals = firstRefusals ?? (hasFailed ? (['cantLoadBooking'] as const) : []);
  useEffectOnce(() => {
    if (!isInFront || !refusals.length) return false;
    dispatch(NavigationActions.back());
    for (const refusal of refusals)
      dispatch(tellFailure({ toast: `review form ${refusal}`, text: t(`error.${refusal}`) }));
    return true;
  });

  useActionObserver(reviews.sendReviewSuccess, ({ payload }) => {
    if (booking?.uuid !== payload.unicityId || !booking) return;
    for (const reload of reloadsAfterReview(store.getState(), booking)) dispatch(reload);
  });

  const stay = booking && !refusals.length ? stayOf(booking, memberUuid) : undefined;
  return (
    <>
      {stay && questions ? (
        <BookingReviewForm stay={stay} questions={questions} initialRating={rating} trackingParams={trackingParams} />
      ) : (
        <Screen header="bar" scrolls={false}>
          <ListLoader />
        </Screen>
      )}
      {/* Who has written their review needs no question. */}
      {stay && <SuccessModal stay={stay} review={review} trackingParams={trackingParams} />}
    </>
  );
}

/** A guest reviews their host and the home, or a host their guest. */
export default function AddBookingReviewScreen() {
  const params = useNavigation<'ADD_BOOKING_REVIEW_SCREEN'>().state.params!;
  // The link of another stay may reach the open screen.
  return <BookingReview key={params.bookingId} {...params} />;
}
