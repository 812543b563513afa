import { place, shape } from '../pen/marks';

/** 62 wide and 54 high around the origin, one lobe a little higher than the other. */
export const HEART =
  'M0 -16 C3 -23.5 9 -27.5 16 -27.5 C25 -27.5 31 -20 31 -10 C31 6 18 19 4.5 26 C1.5 27.5 -1.5 27.5 -4.5 26 C-18 19 -31 6 -31 -9 C-31 -18.5 -25 -25.5 -16 -25.5 C-9 -25.5 -3.5 -22.5 0 -16Z';

/** A small one, without a face. */
export const heart = (x: number, y: number, width: number, fill?: string, turn = 0, weight = 0.8) =>
  place(x, y, { scale: width / 62, turn }, shape(HEART, fill, weight));
