/*
 * Renders the icons and checks the props that reach `react-native-svg`, so no picture is compared.
 * Nearly all cases go through `draw`, which renders one element and returns the props of its
 * canvas and paths along with a flat list of their paints. The first test walks the whole table;
 * the rest pin down single behaviours with one icon each.
 */
import { render, screen } from '@testing-library/react-native';
import type { ComponentType, ReactElement } from 'react';
import { processColor } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { COLORS } from '../tokens';
import { DRAWINGS } from './drawings';
import type { IconProps } from './icon';
import * as icons from './icons';

const { BRAND, BLACK, ERROR, GREY_1, WHITE } = COLORS;

/**
 * Paints come out path by path, fill before stroke, so the expected lists below depend on drawing
 * order. A path with fill `none` and a black stroke adds just `BLACK`. Circles are not counted
 * among them.
 */
function draw(element: ReactElement) {
  // The `queryAll` form gives an empty list when nothing matches, which the checks for no dot and
  // no clip rely on.
  const { UNSAFE_queryAllByType: all } = render(element);
  const propsOf = (type: ComponentType<any>) => all(type).map(({ props }) => props);
  const paths = propsOf(Path);
  const paints = paths.flatMap(({ fill, stroke }) => [fill, stroke]).filter((paint) => paint && paint !== 'none');
  return { root: propsOf(Svg)[0], paths, paints, propsOf };
}

test('every row of the table is an icon, drawn in real colours', () => {
  const byName: Record<string, ComponentType<IconProps>> = icons;
  // Collects the names instead of asserting inside the loop, so one failure lists all the badly
  // coloured rows. A row with no matching export stops the test sooner, as `undefined` cannot be
  // rendered.
  const faulty = Object.keys(DRAWINGS).filter((name) => {
    const Icon = byName[`Icon${name}`];
    const { paints } = draw(<Icon color={BRAND} />);
    // `processColor` gives `undefined` for a string that is no colour, such as a prop name left
    // unresolved.
    return !paints.length || paints.some((paint) => processColor(paint) === undefined);
  });
  expect(faulty).toEqual([]);
});

test.each([
  ['its defaults', <icons.IconBellOutline key="" />, [WHITE, BLACK, BLACK]],
  ['the colours it is given', <icons.IconLocationPin key="" color={ERROR} circleColor={BRAND} />, [ERROR, BRAND]],
  ['its fixed colours', <icons.IconCheckActive key="" color={ERROR} />, [ERROR, WHITE]],
  ['no fill that it was not given', <icons.IconMegaphone key="" />, [BLACK]],
  ['the brand colour when focused', <icons.IconMessage key="" color={BLACK} isFocused />, [BRAND, BRAND]],
  ['no backdrop when told so', <icons.IconClassified key="" hasBackground={false} />, [BLACK]],
  ['the brand colour when filled', <icons.IconMibbleRatingStar key="" filled />, [BRAND, COLORS.NEUTRAL_DARK_GRAY]],
])('an icon takes %s', (_, element, paints) => {
  expect(draw(element).paints).toEqual(paints);
});

// With `size` 24 the pause icon is 0.625 * 24 = 15 wide.
test.each([
  [<icons.IconCross key="" />, 8, 8],
  [<icons.IconCaptain key="" size={30} />, 30, 30],
  [<icons.IconPause key="" size={24} />, 15, 24],
  [<icons.IconLinkBorder key="" size={84} />, 84, 2],
])('size %#', (element, width, height) => {
  expect(draw(element).root).toMatchObject({ width, height });
});

test('an icon is decoration unless it has a label', () => {
  render(
    <>
      <icons.IconTrash testID="plain" />
      <icons.IconVerified aria-label="Verified" />
    </>,
  );
  expect(screen.queryByTestId('plain')).toBeNull();
  expect(screen.getByRole('img', { name: 'Verified' })).toBeTruthy();
});

test('a tab icon thickens its main line only, and shows a dot on demand', () => {
  const quiet = draw(<icons.IconBottomBarMembersOutline strokeWidth={2} />);
  expect(quiet.paths.map(({ strokeWidth }) => strokeWidth)).toEqual([1.7, 2]);
  expect(quiet.propsOf(Circle)).toEqual([]);

  const notified = draw(<icons.IconBottomBarMembersOutline hasNotification backgroundColor={BRAND} />);
  expect(notified.propsOf(Circle)).toMatchObject([{ fill: ERROR, stroke: BRAND }]);
});

test.each([
  [undefined, [BRAND], []],
  [50, [GREY_1, BRAND], [20.5]],
  [0, [GREY_1], []],
  [NaN, [GREY_1], []],
])('a star filled to %s per cent', (percentage, paints, clips) => {
  const star = draw(<icons.IconRatingStar color={BRAND} percentageFilled={percentage} />);
  expect(star.paints).toEqual(paints);
  expect(star.propsOf(Rect).map(({ width }) => width)).toEqual(clips);
});

test.each([
  [undefined, undefined, ['12 7', '17 12']],
  [15, 22, ['17 12', '15.72 15.35']],
  [12, 0, ['12 7', '12 7']],
])('the hands of the clock at %s:%s', (hour, minutes, tips) => {
  // Skips the face, which has to stay a single path for this to leave just the hands.
  const [, ...hands] = draw(<icons.IconClockMorning hour={hour} minutes={minutes} />).paths;
  expect(hands.map(({ d }) => d.split('L')[1])).toEqual(tips);
});
