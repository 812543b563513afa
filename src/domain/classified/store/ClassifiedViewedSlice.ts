import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { fieldsOf } from '@/core/fieldsOf';

const REMEMBERED_DAYS = 21;

interface ClassifiedViewed {
  /** When each ad was last opened. Earlier versions stored a boolean. */
  classifiedsViewedSlugRecord?: Record<string, string | boolean>;
}

const initialState: ClassifiedViewed = {};

export const ClassifiedViewedSlice = createSlice({
  name: 'ClassifiedViewed',
  initialState,
  reducers: {
    setIsViewedRequest: {
      prepare: (payload: { slug: string }) => ({ payload, meta: { now: new Date().toISOString() } }),
      reducer(state, { payload, meta: { now } }: PayloadAction<{ slug: string }, string, { now: string }>) {
        const recent = Object.entries(state.classifiedsViewedSlugRecord ?? {}).filter(
          ([, at]) => typeof at === 'string' && differenceInCalendarDays(now, at) <= REMEMBERED_DAYS,
        );
        state.classifiedsViewedSlugRecord = Object.fromEntries([...recent, [payload.slug, now]]);
      },
    },
  },
  selectors: {
    ...fieldsOf<ClassifiedViewed>()('classifiedsViewedSlugRecord'),
    isViewed: ({ classifiedsViewedSlugRecord: viewed }, slug?: string) =>
      !!slug && !!viewed && Object.hasOwn(viewed, slug) && !!viewed[slug],
  },
});

export const ClassifiedViewedSelectors = ClassifiedViewedSlice.selectors;
