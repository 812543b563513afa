import type { ComponentType, ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconProps } from '@/theme/icons/icon';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import type { SheetHandle } from '@/ui/sheet/SheetHandle';
import { RadioItem } from './RadioItem';

export interface SelectOption<Value> {
  label: string;
  value: Value;
  description?: string;
  icon?: ReactNode;
}

interface Props<Value> {
  title?: string;
  icon?: ComponentType<IconProps>;
  options: readonly SelectOption<Value>[];
  value?: Value | null;
  onChange(value: Value): void;
  ListHeaderComponent?: ComponentType;
  ref: Ref<SheetHandle>;
}

/** One choice in a sheet, which its owner opens and closes. It scrolls when its options don't fit, and only then. */
export function SelectInputModal<Value>(props: Props<Value>) {
  const { title, icon: Icon, options, value, onChange, ListHeaderComponent, ref } = props;
  return (
    <BottomSheetModal ref={ref} isVisible={false} aria-label={title}>
      {!!title && (
        <View style={[styles.header, !Icon && styles.centred]}>
          {Icon && <Icon size={24} color={COLORS.BLACK} />}
          <Text role="heading" size="h6" fontWeight={600} style={styles.title}>
            {title}
          </Text>
        </View>
      )}
      <View role="radiogroup" style={styles.options}>
        {ListHeaderComponent && <ListHeaderComponent />}
        {options.map(({ value: own, ...option }) => (
          <RadioItem
            key={String(own)}
            {...option}
            isEditable
            isActive={own === value}
            onPress={() => onChange(own)}
            style={styles.option}
          />
        ))}
      </View>
    </BottomSheetModal>
  );
}

const { SPACING_12, SPACING_24, SPACING_32 } = METRICS;

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: SPACING_12, padding: SPACING_24, paddingBottom: 0 },
  centred: { justifyContent: 'center' },
  title: { flexShrink: 1, lineHeight: 24, color: COLORS.BLACK },
  options: { paddingVertical: SPACING_32, paddingHorizontal: SPACING_24 },
  option: { minHeight: 65 },
});
