import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FilterInputProps } from '@/domain/search/components/inputs/FilterInputProps';
import { SelectButton } from '@/forms/choice/SelectButton';
import { METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { IncrementalNumberInput } from '@/ui/input/IncrementalNumberInput';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import { useModal } from '@/ui/sheet/useModal';
import { numberT as t } from './texts';

interface Props extends FilterInputProps<number> {
  title: string;
  /** On the pill. */
  label?: string;
  min?: number;
  max?: number;
  /** What the sheet opens on while there is no value. */
  defaultValue?: number;
}

/** A number set in a sheet. Only its two buttons report: a sheet that is pulled down keeps its number. */
export function NumberInput({ value, onChange, renderInputComponent, title, label, min, max, defaultValue }: Props) {
  const { isVisible, open, handleClose } = useModal();
  const start = value ?? defaultValue ?? min ?? 0;
  const [number, setNumber] = useState(start);
  useUpdate(() => setNumber(start), [value]);

  function reset() {
    onChange(undefined);
    handleClose();
    setNumber(start);
  }

  function validate() {
    onChange(number);
    handleClose();
  }

  return (
    <>
      {renderInputComponent ? (
        renderInputComponent(value, open)
      ) : (
        <SelectButton text={label ?? t('defaultLabel')} isSelected={!!value} onPress={open} />
      )}
      <BottomSheetModal isVisible={isVisible} onClose={handleClose} title={title}>
        <IncrementalNumberInput value={number} min={min} max={max} onChange={(next) => setNumber(next ?? number)} />
        <View style={styles.buttons}>
          <Button type="secondary" text={t('reset')} onPress={reset} style={styles.reset} />
          <Button text={t('validate')} onPress={validate} style={styles.validate} />
        </View>
      </BottomSheetModal>
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: METRICS.SPACING_12, padding: METRICS.SPACING_24, paddingTop: 0 },
  // On a narrow phone a third of the row would break its word in two.
  reset: { minWidth: '33%' },
  validate: { flex: 1 },
});
