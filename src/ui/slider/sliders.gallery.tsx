/*
 * Shows sliders with different units, scales and edge cases on one gallery page. The uncontrolled
 * ones keep their values themselves, and `SliderWithResult` prints what they report at the end of
 * a move. The controlled ones get their values from the page: the snapped one from state, the
 * years as a constant. A button opens a sheet that holds one more.
 */
import { useState } from 'react';
import { GalleryPage } from '../gallery/GalleryPage';
import { Specimen } from '../gallery/Specimen';
import { Text } from '@/theme/Text';
import { Button } from '../button/Button';
import { BottomSheetModal } from '../sheet/BottomSheetModal';
import { ControlledSlider } from './ControlledSlider';
import { UnControlledSlider, type UnControlledSliderProps } from './UnControlledSlider';
import { Unit } from './Unit';

function SliderWithResult(props: UnControlledSliderProps) {
  // Empty until the first finished move, and an empty list joins to an empty text, so `never` is
  // shown; a single 0 joins to a text and is printed.
  const [finalValues, setFinalValues] = useState<number[]>([]);
  return (
    <>
      <UnControlledSlider {...props} onValuesChangeFinish={setFinalValues} />
      <Text size="small">Finished: {finalValues.join() || 'never'}</Text>
    </>
  );
}

export default function SlidersGallery() {
  const [boosters, setBoosters] = useState([2]);
  const [isInSheet, setInSheet] = useState(false);

  // Without `defaultValues` the values start as [0]: over `[4]` both markers clamp to 4 and have
  // no step to make. In the sheet both start at 200, where the upper one has no step down until
  // the lower one has moved.
  return (
    <GalleryPage title="Sliders">
      <Button type="secondary" size="small" text="In a sheet" onPress={() => setInSheet(true)} />
      <Specimen name="Radius">
        <SliderWithResult
          unit={Unit.Radius}
          range={[0, 200]}
          step={[1, 10]}
          defaultValues={[10]}
          shouldHavePlusSign={false}
        />
      </Specimen>
      <Specimen name="Two markers">
        <SliderWithResult unit={Unit.Euros} range={[0, 1000]} hasTwoCursor defaultValues={[20, 1000]} />
      </Specimen>
      <Specimen name="Snapped, without its text">
        <ControlledSlider
          predefinedValues={[1, 2, 3, 4]}
          isSnapped
          shouldDisplayValue={false}
          values={boosters}
          onChanged={setBoosters}
        />
      </Specimen>
      <Specimen name="Years, held by the caller">
        <ControlledSlider unit={Unit.Year} range={[1950, 2024]} values={[1990]} />
      </Specimen>
      <Specimen name="One value">
        <SliderWithResult predefinedValues={[4]} hasTwoCursor shouldHavePlusSign={false} />
      </Specimen>
      <Specimen name="No value">
        <SliderWithResult predefinedValues={[]} />
      </Specimen>
      <BottomSheetModal title="Surface" isVisible={isInSheet} onClose={() => setInSheet(false)}>
        <UnControlledSlider
          unit={Unit.SquareMeters}
          range={[0, 200]}
          step={[10]}
          hasTwoCursor
          defaultValues={[200, 200]}
        />
      </BottomSheetModal>
    </GalleryPage>
  );
}
