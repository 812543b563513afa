import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { entryIn } from '@/core/entryIn';
import { loadedPage, loadingPage, pagedOf, withPage } from '@/core/paging';
import type { ProfileEntries } from '@/domain/members/store/ProfileEntry';
import type { Classified } from '../../model/records/Classified';
import { followFavorites } from './followFavorites';

export interface UserClassifieds {
  items?: Classified[];
  currentPage?: number;
  lastPage?: number;
  nbResults?: number;
  isFetching?: boolean;
  isFetchingNext?: boolean;
  error?: string;
  lastDateTo?: string;
}

declare module '@/domain/members/store/ProfileEntry' {
  interface ProfileEntry {
    classifieds?: UserClassifieds;
  }
}

type ClassifiedChange = { classified: Partial<Classified> };

const inMemberList =
  <Fields>(write: (list: UserClassifieds, payload: Fields) => void) =>
  (state: ProfileEntries, { payload }: PayloadAction<Fields & { vanity: string }>) => {
    write((entryIn(state, payload.vanity).classifieds ??= {}), payload);
  };

function updateAd({ items }: UserClassifieds, uuid: string | undefined, fields: Partial<Classified>) {
  for (const ad of items ?? []) if (ad.uuid === uuid) Object.assign(ad, fields);
}

const NO_ADS: Classified[] = [];

const classifiedItems = (profiles: ProfileEntries, vanity: string | undefined) =>
  vanity === undefined ? undefined : profiles[vanity]?.classifieds;

/** Each member's ads. They lie in the entries of the viewed profiles, and are forgotten with them. */
export const UserClassifiedsSlice = createSlice({
  name: 'userProfile',
  initialState: {} as ProfileEntries,
  reducers: {
    listRequest: inMemberList((list, { page }: { page: number; perPage?: number }) => {
      Object.assign(list, loadingPage(page), { error: undefined });
    }),
    listSuccess: inMemberList(
      (list, loadedList: { items: Classified[]; page: number; lastPage?: number; nbResults: number }) => {
        Object.assign(list, loadedPage, {
          currentPage: loadedList.page,
          lastPage: loadedList.lastPage,
          nbResults: loadedList.nbResults,
        });
        list.items = withPage(list.items, loadedList.items, loadedList.page, 'uuid');
      },
    ),
    listFailure: inMemberList((list, { error }: { error: string; page: number }) => {
      Object.assign(list, loadedPage, { error });
    }),
    lastDateTo: inMemberList((list, { dateTo }: { dateTo: string }) => {
      list.lastDateTo = dateTo;
    }),
    removeClassified: inMemberList((list, { uuid }: { uuid: string }) => {
      list.items &&= list.items.filter((ad) => ad.uuid !== uuid);
    }),
    updateClassified: inMemberList((list, { classified }: ClassifiedChange) =>
      updateAd(list, classified.uuid, classified),
    ),
    updatePublicationStatus: inMemberList((list, { classified: { uuid, publicationStatus } }: ClassifiedChange) =>
      updateAd(list, uuid, { publicationStatus }),
    ),
  },
  extraReducers: (builder) =>
    followFavorites(builder, (profiles) => Object.values(profiles).map(({ classifieds }) => classifieds?.items)),
  selectors: {
    classifiedItems,
    lastDateTo: (profiles, vanity: string | undefined) => classifiedItems(profiles, vanity)?.lastDateTo,
    classifieds: (profiles, vanity: string | undefined) => classifiedItems(profiles, vanity)?.items ?? NO_ADS,
    paged: createSelector([classifiedItems], (list) =>
      pagedOf({ ...list, hasNext: (list?.currentPage ?? 1) < (list?.lastPage ?? 1) }),
    ),
  },
});

export const UserClassifiedsSelectors = UserClassifiedsSlice.selectors;

/** One page holds them all: the sections of "Your ads" count their ads. */
export const requestAllOwnAds = (vanity: string) =>
  UserClassifiedsSlice.actions.listRequest({ vanity, page: 1, perPage: 1000 });
