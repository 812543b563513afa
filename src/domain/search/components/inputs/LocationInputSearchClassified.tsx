import { useDispatch } from 'react-redux';
import { t } from '@/domain/location/components/picker/texts';
import { SEARCH_TYPES } from '@/domain/location/model/LocationSearchTypes';
import { RecentLocationSearchSlice } from '../../store/RecentLocationSearchSlice';
import { LocationInput, type LocationInputProps } from './LocationInput';
import { SEARCH_RADII, useSearchPlaces } from './useSearchPlaces';

/** The place of a search of ads. It offers the member's recent places, and adds each pick to them. */
export function LocationInputSearchClassified({ onChange, ...input }: Omit<LocationInputProps, 'label'>) {
  const dispatch = useDispatch();
  return (
    <LocationInput
      {...useSearchPlaces()}
      label={t('title')}
      searchTypes={SEARCH_TYPES.filter}
      radiusComponentProps={SEARCH_RADII}
      onChange={(selection) => {
        if (selection) dispatch(RecentLocationSearchSlice.actions.saveRecentLocationSearchRequest(selection));
        onChange(selection);
      }}
      {...input}
    />
  );
}
