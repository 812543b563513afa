import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { Text } from '@/theme/Text';
import { METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { Specimen } from '@/ui/gallery/Specimen';
import { StackNav } from '@/ui/screen/StackNav';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import { SEARCH_TYPES } from '../../model/LocationSearchTypes';
import type { LocationSelection } from '../../model/LocationValue';
import { MapBody } from './MapBody';
import { MapHost } from './MapHost';
import { MapModale, MapPage } from './MapModale';
import { MapSearchbar } from './MapSearchbar';
import { MapValidateButton } from './MapValidateButton';
import { t } from './texts';

const USES = ['Filter', 'Filter by Google', 'Precise address', 'Vacation sheet'] as const;
const SLIDER = { predefinedValues: [0, 1, 5, 10, 20, 30, 50, 100, 200] };

const without = (list: LocationSelection[], { locationValue, radius }: LocationSelection) =>
  list.filter((other) => other.locationValue.id !== locationValue.id || other.radius !== radius);

export default function PlacePickerGallery() {
  const dispatch = useDispatch();
  const [use, setUse] = useState<(typeof USES)[number]>();
  const [value, setValue] = useState<LocationSelection>();
  const [recents, setRecents] = useState<LocationSelection[]>([]);
  const close = () => setUse(undefined);

  const host = {
    value,
    searchedCategory: undefined,
    recentLocationSearchList: recents,
    onDeleteRecentLocationSearchRequest: (selection: LocationSelection) => setRecents(without(recents, selection)),
    onError: (text: string) => dispatch(ToastSlice.actions.pushError({ message: { text } })),
    onChange(selection?: LocationSelection) {
      setValue(selection);
      if (selection) setRecents([selection, ...without(recents, selection)]);
      close();
    },
  };

  return (
    <GalleryPage title="Place picker">
      <Specimen name="Chosen">
        <Text>{value ? `${value.locationValue.name} + ${value.radius} km` : 'Nothing'}</Text>
      </Specimen>
      <Specimen name="Uses">
        {USES.map((name) => (
          <Button key={name} text={name} onPress={() => setUse(name)} />
        ))}
      </Specimen>

      <StackNav isVisible={use === 'Filter' || use === 'Filter by Google'} onDismiss={close} aria-label={t('title')}>
        <MapHost {...host} provider={use === 'Filter' ? 'qvl' : 'google'} searchTypes={SEARCH_TYPES.filter}>
          <MapPage title={t('title')} onNavigateBack={close} radiusComponentProps={SLIDER} />
        </MapHost>
      </StackNav>
      <StackNav isVisible={use === 'Precise address'} onDismiss={close} aria-label="Adresse">
        <MapModale
          {...host}
          title="Adresse"
          onNavigateBack={close}
          provider="google"
          searchTypes={SEARCH_TYPES.adCreation}
          autoCompleteType="preciseCreation"
          enableRadius={false}
          isEverywhereOptionEnable={false}
          preciseLocationRequired
        />
      </StackNav>
      <BottomSheetModal isVisible={use === 'Vacation sheet'} onClose={close} title={t('title')}>
        <MapHost {...host} searchTypes={SEARCH_TYPES.vacationRental} searchedCategory={CategoryEnum.VACATIONS_RENTALS}>
          <View style={{ minHeight: METRICS.HEIGHT / 2 }}>
            <MapSearchbar />
            <MapBody />
          </View>
          <MapValidateButton />
        </MapHost>
      </BottomSheetModal>
    </GalleryPage>
  );
}
