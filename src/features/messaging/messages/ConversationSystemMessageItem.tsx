import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconProps } from '@/theme/icons/icon';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';

interface Props {
  text: string;
  icon?: ComponentType<IconProps>;
  action?: { text: string; onPress(): void };
}

export function ConversationSystemMessageItem({ text, icon: Icon, action }: Props) {
  return (
    <View style={styles.notice}>
      {Icon && <Icon size={METRICS.GRID_20} color={COLORS.GREY_3} />}
      <Text size="small" style={styles.text}>
        {text}
      </Text>
      {action && (
        <TrackedTouchableOpacity hitSlop={METRICS.SPACING_12} onPress={() => action.onPress()}>
          <Text size="small" fontWeight={600} style={[styles.text, styles.link]}>
            {action.text}
          </Text>
        </TrackedTouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    alignItems: 'center',
    gap: METRICS.SPACING_4,
    paddingTop: METRICS.SPACING_4,
    paddingBottom: METRICS.SPACING_16,
    paddingHorizontal: METRICS.SPACING_24,
  },
  text: { lineHeight: 20, textAlign: 'center', color: COLORS.GREY_3 },
  link: { color: COLORS.BRAND },
});
