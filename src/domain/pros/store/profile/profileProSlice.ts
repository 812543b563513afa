/*
 * Holds professional profiles in the store, as lists per member and as records and review pages
 * per profile id. A request marks its entry as pending, and the outcome then either stores data
 * and resolves it or leaves a rejection there. Records that arrive are merged into the held one,
 * so answers with fewer fields are fine. Saves are tracked apart from loads, and together with the
 * form that sent them, so each outcome can be matched to its form.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { entryIn } from '@/core/entryIn';
import { type DeepPartial, mergeStateDeepRight } from '@/core/merge';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import type { ProProfileReview } from '@/domain/members/model/pro/ProProfileReview';
import { type LoadedPage, storePage, RESOLVED_PAGE, pendingPage, rejectedPage } from './pagedRequest';
import {
  initialState,
  NEW_ACCOUNT_FAKE_ID,
  type MemberKey,
  type ProfileKey,
  partIn,
  type ProProfileState,
  requestIn,
  StateName,
} from './ProProfileState';

type FormKey = { formId?: string };
type SaveFailure = ProfileKey & FormKey & { errors?: Problem };
type StatusChange = FormKey & Required<Pick<ProProfile, 'id' | 'status'>>;
type CloseAction = PayloadAction<{ date: number }>;

/** For the two outcomes that bring the record. It is held whoever has asked, so the form is named apart. */
const prepareForForm = (proProfile: ProProfile, formId?: string) => ({ payload: proProfile, meta: { formId } });
type SavedAction = PayloadAction<ProProfile, string, FormKey>;

/**
 * Works on the same `getStatus` that `profileProSuccess` sets by hand, since that outcome also
 * accepts a payload without a record.
 */
const loadRequest = requestIn('profile', 'getStatus');
// A form may be left and opened again before the outcome of its save.
const formOf = ({ formId }: FormKey) => formId;
const saveRequest = requestIn<'profile', ProfileKey & FormKey>('profile', 'postStatus', formOf);
/**
 * A change of status alone is tracked in a part of its own, so it doesn't show up as a save of the
 * whole profile.
 */
const statusRequest = requestIn<'profileStatus', ProfileKey & FormKey>('profileStatus', 'postStatus', formOf);
const errorsOf = ({ errors }: SaveFailure) => errors;

/** Hands a reducer of a request the profile and the form that an action is about. */
const requestAction = (type: string, proProfileId: string, { formId }: FormKey) => ({
  type,
  payload: { proProfileId, formId },
});

/**
 * Merges instead of replacing: a payload of only `{ id }`, which `getProProfile` sends when a save
 * came in between, leaves the held fields as they are. The part is returned so that the caller can
 * set a status on it.
 */
function storeProfile(state: ProProfileState, id: string, proProfile: ProProfile) {
  const part = partIn(state, id, 'profile');
  part.item = mergeStateDeepRight(part.item, proProfile);
  return part;
}

/**
 * The profiles themselves: a member's list, each record, its reviews, and the cards that were closed. One of the six
 * parts of `proProfileSlice`, which has the same actions.
 */
