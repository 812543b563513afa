import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { METRICS } from '@/theme/tokens';
import type { Picture } from './boardRows';
import { ImagePinchable } from './ImagePinchable';
import { t } from './texts';

interface Props {
  images: readonly Picture[];
  width: number;
  /** Read once. */
  startAt: number;
  /** Tells which picture fills more than half of the view. */
  onPosition(index: number): void;
}

/** Pictures side by side, which fade into one another as they are swiped. */
export function PicturePager({ images, width, startAt, onPosition }: Props) {
  const [firstIndex] = useState(startAt);
  // A browser doesn't stretch the pages of a paging list.
  const [height, setHeight] = useState<number>();
  const [scrollGesture] = useState(() => Gesture.Native());
  // The offset, in pages.
  const scrollPosition = useSharedValue(firstIndex);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    const next = contentOffset.x / width;
    if (Math.round(next) !== Math.round(scrollPosition.get())) scheduleOnRN(onPosition, Math.round(next));
    scrollPosition.set(next);
  });

  return (
    <GestureDetector gesture={scrollGesture} touchAction="pan-x">
      <Animated.FlatList
        horizontal
        pagingEnabled
        pinchGestureEnabled={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={1}
        onScroll={onScroll}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        data={images}
        keyExtractor={({ uri }, index) => `${index} ${uri}`}
        getItemLayout={(_, index) => ({ index, length: width, offset: index * width })}
        initialScrollIndex={firstIndex}
        initialNumToRender={1}
        windowSize={5}
        renderItem={({ item, index }) => (
          <Page index={index} scrollPosition={scrollPosition} size={{ width, height }}>
            <ImagePinchable
              source={item}
              contentFit="contain"
              aria-label={t('picture', { position: index + 1, total: images.length })}
              simultaneousHandlers={[scrollGesture]}
              style={styles.picture}
            />
          </Page>
        )}
      />
    </GestureDetector>
  );
}

interface PageProps {
  index: number;
  scrollPosition: SharedValue<number>;
  size: { width: number; height?: number };
  children: ReactNode;
}

function Page({ index, scrollPosition, size, children }: PageProps) {
  const fadeStyle = useAnimatedStyle(() => ({ opacity: Math.max(1 - Math.abs(scrollPosition.value - index), 0) }));
  return <Animated.View style={[styles.page, size, fadeStyle]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  page: { paddingBottom: METRICS.SPACING_32 },
  picture: { height: '100%' },
});
