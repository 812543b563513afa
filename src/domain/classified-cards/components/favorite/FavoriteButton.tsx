import { memo, useLayoutEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { translate } from '@/i18n/translate';
import { useLanguage } from '@/i18n/useLanguage';
import { IconHeart, IconHeartOutline } from '@/theme/icons/icons';
import { COLORS } from '@/theme/tokens';

const DURATION = 260;
const BEAT = { duration: DURATION, easing: Easing.ease };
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
  // Lists hold many hearts, of which few are ever pressed: until then, one is a mere drawing.
  const [first, setFirst] = useState({ recyclingKey, isSelected, hasChanged: false });
  if (first.recyclingKey !== recyclingKey) setFirst({ recyclingKey, isSelected, hasChanged: false });
  else if (!first.hasChanged && first.isSelected !== isSelected) setFirst({ ...first, hasChanged: true });

  const outline = <IconHeartOutline size={size} color={secondaryColor} backgroundColor={tertiaryColor} />;
  const filledHeart = <IconHeart size={size} color={mainColor} backgroundColor={mainColor} />;
  return (
    <View
      accessible={isAccessible}
      role={isAccessible ? 'img' : undefined}
      aria-label={isAccessible ? translate('componentsSvgs:favorites') : undefined}
      style={{ width: size, height: size }}
    >
      {first.hasChanged ? (
        <BeatingHeart {...{ isSelected, outline, filledHeart }} wasSelected={first.isSelected} />
      ) : (
        <>
          {outline}
          {isSelected && <View style={StyleSheet.absoluteFill}>{filledHeart}</View>}
        </>
      )}
    </View>
  );
});

interface BeatingHeartProps {
  isSelected: boolean;
  wasSelected: boolean;
  outline: ReactNode;
  filledHeart: ReactNode;
}

function BeatingHeart({ isSelected, wasSelected, outline, filledHeart }: BeatingHeartProps) {
  const progress = useSharedValue(Number(wasSelected));
  useLayoutEffect(() => progress.set(withTiming(Number(isSelected), BEAT)), [isSelected, progress]);

  const beatStyle = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(progress.get(), [0, SMALLEST_AT, 1], [1, 0.8, 1]) }],
  }));
  const fillStyle = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0, FILLING_AT, 1], [0, isSelected ? 0 : 1, 1]),
  }));

  return (
    <Animated.View style={beatStyle}>
      {outline}
      <Animated.View style={[StyleSheet.absoluteFill, fillStyle]}>{filledHeart}</Animated.View>
    </Animated.View>
  );
}
