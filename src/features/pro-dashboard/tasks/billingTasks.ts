/*
 * Fetches subscriptions and invoices from the platform and turns each answer into a success or
 * failure action. Both tasks repeat the request's `profileId` in the answer, which the slices need
 * to know its owner. Bodies are normalized here, before they reach the store.
 */
import { ask } from '@/core/ask';
import { pagingOf } from '@/core/paging';
import { unknownProblem } from '@/services/answers/unknownProblem';
import type { PlatformClient } from '@/services/platform/platformClient';
import { normalizeInvoiceResponseList } from '../model/Invoice';
import { normalizeProfileSubscriptionResponse } from '../model/ProfileSubscription';
import { InvoicesSlice } from '../store/InvoicesSlice';
import { ProfileSubscriptionSlice } from '../store/ProfileSubscriptionSlice';

const subscriptions = ProfileSubscriptionSlice.actions;
const invoices = InvoicesSlice.actions;

export function* getProfileSubscription(
  platform: PlatformClient,
  { payload: { profileId } }: ReturnType<typeof subscriptions.getProfileSubscriptionRequest>,
) {
  yield* ask(() => platform.getProfileSubscription({ profileId }), {
    success: (body) =>
      subscriptions.getProfileSubscriptionRequestSuccess({
        profileId,
        profileSubscription: normalizeProfileSubscriptionResponse(body),
      }),
    failure: (error) => subscriptions.getProfileSubscriptionRequestFailure({ profileId, error }),
  });
}

export function* getInvoices(
  platform: PlatformClient,
  { payload: { profileId, pagination } }: ReturnType<typeof invoices.getInvoicesRequest>,
) {
  const { page, itemsPerPage } = pagination;
  yield* ask(() => platform.getInvoices({ profileId, page, itemsPerPage }), {
    needsBody: true,
    // The default applies only when `error` is undefined, so the failure action still carries a
    // problem.
    failure: (error = unknownProblem()) => invoices.getInvoicesFailure({ profileId, error }),
    success(body, answer) {
      const { lastPage, totalItems } = pagingOf(answer, 1);
      // `>=` also ends the list when the page asked for lies beyond the last. Page 2 of 3 gives a
      // `nextPage` of 3; page 3 of 3 keeps 3 and sets `isLastPage`.
      const isLastPage = page >= lastPage;
      return invoices.getInvoicesSuccess({
        profileId,
        items: normalizeInvoiceResponseList(body),
        isLastPage,
        currentPage: page,
        nextPage: isLastPage ? page : page + 1,
        totalItems,
      });
    },
  });
}
