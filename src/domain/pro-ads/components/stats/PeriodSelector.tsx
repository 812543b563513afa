/*
 * A pressable row shows the label of the option whose value equals `value`, and opens a sheet that
 * lists all the options. The choice is held by the caller: it comes in as `value` and goes back
 * out through `onChange`. The sheet's handle is the only thing kept here.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { SelectInputModal, type SelectOption } from '@/forms/select/SelectInputModal';
import { IconArrowBottom } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import type { SheetHandle } from '@/ui/sheet/SheetHandle';
import { TrackedPressable, type TrackedPressableProps } from '@/ui/touch/TrackedPressable';

/**
 * `children` and `onPress` are left out because the selector sets both itself; the other props go
 * on to the pressable.
 */
interface Props<Value> extends Omit<TrackedPressableProps, 'children' | 'onPress'> {
  data: readonly SelectOption<Value>[];
  value: Value;
  onChange(value: Value): void;
}

/** The chosen period, which opens the list of all. `label` is also the list's title. */
export function PeriodSelector<Value>({ data, value, onChange, style, ...trigger }: Props<Value>) {
  const sheet = useRef<SheetHandle>(null);

  // A choice goes to the caller first, then the sheet is closed through its handle, which is null
  // while no sheet is mounted.
  function choose(chosen: Value) {
    onChange(chosen);
    sheet.current?.close();
  }

  return (
    <>
      <TrackedPressable {...trigger} onPress={() => sheet.current?.open()} style={[styles.trigger, style]}>
        <Text fontWeight={600} style={styles.text}>
          {data.find((option) => option.value === value)?.label}
        </Text>
        <IconArrowBottom size={16} color={COLORS.BRAND} />
      </TrackedPressable>
      <SelectInputModal ref={sheet} title={trigger.label} options={data} value={value} onChange={choose} />
    </>
  );
}

const styles = StyleSheet.create({
  trigger: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: METRICS.SPACING_8,
    minHeight: METRICS.GRID_44,
  },
  text: { color: COLORS.BRAND },
});
