import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { pressOnSpace } from '@/platform/input/pressOnSpace';
import { IconRatingStar } from '@/theme/icons/IconRatingStar';
import { METRICS } from '@/theme/tokens';
import { RipplePressable } from '../touch/RipplePressable';
import { truncateRating } from './ratingWords';
import { getLastStarPercentageFilling, getRatingColor } from './starRules';
import { ratingT } from './texts';

const RANKS = [1, 2, 3, 4, 5];

interface Props {
  /** Without one, all five are grey. */
  value?: number | null;
  size?: number;
  gap?: number;
  /** In place of the rating's own colour. */
  color?: string;
  isEditable?: boolean;
  onChange?(rating: number): void;
  style?: StyleProp<ViewStyle>;
}

/** The row of five under every kind of rating: whole and half stars to read, or whole ones to choose from. */
export function Stars({ value, size, gap = METRICS.SPACING_8, color, isEditable, onChange, style }: Props) {
  const rating = value || 0;
  const rowStyle = [styles.row, { gap }, style];

  function renderStar(rank: number) {
    const lastStarPercentage = rank === Math.ceil(rating) && !isEditable ? getLastStarPercentageFilling(rating) : 0;
    const percentageFilled = rank <= rating ? 100 : lastStarPercentage;
    return (
      <IconRatingStar
        key={rank}
        size={size}
        color={color ?? getRatingColor(rating)}
        percentageFilled={percentageFilled}
      />
    );
  }

  if (!isEditable) {
    return (
      <View
        accessible
        role="img"
        aria-label={ratingT('outOfFive', { rating: truncateRating(rating) })}
        style={rowStyle}
      >
        {RANKS.map(renderStar)}
      </View>
    );
  }
  return (
    <View role="radiogroup" style={rowStyle}>
      {RANKS.map((rank) => (
        <RipplePressable
          key={rank}
          {...pressOnSpace}
          role="radio"
          aria-checked={rank === rating}
          aria-label={ratingT('outOfFive', { rating: rank })}
          haptic="impactLight"
          android_ripple={{ borderless: true }}
          hitSlop={gap / 2}
          onPress={() => onChange?.(rank)}
        >
          {renderStar(rank)}
        </RipplePressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
