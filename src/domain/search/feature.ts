import { latest } from '@/core/bindings';
import { feature } from '@/core/feature';
import { is } from '@/core/persistence/is';
import { field } from '@/core/persistence/lens';
import { isLocation, type LocationSelection } from '@/domain/location/model/LocationValue';
import type { HomeFilters } from './model/filters/ActiveFilters';
import { ClassifiedFiltersSlice } from './store/ClassifiedFiltersSlice';
import { onRequestSearchFilterConfig } from './tasks/onRequestSearchFilterConfig';

const { requestConfig } = ClassifiedFiltersSlice.actions;

const storedPlace = is.record<LocationSelection>({
  locationValue: is.passing((stored) => isLocation(stored) && typeof stored.name === 'string'),
  // Older versions stored a place without one.
  radius: (stored) => is.number(stored ?? 0),
});

export const search = feature({
  slices: [ClassifiedFiltersSlice],
  bindings: [latest(requestConfig, onRequestSearchFilterConfig)],
  persisted: {
    homeFilters: field(
      ClassifiedFiltersSlice,
      'homeActiveFilters',
      is.record<HomeFilters>({ location: is.optional(storedPlace) }),
    ),
  },
  requestsAfterSignIn: () => [requestConfig()],
});
