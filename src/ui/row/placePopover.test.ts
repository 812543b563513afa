import { placePopover, type Placement } from './placePopover';

const area = { x: 0, y: 40, width: 400, height: 700 };
const bubble = { width: 200, height: 60 };

test.each<[string, number, number, Placement[], object]>([
  ['above its anchor', 190, 300, ['top', 'auto'], { side: 'top', left: 100, top: 232, arrowAt: 100 }],
  ['below when the status bar is in the way', 190, 100, ['top', 'auto'], { side: 'bottom', top: 128 }],
  ['where it is told, room or not', 190, 720, ['bottom'], { side: 'bottom' }],
  ['within the left edge', 30, 300, ['top'], { left: 10, arrowAt: 30 }],
  ['within the right edge, its arrow off the corner', 380, 300, ['top'], { left: 190, arrowAt: 184 }],
])('a bubble lies %s', (_name, x, y, placements, expected) => {
  expect(placePopover({ anchor: { x, y, width: 20, height: 20 }, bubble, area, placements })).toMatchObject(expected);
});
