/*
 * Feeds the carousel made-up layout and scroll events, since a test has no real layout, and checks
 * the snap offsets, the reported slide and the dots. `renderCarousel` sends the sizes first,
 * because the carousel ignores a rest until it knows that its content is wider than its view.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { Text } from '@/theme/Text';
import { CustomCarousel } from './CustomCarousel';

const layout = (width: number) => ({ nativeEvent: { layout: { width } } });

/** Three slides 300 wide, after 16 points and 8 apart. */
function renderCarousel({ viewWidth = 300, hideScrollIndicator = false } = {}) {
  const onChange = jest.fn();
  // The widths include the padding before each slide: 16 + 300, then 8 + 300 twice, 932 in all.
  const widths = { a: 316, b: 308, c: 308 };
  render(
    <CustomCarousel leftOffset={16} spaceBetween={8} {...{ onChange, hideScrollIndicator }}>
      {Object.keys(widths).map((name) => (
        <Text key={name}>{name}</Text>
      ))}
    </CustomCarousel>,
  );
  const strip = screen.UNSAFE_getByType(ScrollView);
  // Fired on the text, the event climbs to the nearest `onLayout`, that of the slide's wrapper.
  Object.entries(widths).forEach(([name, width]) => fireEvent(screen.getByText(name), 'layout', layout(width)));
  fireEvent(strip, 'layout', layout(viewWidth));
  fireEvent(strip, 'contentSizeChange', 932, 100);
  const restAt = (x: number) => fireEvent(strip, 'momentumScrollEnd', { nativeEvent: { contentOffset: { x } } });
  return { onChange, strip, restAt };
}

// The offsets are 0, 316 + 8 = 324 and 624 + 8 = 632, and the first one not below x - 1 wins. So
// 324.4 gives 323.4 and slide 1, 590 gives slide 2, and 700 lies past them all and reports
// nothing.
test.each([
  [0, 0],
  [0.4, 0],
  [323.6, 1],
  [324.4, 1],
  [590, 2],
  [632.4, 2],
  [700, undefined],
])('resting at %d names slide %s', (x, newIndex) => {
  const { onChange, restAt } = renderCarousel();
  restAt(x);
  expect(onChange.mock.calls).toEqual(newIndex === undefined ? [] : [[{ newIndex, oldIndex: 0 }]]);
  expect(screen.getByLabelText(`Page ${(newIndex ?? 0) + 1} sur 3`)).toBeOnTheScreen();
});

test('without its dots it still snaps past the gaps, and remembers where it was', () => {
  const { onChange, strip, restAt } = renderCarousel({ hideScrollIndicator: true });
  expect(strip.props.snapToOffsets).toEqual([0, 324, 632]);
  restAt(632);
  restAt(324);
  expect(onChange).toHaveBeenLastCalledWith({ newIndex: 1, oldIndex: 2 });
  expect(screen.queryByLabelText(/Page/)).toBeNull();
});

test('slides that fit have no dots and report nothing', () => {
  // As wide as the content: it must be strictly wider than the view to count as scrollable.
  const { onChange, restAt } = renderCarousel({ viewWidth: 932 });
  restAt(0);
  expect(onChange).not.toHaveBeenCalled();
  expect(screen.queryByLabelText(/Page/)).toBeNull();
});

test('a lone slide is shown', () => {
  render(
    <CustomCarousel>
      <Text>a</Text>
    </CustomCarousel>,
  );
  expect(screen.getByText('a')).toBeOnTheScreen();
});
