/*
 * Gathers the settings that place pickers take from the store and from a feature flag, and turns a
 * deletion or an error reported by a picker into a dispatched action.
 */
import { useDispatch } from 'react-redux';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { MapSettings } from '@/domain/location/components/picker/MapContext';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { RecentLocationSearchSelectors, RecentLocationSearchSlice } from '../../store/RecentLocationSearchSlice';

/**
 * The list runs from 0 to 200, the same bounds as the location filter sets in filterDefinitions.
 */
export const SEARCH_RADII = { predefinedValues: [0, 1, 5, 10, 20, 30, 50, 100, 200] };

/** What every place picker of a search is given: its geocoder, the member's recent places, a toast for its errors. */
export function useSearchPlaces() {
  const dispatch = useDispatch();
  const recents = useTypedSelector(RecentLocationSearchSelectors.list);
  // Without a flag this is undefined, and the provider is then 'qvl'.
  const usesGoogle = useFeatureFlag(NewFeaturesEnum.SEARCH_CLASSIFIED__USE_GOOGLE_MAP_PROVIDER)?.isUsed;
  return {
    provider: usesGoogle ? 'google' : 'qvl',
    recentLocationSearchList: recents,
    // The radius goes along with the id, so entries for one place with different radii can be told
    // apart.
    onDeleteRecentLocationSearchRequest: ({ locationValue: { id }, radius }) =>
      dispatch(RecentLocationSearchSlice.actions.deleteRecentLocationSearchRequest({ id, radius })),
    onError: (text) => dispatch(ToastSlice.actions.pushError({ message: { text } })),
  } satisfies MapSettings;
}
