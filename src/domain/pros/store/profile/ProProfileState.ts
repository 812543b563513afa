import type { Problem } from '@/core/ApiResponse';
import { entryIn } from '@/core/entryIn';
import { requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { Classified } from '@/domain/classified/model/records/Classified';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import type { ProProfileReview, ProProfileReviewAnswer } from '@/domain/members/model/pro/ProProfileReview';
import type { ReviewRequest } from '../../model/ReviewRequest';

export const StateName = 'ProProfile';

/** Stands for the id of a profile that is being saved for the first time. */
export const NEW_ACCOUNT_FAKE_ID = 'NEW_ACCOUNT_FAKE_ID';

/** Absent before the first request. */
export interface RequestState<Error = Problem> {
  type?: StatusType;
  error?: Error;
  /** Where one profile can be asked about twice: who waits for the outcome. */
  askedFor?: string;
}

/** `type` is the first page's, so that a list on screen stays while it grows. */
export interface PagedRequestState<Error = Problem> extends RequestState<Error> {
  nextPageType?: StatusType;
  /** The first page is read again under the rows of a member who may stand far below it. */
  keepsPlace?: boolean;
  /** The owner has changed an ad since: the rows that are held mustn't come back if they can't be read again. */
  isOutdated?: boolean;
}

export interface Pages<Item> {
  items?: Item[];
  currentPage?: number;
  /** Equals `currentPage` once the last page has come. */
  nextPage?: number;
}

export interface ProDashboard {
  liveAdsCount: number;
  /** Only `false` opens the onboarding. */
  onboarded?: boolean;
}

export interface AdsOfStatus extends Pages<NewClassified> {
  getStatus?: PagedRequestState<string>;
  aggregations?: Record<'all' | 'searchable' | 'waiting' | 'removed', number>;
}

/** All that is held about one professional profile. */
export interface ProfileEntry {
  profile?: { getStatus?: RequestState; postStatus?: RequestState; item?: ProProfile };
  /** Publishing and unpublishing, apart from the form's saves. */
  profileStatus?: { postStatus?: RequestState };
  reviews?: Pages<ProProfileReview> & { getListStatus?: PagedRequestState };
  classifieds?: Pages<Classified> & { getStatus?: PagedRequestState; totalItems?: number };
  classifiedsByStatus?: Record<string, AdsOfStatus>;
  currentUserReview?: { getStatus?: RequestState; postStatus?: RequestState; item?: ProProfileReview };
  currentUserReviewAnswer?: { postStatus?: RequestState; item?: ProProfileReviewAnswer };
  reviewRequestList?: { getListStatus?: RequestState; items?: ReviewRequest[] };
  dashboard?: { getStatus?: RequestState; item?: ProDashboard };
  onboard?: { postStatus?: RequestState };
}

export interface MemberEntry {
  getListStatus?: RequestState;
  items?: ProProfile[];
  /** The professional ads that the member had before they had a profile. */
  classifieds?: { getStatus?: RequestState; items?: Classified[] };
}

export interface ProProfileState {
  /** What the steps of the onboarding have gathered. */
  proProfileCreationData: ProProfile;
  byMemberId: Record<string, MemberEntry>;
  byProProfileId: Record<string, ProfileEntry>;
  /** These three in milliseconds. They alone survive a restart. */
  proProfileAnnouncementCardCloseDate?: number;
  proNewDashboardCardCloseDate?: number;
  proDashboardPAUJobPromotionalBannerCloseDate?: number;
}

export const initialState: ProProfileState = { proProfileCreationData: {}, byMemberId: {}, byProProfileId: {} };

export type ProfileKey = { proProfileId: string };
export type MemberKey = { memberId: string };
export type Root = { [StateName]: ProProfileState };

/** For a reducer: one part of a profile's entry, made when missing. */
export const partIn = <Name extends keyof ProfileEntry>(state: ProProfileState, proProfileId: string, name: Name) =>
  (entryIn(state.byProProfileId, proProfileId)[name] ??= {}) as NonNullable<ProfileEntry[Name]>;

/** The reducers of the request whose state lies in this field of this part. Without an id they change nothing. */
export const requestIn = <Name extends keyof ProfileEntry, Key extends ProfileKey = ProfileKey>(
  name: Name,
  field: keyof NonNullable<ProfileEntry[Name]>,
  ownerOf?: (payload: Key) => string | undefined,
) =>
  requestAt(
    (state: ProProfileState, { proProfileId }: Key): RequestState[] => {
      if (!proProfileId) return [];
      const part = partIn(state, proProfileId, name) as Record<typeof field, RequestState | undefined>;
      return [(part[field] ??= {})];
    },
    { status: 'type', ownerOf },
  );

/** For a part of the profiles' entries: makes the selectors that read from it by a profile's id. */
export const selectorsOf =
  <Name extends keyof ProfileEntry>(name: Name) =>
  <Value>(read: (part: NonNullable<ProfileEntry[Name]>) => Value) =>
  (state: Root, proProfileId = 'unknown') => {
    const part = state[StateName].byProProfileId[proProfileId]?.[name];
    return part ? read(part) : undefined;
  };

export const fromMember =
  <Value>(read: (entry: MemberEntry) => Value) =>
  (state: Root, memberId = 'unknown') =>
    read(state[StateName].byMemberId[memberId] ?? {});
