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

/** All that a day shows of the chosen period: a new period draws again only the days whose place in it has changed. */
export interface PlaceInPeriod {
  isStart: boolean;
  isEnd: boolean;
  /** Bounds included; false while the period has no end. */
  isInPeriod: boolean;
}

export const placeInPeriod = (
  date: string,
  { selectedStart: start, selectedEnd: end }: SelectedDays,
): PlaceInPeriod => ({
  isStart: date === start,
  isEnd: date === end,
  isInPeriod: !!start && !!end && start <= date && date <= end,
});

interface Props extends PlaceInPeriod, Omit<PressableProps, 'style' | 'children'> {
  /** A day key. */
  date: string;
  /** The black square of an arrival or a departure. */
  isMarked: boolean;
  /** Read out after the date. */
  detail?: string | null;
  children: ReactNode;
}

/** The square of one day, with its share of the band that runs across a chosen period. */
export function DayCell({ date, isStart, isEnd, isInPeriod, isMarked, detail, children, ...rest }: Props) {
  const isChosen = isInPeriod || isMarked;
  return (
    <Pressable
      role="button"
      aria-label={[formatDate(date, 'PPPP'), detail].filter(Boolean).join(', ')}
      aria-pressed={isChosen}
      accessibilityState={{ selected: isChosen }}
      testID={`day_${date}`}
      {...rest}
      style={[dayStyles.square, isInPeriod && styles.band, isStart && styles.first, isEnd && styles.last]}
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
