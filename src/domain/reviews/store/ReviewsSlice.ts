import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { entryIn } from '@/core/entryIn';
import { fieldsOf } from '@/core/fieldsOf';
import { request, requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { NewReview, Review, ReviewCategory, ReviewQuestions } from '../model/Review';
import { getAverageRating, getSortedQualities } from '../model/reviewFigures';

export interface ReviewList {
  status?: StatusType;
  error?: string;
  /** Absent until the first answer. */
  reviews?: Review[];
  /** When the last one came. */
  loadedAt?: number;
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

type MemberKey = { memberToId: string };
type BookingKey = { bookingId: string };
type StayKey = { unicityId: string };
type ReviewKey = { id: string };
type AdKey = { adId: string };
type LoadedReviews = { reviews: Review[] };
type DatedReviews = LoadedReviews & { loadedAt: number };
type RepliedReview = ReviewKey & MemberKey & Partial<AdKey> & { review: Review };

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

const memberReviewsRequest = requestAt(
  ({ reviewsByMemberToId }: Reviews, { memberToId }: MemberKey) => [entryIn(reviewsByMemberToId, memberToId)],
  { status: 'status' },
);
const adReviewsRequest = requestAt(({ reviewsByAdId }: Reviews, { adId }: AdKey) => [entryIn(reviewsByAdId, adId)], {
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

const sendRequest = requestNamed('send', ({ unicityId }: StayKey) => unicityId);
const replyRequest = requestNamed('reply', ({ id }: ReviewKey) => id);
const ownReviewRequest = requestNamed('ownBookingReview', ({ bookingId }: BookingKey) => bookingId);
const questionsRequest = requestNamed('questions', ({ bookingId }: BookingKey) => bookingId);

const memberList = (state: Reviews, key: MemberKey): ReviewList | undefined =>
  state.reviewsByMemberToId[key.memberToId];
const adList = (state: Reviews, key: AdKey): ReviewList | undefined => state.reviewsByAdId[key.adId];
const memberReviews = (state: Reviews, key: MemberKey) => memberList(state, key)?.reviews;
const adReviews = (state: Reviews, key: AdKey) => adList(state, key)?.reviews;

const dated = <Payload>(payload: Payload) => ({ payload: { ...payload, loadedAt: Date.now() } });

function storeReviews(list: ReviewList, { reviews, loadedAt }: DatedReviews) {
  Object.assign(list, { reviews, loadedAt });
}

function replaceReview(state: Reviews, { review, memberToId, adId }: RepliedReview) {
  for (const list of [memberList(state, { memberToId }), adId ? adList(state, { adId }) : undefined]) {
    if (list?.reviews) list.reviews = list.reviews.map((held) => (held.id === review.id ? review : held));
  }
}

/** The reviews of members, ads and stays. Those of professionals are another record, held elsewhere. */
export const ReviewsSlice = createSlice({
  name: 'Reviews',
  initialState,
  reducers: {
    requestMemberReviews: memberReviewsRequest.pending(),
    requestMemberReviewsSuccess: {
      prepare: dated<MemberKey & LoadedReviews>,
      reducer: memberReviewsRequest.resolved<MemberKey & DatedReviews>(storeReviews),
    },
    requestMemberReviewsFailure: memberReviewsRequest.rejected(),

    requestAdReviews: adReviewsRequest.pending<AdKey & { adOwnerId: string }>(),
    requestAdReviewsSuccess: {
      prepare: dated<AdKey & LoadedReviews>,
      reducer: adReviewsRequest.resolved<AdKey & DatedReviews>(storeReviews),
    },
    requestAdReviewsFailure: adReviewsRequest.rejected(),

    sendReview: sendRequest.pending<NewReview>(),
    sendReviewSuccess: sendRequest.resolved((state, review: Review & StayKey) => {
      state.sentReview = review;
    }),
    sendReviewFailure: sendRequest.rejected(),
    clearSendStatus: sendRequest.idle,

    replyReview: replyRequest.pending<ReviewKey & MemberKey & { text: string }>(),
    replyReviewSuccess(state, action: PayloadAction<RepliedReview>) {
      replaceReview(state, action.payload);
      replyRequest.resolved()(state, action);
    },
    replyReviewFailure: replyRequest.rejected(),
    replyReviewResetStatus: replyRequest.idle,

    requestOwnBookingReview: ownReviewRequest.pending(),
    requestOwnBookingReviewSuccess: ownReviewRequest.resolved(
      (state, { review }: BookingKey & { review: Review | null }) => {
        state.ownBookingReview = review;
      },
    ),
    requestOwnBookingReviewFailure: ownReviewRequest.rejected(),
    clearOwnBookingReviewStatus: ownReviewRequest.idle,

    requestQuestions: questionsRequest.pending<BookingKey & { category: ReviewCategory }>(),
    requestQuestionsSuccess: questionsRequest.resolved(
      (state, { questions }: BookingKey & { questions: ReviewQuestions }) => {
        state.questions = questions;
      },
    ),
    requestQuestionsFailure: questionsRequest.rejected(),
    clearQuestionsStatus: questionsRequest.idle,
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
    isSending: sendRequest.isPendingFor,
    isReplying: replyRequest.isPendingFor,

    memberReviewList: memberList,
    memberReviews,
    requestMemberReviewsStatus: (state, key: MemberKey) => memberList(state, key)?.status,
    requestMemberReviewsError: (state, key: MemberKey) => memberList(state, key)?.error,
    memberQualities: createSelector([memberReviews], (reviews) => getSortedQualities(reviews, 'member')),

    adReviewList: adList,
    adReviews,
    requestAdReviewsStatus: (state, key: AdKey) => adList(state, key)?.status,
    requestAdReviewsError: (state, key: AdKey) => adList(state, key)?.error,
    houseQualities: createSelector([adReviews], (reviews) => getSortedQualities(reviews, 'house')),
    adRating: (state, key: AdKey) => getAverageRating(adReviews(state, key)),
  },
});

export const ReviewsSelectors = ReviewsSlice.selectors;
