import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { DeprecatedMapModal } from '@/domain/location/components/mapPicker/DeprecatedMapModal';
import { MapModale } from '@/domain/location/components/picker/MapModale';
import { SEARCH_TYPES } from '@/domain/location/model/LocationSearchTypes';
import type { LocationSelection, LocationValue } from '@/domain/location/model/LocationValue';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { AutoCompleteRecentLocationType } from '@/forms/location/AutoCompleteRecentLocationType';
import { NO_RADIUS_MODE, RADIUS_MODE } from '@/forms/location/radiusModes';
import { tellFailure } from '@/services/answers/askAndTell';
import { StackNav } from '@/ui/screen/StackNav';
import { LayerPortal } from '@/ui/sheet/engine/LayerPortal';
import {
  ClassifiedCreationRecentLocationSelectors,
  ClassifiedCreationRecentLocationSlice,
} from '../../store/ClassifiedCreationRecentLocationSlice';

const { saveRecentLocationSearchRequest, deleteRecentLocationSearchRequest } =
  ClassifiedCreationRecentLocationSlice.actions;

interface Props {
  isVisible: boolean;
  title?: string;
  value?: LocationValue | null;
  isPrecise: boolean;
  isEverywhereOptionEnable?: boolean;
  onBack(): void;
  /** At any answer, with a place or without, before `onChange`. */
  onAnswer(): void;
  /** With nothing when the place is erased, which only the picker with a map offers. */
  onChange(place: LocationValue | undefined): void;
}

const selectionOf = (locationValue: LocationValue): LocationSelection => ({ locationValue, radius: 0 });

/** One of the two pickers, over the whole screen, with the places of the member's former ads. */
export function AdLocationPicker(props: Props) {
  const { isVisible, title, isPrecise, isEverywhereOptionEnable, onBack, onAnswer, onChange } = props;
  const dispatch = useDispatch();
  const isNew = useFeatureFlag(NewFeaturesEnum.AD_CREATION__USE_NEW_GEOLOCATION_COMPONENT_APRIL_2023)?.isUsed;
  const list = useTypedSelector(ClassifiedCreationRecentLocationSelectors.list);
  const onSave = (place: LocationValue) => dispatch(saveRecentLocationSearchRequest(place));
  const onDelete = (place: LocationValue) => dispatch(deleteRecentLocationSearchRequest(place));
  const value = props.value ? selectionOf(props.value) : undefined;

  function takeFromMap(selection?: LocationSelection) {
    onAnswer();
    onChange(selection?.locationValue);
  }

  function takeFromList(selection?: LocationSelection) {
    onAnswer();
    if (!selection) return;
    onChange(selection.locationValue);
    if (selection.locationValue.provider !== 'local') onSave(selection.locationValue);
  }

  if (isNew) {
    return (
      <StackNav isVisible={isVisible} onDismiss={onBack} aria-label={title}>
        <MapModale
          {...{ title, value, isEverywhereOptionEnable }}
          provider="google"
          searchTypes={SEARCH_TYPES.adCreation}
          searchedCategory={undefined}
          enableRadius={false}
          defaultRadius={2}
          autoCompleteType={isPrecise ? 'preciseCreation' : 'creation'}
          preciseLocationRequired={isPrecise}
          recentLocationSearchList={list.filter(({ provider }) => provider === 'google').map(selectionOf)}
          onDeleteRecentLocationSearchRequest={({ locationValue }) => onDelete(locationValue)}
          onError={(text) => dispatch(tellFailure({ toast: 'ad location', text }))}
          onChange={takeFromList}
          onNavigateBack={onBack}
        />
      </StackNav>
    );
  }

  return (
    isVisible && (
      <LayerPortal isModal label={title} onBack={onBack}>
        <DeprecatedMapModal
          value={value}
          provider="google"
          radiusMode={RADIUS_MODE.LOCATION_ONLY}
          zeroRadiusMode={NO_RADIUS_MODE.NONE}
          autoCompleteRecentLocationType={AutoCompleteRecentLocationType.OTHER}
          recentLocations={{ list, onSave, onDelete }}
          onChange={takeFromMap}
          goBackAction={onBack}
        />
      </LayerPortal>
    )
  );
}
