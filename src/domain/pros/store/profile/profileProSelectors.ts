import { createSelector } from '@reduxjs/toolkit';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { RootState } from '@/core/storeAccess';
import { UserProfileSelectors } from '@/domain/members/store/UserProfileSlice';
import { proProfileClassifiedsSelector } from './ProProfileClassifiedsSlice';
import {
  type ProProfileState,
  type RequestState,
  type Root,
  fromMember,
  selectorsOf,
  StateName,
} from './ProProfileState';

const fromProfile = selectorsOf('profile');
const fromStatus = selectorsOf('profileStatus');
const fromReviews = selectorsOf('reviews');
const lastSave = fromProfile((profile) => profile.postStatus);
const lastStatusChange = fromStatus((change) => change.postStatus);

/** What was asked for before a save, and comes after it, is the older record. */
export const isSavedSince = (then: Root, now: Root, id?: string) =>
  [lastSave, lastStatusChange].some((last) => last(now, id)?.type === 'RESOLVED' && last(now, id) !== last(then, id));

const field =
  <Name extends keyof ProProfileState>(name: Name) =>
  (state: Root) =>
    state[StateName][name];

const proProfileItem = fromProfile((profile) => profile.item);

/** What another form has asked for, or this one on an earlier visit, is none of its own. */
const requestOfForm = (formId: string, last?: RequestState) => (last?.askedFor === formId ? last : undefined);

/** Members are held under their vanity or their uuid, whichever the screen that loaded them knew. */
function ownerOf(state: RootState, proProfileId?: string) {
  const memberId = proProfileItem(state, proProfileId)?.memberId;
  if (!memberId) return undefined;
  const ownerEntry = Object.values(UserProfileSelectors.state(state)).find(({ user }) => user?.item?.uuid === memberId);
  // Whoever was answered for that id is the owner, even under another uuid: the screens would else wait for ever.
  return (ownerEntry?.user ?? UserProfileSelectors.user(state, memberId))?.item;
}

export const profileProSelectors = {
  proProfileListItems: fromMember((member) => member.items),
  proProfileListGetStatus: fromMember((member) => member.getListStatus?.type),
  proProfileListGetError: fromMember((member) => member.getListStatus?.error),

  proProfileItem,
  proProfileGetStatus: fromProfile((profile) => profile.getStatus?.type),
  proProfileGetError: fromProfile((profile) => profile.getStatus?.error),
  proProfilePostStatus: fromProfile((profile) => profile.postStatus?.type),
  proProfilePostError: fromProfile((profile) => profile.postStatus?.error),
  proProfileStatusPostStatus: fromStatus((change) => change.postStatus?.type),
  proProfileStatusPostError: fromStatus((change) => change.postStatus?.error),
  saveOf: (state: Root, formId: string, id?: string) => requestOfForm(formId, lastSave(state, id)),
  statusChangeOf: (state: Root, formId: string, id?: string) => requestOfForm(formId, lastStatusChange(state, id)),

  /** In the order of the member's ids, with a gap for one that isn't loaded. */
  currentUserProProfiles: createSelector(
    [CurrentUserSelectors.currentUserProProfileUuidList, field('byProProfileId')],
    (ids = [], entries) => ids.map((id) => entries[id]?.profile),
  ),
  completeProProfileByProfileId: createSelector([proProfileItem, ownerOf], (proProfile, profile) => ({
    proProfile,
    profile,
  })),

  reviews: fromReviews((list) => list.items),
  reviewsCurrentPage: fromReviews((list) => list.currentPage),
  reviewsNextPage: fromReviews((list) => list.nextPage),
  reviewsStatusType: fromReviews((list) => list.getListStatus?.type),
  reviewsNextPageStatusType: fromReviews((list) => list.getListStatus?.nextPageType),
  reviewsError: fromReviews((list) => list.getListStatus?.error),
  getProClassifieds: proProfileClassifiedsSelector.getProClassifieds,

  proProfileCreationData: field('proProfileCreationData'),
  proProfileAnnouncementCardCloseDate: field('proProfileAnnouncementCardCloseDate'),
  proNewDashboardCardCloseDate: field('proNewDashboardCardCloseDate'),
  proDashboardPAUJobPromotionalBannerCloseDate: field('proDashboardPAUJobPromotionalBannerCloseDate'),
};

/** The signed-in member's first profile: the only one that the application works with. */
export const currentProProfileSelector = (state: RootState) =>
  proProfileItem(state, CurrentUserSelectors.currentUserProProfileUuidList(state)?.[0]);

/** Set while the member has, or may have, a profile that isn't held: they must not be taken for one who has none. */
export function missingOwnProfileStatus(state: RootState) {
  if (currentProProfileSelector(state)) return undefined;
  const ids = CurrentUserSelectors.currentUserProProfileUuidList(state);
  const status = profileProSelectors.proProfileListGetStatus(state, CurrentUserSelectors.userUuid(state));
  if (!(ids ? ids.length : status)) return undefined;
  return status === 'PENDING' ? status : 'REJECTED';
}

export const hasProSubscriptionSelector = (state: RootState) =>
  !!currentProProfileSelector(state)?.activeSubscriptionId;
