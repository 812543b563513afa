import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text, type TextProps } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';

export const LINE_ICON_SIZE = 16;

export function DetailText({ style, ...rest }: TextProps) {
  return <Text size="small" {...rest} style={[styles.text, style]} />;
}

interface Props extends TextProps {
  icon?: ReactNode;
  text: string;
  /** After a dot, or on a line of its own where both don't fit. */
  more?: string | false;
}

/** One or two facts about a member. Other props reach the texts. */
export function DetailLine({ icon, text, more, ...rest }: Props) {
  // Each fact has its dot before it. Where a fact begins a line, the frame cuts the dot off.
  const fact = (words: string) => (
    <View style={styles.fact}>
      <View style={styles.dot} />
      <DetailText {...rest}>{words}</DetailText>
    </View>
  );
  return (
    <View style={styles.line}>
      {!!icon && <View style={styles.icon}>{icon}</View>}
      <View style={styles.frame}>
        <View style={styles.facts}>
          {fact(text)}
          {!!more && fact(more)}
        </View>
      </View>
    </View>
  );
}

const GAP = 6;
const DOT_SIZE = 4;
const LINE_HEIGHT = 20;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', maxWidth: '100%', gap: GAP },
  icon: { height: LINE_HEIGHT, justifyContent: 'center' },
  frame: { flexShrink: 1, overflow: 'hidden' },
  facts: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: -(DOT_SIZE + 2 * GAP) },
  // Not by `maxWidth`: a phone takes its percentage from the frame, which is narrower by the dot.
  fact: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  dot: {
    marginHorizontal: GAP,
    width: DOT_SIZE,
    height: DOT_SIZE,
    borderRadius: DOT_SIZE / 2,
    backgroundColor: COLORS.GREY_3,
  },
  text: { flexShrink: 1, lineHeight: LINE_HEIGHT, color: COLORS.NEUTRAL_DARK_GRAY },
});
