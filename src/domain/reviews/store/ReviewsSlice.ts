import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { entryIn } from '@/core/entryIn';
import { fieldsOf } from '@/core/fieldsOf';
import { request, requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { NewReview, Review, ReviewCategory, ReviewQuestions } from '../model/Review';
import { getAverageRating, getSortedQualities } from '../model/reviewFigures';

interface ReviewList {
  status?: StatusType;
  error?: string;
  /** Absent until the first answer. */
  reviews?: Review[];
}

interface Reviews {
  reviewsByMemberToId: Record<string, ReviewList>;
  reviewsByAdId: Record<string, ReviewList>;

  sendStatusType: StatusType;
  sendStatusText: string;
  sentReview?: Review;
  /** A booking. */
  sendAskedFor?: string;

  replyStatusType: StatusType;
  replyStatusText: string;
  /** A review. */
  replyAskedFor?: string;

  ownBookingReviewStatusType: StatusType;
  ownBookingReviewStatusText: string;
  ownBookingReviewAskedFor?: string;
  /** Null when the member has written none about that booking. */
  ownBookingReview?: Review | null;

  questionsStatusType: StatusType;
  questionsStatusText: string;
  questionsAskedFor?: string;
  questions?: ReviewQuestions;
}

type OfMember = { memberToId: string };
type OfBooking = { bookingId: string };
type OfStay = { unicityId: string };
type OfReview = { id: string };
type OfAd = { adId: string };
type Loaded = { reviews: Review[] };
type Replied = OfReview & OfMember & Partial<OfAd> & { review: Review };

const initialState: Reviews = {
  reviewsByMemberToId: {},
  reviewsByAdId: {},
  sendStatusType: 'IDLE',
  sendStatusText: '',
  replyStatusType: 'IDLE',
  replyStatusText: '',
  ownBookingReviewStatusType: 'IDLE',
  ownBookingReviewStatusText: '',
  questionsStatusType: 'IDLE',
  questionsStatusText: '',
};

const ofMember = requestAt(
  ({ reviewsByMemberToId }: Reviews, { memberToId }: OfMember) => [entryIn(reviewsByMemberToId, memberToId)],
  { status: 'status' },
);
const ofAd = requestAt(({ reviewsByAdId }: Reviews, { adId }: OfAd) => [entryIn(reviewsByAdId, adId)], {
  status: 'status',
});

/**
 * A request that has fields of its own, and a way back to idle that keeps its data. It outlives its screen: that of
 * another stay or review must not take the late answer for its own.
 */
function requestNamed<Key>(
  name: 'send' | 'reply' | 'ownBookingReview' | 'questions',
  ownerOf: (payload: Key) => string,
) {
  const status = `${name}StatusType` as const;
  const error = `${name}StatusText` as const;
  function idle(state: Reviews) {
    state[status] = 'IDLE';
    state[error] = '';
  }
  const askedFor = `${name}AskedFor` as const;
  return { ...request<Reviews, Key>({ status, error, none: '', ownerOf, askedFor }), idle };
}

const sending = requestNamed('send', ({ unicityId }: OfStay) => unicityId);
const replying = requestNamed('reply', ({ id }: OfReview) => id);
const ownReview = requestNamed('ownBookingReview', ({ bookingId }: OfBooking) => bookingId);
const asking = requestNamed('questions', ({ bookingId }: OfBooking) => bookingId);

const memberList = (state: Reviews, key: OfMember): ReviewList | undefined => state.reviewsByMemberToId[key.memberToId];
const adList = (state: Reviews, key: OfAd): ReviewList | undefined => state.reviewsByAdId[key.adId];
const memberReviews = (state: Reviews, key: OfMember) => memberList(state, key)?.reviews;
const adReviews = (state: Reviews, key: OfAd) => adList(state, key)?.reviews;

function keepReviews(list: ReviewList, { reviews }: Loaded) {
  list.reviews = reviews;
}

function putBack(state: Reviews, { review, memberToId, adId }: Replied) {
  for (const list of [memberList(state, { memberToId }), adId ? adList(state, { adId }) : undefined]) {
    if (list?.reviews) list.reviews = list.reviews.map((held) => (held.id === review.id ? review : held));
  }
}

/** The reviews of members, ads and stays. Those of professionals are another record, held elsewhere. */
export const ReviewsSlice = createSlice({
  name: 'Reviews',
  initialState,
  reducers: {
    requestMemberReviews: ofMember.pending(),
    requestMemberReviewsSuccess: ofMember.resolved<OfMember & Loaded>(keepReviews),
    requestMemberReviewsFailure: ofMember.rejected(),

    requestAdReviews: ofAd.pending<OfAd & { adOwnerId: string }>(),
    requestAdReviewsSuccess: ofAd.resolved<OfAd & Loaded>(keepReviews),
    requestAdReviewsFailure: ofAd.rejected(),

    sendReview: sending.pending<NewReview>(),
    sendReviewSuccess: sending.resolved((state, review: Review & OfStay) => {
      state.sentReview = review;
    }),
    sendReviewFailure: sending.rejected(),
    clearSendStatus: sending.idle,

    replyReview: replying.pending<OfReview & OfMember & { text: string }>(),
    replyReviewSuccess(state, action: PayloadAction<Replied>) {
      putBack(state, action.payload);
      replying.resolved()(state, action);
    },
    replyReviewFailure: replying.rejected(),
    replyReviewResetStatus: replying.idle,

    requestOwnBookingReview: ownReview.pending(),
    requestOwnBookingReviewSuccess: ownReview.resolved((state, { review }: OfBooking & { review: Review | null }) => {
      state.ownBookingReview = review;
    }),
    requestOwnBookingReviewFailure: ownReview.rejected(),
    clearOwnBookingReviewStatus: ownReview.idle,

    requestQuestions: asking.pending<OfBooking & { category: ReviewCategory }>(),
    requestQuestionsSuccess: asking.resolved((state, { questions }: OfBooking & { questions: ReviewQuestions }) => {
      state.questions = questions;
    }),
    requestQuestionsFailure: asking.rejected(),
    clearQuestionsStatus: asking.idle,
  },
  selectors: {
    ...fieldsOf<Reviews>()(
      'sendStatusText',
      'sendStatusType',
      'sentReview',
      'replyStatusType',
      'ownBookingReviewStatusText',
      'ownBookingReviewStatusType',
      'ownBookingReview',
      'questionsStatusText',
      'questionsStatusType',
      'questions',
    ),
    isSending: sending.isPendingFor,
    isReplying: replying.isPendingFor,

    memberReviews,
    requestMemberReviewsStatus: (state, key: OfMember) => memberList(state, key)?.status,
    requestMemberReviewsError: (state, key: OfMember) => memberList(state, key)?.error,
    memberQualities: createSelector([memberReviews], (reviews) => getSortedQualities(reviews, 'member')),

    adReviews,
    requestAdReviewsStatus: (state, key: OfAd) => adList(state, key)?.status,
    requestAdReviewsError: (state, key: OfAd) => adList(state, key)?.error,
    houseQualities: createSelector([adReviews], (reviews) => getSortedQualities(reviews, 'house')),
    adRating: (state, key: OfAd) => getAverageRating(adReviews(state, key)),
  },
});

export const ReviewsSelectors = ReviewsSlice.selectors;
