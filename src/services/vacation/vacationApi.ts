import { isAction, type Middleware } from '@reduxjs/toolkit';
import { createApi, type BaseQueryFn } from '@reduxjs/toolkit/query/react';
import type { Clients } from '@/core/bindings';
import type { AnswerOf } from '../catalogue/Answers';
import type { RequestOptions } from '../http/createHttpClient';
import type { ServiceMethod, ServiceParams } from '../microservices/createServiceClient';
import { normalizeError, type VacationProblem } from './normalizeError';
import type { PendingBookingInvite } from './vacationAnswers';

interface VacationQuery {
  url: string;
  params?: ServiceParams;
  method?: ServiceMethod;
  options?: RequestOptions;
}

type Stay = { classifiedId: string; startingAt: string; endingAt: string };
type DiscountPeriod = AnswerOf<'getDiscountModalIncentivePeriod'>;

const baseQuery: BaseQueryFn<VacationQuery, unknown, VacationProblem> = async (query, { extra, signal }) => {
  const { url, params, method = 'get', options } = query;
  const answer = await (extra as Clients).vacation[method](url, params, { signal, ...options });
  // The cache refuses a result that has neither data nor error.
  return answer.ok ? { data: answer.data ?? null } : { error: normalizeError(answer) };
};

/** The cached queries of the vacation service. `util.resetApiState` empties it when the member changes. */
export const vacationApi = createApi({
  reducerPath: 'vacationApi',
  baseQuery,
  endpoints: (build) => ({
    getPendingBookingInvites: build.query<PendingBookingInvite[] | null, void>({
      query: () => ({ url: '/public/booking_invite_tenant_notifications' }),
    }),
    getDiscountModalIncentivePeriod: build.query<DiscountPeriod | null, void>({
      query: () => ({ url: '/public/should_see_summer_2024_discount_promotion_entry_points' }),
      transformResponse: (body: { data?: DiscountPeriod } | null) => body?.data ?? null,
    }),
    getPriceDetails: build.query<AnswerOf<'getComputePaymentSummary'> | null, Stay>({
      query: ({ classifiedId, startingAt, endingAt }) => ({
        url: '/public/classified/{classifiedId}/compute_payment_summary',
        params: { path: { classifiedId }, query: { startingAt, endingAt } },
      }),
    }),
  }),
});

/** The library's own looks at every action of the application, at a tenth of its cost, and only these concern it. */
export const vacationMiddleware: Middleware = (store) => (next) => {
  const handle = vacationApi.middleware(store)(next);
  return (action) => (isAction(action) && action.type.startsWith('vacationApi/') ? handle(action) : next(action));
};

export const { useGetPendingBookingInvitesQuery, useGetDiscountModalIncentivePeriodQuery, useGetPriceDetailsQuery } =
  vacationApi;
