import type { ApiResponse } from '@/core/ApiResponse';
import { pagingOf } from '@/core/paging';
import { endpoints } from '../../catalogue/endpoints';
import { body, query, type ApiForm, type Page } from '../../catalogue/payloads';
import { api } from '../api';

const PAGE_SIZE = 30;

type Stay = { classifiedUuid: string; startedAt: string; endedAt: string };
type Refusal = { declineType: string; declineReason?: string; markPeriodAsUnavailable?: boolean };
type Invite = { classifiedId: string; start: string; end: string; tenantId: string };
type Holder = Record<
  'uuid' | 'firstName' | 'lastName' | 'email' | 'birthDate' | 'street' | 'city' | 'zip' | 'country',
  string
>;

/** All pages from the one asked for, as one list. A page that fails is the answer. */
async function listBookings(filters: ApiForm & Page = {}): Promise<ApiResponse<unknown[]>> {
  const answer = await api.get<unknown[]>('v2/bookings', filters);
  const { page = 1, itemsPerPage = PAGE_SIZE } = filters;
  // Pages of no size would never reach the total.
  if (!answer.ok || itemsPerPage <= 0 || pagingOf(answer).totalItems <= page * itemsPerPage) return answer;

  const rest = await listBookings({ ...filters, page: page + 1 });
  return rest.ok ? { ...answer, data: [...(answer.data ?? []), ...(rest.data ?? [])] } : rest;
}

export const bookingEndpoints = endpoints({
  createBooking: ['POST v2/bookings', 'AdvancedApiError', body<Stay>()],
  getBooking: ['GET v2/bookings/{uuid}', 'AdvancedApiError'],
  updateBooking: ['PUT v2/bookings/{uuid}', 'AdvancedApiError', body<ApiForm>()],
  approveBooking: ['POST v2/bookings/{uuid}/approve', 'AdvancedApiError'],
  cancelBooking: ['POST v2/bookings/{uuid}/cancel', 'AdvancedApiError'],
  declineBooking: ['POST v2/bookings/{uuid}/decline', 'AdvancedApiError', body<Refusal>()],
  listBookings: [listBookings, 'AdvancedApiError'],
  countBookings: ['GET v2/bookings', 'AdvancedApiError', query<ApiForm>({ after: { itemsPerPage: 0 } })],
  getBookingPriceDetails: ['GET v2/bookings/compute_payment_summaries', 'AdvancedApiError', query<Stay>()],
  createBookingInvite: ['POST v2/booking_invite', 'AdvancedApiError', body<Invite>()],
  getStripeAccountValidationStatus: ['GET v2/booking_accounts/{memberUuid}/validate', 'AdvancedApiError'],
  createStripeIbanAccount: ['POST v2/booking_accounts', 'asIs', body<Holder>()],
});
