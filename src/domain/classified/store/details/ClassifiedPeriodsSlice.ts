import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ClassifiedKeys } from '../../model/records/sharedFields';
import { requestIn, selectorsOf, sharedState } from './detailSections';

const SECTION = 'ClassifiedPeriods';

interface CalendarDefaults {
  classifiedId: string;
  classifiedSlug: string;
  defaultMinimumNights?: number;
  /** In whole units of the currency. */
  defaultPricePerNight?: number;
}

const headerRequest = requestIn(SECTION);
const defaultsRequest = requestIn(SECTION, {}, (asked: CalendarDefaults) => ({
  slug: asked.classifiedSlug,
  uuid: asked.classifiedId,
}));
// A refusal of new defaults is told in a toast, and keeps no error.
const defaultsOutcome = requestIn(SECTION, { clearedBy: ['RESOLVED'] });

/** Whether a rental's calendar is up to date. Saving its defaults shares the status. */
export const ClassifiedPeriodsSlice = createSlice({
  ...sharedState,
  reducers: {
    classifiedPeriodsRequest: headerRequest.pending(),
    classifiedPeriodsSuccess: headerRequest.resolved(
      (section, { upToDate, lastUpdated }: ClassifiedKeys & { upToDate: boolean; lastUpdated?: string }) => {
        Object.assign(section, { upToDate, lastUpdated });
      },
    ),
    classifiedPeriodsFailure: headerRequest.rejected(),
    multipleClassifiedPeriods(_state, _: PayloadAction<ClassifiedKeys[]>) {},
    classifiedPeriodsClear({ bySlug, byId }, { payload: { slug, uuid } }: PayloadAction<ClassifiedKeys>) {
      delete bySlug?.[slug]?.[SECTION];
      delete byId?.[uuid]?.[SECTION];
    },

    updateCalendarDefaultsRequest: defaultsRequest.pending(),
    updateCalendarDefaultsSucceed: defaultsOutcome.resolved(),
    updateCalendarDefaultsRejected: defaultsOutcome.rejected<ClassifiedKeys>(() => undefined),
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
