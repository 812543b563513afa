/*
 * Draws one selectable card with an icon, a title and details, announced to assistive technology
 * as a radio button. It holds no selection of its own: the parent passes isSelected and changes it
 * in onPress, and so must keep the options exclusive.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconCheckActive } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TouchableView } from '@/ui/touch/TouchableView';

interface Props {
  icon: ReactNode;
  title: string;
  details: string;
  isSelected: boolean;
  onPress(): void;
}

export function PayerOption({ icon, title, details, isSelected, onPress }: Props) {
  return (
    <TouchableView highlight disableTracking role="radio" aria-checked={isSelected} onPress={onPress}>
      <View style={[styles.card, isSelected && styles.selected]}>
        {isSelected && (
          <View style={styles.check}>
            <IconCheckActive size={18} color={COLORS.BRAND} />
          </View>
        )}
        {icon}
        <Text size="small" fontWeight={700} style={styles.text}>
          {title}
        </Text>
        <Text size="small" style={styles.text}>
          {details}
        </Text>
      </View>
    </TouchableView>
  );
}

/**
 * Both states have the same border width and the check mark is positioned absolutely, so selecting
 * a card changes its colours without moving its content. The -7 offsets let the mark overlap the
 * top right corner.
 */
const styles = StyleSheet.create({
  card: {
    gap: METRICS.SPACING_4,
    padding: METRICS.SPACING_16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.BRAND_DISABLED,
    backgroundColor: COLORS.WHITE,
  },
  selected: { borderColor: COLORS.BRAND, backgroundColor: COLORS.BRAND_LIGHTER },
  check: { position: 'absolute', top: -7, right: -7, borderRadius: 4, backgroundColor: COLORS.WHITE },
  text: { lineHeight: 20, color: COLORS.BLACK },
});
