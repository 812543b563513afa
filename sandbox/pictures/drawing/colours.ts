/**
 * Holds the palette of the drawings and blends its colours into lighter and darker shades.
 */
export const INK = '#2b3440';
export const CREAM = '#fffaf2';
export const BRASS = '#d9a441';
export const CLAY = '#c9684a';
export const LEAF = '#4f8a63';
export const STEEL = '#aab4bd';
export const GLASS = '#bfe0ea';
export const LAMPLIGHT = '#ffd98a';

/**
 * A roll picks by index modulo the length, so adding, removing or moving a colour repaints
 * existing pictures.
 */
export const ACCENTS = ['#c9684a', '#2f6f73', '#e0a63c', '#35507a', '#5f8f6b', '#b5484d', '#d98a7b', '#5b86ad'];
export const WALLS = ['#f3e6d6', '#dfe9e0', '#f4ddd2', '#dde7ee', '#f5ebc9', '#e9e2ee', '#ece7df'];
export const WOODS = ['#b9814f', '#8d5a3b', '#d0a070', '#a56c43'];

/**
 * Needs the full '#rrggbb' form; a short '#fff' would give NaN for the last channel.
 */
const channelsOf = (colour: string) => [1, 3, 5].map((start) => parseInt(colour.slice(start, start + 2), 16));

/**
 * Share 0 keeps `colour` and 1 gives `other`. With 0.18, '#35507a' towards '#2a1c2e' goes from 53,
 * 80, 122 to 51, 71, 108, which is '#33476c'.
 */
export function mix(colour: string, other: string, share: number) {
  const target = channelsOf(other);
  const mixed = channelsOf(colour).map((channel, index) => Math.round(channel + (target[index] - channel) * share));
  return `#${mixed.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;
}

// Towards plum and cream rather than black and white, which would turn the colours grey.
export const dark = (colour: string, share = 0.18) => mix(colour, '#2a1c2e', share);
export const light = (colour: string, share = 0.22) => mix(colour, CREAM, share);
