import { useImperativeHandle, type Ref } from 'react';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { MapBodyProps } from '@/domain/location/components/picker/MapBody';
import type { MapSettings } from '@/domain/location/components/picker/MapContext';
import { MapHost } from '@/domain/location/components/picker/MapHost';
import { MapPage } from '@/domain/location/components/picker/MapModale';
import { searchOsmTags } from '@/domain/location/model/LocationType';
import type { LocationSelection } from '@/domain/location/model/LocationValue';
import { SelectButton } from '@/forms/choice/SelectButton';
import { StackNav } from '@/ui/screen/StackNav';
import { useModal } from '@/ui/sheet/useModal';
import { ClassifiedFiltersSelectors } from '../../store/ClassifiedFiltersSlice';
import type { FilterInputProps } from './FilterInputProps';

const ANY_PLACE = { qvl: searchOsmTags, google: [] };

export interface LocationInputProps
  extends FilterInputProps<LocationSelection>, MapSettings, Pick<MapBodyProps, 'radiusComponentProps'> {
  /** The title of the picker. */
  label: string;
  /** On the pill while there is no place; the label by default. */
  placeholder?: string;
  /** For a search that isn't the current one yet: its category decides whether a radius is offered. */
  searchedCategory?: string;
  ref?: Ref<{ open(): void }>;
}

/** A place and its radius, picked on a page of its own. "Everywhere" is reported as nothing. */
export function LocationInput(props: LocationInputProps) {
  const { label, placeholder = label, onChange, renderInputComponent, radiusComponentProps, ref, ...host } = props;
  const { value, searchTypes = ANY_PLACE, searchedCategory } = host;
  const { isVisible, open, handleClose } = useModal();
  useImperativeHandle(ref, () => ({ open }), [open]);
  const currentCategory = useTypedSelector((state) => ClassifiedFiltersSelectors.searchActiveFilters(state).category);

  return (
    <>
      {renderInputComponent ? (
        renderInputComponent(value, open)
      ) : (
        <SelectButton
          text={value?.locationValue.name || placeholder}
          isSelected={!!value}
          numberOfLines={1}
          onPress={open}
        />
      )}
      <StackNav isVisible={isVisible} onDismiss={handleClose} aria-label={label}>
        <MapHost
          {...host}
          searchTypes={searchTypes}
          searchedCategory={searchedCategory ?? currentCategory}
          onChange={(selection) => {
            handleClose();
            onChange(selection);
          }}
        >
          <MapPage title={label} onNavigateBack={handleClose} radiusComponentProps={radiusComponentProps} />
        </MapHost>
      </StackNav>
    </>
  );
}
