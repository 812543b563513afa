/*
 * Checks the frame, height, page counter and tap handling of the picture carousel. Scrolling is
 * simulated with hand-made events, since no real list moves in a test.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { METRICS } from '@/theme/tokens';
import { trackUserInteraction } from '@/tracking/trackUserInteraction';
import { renderAdSection, textsOnScreen } from '@test/renderAdSection';
import { carouselHeightOf, ImagesCarousel } from './ImagesCarousel';

jest.mock('@/tracking/trackUserInteraction');
jest.useFakeTimers();

const images = [1, 2, 3].map((number) => ({ uri: `file:///${number}.jpg` }));
const show = (props: ComponentProps<typeof ImagesCarousel>) => renderAdSection(<ImagesCarousel {...props} />, {});

// A default image alone gives a frame but no counter, since there are no pages to count.
test.each([
  [{}, false, []],
  [{ defaultImage: images[0] }, true, []],
  [{ images: [images[0]] }, true, ['1/1']],
])('%j has a frame: %s', (props, hasFrame, counter) => {
  show(props);
  expect([!!screen.queryByTestId('images-carousel'), textsOnScreen()]).toEqual([hasFrame, counter]);
});

// The smaller of width / 1.5 and height / 2 wins. The phone gives 260 against 422, the upright
// tablet 512 both ways, and the tablet on its side 786.7 against 410.
test.each([
  ['a phone', { width: 390, height: 844 }, 260],
  ['an upright tablet', { width: 768, height: 1024 }, 512],
  ['a tablet on its side', { width: 1180, height: 820 }, 410],
])('the height of the pictures on %s', (_device, size, height) => {
  expect(carouselHeightOf({ ...size, scale: 1, fontScale: 1 })).toBe(height);
});

test('the counter waits for a page to settle', () => {
  show({ images });
  // 0.6 and 1.7 lie too far from a whole page, so the counter keeps its last value; 1.999 is
  // within the 0.02 tolerance and counts as page 2, shown as 3/3.
  const counters = [0.6, 1, 1.7, 1.999].map((place) => {
    const { WIDTH: width } = METRICS;
    const sizes = { layoutMeasurement: { width, height: 1 }, contentSize: { width: 3 * width, height: 1 } };
    const nativeEvent = { ...sizes, contentOffset: { x: place * width, y: 0 } };
    fireEvent.scroll(screen.getByTestId('carousel-pages'), { nativeEvent });
    return textsOnScreen()[0];
  });
  expect(counters).toEqual(['1/3', '2/3', '2/3', '3/3']);
});

test('a board that nobody opens leaves the viewer shut, and the tap is still reported', async () => {
  const onNavigateToImagesViewer = jest.fn();
  show({ images, hasBoard: true, onNavigateToImagesViewer });
  // The pages are hidden from accessibility queries, hence the option.
  await act(async () => fireEvent.press(screen.getByTestId('carousel-page-0', { includeHiddenElements: true })));
  expect(onNavigateToImagesViewer).not.toHaveBeenCalled();
  expect(trackUserInteraction).toHaveBeenCalledWith('CLASSIFIED_CAROUSEL_FULLSCREEN');
});
