import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ClassifiedKeys } from '../../model/records/sharedFields';
import { requestIn, selectorsOf, sharedState } from './sections';

const SECTION = 'ClassifiedPeriods';

interface CalendarDefaults {
  classifiedId: string;
  classifiedSlug: string;
  defaultMinimumNights?: number;
  /** In whole units of the currency. */
  defaultPricePerNight?: number;
}

const header = requestIn(SECTION);
const defaultsAsked = requestIn(SECTION, {}, (asked: CalendarDefaults) => ({
  slug: asked.classifiedSlug,
  uuid: asked.classifiedId,
}));
// A refusal of new defaults is told in a toast, and keeps no error.
const defaults = requestIn(SECTION, { clearedBy: ['RESOLVED'] });

/** Whether a rental's calendar is up to date. Saving its defaults shares the status. */
export const ClassifiedPeriodsSlice = createSlice({
  ...sharedState,
  reducers: {
    classifiedPeriodsRequest: header.pending(),
    classifiedPeriodsSuccess: header.resolved(
      (section, { upToDate, lastUpdated }: ClassifiedKeys & { upToDate: boolean; lastUpdated?: string }) => {
        Object.assign(section, { upToDate, lastUpdated });
      },
    ),
    classifiedPeriodsFailure: header.rejected(),
    multipleClassifiedPeriods(_state, _: PayloadAction<ClassifiedKeys[]>) {},
    classifiedPeriodsClear({ bySlug, byId }, { payload: { slug, uuid } }: PayloadAction<ClassifiedKeys>) {
      delete bySlug?.[slug]?.[SECTION];
      delete byId?.[uuid]?.[SECTION];
    },

    updateCalendarDefaultsRequest: defaultsAsked.pending(),
    updateCalendarDefaultsSucceed: defaults.resolved(),
    updateCalendarDefaultsRejected: defaults.rejected<ClassifiedKeys>(() => undefined),
  },
});

const { bySlug, byId } = selectorsOf(SECTION, {
  upToDate: ({ upToDate }) => upToDate ?? false,
  lastUpdated: ({ lastUpdated }) => lastUpdated,
});

export const ClassifiedPeriodsSelectors = {
  upToDateBySlug: bySlug.upToDate,
  upToDateById: byId.upToDate,
  lastUpdatedDateBySlug: bySlug.lastUpdated,
  lastUpdatedDateById: byId.lastUpdated,
};
