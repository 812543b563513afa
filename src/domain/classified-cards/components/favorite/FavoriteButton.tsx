import { memo, useLayoutEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { translate } from '@/i18n/translate';
import { useLanguage } from '@/i18n/useLanguage';
import { IconHeart, IconHeartOutline } from '@/theme/icons/icons';
import { COLORS } from '@/theme/tokens';

const DURATION = 260;
const SMALLEST_AT = 150 / DURATION;
const FILLING_AT = 166 / DURATION;

interface Props {
  isSelected: boolean;
  size?: number;
  /** Fill and outline of the filled heart. */
  mainColor?: string;
  /** Outline of the empty heart. */
  secondaryColor?: string;
  /** Fill of the empty heart. */
  tertiaryColor?: string;
  isAccessible?: boolean;
  /** In a recycled row, what the heart is about: when that changes, it takes its new state without a beat. */
  recyclingKey?: string;
}

/** A heart that beats as it fills or empties. It only shows a state: whatever holds it takes the presses. */
export const FavoriteButton = memo(function FavoriteButton({
  isSelected,
  size = 50,
  mainColor = COLORS.ERROR,
  secondaryColor = COLORS.GREY_2,
  tertiaryColor = COLORS.TRANSPARENT,
  isAccessible = true,
  recyclingKey,
}: Props) {
  useLanguage();
  const progress = useSharedValue(Number(isSelected));
  const shown = useRef({ isSelected, recyclingKey });
  useLayoutEffect(() => {
    const before = shown.current;
    shown.current = { isSelected, recyclingKey };
    const end = Number(isSelected);
    if (before.recyclingKey !== recyclingKey) progress.set(end);
    else if (before.isSelected !== isSelected)
      progress.set(withTiming(end, { duration: DURATION, easing: Easing.ease }));
  }, [isSelected, recyclingKey, progress]);

  const beating = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(progress.get(), [0, SMALLEST_AT, 1], [1, 0.8, 1]) }],
  }));
  const filling = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0, FILLING_AT, 1], [0, isSelected ? 0 : 1, 1]),
  }));

  return (
    <Animated.View
      accessible={isAccessible}
      role={isAccessible ? 'img' : undefined}
      aria-label={isAccessible ? translate('componentsSvgs:favorites') : undefined}
      style={[{ width: size, height: size }, beating]}
    >
      <IconHeartOutline size={size} color={secondaryColor} backgroundColor={tertiaryColor} />
      <Animated.View testID="filled_heart" style={[StyleSheet.absoluteFill, filling]}>
        <IconHeart size={size} color={mainColor} backgroundColor={mainColor} />
      </Animated.View>
    </Animated.View>
  );
});
