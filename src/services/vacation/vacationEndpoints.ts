import type { ApiResponse, Problem } from '@/core/ApiResponse';
import { toHundredths } from '@/core/hundredths';
import { calendarDate } from '@/core/stayDays';
import { toLocalDate } from '@/i18n/dates/toLocalDate';
import { endpoints } from '../catalogue/endpoints';
import type { ApiForm } from '../catalogue/payloads';
import type { ServiceMethod, ServiceParams } from '../microservices/createServiceClient';
import { vacationPublicApi } from '../microservices/serviceClients';
import { normalizeError } from './normalizeError';
import type { EquipmentGroup, PendingBookingInvite, QuestionResponse } from './vacationAnswers';

type Day = Date | string | number;

interface Question {
  classifiedId: string;
  topic: string;
  message?: string;
  period?: { start?: Day | null; end?: Day | null };
}

interface CalendarDefaults {
  classifiedId: string;
  defaultMinimumNights?: number;
  /** In whole units of the currency. */
  defaultPricePerNight?: number;
}

async function send<Data>(method: ServiceMethod, template: string, params?: ServiceParams): Promise<ApiResponse<Data>> {
  const answer = await vacationPublicApi[method]<Data>(template, params);
  return answer.ok ? answer : { ...answer, data: normalizeError(answer) as Problem };
}

/** The operations of the vacation service all fail in one format. */
const operation = <Args extends unknown[], Data>(call: (...args: Args) => Promise<ApiResponse<Data>>) =>
  [call, 'AdvancedApiError'] as const;

const getAd = <Data>(classifiedId: string, expand: string[]) =>
  send<Data>('get', '/public/classifieds/{classifiedId}', { path: { classifiedId }, query: { expand } });

// Read in the device's time zone: `new Date` would take a bare date for midnight in Greenwich.
const dayOf = (day?: Day | null) => (day ? calendarDate(toLocalDate(day)) : null);

export const vacationEndpoints = endpoints({
  getVacationClassified: operation((id: string) => getAd(id, ['details', 'ownerDetails', 'location', 'photos'])),
  getEquipments: operation(async (id: string): Promise<ApiResponse<EquipmentGroup[]>> => {
    const answer = await getAd<{ details?: { equipmentsByCategory?: EquipmentGroup[] } }>(id, ['details']);
    return answer.ok ? { ...answer, data: answer.data?.details?.equipmentsByCategory ?? [] } : answer;
  }),
  getComputePaymentSummary: operation((classifiedId: string, query: { startingAt: string; endingAt: string }) =>
    send('get', '/public/classified/{classifiedId}/compute_payment_summary', { path: { classifiedId }, query }),
  ),
  getRegistrationNumberPolicy: operation((query: ApiForm) =>
    send('get', '/public/registration_number_policy', { query }),
  ),

  createQuestion: operation(({ period, ...question }: Question) =>
    send<QuestionResponse>('post', '/public/questions', {
      data: { ...question, start: dayOf(period?.start), end: dayOf(period?.end) },
    }),
  ),
  getQuestions: operation(
    ({ memberId, topic, classifiedId }: { memberId: string; topic?: string; classifiedId?: string }) =>
      send<QuestionResponse[]>('get', '/public/questions', { query: { memberFromId: memberId, topic, classifiedId } }),
  ),
  confirmCalendar: operation((id: string) =>
    send<{ booking: { bookingId: string } }>('post', '/public/questions/{id}/confirm_calendar', { path: { id } }),
  ),
  denyCalendar: operation((id: string) => send('post', '/public/questions/{id}/deny_calendar', { path: { id } })),

  getPendingBookingInvites: operation(() =>
    send<PendingBookingInvite[]>('get', '/public/booking_invite_tenant_notifications'),
  ),
  updateCalendarDefaults: operation(({ classifiedId, defaultMinimumNights, defaultPricePerNight }: CalendarDefaults) =>
    send('patch', '/public/classified/{classifiedId}/calendar', {
      path: { classifiedId },
      data: {
        defaultMinNights: defaultMinimumNights,
        defaultPriceNight100: defaultPricePerNight ? toHundredths(defaultPricePerNight) : undefined,
      },
    }),
  ),
});