export const profileProSlice = createSlice({
  name: StateName,
  initialState,
  reducers: {
    // The items are emptied at once, so a former list isn't shown while the new one loads. The
    // spread keeps a former error beside 'PENDING' until the outcome replaces the whole status.
    requestProProfileList(state, { payload }: PayloadAction<MemberKey>) {
      const entry = entryIn(state.byMemberId, payload.memberId);
      entry.getListStatus = { ...entry.getListStatus, type: 'PENDING' };
      entry.items = [];
    },
    proProfileListSuccess: {
      /** The member is named apart, since an empty list doesn't tell whose it is. */
      prepare: (items: ProProfile[], memberId: string) => ({ payload: items, meta: { memberId } }),
      reducer(state, { payload, meta }: PayloadAction<ProProfile[], string, MemberKey>) {
        Object.assign(entryIn(state.byMemberId, meta.memberId), {
          getListStatus: { type: 'RESOLVED' },
          items: payload,
        });
      },
    },
    // A failed list ends as an empty array, not as undefined; only the status tells it from a
    // member without profiles.
    proProfileListFailure(state, { payload: { memberId, error } }: PayloadAction<MemberKey & { error?: Problem }>) {
      Object.assign(entryIn(state.byMemberId, memberId), { getListStatus: { type: 'REJECTED', error }, items: [] });
    },

    requestProfilePro: loadRequest.pending(),
    // The payload may be undefined: `getProProfileList` passes the first of its list, and that
    // list can be empty. Without an id there is no key to store under, so nothing changes.
    profileProSuccess(state, { payload }: PayloadAction<ProProfile | undefined>) {
      if (payload?.id) storeProfile(state, payload.id, payload).getStatus = { type: 'RESOLVED' };
    },
    profileProFailure: loadRequest.rejected(),

    // Collects the data of a profile that is being created piece by piece: each payload is merged
    // over what was entered before.
    updateProProfileCreationData(state, { payload }: PayloadAction<DeepPartial<ProProfile>>) {
      state.proProfileCreationData = mergeStateDeepRight<ProProfile>(state.proProfileCreationData, payload);
    },

    /** `classified` is the job ad to create once the profile exists. */
    updateProfilePro(
      state,
      { type, payload }: PayloadAction<FormKey & { proProfile: ProProfile; classified?: NewClassified }>,
    ) {
      // A profile that is being created has no id yet, so its pending save is held under the fake
      // one. The helper expects a profile id in the payload, hence the action built for it here.
      saveRequest.pending<ProfileKey & FormKey>()(
        state,
        requestAction(type, payload.proProfile.id || NEW_ACCOUNT_FAKE_ID, payload),
      );
    },
    updateProfileProSuccess: {
      prepare: prepareForForm,
      reducer(state, { type, payload, meta }: SavedAction) {
        if (!payload.id) return;
        // The status of a creation was pending under the fake id. From here on the real id carries
        // both record and outcome; for a profile that existed before, there is usually nothing to
        // delete.
        delete state.byProProfileId[NEW_ACCOUNT_FAKE_ID];
        storeProfile(state, payload.id, payload);
        saveRequest.resolved<ProfileKey & FormKey>()(state, requestAction(type, payload.id, meta));
      },
    },
    updateProfileProFailure: saveRequest.rejected(errorsOf),

    // The held record keeps its former status until the service has answered, so a refusal has
    // nothing to roll back.
    updateProfileProStatus(state, { type, payload }: PayloadAction<StatusChange>) {
      statusRequest.pending<ProfileKey & FormKey>()(state, requestAction(type, payload.id, payload));
    },
    updateProfileProStatusSuccess: {
      prepare: prepareForForm,
      reducer(state, { type, payload, meta }: SavedAction) {
        if (!payload.id) return;
        storeProfile(state, payload.id, payload);
        statusRequest.resolved<ProfileKey & FormKey>()(state, requestAction(type, payload.id, meta));
      },
    },
    updateProfileProStatusFailure: statusRequest.rejected(errorsOf),

    requestProProfileReviewList(
      state,
      { payload }: PayloadAction<ProfileKey & { pagination: { page: number; perPage: number } }>,
    ) {
      const list = partIn(state, payload.proProfileId, 'reviews');
      // The reviews already held aren't touched, so earlier pages stay in place while another
      // loads.
      list.getListStatus = pendingPage(list.getListStatus, payload.pagination.page);
    },
    proProfileReviewListSuccess(
      state,
      { payload }: PayloadAction<ProfileKey & { reviews: ProProfileReview[]; pagination: LoadedPage }>,
    ) {
      const list = partIn(state, payload.proProfileId, 'reviews');
      list.getListStatus = RESOLVED_PAGE;
      storePage(list, payload.reviews, payload.pagination, 'id');
    },
    // Only the status changes: pages that came before the failure are kept.
    proProfileReviewListFailure(state, { payload }: PayloadAction<ProfileKey & { error?: Problem }>) {
      partIn(state, payload.proProfileId, 'reviews').getListStatus = rejectedPage(payload.error);
    },

    // The three close dates belong to the state as a whole, not to a profile or a member.
    markProProfileAnnouncementCardAsClosed(state, { payload }: CloseAction) {
      state.proProfileAnnouncementCardCloseDate = payload.date;
    },
    setProNewDashboardCardCloseDate(state, { payload }: CloseAction) {
      state.proNewDashboardCardCloseDate = payload.date;
    },
    setProDashboardPAUJobPromotionalBannerCloseDate(state, { payload }: CloseAction) {
      state.proDashboardPAUJobPromotionalBannerCloseDate = payload.date;
    },
  },
});
