import { StyleSheet } from 'react-native';
import { IconArrowRight, IconCheck } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { BackgroundRippleColor } from '@/ui/touch/BackgroundRippleColor';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { placeholderT } from './texts';

export function CompletionItem({ text, isDone, onPress }: { text: string; isDone: boolean; onPress(): void }) {
  return (
    <RipplePressable
      disabled={isDone}
      backgroundRippleColor={BackgroundRippleColor.GREY}
      onPress={isDone ? undefined : onPress}
      style={styles.row}
    >
      <Text style={[styles.task, isDone && styles.done]}>{text}</Text>
      {isDone ? <IconCheck size={16} color={COLORS.BRAND} /> : <IconArrowRight size={16} color={COLORS.BLACK} />}
    </RipplePressable>
  );
}

/** Stands in the place of something that the profile lacks. */
export function InputCardPlaceholder({ title, text, onPress }: { title: string; text: string; onPress(): void }) {
  return (
    <RipplePressable backgroundRippleColor={BackgroundRippleColor.WHITE} onPress={onPress} style={styles.card}>
      <Text size={22} fontWeight={600} style={[styles.invitation, styles.title]}>
        {placeholderT('title', { title })}
      </Text>
      <Text style={styles.invitation}>{text}</Text>
    </RipplePressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_12, paddingVertical: 10 },
  task: { flex: 1, lineHeight: 24, color: COLORS.BLACK },
  done: { color: COLORS.GREY_3, textDecorationLine: 'line-through' },
  card: {
    gap: METRICS.SPACING_8,
    padding: METRICS.SPACING_24,
    borderWidth: 1,
    borderRadius: 8,
    borderStyle: 'dashed',
    borderColor: COLORS.GREY_3,
  },
  invitation: { lineHeight: 24, textAlign: 'center', color: COLORS.GREY_3 },
  title: { lineHeight: 28 },
});
