import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';

interface Props {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  titleWrapperStyle?: StyleProp<ViewStyle>;
  /** A link at the end of the title's row. */
  headerAction?: { onPress(): unknown; analyticsLabel: string; text: string };
  contentWrapperStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A titled block of a profile. Title and content each have side margins. */
export function ProfileSection({
  title,
  titleStyle,
  titleWrapperStyle,
  headerAction,
  contentWrapperStyle,
  children,
}: Props) {
  return (
    <View style={styles.section}>
      {!!title && (
        <View style={[styles.margins, styles.titleRow, titleWrapperStyle]}>
          <Text role="heading" size="h4" fontWeight={700} style={[styles.title, titleStyle]}>
            {title}
          </Text>
          {headerAction && (
            <TrackedTouchableOpacity
              label={headerAction.analyticsLabel}
              hitSlop={METRICS.SPACING_12}
              onPress={() => headerAction.onPress()}
            >
              <Text fontWeight={600} style={styles.action}>
                {headerAction.text}
              </Text>
            </TrackedTouchableOpacity>
          )}
        </View>
      )}
      <View style={[styles.margins, contentWrapperStyle]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { width: '100%' },
  margins: { paddingHorizontal: METRICS.SCALED.SPACING_16 },
  titleRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: METRICS.SPACING_16,
    marginBottom: METRICS.SPACING_8,
  },
  title: { flexShrink: 1, color: COLORS.BLACK },
  action: { color: COLORS.BRAND },
});
