import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnimatedReaction, useAnimatedStyle, useDerivedValue, type SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { COLORS } from '@/theme/tokens';
import { BackButton } from './BackButton';
import { FocusedStatusBar } from './FocusedStatusBar';
import { Header } from './Header';
import { solidHeaderProgress } from './solidHeaderProgress';

const DEFAULT_HEIGHT = 60;

interface Props {
  /** The offset at which the solid header is fully shown. */
  scrollHeight: number;
  /** The share of `scrollHeight` that the change takes, up to 1. */
  smoothness: number;
  /** The page's offset. */
  animatedValue?: SharedValue<number>;
  /** The solid header only, in its own room. */
  isAlwaysVisible?: boolean;
  hasLightBackground?: boolean;
  showBackButton?: boolean;
  goBackAction?(): void;
  rightHeader?(iconColor: string): ReactNode;
  height?: number;
}

/** Floats over a page that begins with a picture: transparent at first, solid once the picture has passed under it. */
export function HeaderAnimated({
  scrollHeight,
  smoothness,
  animatedValue,
  isAlwaysVisible = false,
  hasLightBackground = false,
  showBackButton = true,
  goBackAction,
  rightHeader,
  height,
}: Props) {
  const { top } = useSafeAreaInsets();
  const animationProgress = useDerivedValue(() =>
    isAlwaysVisible ? 1 : solidHeaderProgress(animatedValue?.value ?? 0, scrollHeight, smoothness),
  );
  const [isHeaderShown, setIsHeaderShown] = useState(isAlwaysVisible);
  useAnimatedReaction(
    () => animationProgress.value > 0.5,
    (isShown, wasShown) => {
      if (isShown !== wasShown) scheduleOnRN(setIsHeaderShown, isShown);
    },
  );
  const solidStyle = useAnimatedStyle(() => ({ opacity: animationProgress.value }));
  const transparentStyle = useAnimatedStyle(() => ({ opacity: 1 - animationProgress.value }));

  // Only the header that shows more takes touches and is read out.
  const headerProps = (iconColor: string, isActive: boolean) => ({
    isAbsolute: true,
    height,
    left: showBackButton && <BackButton iconColor={iconColor} onBackAction={goBackAction} />,
    right: rightHeader?.(iconColor),
    'aria-hidden': !isActive,
  });

  return (
    <>
      <FocusedStatusBar animated barStyle={hasLightBackground || isHeaderShown ? 'dark-content' : 'light-content'} />
      <Header {...headerProps(COLORS.BLACK, isHeaderShown)} style={solidStyle} />
      {isAlwaysVisible ? (
        <View style={{ height: top + (height ?? DEFAULT_HEIGHT) }} />
      ) : (
        <Header
          {...headerProps(hasLightBackground ? COLORS.BLACK : COLORS.WHITE, !isHeaderShown)}
          hasShadow={false}
          style={[styles.transparent, isHeaderShown && styles.untouchable, transparentStyle]}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  transparent: { backgroundColor: COLORS.TRANSPARENT },
  untouchable: { pointerEvents: 'none' },
});
