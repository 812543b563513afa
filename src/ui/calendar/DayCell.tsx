import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type PressableProps } from 'react-native';
import { formatDate } from '@/i18n/dates/formatDate';
import { COLORS } from '@/theme/tokens';

const RADIUS = 8;

export interface SelectedDays {
  /** Day keys, absent while the bound is unset. */
  selectedStart?: string;
  selectedEnd?: string;
}

interface Props extends SelectedDays, Omit<PressableProps, 'style' | 'children'> {
  /** A day key. */
  date: string;
  /** The black square of an arrival or a departure. */
  isMarked: boolean;
  /** Read out after the date. */
  detail?: string | null;
  children: ReactNode;
}

/** The square of one day, with its share of the band that runs across a chosen period. */
export function DayCell({ date, selectedStart, selectedEnd, isMarked, detail, children, ...rest }: Props) {
  const isInBand = !!selectedStart && !!selectedEnd && selectedStart <= date && date <= selectedEnd;
  const isChosen = isInBand || isMarked;
  return (
    <Pressable
      role="button"
      aria-label={[formatDate(date, 'PPPP'), detail].filter(Boolean).join(', ')}
      aria-pressed={isChosen}
      accessibilityState={{ selected: isChosen }}
      testID={`day_${date}`}
      {...rest}
      style={[
        dayStyles.square,
        isInBand && styles.band,
        date === selectedStart && styles.first,
        date === selectedEnd && styles.last,
      ]}
    >
      <View style={[styles.content, isMarked && styles.marked]}>{children}</View>
    </Pressable>
  );
}

export const dayStyles = StyleSheet.create({ square: { flex: 1, minWidth: 20, aspectRatio: 1 } });

const styles = StyleSheet.create({
  band: { backgroundColor: COLORS.PAPER_4 },
  first: { borderTopLeftRadius: RADIUS, borderBottomLeftRadius: RADIUS },
  last: { borderTopRightRadius: RADIUS, borderBottomRightRadius: RADIUS },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  marked: { borderRadius: RADIUS, backgroundColor: COLORS.BLACK },
});
