import type { Problem } from '@/core/ApiResponse';
import { ask } from '@/core/ask';
import { putAll } from '@/core/putAll';
import { calendarDate } from '@/core/stayDays';
import { FeatureFlagService } from '@/flags/FeatureFlagService';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { escapeMarkup } from '@/i18n/escapeMarkup';
import { askAndTell } from '@/services/answers/askAndTell';
import { unknownProblem } from '@/services/answers/unknownProblem';
import type { ServiceClient } from '@/services/microservices/createServiceClient';
import type { PlatformClient } from '@/services/platform/platformClient';
import { normalizeError } from '@/services/vacation/normalizeError';
import { vacationFailureText } from '@/services/vacation/vacationFailureText';
import { toCalendarDay, type CalendarDayResponse, type CalendarHeaderResponse } from '../../model/details/CalendarDay';
import { toStayPrice } from '../../model/details/StayPrice';
import { ClassifiedDetailsSlice } from '../../store/details/ClassifiedDetailsSlice';

const { actions } = ClassifiedDetailsSlice;

type ActionOf<Name extends keyof typeof actions> = ReturnType<(typeof actions)[Name]>;

const readHeader = (vacation: ServiceClient, classifiedId: string) => () =>
  vacation.get<CalendarHeaderResponse | undefined>('/public/classified/{classifiedId}/calendar', {
    path: { classifiedId },
  });

export function* getClassifiedPeriods(vacation: ServiceClient, { payload }: ActionOf<'classifiedPeriodsRequest'>) {
  const { slug, uuid } = payload;
  yield* ask(readHeader(vacation, uuid), {
    success: (header) =>
      actions.classifiedPeriodsSuccess({
        lastUpdated: header?.manually_updated_at ?? undefined,
        upToDate: !header?.calendarNotUpToDate,
        slug,
        uuid,
      }),
    failure: (data) => actions.classifiedPeriodsFailure({ error: normalizeError({ data }), slug, uuid }),
  });
}

export function* getClassifiedPeriodsForMultipleClassifieds({ payload }: ActionOf<'multipleClassifiedPeriods'>) {
  yield* putAll(payload.map(({ uuid, slug }) => actions.classifiedPeriodsRequest({ uuid, slug })));
}

export function* getClassifiedCalendarDaysLastUpdated(
  vacation: ServiceClient,
  { payload: { uuid } }: ActionOf<'classifiedCalendarDaysLastUpdatedRequest'>,
) {
  yield* ask(readHeader(vacation, uuid), {
    success: (header) =>
      actions.classifiedCalendarDaysLastUpdatedSuccess({
        lastUpdated: header?.manually_updated_at ?? undefined,
        calendarNotUpToDate: header?.calendarNotUpToDate ?? undefined,
        uuid,
      }),
    failure: (data) => actions.classifiedCalendarDaysLastUpdatedFailure({ error: normalizeError({ data }), uuid }),
  });
}

export function* getClassifiedCalendarDays(
  vacation: ServiceClient,
  { payload: { uuid, interval } }: ActionOf<'classifiedCalendarDaysRequest'>,
) {
  const from = calendarDate(interval.start);
  const read = () =>
    vacation.get<{ days?: CalendarDayResponse[] } | undefined>('/public/classified/{classifiedId}/calendar_periods', {
      path: { classifiedId: uuid },
      query: { startingAt: from, endingAt: calendarDate(interval.end) },
    });

  yield* askAndTell({ toast: `calendar ${uuid} ${from}`, field: 'title' }, read, {
    success(periods) {
      const calendarDays = Object.fromEntries((periods?.days ?? []).map((day) => [day.date, toCalendarDay(day)]));
      return actions.classifiedCalendarDaysSuccess({ uuid, calendarDays, from });
    },
    failure: (data) => actions.classifiedCalendarDaysFailure({ error: normalizeError({ data }), uuid, from }),
  });
}

/** Also started by a reset, only to end the run before it: a late price must not stand beside other dates. */
export function* getClassifiedCalendarDaysPrice(
  platform: PlatformClient,
  action: ActionOf<'classifiedCalendarDaysPriceRequest' | 'classifiedCalendarDaysPriceReset'>,
) {
  if (!actions.classifiedCalendarDaysPriceRequest.match(action)) return;
  const { uuid, from, to } = action.payload;
  yield* ask(() => platform.getComputePaymentSummary(uuid, { startingAt: from, endingAt: to }), {
    success(summary) {
      const showsDiscount = FeatureFlagService.isFeatureFlagUsed(NewFeaturesEnum.RLX__BOOKING_DISCOUNT);
      return actions.classifiedCalendarDaysPriceSuccess({ uuid, ...toStayPrice(summary, showsDiscount) });
    },
    failure: (error = unknownProblem()) => actions.classifiedCalendarDaysPriceFailure({ error, uuid }),
  });
}

export function* updateCalendarDefaults(
  platform: PlatformClient,
  { payload }: ActionOf<'updateCalendarDefaultsRequest'>,
) {
  const ad = { slug: payload.classifiedSlug, uuid: payload.classifiedId };
  const failureToast = {
    toast: `calendar defaults ${ad.uuid}`,
    text: (problem?: Problem, status?: number) => escapeMarkup(vacationFailureText(problem, status)),
  };
  yield* askAndTell(failureToast, () => platform.updateCalendarDefaults(payload), {
    success: () => actions.updateCalendarDefaultsSucceed(ad),
    failure: () => actions.updateCalendarDefaultsRejected(ad),
  });
}
