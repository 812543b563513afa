/*
 * Answers the links of the professional search, either with the action that opens its screen or
 * with a request that leads there. The plain search link first rewrites the stored filters and
 * results, in a fixed order, and then returns the navigation; a visitor gets the filters but no
 * search. The two job links only dispatch a request, and only for a member.
 */
import type { Action } from '@reduxjs/toolkit';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { storeAccess } from '@/core/storeAccess';
import { navigateToProProfileSearch } from '@/navigation/destinations/search';
import { proSearchRequests } from '../linkRequests';
import { dispatchAndReturn } from './dispatchAndReturn';
import { generateAppFiltersFromPath } from './generateAppFiltersFromPath';
import type { RouteHandlers } from './RouteHandler';

/**
 * Reads the store at each call, so a sign-in between two links counts.
 */
const isLoggedIn = () => CurrentUserSelectors.isLoggedIn(storeAccess.getState());

/** The request's worker opens the search by itself. A visitor's link names that screen instead, and so waits for the sign-in. */
const ifSignedIn = (request: Action) => (isLoggedIn() ? dispatchAndReturn(request) : navigateToProProfileSearch());

export const proSearchHandlers = {
  next__ui__professional__search({ link, query }) {
    // Without a query, the filters and results of an earlier search stay as they are.
    if (query.toString()) {
      const locationName = query.get('location-name');
      const search = generateAppFiltersFromPath(link);
      // The reset comes before the new filters, and the search request last; the route map's test
      // pins this order.
      dispatchAndReturn(proSearchRequests.resetFilters());
      dispatchAndReturn(proSearchRequests.clearProProfileResults());
      dispatchAndReturn(proSearchRequests.setFilters(search));
      if (locationName) dispatchAndReturn(proSearchRequests.setLocationUiFilters({ locationName, userRadius: 15 }));
      // The screen searches for nothing by itself: it would open blank.
      if (isLoggedIn()) dispatchAndReturn(proSearchRequests.getProProfileSearchRequest(search));
    }
    return navigateToProProfileSearch();
  },
  next__ui__professional__search__j__jobSlug: ({ params }) =>
    ifSignedIn(proSearchRequests.getJobParamsRequest({ slug: params.jobSlug })),
  next__ui__professional__search__l__locationSlug__j__jobSlug: ({ params: { jobSlug, locationSlug } }) =>
    ifSignedIn(proSearchRequests.getLocationAndJobParamsRequest({ jobSlug, locationSlug })),
} satisfies RouteHandlers;
