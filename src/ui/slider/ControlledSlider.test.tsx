/*
 * Renders the sliders and checks them from outside: the texts on screen, the steps a screen reader
 * makes and the callbacks that follow. Props pass through the real options, clamping and marker
 * places. Dragging by finger isn't exercised here.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { i18n } from '@/i18n/i18n';
import { ControlledSlider, type ControlledSliderProps } from './ControlledSlider';
import { UnControlledSlider } from './UnControlledSlider';
import { Unit } from './Unit';

/**
 * The children of each text with at least one character; a slider without texts gives an empty
 * list instead of an error.
 */
const texts = () => screen.queryAllByText(/./).map(({ props }) => props.children);
const adjust = (name: string, actionName: string) =>
  fireEvent(screen.getByRole('adjustable', { name }), 'accessibilityAction', { nativeEvent: { actionName } });

// With two markers, a missing value counts as 0 and is then clamped: `[30]` over 10 to 50 reads 30
// - 10. With one marker, a second value is dropped.
test.each<[ControlledSliderProps, string[]]>([
  [{ unit: Unit.Euros, range: [0, 5000], hasTwoCursor: true, values: [1000, 5000] }, ['1\u202f000 - 5\u202f000€ +']],
  [{ unit: Unit.Euros, range: [0, 200], values: [250] }, ['200€ +']],
  [{ unit: Unit.Euros, range: [0, 200], values: [200], shouldHavePlusSign: false }, ['200€']],
  [{ unit: Unit.SquareMeters, range: [0, 200], hasTwoCursor: true, values: [20, 80] }, ['20 - 80m²']],
  [{ unit: Unit.Year, range: [1950, 2024], hasTwoCursor: true, values: [1990, 2024] }, ['1990 - 2024']],
  [{ range: [10, 50], hasTwoCursor: true, values: [30] }, ['30 - 10']],
  [{ range: [10, 50], values: [30, 50] }, ['30']],
  [{ unit: Unit.Radius, range: [0, 200], values: [250] }, ['Dans un rayon de', '250 km', '0 km', '200 km']],
  [{ unit: Unit.Radius, predefinedValues: [1, 5], values: [5], wrappingText: 'Autour' }, ['Autour', '5 km']],
  [{ unit: Unit.Radius, range: [0, 200], shouldDisplayValue: false }, ['0 km', '200 km']],
  [{ range: [0, 200], shouldDisplayValue: false }, []],
])('%j reads %j', (props, expected) => {
  render(<ControlledSlider {...props} />);
  expect(texts()).toEqual(expected);
});

test('digits are grouped in the language of the moment', async () => {
  render(<ControlledSlider range={[0, 5000]} values={[1000]} />);
  await act(() => i18n.changeLanguage('en-GB'));
  expect(texts()).toEqual(['1,000']);
  // The tests of this file share one `i18n`, so French is put back for those that follow.
  await act(() => i18n.changeLanguage('fr'));
});

test('a screen reader moves each marker by one option, up to the other marker and the ends', () => {
  const finish = jest.fn();
  render(
    <UnControlledSlider
      hasTwoCursor
      predefinedValues={[0, 5, 20, 50]}
      defaultValues={[0, 50]}
      onValuesChangeFinish={finish}
    />,
  );
  // The first two calls push against the ends. The next two give [5, 50] and [5, 20]. Now the
  // markers are neighbours, at index 1 and 2, so the last two calls change and report nothing.
  adjust('Minimum', 'decrement');
  adjust('Maximum', 'increment');
  adjust('Minimum', 'increment');
  adjust('Maximum', 'decrement');
  adjust('Maximum', 'decrement');
  adjust('Minimum', 'increment');
  expect(finish.mock.calls).toEqual([[[5, 50]], [[5, 20]]]);
  expect(screen.getByRole('adjustable', { name: 'Maximum' })).toHaveAccessibilityValue({ now: 20, text: '20' });
});

// With `[]` both values clamp to 0, with `[4]` both to 4. Either way the lowest and the highest
// index of each marker are 0, so no step is left.
test.each([[[]], [[4]]])('over the list %j nothing moves and nothing is reported', (predefinedValues) => {
  const heard = jest.fn();
  render(<ControlledSlider hasTwoCursor predefinedValues={predefinedValues} values={[3, 9]} onChanged={heard} />);
  adjust('Minimum', 'decrement');
  adjust('Maximum', 'increment');
  expect(heard).not.toHaveBeenCalled();
  expect(JSON.stringify(texts())).not.toMatch(/NaN|undefined/);
});
