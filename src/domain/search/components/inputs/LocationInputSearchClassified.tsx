import { useDispatch } from 'react-redux';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { t } from '@/domain/location/components/picker/texts';
import { SEARCH_TYPES } from '@/domain/location/model/LocationSearchTypes';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { RecentLocationSearchSelectors, RecentLocationSearchSlice } from '../../store/RecentLocationSearchSlice';
import { LocationInput, type LocationInputProps } from './LocationInput';

const RADII = { predefinedValues: [0, 1, 5, 10, 20, 30, 50, 100, 200] };

const { saveRecentLocationSearchRequest, deleteRecentLocationSearchRequest } = RecentLocationSearchSlice.actions;

/** The place of a search of ads. It offers the member's recent places, and adds each pick to them. */
export function LocationInputSearchClassified({ onChange, ...input }: Omit<LocationInputProps, 'label'>) {
  const dispatch = useDispatch();
  const recents = useTypedSelector(RecentLocationSearchSelectors.list);
  const usesGoogle = useFeatureFlag(NewFeaturesEnum.SEARCH_CLASSIFIED__USE_GOOGLE_MAP_PROVIDER)?.isUsed;

  return (
    <LocationInput
      label={t('title')}
      provider={usesGoogle ? 'google' : 'qvl'}
      searchTypes={SEARCH_TYPES.filter}
      radiusComponentProps={RADII}
      recentLocationSearchList={recents}
      onDeleteRecentLocationSearchRequest={({ locationValue: { id }, radius }) =>
        dispatch(deleteRecentLocationSearchRequest({ id, radius }))
      }
      onError={(text) => dispatch(ToastSlice.actions.pushError({ message: { text } }))}
      onChange={(selection) => {
        if (selection) dispatch(saveRecentLocationSearchRequest(selection));
        onChange(selection);
      }}
      {...input}
    />
  );
}
