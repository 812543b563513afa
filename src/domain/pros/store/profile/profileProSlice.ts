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

type OfForm = { formId?: string };
type Refusal = OfProfile & OfForm & { errors?: Problem };
type StatusChange = OfForm & Required<Pick<ProProfile, 'id' | 'status'>>;
type Closing = PayloadAction<{ date: number }>;

/** For the two outcomes that bring the record. It is held whoever has asked, so the form is named apart. */
const ofForm = (proProfile: ProProfile, formId?: string) => ({ payload: proProfile, meta: { formId } });
type Saved = PayloadAction<ProProfile, string, OfForm>;

const loading = requestIn('profile', 'getStatus');
// A form may be left and opened again before the outcome of its save.
const formOf = ({ formId }: OfForm) => formId;
const saving = requestIn<'profile', OfProfile & OfForm>('profile', 'postStatus', formOf);
const changing = requestIn<'profileStatus', OfProfile & OfForm>('profileStatus', 'postStatus', formOf);
const errorsOf = ({ errors }: Refusal) => errors;

/** Hands a reducer of a request the profile and the form that an action is about. */
const about = (type: string, proProfileId: string, { formId }: OfForm) => ({ type, payload: { proProfileId, formId } });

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
    updateProfilePro(
      state,
      { type, payload }: PayloadAction<OfForm & { proProfile: ProProfile; classified?: NewClassified }>,
    ) {
      saving.pending<OfProfile & OfForm>()(state, about(type, payload.proProfile.id || NEW_ACCOUNT_FAKE_ID, payload));
    },
    updateProfileProSuccess: {
      prepare: ofForm,
      reducer(state, { type, payload, meta }: Saved) {
        if (!payload.id) return;
        delete state.byProProfileId[NEW_ACCOUNT_FAKE_ID];
        holdProfile(state, payload.id, payload);
        saving.resolved<OfProfile & OfForm>()(state, about(type, payload.id, meta));
      },
    },
    updateProfileProFailure: saving.rejected(errorsOf),

    updateProfileProStatus(state, { type, payload }: PayloadAction<StatusChange>) {
      changing.pending<OfProfile & OfForm>()(state, about(type, payload.id, payload));
    },
    updateProfileProStatusSuccess: {
      prepare: ofForm,
      reducer(state, { type, payload, meta }: Saved) {
        if (!payload.id) return;
        holdProfile(state, payload.id, payload);
        changing.resolved<OfProfile & OfForm>()(state, about(type, payload.id, meta));
      },
    },
    updateProfileProStatusFailure: changing.rejected(errorsOf),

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
      holdPage(list, payload.reviews, payload.pagination, 'id');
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
