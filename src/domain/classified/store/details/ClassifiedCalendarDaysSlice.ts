import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import type { StatusType } from '@/core/StatusType';
import { calendarDate } from '@/core/stayDays';
import type { CalendarDays } from '../../model/details/CalendarDay';
import type { StayPrice } from '../../model/details/StayPrice';
import type { CalendarDaysSection, ClassifiedDetails } from './DetailEntry';
import { requestIn, sectionsAt, selectorsOf, sharedState } from './detailSections';

const SECTION = 'ClassifiedCalendarDays';
const OTHER_CALENDARS_KEPT = 3;

type AdKey = { uuid: string };
type AdAction<Fields = unknown> = PayloadAction<AdKey & Fields>;
type LastUpdate = Pick<CalendarDaysSection, 'lastUpdated' | 'calendarNotUpToDate'>;

const byUuid = ({ uuid }: AdKey) => ({ uuid });
const lastUpdateRequest = requestIn(SECTION, { status: 'lastUpdatedStatusType' }, byUuid);
const priceRequest = requestIn(SECTION, { status: 'totalPriceStatusType' }, byUuid);

/** The section, once the interval that starts on `from` has this status. */
function markInterval(state: ClassifiedDetails, uuid: string, from: string, status: StatusType) {
  const [section = {}] = sectionsAt(state, SECTION, { uuid });
  section.statusType = { ...section.statusType, [from]: status };
  return section;
}

/** A year of days outweighs dozens of ads, and a calendar asks for its own again whenever it comes to the front. */
function dropOlderDays({ byId = {} }: ClassifiedDetails, uuid: string) {
  const others = Object.entries(byId).flatMap(([id, entry]) => (id !== uuid && entry[SECTION]) || []);
  for (const section of others.filter((one) => one.calendarDays).slice(0, -OTHER_CALENDARS_KEPT)) {
    delete section.calendarDays;
    delete section.statusType;
  }
}

/** A rental's days, which add up from one interval to the next, and the price of the stay that is being chosen. */
export const ClassifiedCalendarDaysSlice = createSlice({
  ...sharedState,
  reducers: {
    classifiedCalendarDaysRequest(state, { payload }: AdAction<{ interval: { start: Date; end: Date } }>) {
      markInterval(state, payload.uuid, calendarDate(payload.interval.start), 'PENDING').error = undefined;
      dropOlderDays(state, payload.uuid);
    },
    classifiedCalendarDaysSuccess(state, { payload }: AdAction<{ calendarDays: CalendarDays; from: string }>) {
      const section = markInterval(state, payload.uuid, payload.from, 'RESOLVED');
      section.calendarDays = { ...section.calendarDays, ...payload.calendarDays };
    },
    classifiedCalendarDaysFailure(state, { payload }: AdAction<Pick<CalendarDaysSection, 'error'> & { from: string }>) {
      markInterval(state, payload.uuid, payload.from, 'REJECTED').error = payload.error;
    },

    classifiedCalendarDaysLastUpdatedRequest: lastUpdateRequest.pending(),
    classifiedCalendarDaysLastUpdatedSuccess: lastUpdateRequest.resolved(
      (section, { lastUpdated, calendarNotUpToDate }: AdKey & LastUpdate) => {
        Object.assign(section, { lastUpdated, calendarNotUpToDate });
      },
    ),
    classifiedCalendarDaysLastUpdatedFailure: lastUpdateRequest.rejected(),

    /** `to` is the day of departure. */
    classifiedCalendarDaysPriceRequest: priceRequest.pending(
      (section, { from, to }: AdKey & { from: string; to: string }) => {
        // An ad's calendars share one price: that of other dates must not stand beside these.
        const stay = `${from}/${to}`;
        if (section.pricedStay !== stay) Object.assign(section, { pricedStay: stay, priceSummary: {} });
      },
    ),
    classifiedCalendarDaysPriceSuccess: priceRequest.resolved(
      (section, { total, totalStrikethrough, feesAmount }: AdKey & StayPrice) => {
        Object.assign(section, { priceSummary: { total, totalStrikethrough }, feesAmount });
      },
    ),
    classifiedCalendarDaysPriceFailure: priceRequest.rejected(),
    classifiedCalendarDaysPriceReset(state, { payload }: AdAction) {
      for (const section of sectionsAt(state, SECTION, byUuid(payload))) {
        Object.assign(section, { priceSummary: {}, totalPriceStatusType: 'IDLE' });
      }
    },
  },
});

export const ClassifiedCalendarDaysSelectors = selectorsOf(SECTION, {
  ...fieldsOf<CalendarDaysSection>()('error', 'lastUpdated', 'calendarDays', 'calendarNotUpToDate'),
  ...fieldsOf<CalendarDaysSection>()('priceSummary', 'feesAmount'),
  isFetching: ({ statusType = {} }) => Object.values(statusType).includes('PENDING'),
  fetchingStatus: ({ statusType }) => statusType,
  lastUpdatedStatus: ({ lastUpdatedStatusType }) => lastUpdatedStatusType,
}).byId;
