import { StyleSheet, View } from 'react-native';
import { Currencies } from '@/i18n/money/currencies';
import { pressOnSpace } from '@/platform/input/pressOnSpace';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { BackgroundRippleColor } from '@/ui/touch/BackgroundRippleColor';
import { TrackedPressable } from '@/ui/touch/TrackedPressable';

export function CurrencyRow({ value, onChange }: { value: string; onChange(currency: string): void }) {
  return (
    <View role="radiogroup" style={styles.row}>
      {Currencies.map(({ value: code, icon }) => (
        <CurrencyButton key={code} symbol={icon} isSelected={code === value} onPress={() => onChange(code)} />
      ))}
    </View>
  );
}

function CurrencyButton({ symbol, isSelected, onPress }: { symbol: string; isSelected: boolean; onPress(): void }) {
  return (
    <TrackedPressable
      {...pressOnSpace}
      role="radio"
      aria-checked={isSelected}
      label={TOUCH.CREATE_AD_SELECT_CURRENCY}
      backgroundRippleColor={isSelected ? BackgroundRippleColor.GREEN : BackgroundRippleColor.GREY}
      onPress={onPress}
      style={[styles.button, { backgroundColor: isSelected ? COLORS.BRAND : COLORS.GREY_1 }]}
    >
      <Text size={16} fontWeight={600} style={{ color: isSelected ? COLORS.WHITE : COLORS.BLACK }}>
        {symbol}
      </Text>
    </TrackedPressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: METRICS.SPACING_8 },
  button: {
    flex: 1,
    minHeight: METRICS.GRID_48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
  },
});
