import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text, type TextProps } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';

export const LINE_ICON_SIZE = 16;

export function DetailText({ style, ...rest }: TextProps) {
  return <Text size="small" {...rest} style={[styles.text, style]} />;
}

interface Props extends TextProps {
  icon?: ReactNode;
  text: string;
  /** After a dot. It goes to a line of its own where both don't fit. */
  more?: string | false;
}

/** One or two facts about a member. Other props reach the texts. */
export function DetailLine({ icon, text, more, ...rest }: Props) {
  return (
    <View style={styles.line}>
      <View style={styles.fact}>
        {icon}
        <DetailText {...rest}>{text}</DetailText>
      </View>
      {!!more && (
        <View style={styles.fact}>
          <View style={styles.dot} />
          <DetailText {...rest}>{more}</DetailText>
        </View>
      )}
    </View>
  );
}

const GAP = 6;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', maxWidth: '100%', columnGap: GAP, rowGap: METRICS.SPACING_2 },
  fact: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%', gap: GAP },
  // With its margins as wide as an icon: on a second line, its text stands under the first.
  dot: {
    marginHorizontal: (LINE_ICON_SIZE - 4) / 2,
    width: 4,
    height: 4,
    borderRadius: 2,
    backgroundColor: COLORS.GREY_3,
  },
  text: { flexShrink: 1, color: COLORS.NEUTRAL_DARK_GRAY },
});
