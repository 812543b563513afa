/*
 * Provides the header that lies over a rental's photos, with the container and buttons for its
 * icons. The base works out how far the page must scroll before the photos have gone under the
 * header, and leaves the change of look to `HeaderAnimated`.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { carouselHeightOf } from '@/domain/classified-sections/components/ImagesCarousel';
import { useLeaveAd } from '@/domain/classified-sections/components/useLeaveAd';
import { METRICS } from '@/theme/tokens';
import { DEFAULT_HEADER_HEIGHT } from '@/ui/header/Header';
import { HeaderAnimated } from '@/ui/header/HeaderAnimated';
import { TrackedPressable, type TrackedPressableProps } from '@/ui/touch/TrackedPressable';

/**
 * Set before the caller's props in `HeaderAction`, so a caller can replace it.
 */
const RIPPLE = { borderless: true, radius: 24 };

/**
 * Leaves out the two props that the component sets itself, so that callers can't pass them.
 */
type Props = Omit<ComponentProps<typeof HeaderAnimated>, 'scrollHeight' | 'smoothness'>;

/** Transparent over a rental's photos, and solid once they have passed under it. Without photos: `isAlwaysVisible`. */
export function ClassifiedHeaderBase(props: Props) {
  const photosHeight = carouselHeightOf(useWindowDimensions());
  const { top } = useSafeAreaInsets();
  const leave = useLeaveAd();
  // The distance at which the photos' lower edge meets the header's: with photos of 300, an inset
  // of 50 and a header of 50, it is 200.
  const scrollHeight = photosHeight - top - DEFAULT_HEADER_HEIGHT;
  // The order of props matters: a caller may replace `goBackAction`, which comes before the
  // spread, but not the scroll values after it.
  return <HeaderAnimated goBackAction={leave} {...props} scrollHeight={scrollHeight} smoothness={1} />;
}

export const ActionsContainer = ({ children }: Pick<ViewProps, 'children'>) => (
  <View style={styles.actions}>{children}</View>
);

/** One icon of an `ActionsContainer`. */
export const HeaderAction = (props: TrackedPressableProps) => (
  <TrackedPressable android_ripple={RIPPLE} {...props} style={styles.action} />
);

/**
 * `HeaderAction` applies `action` after the caller's props, so it replaces any style they pass.
 * The padding widens the touch area around the icon.
 */
const styles = StyleSheet.create({
  actions: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end' },
  action: { padding: METRICS.SPACING_12 },
});
