export const PIECE_SIZE = 16;

const NB_PIECES = 36;
const START_Y = -60;
const TINTS = ['#e1a28a', '#558c70', '#93b3dd'];

const randomBetween = (low: number, high: number) => low + Math.random() * (high - low);

/** In points, radians and seconds. */
export const throwPieces = (width: number) =>
  Array.from({ length: NB_PIECES }, (_, index) => ({
    x: width * (index % 2 ? 0.25 : 0.75) - PIECE_SIZE / 2,
    xSpeed: randomBetween(-200, 200),
    ySpeed: randomBetween(150, 300),
    spin: randomBetween(-1.5 * Math.PI, 1.5 * Math.PI),
    delay: Math.floor(index / 10) * 0.3,
    elasticity: randomBetween(0.1, 0.4),
    color: TINTS[index % TINTS.length],
  }));

export type Piece = ReturnType<typeof throwPieces>[number];

/** When the last of them has fallen out of sight. */
export const secondsToFall = (pieces: Piece[], height: number) =>
  Math.max(...pieces.map(({ delay, ySpeed }) => delay + (height + PIECE_SIZE - START_Y) / ySpeed));

/** Where a piece is so long after the throw: it falls evenly, and each side wall sends it back more slowly. */
export function placeOf(piece: Piece, seconds: number, width: number) {
  'worklet';
  const time = Math.max(0, seconds - piece.delay);
  const wall = Math.max(0, width - PIECE_SIZE);
  let x = piece.x + piece.xSpeed * time;
  while (x < 0 || x > wall) {
    const hitWall = x < 0 ? 0 : wall;
    x = hitWall - (x - hitWall) * piece.elasticity;
  }
  return { x, y: START_Y + piece.ySpeed * time, angle: piece.spin * time };
}
