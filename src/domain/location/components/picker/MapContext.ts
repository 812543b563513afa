import { createContext, use, type Dispatch, type SetStateAction } from 'react';
import { carryIntoSheets } from '@/ui/sheet/carryIntoSheets';
import type { Geocoding } from '../../geocoding/placeAt';
import type { AutoCompleteType } from '../../model/Google';
import type { LocationSelection, LocationValue } from '../../model/LocationValue';
import type { Picks } from '../search/usePicks';

/** In kilometres, as all radii here. */
export const DEFAULT_RADIUS = 0;

/** What the caller of a picker decides, and its parts read. */
export interface MapSettings extends Geocoding {
  /** Where the slider starts when no place was chosen before. */
  defaultRadius?: number;
  enableRadius?: boolean;
  autoCompleteType?: AutoCompleteType;
  recentLocationSearchList?: readonly LocationSelection[];
  onDeleteRecentLocationSearchRequest?(selection: LocationSelection): void;
  /** With a text for the member. */
  onError?(text: string): void;
}

export interface MapContextValue extends MapSettings {
  searchText: string;
  setSearchText: Dispatch<SetStateAction<string>>;
  selectedLocationInfo?: LocationValue;
  setSelectedLocationInfo(location: LocationValue | undefined): void;
  /** Empty while no place is selected. */
  formattedAddress: string;
  radius: number;
  setRadius(radius: number): void;
  shouldDisplayRadiusSlider: boolean;
  /** Ends the picking: with this selection, or else with what is selected. */
  onSubmit(selection?: LocationSelection): void;
  picks: Picks;
}

const doNothing = () => undefined;

export const MapContext = carryIntoSheets(
  createContext<MapContextValue>({
    searchText: '',
    provider: 'qvl',
    formattedAddress: '',
    recentLocationSearchList: [],
    radius: DEFAULT_RADIUS,
    shouldDisplayRadiusSlider: false,
    enableRadius: true,
    autoCompleteType: 'default',
    setRadius: doNothing,
    onError: doNothing,
    onSubmit: doNothing,
    setSearchText: doNothing,
    setSelectedLocationInfo: doNothing,
    onDeleteRecentLocationSearchRequest: doNothing,
    picks: { isPicking: false, resolve: async () => undefined, locate: async () => undefined, cancelPick: doNothing },
  }),
);

export const useMapContext = () => use(MapContext);
