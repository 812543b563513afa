/*
 * Tries `LocationWithMapInput` with a simple list of towns in place of a real map. The page holds
 * the selection and passes it down; `TownChooser` holds the radius until a town is pressed, then
 * answers with both and goes back.
 */
import { useState } from 'react';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { Specimen } from '@/ui/gallery/Specimen';
import { METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { BackButton } from '@/ui/header/BackButton';
import { Column } from '@/ui/layout/Column';
import { Screen } from '@/ui/screen/Screen';
import { Chips } from '@/ui/toggle/Chips';
import { LocationWithMapInput } from './LocationWithMapInput';
import type { MapModalProps, PlaceSelection } from './MapModalProps';

type Town = { name: string };

/**
 * The 0 is drawn with `resetRadiusText` instead of `0 km`.
 */
const RADII = [0, 10, 20, 50, 100, 200, 400];

/** In place of the map. */
function TownChooser({ value, onChange, goBackAction, radiusText, resetRadiusText, ...props }: MapModalProps<Town>) {
  // Starts from the selection, so reopening after a choice of 20 km shows 20 selected. Pressing a
  // radius changes only this state: going back without pressing a town drops it.
  const [radius, setRadius] = useState(value?.radius ?? 0);
  // With 20 km selected, pressing Lyon reports `{ locationValue: { name: 'Lyon' }, radius: 20 }`.
  // Without a name it reports undefined, which erases the location whatever the radius.
  function answer(name?: string) {
    onChange(name ? { locationValue: { name }, radius } : undefined);
    // Reporting does not close the picker, so each answer must also go back.
    goBackAction();
  }

  return (
    <Screen title="Towns" header="bar" left={<BackButton onPress={goBackAction} />}>
      <Column gap={METRICS.SPACING_16}>
        <Specimen name={radiusText ?? 'Radius'} isRow>
          {props.radiusPredefinedValues?.map((km) => (
            <Chips
              key={km}
              text={km ? `${km} km` : resetRadiusText}
              isSelected={km === radius}
              onPress={() => setRadius(km)}
            />
          ))}
        </Specimen>
        {['Lyon', 'Nantes'].map((name) => (
          <Button key={name} text={name} onPress={() => answer(name)} />
        ))}
        <Button type="secondary" text="Erase" onPress={() => answer()} />
      </Column>
    </Screen>
  );
}

export default function LocationInputGallery() {
  // Undefined until a first choice, and again after an erasure; the help text then disappears. A
  // radius of 0 still shows as `0 km`, since the test is on the selection and not on its radius.
  const [value, setValue] = useState<PlaceSelection<Town>>();
  return (
    <GalleryPage title="Location input">
      <LocationWithMapInput
        MapModal={TownChooser}
        label="Adresse"
        placeholder="Où exercez-vous ?"
        helpText={value && `${value.radius} km`}
        autoCompleteRecentLocationType="PRO_EDITION"
        radiusPredefinedValues={RADII}
        value={value}
        onChange={setValue}
      />
    </GalleryPage>
  );
}
