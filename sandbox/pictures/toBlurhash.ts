/*
 * Computes a BlurHash straight from a paint function, without making an image first. `weightOf`
 * samples the paint and measures how much of each cosine wave it holds; `toBlurhash` then rounds
 * these weights and packs them into 12 base 83 digits.
 */
import type { Paint } from './gradientOf';

const DIGITS = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz#$%*+,-.:;=?@[]^_{|}~';
/** Two waves each way are all that a gradient between four corners needs. */
const WAVES = 2;
/**
 * The middles of 16 equal steps, from 1/32 to 31/32, which keeps the samples symmetrical, so a
 * plain colour gives waves of about zero.
 */
const SAMPLES = Array.from({ length: 16 }, (_, index) => (index + 0.5) / 16);

const base83 = (value: number, length: number) =>
  Array.from({ length }, (_, index) => DIGITS[Math.floor(value / 83 ** (length - 1 - index)) % 83]).join('');

const clamp = (value: number, max: number) => Math.max(0, Math.min(max, Math.floor(value)));

// The sRGB curves, less their straight stretch near black, which no pastel reaches.
const toLinear = (byte: number) => ((byte / 255 + 0.055) / 1.055) ** 2.4;
const toByte = (linear: number) => Math.round((1.055 * linear ** (1 / 2.4) - 0.055) * 255);

const weightOf = (paint: Paint, across: number, down: number) =>
  [0, 1, 2].map((channel) => {
    let sum = 0;
    for (const y of SAMPLES) {
      for (const x of SAMPLES) {
        sum += Math.cos(Math.PI * across * x) * Math.cos(Math.PI * down * y) * toLinear(paint(x, y, channel));
      }
    }
    // The flat component is a plain mean; any wave counts double.
    return ((across || down ? 2 : 1) * sum) / SAMPLES.length ** 2;
  });

export function toBlurhash(paint: Paint) {
  const [average, ...waves] = Array.from({ length: WAVES ** 2 }, (_, index) =>
    weightOf(paint, index % WAVES, Math.floor(index / WAVES)),
  );
  // The strongest wave sets the scale for all: 0.1 gives 16.1, stored as 16, and the levels are
  // then measured against 17/166.
  const peak = clamp(Math.max(...waves.flat().map(Math.abs)) * 166 - 0.5, 82);
  // Levels run from 0 to 18, and 9 stands for no wave at all.
  const level = (weight: number) =>
    clamp(Math.sign(weight) * Math.sqrt((Math.abs(weight) * 166) / (peak + 1)) * 9 + 9.5, 18);
  const pack = ([red, green, blue]: number[], base: number) => (red * base + green) * base + blue;

  return [
    base83((WAVES - 1) * 10, 1),
    base83(peak, 1),
    base83(pack(average.map(toByte), 256), 4),
    ...waves.map((wave) => base83(pack(wave.map(level), 19), 2)),
  ].join('');
}
