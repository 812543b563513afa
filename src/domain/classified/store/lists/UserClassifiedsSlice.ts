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

type Change = { classified: Partial<Classified> };

const inListOf =
  <Fields>(write: (list: UserClassifieds, payload: Fields) => void) =>
  (state: ProfileEntries, { payload }: PayloadAction<Fields & { vanity: string }>) => {
    write((entryIn(state, payload.vanity).classifieds ??= {}), payload);
  };

function amend({ items }: UserClassifieds, uuid: string | undefined, fields: Partial<Classified>) {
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
    listRequest: inListOf((list, { page }: { page: number; perPage?: number }) => {
      Object.assign(list, loadingPage(page), { error: undefined });
    }),
    listSuccess: inListOf((list, got: { items: Classified[]; page: number; lastPage?: number; nbResults: number }) => {
      Object.assign(list, loadedPage, { currentPage: got.page, lastPage: got.lastPage, nbResults: got.nbResults });
      list.items = withPage(list.items, got.items, got.page, 'uuid');
    }),
    listFailure: inListOf((list, { error }: { error: string; page: number }) => {
      Object.assign(list, loadedPage, { error });
    }),
    lastDateTo: inListOf((list, { dateTo }: { dateTo: string }) => {
      list.lastDateTo = dateTo;
    }),
    removeClassified: inListOf((list, { uuid }: { uuid: string }) => {
      list.items &&= list.items.filter((ad) => ad.uuid !== uuid);
    }),
    updateClassified: inListOf((list, { classified }: Change) => amend(list, classified.uuid, classified)),
    updatePublicationStatus: inListOf((list, { classified: { uuid, publicationStatus } }: Change) =>
      amend(list, uuid, { publicationStatus }),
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
