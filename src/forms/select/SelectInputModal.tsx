import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { METRICS } from '@/theme/tokens';
import { AdCreationModal, type EditSheetProps } from '@/ui/sheet/AdCreationModal';
import { RadioItem } from './RadioItem';

export interface SelectOption<Value> {
  label: string;
  value: Value;
  description?: string;
  icon?: ReactNode;
}

interface Props<Value> extends EditSheetProps {
  options: readonly SelectOption<Value>[];
  value?: Value | null;
  onChange(value: Value): void;
  /** Above the first option. */
  ListHeaderComponent?: ReactNode;
}

/** One choice in a sheet, which its owner opens and closes. It scrolls when its options don't fit, and only then. */
export function SelectInputModal<Value>(props: Props<Value>) {
  const { title, icon, options, value, onChange, ListHeaderComponent, ref } = props;
  return (
    <AdCreationModal ref={ref} title={title} icon={icon} showsScrollIndicator={false}>
      <View role="radiogroup" style={styles.options}>
        {ListHeaderComponent}
        {options.map(({ value: optionValue, ...option }) => (
          <RadioItem
            key={String(optionValue)}
            {...option}
            isEditable
            isActive={optionValue === value}
            onPress={() => onChange(optionValue)}
            style={styles.option}
          />
        ))}
      </View>
    </AdCreationModal>
  );
}

const { SPACING_20, SPACING_24, SPACING_32 } = METRICS;

const styles = StyleSheet.create({
  // With the room under the title, the margin above is that below.
  options: { paddingTop: SPACING_20, paddingBottom: SPACING_32, paddingHorizontal: SPACING_24 },
  option: { minHeight: 65 },
});
