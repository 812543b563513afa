import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { entryIn } from '@/core/entryIn';
import { type DeepPartial, mergeStateDeepRight } from '@/core/merge';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import type { ProProfileReview } from '@/domain/members/model/pro/ProProfileReview';
import { type AnsweredPage, holdPage, PAGE_RESOLVED, pageAsked, pageRejected } from './pagedRequest';
import {
  initialState,
  NEW_ACCOUNT_FAKE_ID,
  type OfMember,
  type OfProfile,
  partIn,
  type ProProfileState,
  requestIn,
  StateName,
} from './ProProfileState';

type Refusal = OfProfile & { errors?: Problem };
type Closing = PayloadAction<{ date: number }>;

const loading = requestIn('profile', 'getStatus');
const errorsOf = ({ errors }: Refusal) => errors;

function holdProfile(state: ProProfileState, id: string, proProfile: ProProfile) {
  const part = partIn(state, id, 'profile');
  part.item = mergeStateDeepRight(part.item, proProfile);
  return part;
}

/** The profiles themselves: a member's list, each record, its reviews, and the cards that were closed. */
export const profileProSlice = createSlice({
  name: StateName,
  initialState,
  reducers: {
    requestProProfileList(state, { payload }: PayloadAction<OfMember>) {
      const entry = entryIn(state.byMemberId, payload.memberId);
      entry.getListStatus = { ...entry.getListStatus, type: 'PENDING' };
      entry.items = [];
    },
    proProfileListSuccess: {
      /** The member is named apart, since an empty list doesn't tell whose it is. */
      prepare: (items: ProProfile[], memberId: string) => ({ payload: items, meta: { memberId } }),
      reducer(state, { payload, meta }: PayloadAction<ProProfile[], string, OfMember>) {
        Object.assign(entryIn(state.byMemberId, meta.memberId), {
          getListStatus: { type: 'RESOLVED' },
          items: payload,
        });
      },
    },
    proProfileListFailure(state, { payload: { memberId, error } }: PayloadAction<OfMember & { error?: Problem }>) {
      Object.assign(entryIn(state.byMemberId, memberId), { getListStatus: { type: 'REJECTED', error }, items: [] });
    },

    requestProfilePro: loading.pending(),
    profileProSuccess(state, { payload }: PayloadAction<ProProfile | undefined>) {
      if (payload?.id) holdProfile(state, payload.id, payload).getStatus = { type: 'RESOLVED' };
    },
    profileProFailure: loading.rejected(),

    updateProProfileCreationData(state, { payload }: PayloadAction<DeepPartial<ProProfile>>) {
      state.proProfileCreationData = mergeStateDeepRight<ProProfile>(state.proProfileCreationData, payload);
    },

    /** `classified` is the job ad to create once the profile exists. */
    updateProfilePro(state, { payload }: PayloadAction<{ proProfile: ProProfile; classified?: NewClassified }>) {
      partIn(state, payload.proProfile.id || NEW_ACCOUNT_FAKE_ID, 'profile').postStatus = { type: 'PENDING' };
    },
    updateProfileProSuccess(state, { payload }: PayloadAction<ProProfile>) {
      if (!payload.id) return;
      delete state.byProProfileId[NEW_ACCOUNT_FAKE_ID];
      holdProfile(state, payload.id, payload).postStatus = { type: 'RESOLVED' };
    },
    updateProfileProFailure: requestIn('profile', 'postStatus').rejected(errorsOf),

    updateProfileProStatus(state, { payload }: PayloadAction<Required<Pick<ProProfile, 'id' | 'status'>>>) {
      if (payload.id) partIn(state, payload.id, 'profileStatus').postStatus = { type: 'PENDING' };
    },
    updateProfileProStatusSuccess(state, { payload }: PayloadAction<ProProfile>) {
      if (!payload.id) return;
      holdProfile(state, payload.id, payload);
      partIn(state, payload.id, 'profileStatus').postStatus = { type: 'RESOLVED' };
    },
    updateProfileProStatusFailure: requestIn('profileStatus', 'postStatus').rejected(errorsOf),

    requestProProfileReviewList(
      state,
      { payload }: PayloadAction<OfProfile & { pagination: { page: number; perPage: number } }>,
    ) {
      const list = partIn(state, payload.proProfileId, 'reviews');
      list.getListStatus = pageAsked(list.getListStatus, payload.pagination.page);
    },
    proProfileReviewListSuccess(
      state,
      { payload }: PayloadAction<OfProfile & { reviews: ProProfileReview[]; pagination: AnsweredPage }>,
    ) {
      const list = partIn(state, payload.proProfileId, 'reviews');
      list.getListStatus = PAGE_RESOLVED;
      holdPage(list, payload.reviews, payload.pagination);
    },
    proProfileReviewListFailure(state, { payload }: PayloadAction<OfProfile & { error?: Problem }>) {
      partIn(state, payload.proProfileId, 'reviews').getListStatus = pageRejected(payload.error);
    },

    markProProfileAnnouncementCardAsClosed(state, { payload }: Closing) {
      state.proProfileAnnouncementCardCloseDate = payload.date;
    },
    setProNewDashboardCardCloseDate(state, { payload }: Closing) {
      state.proNewDashboardCardCloseDate = payload.date;
    },
    setProDashboardPAUJobPromotionalBannerCloseDate(state, { payload }: Closing) {
      state.proDashboardPAUJobPromotionalBannerCloseDate = payload.date;
    },
  },
});
