import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconOptionsVertical } from '@/theme/icons/icons';
import { METRICS } from '@/theme/tokens';
import { BottomSheetActions } from '../sheet/BottomSheetActions';
import { RipplePressable } from '../touch/RipplePressable';
import { t } from './texts';

export interface HeaderOption {
  /** Also its tracking label in the sheet. */
  id?: string | number;
  text: string;
  icon: ReactNode;
  onPress(): void;
}

interface Props {
  options?: readonly HeaderOption[];
  /** `null`: no limit. */
  maxOptions?: number | null;
}

const labelOf = ({ id }: HeaderOption, index: number) => String(id || `generated${index}`);

/** A header's actions: their icons, or when they are too many, three dots that list them in a sheet. */
export function HeaderOptions({ options = [], maxOptions = 2 }: Props) {
  const [isVisible, setIsVisible] = useState(false);
  const overflows = options.length > (maxOptions ?? Infinity);
  const moreButton = { text: t('options'), icon: <IconOptionsVertical size={20} />, onPress: () => setIsVisible(true) };

  const items = options.map((option, index) => ({
    text: option.text,
    icon: option.icon,
    label: labelOf(option, index),
    action() {
      setIsVisible(false);
      option.onPress();
    },
  }));

  return (
    <View style={styles.row}>
      {(overflows ? [moreButton] : options).map((option, index) => (
        <RipplePressable
          key={labelOf(option, index)}
          aria-label={option.text}
          android_ripple={{ borderless: true, radius: 24 }}
          hitSlop={METRICS.SPACING_2}
          onPress={() => option.onPress()}
          style={styles.button}
        >
          {option.icon}
        </RipplePressable>
      ))}
      <BottomSheetActions isVisible={isVisible && overflows} onClose={() => setIsVisible(false)} items={items} />
    </View>
  );
}

// The icons stand twice this far apart, and all of that room takes the touch.
const TOUCH_PADDING = METRICS.SPACING_20 / 2;

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', marginHorizontal: -TOUCH_PADDING },
  button: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: TOUCH_PADDING },
});
