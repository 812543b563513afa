import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { mergeStateDeepRight } from '@/core/merge';
import { addUsage, releaseUsage } from '@/core/usageCount';
import type { Classified } from '../../model/records/Classified';
import { followFavorites } from '../lists/followFavorites';
import type { ClassifiedDetails, StoredClassified, DetailSections } from './DetailEntry';
import { requestIn, sectionsAt, selectorsOf, sharedState } from './detailSections';

/** An ad that no screen uses is dropped once so many more have been closed. */
const CLASSIFIED_DETAILS_LIST_CACHE_SIZE = 3;

const SECTION = 'LegacyClassifiedDetails';

type SlugKey = { slug: string };
type FieldChange = { [Key in keyof Classified]-?: SlugKey & { key: Key; value: Classified[Key] } }[keyof Classified];

const { pending, isPending } = requestIn(SECTION, {}, ({ slug }: SlugKey) => ({ slug }));

function storeFields(state: ClassifiedDetails, slug: string, fields: Partial<Classified>) {
  const sections = sectionsAt(state, SECTION, { slug });
  for (const section of sections)
    section.item = mergeStateDeepRight<StoredClassified>(section.item ?? { slug }, fields);
  return sections;
}

const recordUuids = ({ bySlug = {} }: ClassifiedDetails) =>
  Object.values(bySlug).flatMap((entry) => entry.NewClassifiedDetails?.item?.uuid ?? []);

/** The older record of each ad, and the count of its users, which bounds all that is held by slug. */
export const LegacyClassifiedDetailSlice = createSlice({
  ...sharedState,
  reducers: {
    set(state, { payload }: PayloadAction<Partial<Classified> | undefined>) {
      if (payload?.slug) storeFields(state, payload.slug, payload);
    },
    setField(state, { payload: { slug, key, value } }: PayloadAction<FieldChange>) {
      storeFields(state, slug, { [key]: value });
    },

    request: pending(),
    success: {
      // An old link may name the ad by a former slug, under which its screen waits.
      prepare: (ad: Classified, askedSlug: string = ad.slug) => ({
        payload: ad,
        meta: { askedSlug, loadedAt: Date.now() },
      }),
      reducer(state, { payload, meta }: PayloadAction<Classified, string, { askedSlug: string; loadedAt: number }>) {
        // The service leaves out a price that was removed, and a merge would keep it.
        const ad = { price: undefined, priceCurrency: undefined, ...payload };
        // So it does with the words of a status that is over.
        if (ad.statusDetails) ad.statusDetails = { label: undefined, ...ad.statusDetails };
        for (const slug of new Set([ad.slug, meta.askedSlug])) {
          for (const section of storeFields(state, slug, ad)) {
            Object.assign(section, { statusType: 'RESOLVED', loadedAt: meta.loadedAt });
          }
        }
      },
    },
    failure(
      state,
      { payload: { slug, error, isGone } }: PayloadAction<SlugKey & { error?: string; isGone?: boolean }>,
    ) {
      for (const section of sectionsAt(state, SECTION, { slug })) {
        Object.assign(section, { statusType: 'REJECTED', error, isGone });
        if (isGone) delete section.loadedAt;
      }
    },

    addClassifiedDetailsUsage(state, { payload }: PayloadAction<SlugKey>) {
      addUsage((state.bySlug ??= {}), payload.slug);
    },
    clearClassifiedDetails(state, { payload }: PayloadAction<SlugKey>) {
      const formerUuids = recordUuids(state);
      releaseUsage((state.bySlug ??= {}), payload.slug, CLASSIFIED_DETAILS_LIST_CACHE_SIZE);
      // The twin of a record that ages out goes with it, or each ad ever opened would stay until the logout.
      const remainingUuids = recordUuids(state);
      for (const uuid of formerUuids)
        if (!remainingUuids.includes(uuid)) delete state.byId?.[uuid]?.NewClassifiedDetails;
    },
    remove(state, { payload }: PayloadAction<SlugKey>) {
      delete state.bySlug?.[payload.slug];
    },
  },
  extraReducers: (builder) =>
    followFavorites(builder, ({ bySlug = {} }) => [
      Object.values(bySlug).flatMap((entry) => entry[SECTION]?.item ?? []),
    ]),
});

export const LegacyClassifiedDetailsSelectors = selectorsOf(SECTION, {
  ...fieldsOf<DetailSections[typeof SECTION]>()('error', 'isGone', 'item', 'loadedAt', 'statusType'),
  isFetching: isPending,
}).bySlug;
