import { ScreenSize } from '../layout/ScreenSize';
import { createLayoutStack, type Placement } from './createLayoutStack';
import { overlayAreaOf, DEFAULT_INSETS, insetsOf, type Edges } from './TargetLayout';

beforeEach(() => {
  jest.useFakeTimers();
  ScreenSize.set({ width: 400, height: 800 });
});
afterEach(() => jest.useRealTimers());

// "a80" registers 80 points at the bottom, "!" as the default; "-a" takes it back; "." lets things go quiet.
test.each([
  ['a80 b50 .', [50]],
  ['a80 . b50 . -b .', [80, 50, 80]],
  ['a80 . b50 . -a .', [80, 50, 50]],
  ['a80 a90 -a .', [20]],
  ['t60! -t a80 . -a .', [80, 60]],
  ['a80 -z .', [80]],
])('"%s" moves the overlay to %j', (script, bottoms) => {
  const placements: Placement[] = [];
  const stack = createLayoutStack((placement) => placements.push(placement));
  for (const word of script.split(' ')) {
    if (word[0] === '-') stack.removeLayout(word[1]);
    else if (word !== '.') {
      stack.pushLayoutFromEdges(word[0], { bottom: parseInt(word.slice(1)) }, { useAsDefault: word.endsWith('!') });
    }
    jest.advanceTimersByTime(word === '.' ? 200 : 150);
  }
  expect(placements.map(({ appliedInsets }) => appliedInsets.bottom)).toEqual(bottoms);
});

test.each<[Edges, object]>([
  ['all', { top: 0, right: 90, bottom: 330, left: 10 }],
  [['bottom'], { top: 0, right: 0, bottom: 330, left: 0 }],
  [['left'], { top: 0, right: 0, bottom: 20, left: 10 }],
])('following %j of a rectangle that sticks out at the top gives %j', (edges, area) => {
  expect(overlayAreaOf(edges, insetsOf({ x: 10, y: -30, width: 300, height: 500 }), DEFAULT_INSETS)).toEqual(area);
});
