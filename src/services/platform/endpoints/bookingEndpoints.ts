/*
 * Declares the booking calls, from creation to approval, refusal or cancellation, with the account
 * calls that go with them. Most are plain routes; listing alone has its own code, which requests
 * one page after another and joins them without duplicates.
 */
import type { ApiResponse } from '@/core/ApiResponse';
import { pagingOf } from '@/core/paging';
import { endpoints } from '../../catalogue/endpoints';
import { body, query, type ApiForm, type Page } from '../../catalogue/payloads';
import { api } from '../api';

/**
 * Not sent to the service. It only serves to work out the last page when the caller gives no size,
 * so it must equal the number the service then sends.
 */
const PAGE_SIZE = 30;

/**
 * Both the body that creates a booking and the query that asks for its price.
 */
type Stay = { classifiedUuid: string; startedAt: string; endedAt: string };
type Refusal = { declineType: string; declineReason?: string; markPeriodAsUnavailable?: boolean };
type Invite = { classifiedId: string; start: string; end: string; tenantId: string };
type AccountHolder = Record<
  'uuid' | 'firstName' | 'lastName' | 'email' | 'birthDate' | 'street' | 'city' | 'zip' | 'country',
  string
>;

/**
 * Calls itself for the following page until `isLast`. `knownUuids` is shared and changed by all
 * calls of one listing, so each listing needs a set of its own.
 */
async function fetchPagesFrom(filters: ApiForm & Page, knownUuids: Set<string>): Promise<ApiResponse<unknown[]>> {
  const answer = await api.get<{ uuid: string }[]>('v2/bookings', filters);
  if (!answer.ok) return answer;
  const { page = 1, itemsPerPage = PAGE_SIZE } = filters;
  // Tests and records in one step: `add` returns the set, which is truthy, so a uuid passes the
  // first time only.
  const isNew = ({ uuid }: { uuid: string }) => !knownUuids.has(uuid) && !!knownUuids.add(uuid);
  const data = answer.data?.filter(isNew);
  // Pages of no size would never reach the total, which may also count bookings that are never sent.
  const isLast = itemsPerPage <= 0 || !data?.length || pagingOf(answer).totalItems <= page * itemsPerPage;
  if (isLast) return { ...answer, data };

  // With 65 bookings and 30 a page, pages 1 and 2 cover 60, so a third is requested; 65 <= 90 then
  // ends the listing.
  const rest = await fetchPagesFrom({ ...filters, page: page + 1 }, knownUuids);
  // A later failure replaces the bookings already collected, so callers never take a partial list
  // for a full one.
  return rest.ok ? { ...answer, data: [...data, ...(rest.data ?? [])] } : rest;
}

/** All pages from the one asked for, as one list, to the first that brings nothing new. A page that fails is the answer. */
const listBookings = (filters: ApiForm & Page = {}) => fetchPagesFrom(filters, new Set());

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
  createStripeIbanAccount: ['POST v2/booking_accounts', 'asIs', body<AccountHolder>()],
});
