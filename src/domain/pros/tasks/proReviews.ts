import { select } from 'typed-redux-saga';
import type { Problem } from '@/core/ApiResponse';
import { ask } from '@/core/ask';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { askAgain } from '@/core/toast/askAgain';
import { normalizeUserList } from '@/domain/members/model/normalizeUser';
import { normalizeReview, ProItemStatus } from '@/domain/members/model/pro/ProProfileReview';
import { unknownProblem } from '@/services/answers/unknownProblem';
import type { PlatformClient } from '@/services/platform/platformClient';
import { profileProSlice } from '../store/profile/profileProSlice';
import { ProProfileReviewSlice } from '../store/profile/ProProfileReviewSlice';
import { requestReviewPage } from '../store/profile/requestReviewPage';
import { failureToast } from './failureToast';

const profile = profileProSlice.actions;
const own = ProProfileReviewSlice.actions;
const postToast = failureToast('pro review');

const NEWEST_FIRST = { 'order[dateOfExperience]': 'desc', 'order[createdAt]': 'desc' };

async function fetchUserListByUuid(platform: PlatformClient, { uuidList }: { uuidList: string[] }) {
  const answer = await platform.searchMembers({ uuids: uuidList });
  return answer.ok && Array.isArray(answer.data) ? normalizeUserList(answer.data) : undefined;
}

/** A review whose author can't be looked up is listed without one. */
export function* getProProfileReviewList(
  platform: PlatformClient,
  { payload: { proProfileId, pagination } }: ReturnType<typeof profile.requestProProfileReviewList>,
) {
  const { page, perPage } = pagination;
  let authors: User[] | undefined;

  async function loadWithAuthors() {
    const query = { profileIds: [proProfileId], page, itemsPerPage: perPage, statuses: [ProItemStatus.PUBLISHED] };
    const answer = await platform.getProProfileReviewList({ ...query, ...NEWEST_FIRST });
    if (answer.ok && answer.data) {
      authors = await fetchUserListByUuid(platform, { uuidList: answer.data.map(({ memberId }) => memberId) });
    }
    return answer;
  }
  const authorOf = (memberId: string) => authors?.find(({ uuid }) => uuid === memberId);

  yield* ask(loadWithAuthors, {
    needsBody: true,
    failure: (error = unknownProblem()) => profile.proProfileReviewListFailure({ proProfileId, error }),
    success: (found) =>
      profile.proProfileReviewListSuccess({
        proProfileId,
        reviews: found.map((review) => normalizeReview(review, authorOf(review.memberId))),
        pagination: { page, nextPage: found.length && found.length >= perPage ? page + 1 : page },
      }),
  });
}

export function* getCurrentUserProProfileReview(
  platform: PlatformClient,
  { payload: { proProfileId } }: ReturnType<typeof own.getReviewProProfile>,
) {
  const uuid = yield* select(CurrentUserSelectors.userUuid);
  const query = { page: 1, profileIds: [proProfileId], itemsPerPage: 5, memberIds: uuid ? [uuid] : undefined };

  yield* ask(() => platform.getProProfileReviewList(query), {
    needsBody: true,
    failure: (error = unknownProblem()) => own.getReviewProProfileFailure({ proProfileId, error }),
    success: (found) =>
      own.getReviewProProfileSuccess({ proProfileId, review: found.map((one) => normalizeReview(one))[0] }),
  });
}

export function* reviewProProfile(platform: PlatformClient, { payload }: ReturnType<typeof own.postReviewProProfile>) {
  const { user: _user, id, ...review } = payload.review;
  const proProfileId = review.profileId;
  const failure = (problem?: Problem) => [
    own.reviewProProfileFailure({ proProfileId, error: problem ?? ({ reason: 'any' } as Problem) }),
    postToast.show(problem),
  ];

  // A deleted review can't be brought back: the new text makes a new one.
  const send = () => platform.reviewProProfile(payload.isCurrentReviewDeleted ? review : { ...review, id });

  yield* askAgain(postToast.uuid, send, {
    failure,
    success: (saved) =>
      saved?.profileId
        ? [
            own.reviewProProfileSuccess({ review: { ...normalizeReview(saved), profileId: proProfileId } }),
            requestReviewPage(proProfileId),
            profile.requestProfilePro({ proProfileId }),
          ]
        : failure(),
  });
}

export function* postReviewAnswer(
  platform: PlatformClient,
  { payload: { reviewAnswer, proProfileId } }: ReturnType<typeof own.postReviewAnswerRequest>,
) {
  // Only what is wrong with the text is passed on: the professional can mend that.
  const failure = (problem?: Problem) =>
    own.postReviewAnswerFailure({ proProfileId, error: problem?.violations?.length ? problem : unknownProblem() });

  yield* ask(() => platform.postReviewAnswer(reviewAnswer), {
    failure,
    success: (saved) => (saved.status ? own.postReviewAnswerSuccess({ proProfileId, reviewAnswer: saved }) : failure()),
  });
}
