import { useState } from 'react';
import { LocationWithMapInput } from '@/forms/location/LocationWithMapInput';
import { Text } from '@/theme/Text';
import { Button } from '@/ui/button/Button';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { Specimen } from '@/ui/gallery/Specimen';
import { LayerPortal } from '@/ui/sheet/engine/LayerPortal';
import { SEARCH_TYPES } from '../../model/LocationSearchTypes';
import type { LocationSelection, LocationValue } from '../../model/LocationValue';
import { DeprecatedMapModal, type DeprecatedMapModalProps } from './DeprecatedMapModal';

const USES: Record<string, Partial<DeprecatedMapModalProps>> = {
  'Address of an ad': { provider: 'google', radiusMode: 'LOCATION_ONLY', zeroRadiusMode: 'NONE' },
  'Area with outline': {
    provider: 'qvl',
    searchType: SEARCH_TYPES.filter,
    autoCompleteRecentLocationType: 'SEARCH',
    zeroRadiusMode: 'GEO_JSON',
    resetRadiusText: 'Ce lieu seulement',
  },
};
const PRO_RADII = [0, 10, 20, 50, 100, 200, 400];

export default function MapPickerGallery() {
  const [use, setUse] = useState<string>();
  const [value, setValue] = useState<LocationSelection>();
  const [list, setList] = useState<LocationValue[]>([]);
  const close = () => setUse(undefined);
  const without = ({ id }: LocationValue) => list.filter((other) => other.id !== id);

  return (
    <GalleryPage title="Map picker">
      <Specimen name="Chosen">
        <Text>
          {value ? `${value.locationValue.name} (${value.locationValue.radius} km) + ${value.radius} km` : 'Nothing'}
        </Text>
      </Specimen>
      <Specimen name="Uses">
        {Object.keys(USES).map((name) => (
          <Button key={name} text={name} onPress={() => setUse(name)} />
        ))}
      </Specimen>
      <LocationWithMapInput
        MapModal={DeprecatedMapModal}
        label="Zone d’un professionnel"
        autoCompleteRecentLocationType="PRO_EDITION"
        radiusPredefinedValues={PRO_RADII}
        value={value}
        onChange={setValue}
      />
      {!!use && (
        <LayerPortal isModal label={use} onBack={close}>
          <DeprecatedMapModal
            {...USES[use]}
            value={value}
            onChange={setValue}
            goBackAction={close}
            recentLocations={{
              list,
              onSave: (location) => setList([location, ...without(location)]),
              onDelete: (location) => setList(without(location)),
            }}
          />
        </LayerPortal>
      )}
    </GalleryPage>
  );
}
