import { useState, type ReactNode } from 'react';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import type { LocationSelection, LocationValue } from '../../model/LocationValue';
import { formatAddress, takesRadius } from '../../model/pickedPlace';
import { usePicks } from '../search/usePicks';
import { DEFAULT_RADIUS, MapContext, type MapContextValue, type MapSettings } from './MapContext';
import { t } from './texts';

export interface MapHostProps extends MapSettings {
  /** Read once, at the opening. */
  value?: LocationSelection;
  /** Of the active search filters: vacation rentals are searched by the map's area, not by a radius. */
  searchedCategory: string | undefined;
  /** With nothing for "everywhere". Closing the picker is up to the caller. */
  onChange?(selection: LocationSelection | undefined): void;
  children: ReactNode;
}

/** Holds the state of one opening of the place picker, for `MapSearchbar`, `MapBody` and `MapValidateButton`. */
export function MapHost({ value, searchedCategory, onChange, children, ...settings }: MapHostProps) {
  const { defaultRadius = DEFAULT_RADIUS, enableRadius = true, onError } = settings;
  const [searchText, setSearchText] = useState('');
  // A link may name a place by its id alone: shown as selected, it would be a blank chip without a button.
  const [selected, setSelected] = useState(formatAddress(value?.locationValue) ? value?.locationValue : undefined);
  const [radius, setRadius] = useState(value?.radius ?? defaultRadius);
  const picks = usePicks((failure) => onError?.(t(`error.${failure}`)));

  const hasSearchMap = useFeatureFlag(NewFeaturesEnum.SEARCH_CLASSIFIED__MAP_DISPLAY)?.isUsed;
  const isSearchedOnMap = hasSearchMap && searchedCategory === CategoryEnum.VACATIONS_RENTALS;
  const shouldDisplayRadiusSlider = enableRadius && !!selected && !isSearchedOnMap && takesRadius(selected);

  function select(location: LocationValue | undefined) {
    picks.cancelPick();
    setSelected(location);
  }

  function onSubmit(selection?: LocationSelection) {
    picks.cancelPick();
    if (selection) onChange?.({ locationValue: selection.locationValue, radius: selection.radius });
    else onChange?.(selected && { locationValue: selected, radius: shouldDisplayRadiusSlider ? radius : 0 });
  }

  const context: MapContextValue = {
    ...settings,
    ...{ defaultRadius, enableRadius, searchText, setSearchText, radius, setRadius, shouldDisplayRadiusSlider, picks },
    selectedLocationInfo: selected,
    setSelectedLocationInfo: select,
    formattedAddress: formatAddress(selected),
    onSubmit,
  };

  return <MapContext value={context}>{children}</MapContext>;
}
