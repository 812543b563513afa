import { Children, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SnapScrollView } from '@/platform/scrolling/SnapScrollView';
import { METRICS } from '@/theme/tokens';
import { ScrollIndicator } from './ScrollIndicator';

/** A scroll view rests on a whole pixel, which can be a fraction of a point past the slide. */
const TOLERANCE = 1;

interface Props {
  children?: ReactNode;
  leftOffset?: number;
  spaceBetween?: number;
  rightOffset?: number;
  /** Told after every swipe, even one that came back to its slide. */
  onChange?(change: { newIndex: number; oldIndex: number }): void;
  hideScrollIndicator?: boolean;
}

/** A strip of slides, each as wide as it likes, that snaps to their starts. */
export function CustomCarousel(props: Props) {
  const { children, leftOffset = 0, spaceBetween = 0, rightOffset = 0, onChange, hideScrollIndicator } = props;
  const slides = Children.toArray(children);
  const [index, setIndex] = useState(0);
  const [viewWidth, setViewWidth] = useState(0);
  const [contentWidth, setContentWidth] = useState(0);
  const [isScrollable, setScrollable] = useState(false);
  if (!isScrollable && viewWidth > 0 && contentWidth > viewWidth) setScrollable(true);

  // Added up from widths, because a browser doesn't report a slide that has only moved.
  const [widths, setWidths] = useState<Record<number, number>>({});
  const leftEdgeOf = (slide: number): number => (slide === 0 ? 0 : leftEdgeOf(slide - 1) + (widths[slide - 1] ?? 0));
  const offsets = slides.map((_, slide) => (slide === 0 ? 0 : leftEdgeOf(slide) + spaceBetween));

  function onRest(x: number) {
    const newIndex = offsets.findIndex((offset) => offset >= x - TOLERANCE);
    if (!isScrollable || newIndex < 0) return;
    onChange?.({ newIndex, oldIndex: index });
    setIndex(newIndex);
  }

  return (
    <>
      <SnapScrollView
        snapToOffsets={offsets}
        onRest={onRest}
        showsHorizontalScrollIndicator={false}
        bounces={false}
        onLayout={({ nativeEvent }) => setViewWidth(nativeEvent.layout.width || viewWidth)}
        onContentSizeChange={(width) => setContentWidth(width || contentWidth)}
        style={styles.strip}
      >
        {slides.map((child, slide) => (
          <View
            key={slide}
            onLayout={({ nativeEvent: { layout } }) => setWidths((known) => ({ ...known, [slide]: layout.width }))}
            style={{
              paddingLeft: slide === 0 ? leftOffset : spaceBetween,
              paddingRight: slide === slides.length - 1 ? rightOffset : 0,
            }}
          >
            {child}
          </View>
        ))}
      </SnapScrollView>
      {isScrollable && !hideScrollIndicator && <ScrollIndicator index={index} size={slides.length} />}
    </>
  );
}

const styles = StyleSheet.create({ strip: { flexGrow: 0, paddingBottom: METRICS.SCALED.SPACING_16 } });
