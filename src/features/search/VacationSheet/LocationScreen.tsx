import { useMemo, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useTypedSelector } from '@/core/useTypedSelector';
import { MapBody } from '@/domain/location/components/picker/MapBody';
import { MapHost } from '@/domain/location/components/picker/MapHost';
import { MapSearchbar } from '@/domain/location/components/picker/MapSearchbar';
import { MapValidateButton } from '@/domain/location/components/picker/MapValidateButton';
import { SEARCH_TYPES } from '@/domain/location/model/LocationSearchTypes';
import type { LocationSelection } from '@/domain/location/model/LocationValue';
import { SEARCH_RADII, useSearchPlaces } from '@/domain/search/components/inputs/useSearchPlaces';
import { generateMatchingFilterConfig } from '@/domain/search/model/filters/applicableFilters';
import { ClassifiedFiltersSelectors } from '@/domain/search/store/ClassifiedFiltersSlice';
import { METRICS } from '@/theme/tokens';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { SheetListScrollView } from '@/ui/sheet/SheetListScrollView';
import { t } from './texts';

interface Props {
  value?: LocationSelection;
  /** With nothing for "everywhere". */
  onChange(selection: LocationSelection | undefined): void;
}

/** The place picker as a page of a sheet. */
export function LocationScreen({ value, onChange }: Props) {
  const places = useSearchPlaces();
  const search = useTypedSelector(ClassifiedFiltersSelectors.searchActiveFilters);
  const { filters } = useTypedSelector(ClassifiedFiltersSelectors.filterConfig);
  const defaultRadius = useMemo(
    () => generateMatchingFilterConfig(search, filters).find((filter) => filter.type === 'location')?.defaultRadius,
    [search, filters],
  );

  // Without a recent place there is little to press: the field is offered once the sheet has risen.
  const inputRef = useRef<TextInput>(null);
  const [startsTyping] = useState(places.recentLocationSearchList.length === 0);
  useTimeout(() => inputRef.current?.focus(), startsTyping && METRICS.ANIMATE_MEDIUM);

  return (
    <MapHost
      {...places}
      value={value}
      defaultRadius={defaultRadius}
      searchTypes={SEARCH_TYPES.vacationRental}
      searchedCategory={search.category}
      onChange={onChange}
    >
      <SheetListScrollView keyboardDismissMode="on-drag" keyboardShouldPersistTaps="handled">
        <MapSearchbar ref={inputRef} />
        <MapBody radiusComponentProps={SEARCH_RADII} />
      </SheetListScrollView>
      <MapValidateButton text={t('pages.next')} />
    </MapHost>
  );
}
