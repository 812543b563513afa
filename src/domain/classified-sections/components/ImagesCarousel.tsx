import { useState } from 'react';
import {
  FlatList,
  StyleSheet,
  useWindowDimensions,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScaledSize,
} from 'react-native';
import { isAndroid } from '@/core/flavour';
import { activationProps } from '@/platform/input/activationProps';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { HeaderShade } from '@/ui/header/HeaderShade';
import { AppImage } from '@/ui/image/AppImage';
import { TouchableView } from '@/ui/touch/TouchableView';
import type { Picture } from '@/ui/viewer/boardRows';
import { t as pictureT } from '@/ui/viewer/texts';

/** The header that lies over the pictures takes its threshold from this. On its side, a tablet keeps room for the page. */
export const carouselHeightOf = ({ width, height }: ScaledSize) => Math.min(width / 1.5, height / 2);

const IMAGE_TRANSFORM = { resizeMax: 500 };
const SHADE_COLOR = '#00000066';
/** In pages: a list rests on whole pixels, which a page's width may not be. */
const REST_TOLERANCE = 0.02;

interface Props {
  images?: readonly Picture[];
  /** Lies behind the pages: it shows while they load, or alone. */
  defaultImage?: Picture;
  /** A tap asks for the board rather than the viewer. */
  hasBoard?: boolean;
  /** False where no header lies over the pictures. */
  isShaded?: boolean;
  onNavigateToImagesBoard?(images: readonly Picture[]): void;
  onNavigateToImagesViewer?(images: readonly Picture[], index: number): void;
}

/** The pictures at the top of an ad, as wide as the window, shaded where a transparent header lies over them. */
export function ImagesCarousel(props: Props) {
  const { images = [], defaultImage, hasBoard, onNavigateToImagesBoard, onNavigateToImagesViewer } = props;
  const windowSize = useWindowDimensions();
  const { width } = windowSize;
  const [index, setIndex] = useState(0);
  if (!images.length && !defaultImage) return null;

  const shownIndex = Math.max(Math.min(index, images.length - 1), 0);
  const frame = { width, height: carouselHeightOf(windowSize) };
  const open = (page: number) =>
    hasBoard ? onNavigateToImagesBoard?.(images) : onNavigateToImagesViewer?.(images, page);

  // Not the end of the momentum: a drag that is let go right on a page has none, and a browser never tells it.
  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const place = nativeEvent.contentOffset.x / width;
    if (Math.abs(place - Math.round(place)) < REST_TOLERANCE) setIndex(Math.round(place));
  }

  return (
    <View testID="images-carousel" style={[styles.frame, frame]}>
      {defaultImage && <AppImage source={defaultImage} transform={IMAGE_TRANSFORM} style={[styles.behind, frame]} />}
      {images.length > 0 && (
        <>
          <FlatList
            testID="carousel-pages"
            horizontal
            pagingEnabled
            {...(isAndroid() && { snapToInterval: width, decelerationRate: 0.1 })}
            bounces={false}
            overScrollMode="never"
            showsHorizontalScrollIndicator={false}
            scrollEventThrottle={16}
            onScroll={onScroll}
            data={images}
            keyExtractor={(_, page) => `${page}`}
            getItemLayout={(_, page) => ({ index: page, length: width, offset: page * width })}
            initialNumToRender={1}
            windowSize={4}
            renderItem={({ item, index: page }) => (
              <TouchableView
                testID={`carousel-page-${page}`}
                highlight
                aria-hidden
                accessible={false}
                focusable={false}
                label={TOUCH.CLASSIFIED_CAROUSEL_FULLSCREEN}
                onPress={() => open(page)}
              >
                <View>
                  <AppImage source={{ uri: item.uri }} transform={IMAGE_TRANSFORM} style={frame} />
                </View>
              </TouchableView>
            )}
          />
          {/* The pages are out of a screen reader's reach: this opens them, where each can be told from the others. */}
          <View
            accessible
            focusable={false}
            role="button"
            aria-label={pictureT('picture', { position: shownIndex + 1, total: images.length })}
            {...activationProps(() => open(shownIndex))}
            style={styles.counter}
          >
            <Text size="tiny" fontWeight={700} style={styles.count}>
              {`${shownIndex + 1}/${images.length}`}
            </Text>
          </View>
        </>
      )}
      {props.isShaded !== false && <HeaderShade />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { backgroundColor: COLORS.GREY_1 },
  behind: { position: 'absolute' },
  counter: {
    position: 'absolute',
    right: METRICS.SPACING_16,
    bottom: METRICS.SPACING_16,
    paddingVertical: METRICS.SPACING_4,
    paddingHorizontal: METRICS.SPACING_12,
    borderRadius: METRICS.GRID_16,
    backgroundColor: SHADE_COLOR,
    pointerEvents: 'none',
  },
  count: { lineHeight: 16, color: COLORS.WHITE, fontVariant: ['tabular-nums'] },
});
