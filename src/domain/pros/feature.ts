/*
 * Declares what the professional domain adds to the app: its slices, the task that answers each
 * request action, the requests to make after sign-in and the values to persist. A component only
 * dispatches a request; the binding here hands it to a task from `tasks`. `latestFor` also takes a
 * function that picks a key from the action, so requests about different profiles, reviews or
 * members are told apart, while `latest` has a single line for them all. A new request action does
 * nothing until it is bound here.
 */
import { by, latest, latestFor } from '@/core/bindings';
import { feature } from '@/core/feature';
import { is } from '@/core/persistence/is';
import { field } from '@/core/persistence/lens';
import { OwnRecordSlice } from '@/domain/members/store/OwnRecordSlice';
import { ActivityCategorySlice } from './store/ActivityCategorySlice';
import { JobsSlice } from './store/JobsSlice';
import { ProfileBookmarksSlice } from './store/ProfileBookmarksSlice';
import { ProParamsSlice } from './store/ProParamsSlice';
import { ProProfileOptionsSlice } from './store/ProProfileOptionsSlice';
import { ProProfileReviewRequestSlice } from './store/ProProfileReviewRequestSlice';
import { proProfileSlice } from './store/proProfileSlice';
import { ProProfileListHomeSlice, ProProfileSearchSlice } from './store/proSearchSlices';
import { refreshActivityCategory } from './tasks/activityCategories';
import { getJobParams, getLocationAndJobParams } from './tasks/directoryLinks';
import { getJobs, getProProfileListHome, getProProfileSearch } from './tasks/directorySearch';
import { getProProfile, getProProfileList, refreshOwnProfiles } from './tasks/loadProfiles';
import { getProProfileOptions } from './tasks/profileOptions';
import {
  getCurrentUserProProfileReview,
  getProProfileReviewList,
  postReviewAnswer,
  reviewProProfile,
} from './tasks/proReviews';
import { requestProProfileReview, requestProProfileReviewRequestList } from './tasks/reviewRequests';
import { saveProProfile, updateProProfileStatus } from './tasks/saveProfile';

const profile = proProfileSlice.actions;
/**
 * Named on its own because it is used twice below: bound to its task and dispatched after sign-in.
 */
const { requestActivityCategories } = ActivityCategorySlice.actions;

/**
 * Shared by the bindings whose payload has `proProfileId` at its top level. Where the id lies
 * deeper, the binding reads it itself: an answer is keyed by its `reviewId`, so answers to two
 * reviews of one profile have different keys. A saved profile is keyed by `formId` when there is
 * one, and by its own id otherwise.
 */
const byProfile = by('proProfileId');

// prettier-ignore
export const pros = feature({
  slices: [
    proProfileSlice,
    ProProfileOptionsSlice,
    ProProfileReviewRequestSlice,
    ProProfileSearchSlice,
    ProProfileListHomeSlice,
    ProParamsSlice,
    ActivityCategorySlice,
    JobsSlice,
    ProfileBookmarksSlice,
  ],
  bindings: [
    latestFor(profile.requestProfilePro, byProfile, getProProfile, 'platform'),
    latestFor(profile.requestProProfileList, by('memberId'), getProProfileList, 'platform'),
    latest(OwnRecordSlice.actions.refreshOwnRecord, refreshOwnProfiles),
    latestFor(profile.updateProfilePro, ({ payload }) => payload.formId ?? payload.proProfile.id, saveProProfile, 'platform'),
    latestFor(profile.updateProfileProStatus, by('id'), updateProProfileStatus, 'platform'),
    latestFor(ProProfileOptionsSlice.actions.getProProfileOptionsRequest, byProfile, getProProfileOptions, 'platform'),

    latestFor(profile.requestProProfileReviewList, byProfile, getProProfileReviewList, 'platform'),
    latestFor(profile.getReviewProProfile, byProfile, getCurrentUserProProfileReview, 'platform'),
    latestFor(profile.postReviewProProfile, ({ payload }) => payload.review.profileId, reviewProProfile, 'platform'),
    latestFor(profile.postReviewAnswerRequest, ({ payload }) => payload.reviewAnswer.reviewId, postReviewAnswer, 'platform'),
    latestFor(ProProfileReviewRequestSlice.actions.requestReview, by('vanity'), requestProProfileReview, 'platform'),
    latestFor(profile.getReviewRequestListProProfile, byProfile, requestProProfileReviewRequestList, 'platform'),

    latest(requestActivityCategories, refreshActivityCategory, 'platform'),
    latest([JobsSlice.actions.getJobsRequest, JobsSlice.actions.resetJobs], getJobs, 'platform'),
    latest(ProProfileSearchSlice.actions.getProProfileSearchRequest, getProProfileSearch, 'platform'),
    latest(ProProfileListHomeSlice.actions.getProProfileSearchRequest, getProProfileListHome, 'platform'),
    latest(ProParamsSlice.actions.getJobParamsRequest, getJobParams, 'platform'),
    latest(ProParamsSlice.actions.getLocationAndJobParamsRequest, getLocationAndJobParams, 'platform'),
  ],
  // The activity categories are requested in any case, the member's own profiles only when there
  // is a uuid to ask with. A uuid of 's' thus gives two actions, and none gives one, as the empty
  // array adds nothing to the list.
  requestsAfterSignIn: ({ uuid }) => [
    requestActivityCategories(),
    ...(uuid ? [profile.requestProProfileList({ memberId: uuid })] : []),
  ],
  persisted: {
    proProfileAnnouncementCardCloseDate: field(proProfileSlice, 'proProfileAnnouncementCardCloseDate', is.number),
    proNewDashboardCardCloseDate: field(proProfileSlice, 'proNewDashboardCardCloseDate', is.number),
    proDashboardPAUJobPromotionalBannerCloseDate: field(proProfileSlice, 'proDashboardPAUJobPromotionalBannerCloseDate', is.number),
  },
});
