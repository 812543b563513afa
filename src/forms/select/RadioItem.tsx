import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { pressOnSpace } from '@/platform/input/pressOnSpace';
import { IconCheck } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';

interface Props {
  label: string;
  description?: string;
  icon?: ReactNode;
  isActive?: boolean;
  /** When false the row only shows an option: it takes no touch and has no check mark. */
  isEditable?: boolean;
  isUnderlined?: boolean;
  numberOfLines?: number;
  onPress?(): void;
  style?: StyleProp<ViewStyle>;
}

/** An option in a sheet of choices. */
export function RadioItem(props: Props) {
  const { label, description, icon, isActive = false, isEditable, isUnderlined, numberOfLines, onPress } = props;
  const style = [styles.row, isUnderlined && styles.underlined, props.style];
  const content = (
    <>
      {icon}
      <View style={styles.texts}>
        <Text fontWeight={description ? 600 : 400} numberOfLines={numberOfLines} style={styles.label}>
          {label}
        </Text>
        {!!description && (
          <Text size="small" style={styles.description}>
            {description}
          </Text>
        )}
      </View>
    </>
  );
  if (!isEditable) return <View style={style}>{content}</View>;

  return (
    <TrackedTouchableOpacity
      {...pressOnSpace}
      role="radio"
      aria-checked={isActive}
      label={TOUCH.AD_CREATION_RADIO_BUTTON}
      onPress={() => onPress?.()}
      style={style}
    >
      {content}
      <IconCheck size={16} color={isActive ? COLORS.BRAND : COLORS.WHITE} />
    </TrackedTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_16, paddingVertical: METRICS.SPACING_8 },
  underlined: { borderBottomWidth: 1, borderBottomColor: COLORS.GREY_1 },
  texts: { flex: 1 },
  label: { color: COLORS.BLACK },
  description: { color: COLORS.GREY_3 },
});
