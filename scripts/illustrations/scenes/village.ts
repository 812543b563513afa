import { heart } from '../parts/heart';
import { cloud, cypress, home, tree, tuft } from '../parts/landscape';
import { arm } from '../parts/limbs';
import { mascot } from '../parts/mascot';
import { APRICOT, BLUE, CORAL, GREEN, INK, ORANGE, PINK, SAGE, WHITE, YELLOW } from '../parts/palette';
import { line, merged, patch, place, shape } from '../pen/marks';
import { box, oval, tube } from '../pen/outlines';
import type { Scene } from '../Scene';

// Paler than the palette: the land stays behind those who stand on it.
const SKY = '#FFEBD2';
const GLOW = '#FFDFB4';
const FAR_HILL = '#F6CFB0';
const NEAR_HILL = '#CBDCC6';
const PATH = '#FFF3DF';

// From one doorstep to the other.
const LANE =
  'M102 172 C104 190 122 196 116 212 Q110 228 88 240 L316 240 C318 216 296 210 297 194 Q298 180 305 168 L291 168 C276 182 240 180 200 180 C160 180 130 184 117 172Z';

const ground = (skyline: string, fill: string) => shape(`${skyline} L400 240 L0 240Z`, fill, 0);

const bird = (x: number, y: number) => place(x, y, {}, line('M-6 0 Q-3 -4 0 1 Q3 -4 6 -1', 0.65));

const flower = (x: number, y: number, fill: string) => [
  line(`M${x} ${y} Q${x + 1} ${y - 5} ${x} ${y - 10}`, 0.6),
  shape(oval(x, y - 12, 3), fill, 0.6),
];

const KEY = [
  merged(
    shape(tube('M0 0 L18 0', 4), YELLOW, 0.8),
    shape(tube('M15 0 L15 5', 3.5), YELLOW, 0.8),
    shape(oval(-3, 0, 6.5), YELLOW, 0.8),
  ),
  patch(oval(-4, 0, 2), INK),
];

export const village = {
  // Screens crop it: what matters keeps away from the sides, and from the top, where the clock is.
  Village: {
    box: [1000, 600],
    pen: 0.42,
    margin: 0.3,
    bleed: 1.8,
    marks: [
      patch(box(0, 0, 400, 240, 0.1), SKY),
      patch(oval(204, 122, 70), GLOW),
      patch(oval(204, 122, 46), APRICOT),
      cloud(84, 66, 1),
      cloud(318, 58, 0.8),
      bird(258, 70),
      bird(272, 80),
      ground('M0 118 C50 92 96 104 150 124 C210 146 270 100 330 102 Q370 104 400 118', FAR_HILL),
      ground('M0 150 C60 128 130 140 190 152 C260 164 330 128 400 138', NEAR_HILL),
      cypress(148, 152, 0.55),
      cypress(138, 151, 0.7),
      cypress(262, 156, 0.6),
      ground('M0 166 C70 158 130 166 200 168 C270 170 330 156 400 160', SAGE),
      patch(LANE, PATH),
      cypress(356, 170, 1),
      cypress(374, 174, 1.25),
      place(310, 169, { scale: 0.9, isMirrored: true }, home(36, ORANGE, BLUE)),
      tree(46, 172, 0.95, GREEN),
      place(96, 173, {}, home(42, CORAL, GREEN)),
      arm('M174 196 Q188 204 193 196', 'grip', 'left', 0.62),
      place(198, 187, { turn: -14, scale: 0.85 }, KEY),
      mascot(161, 188, { scale: 0.76, turn: -4, free: 'rest', look: [4, 0] }),
      arm('M240 197 Q228 205 222 198', 'open', 'right', 0.62),
      mascot(253, 189, {
        scale: 0.74,
        turn: 4,
        isMirrored: true,
        free: 'wave',
        mood: 'joy',
        look: [4, 0],
        fill: CORAL,
      }),
      heart(207, 160, 13, PINK, 8, 0.7),
      tuft(66, 222),
      flower(80, 224, WHITE),
      flower(52, 214, YELLOW),
      tuft(336, 216),
      flower(322, 222, CORAL),
      flower(350, 208, WHITE),
    ],
  },
} satisfies Record<string, Scene>;
