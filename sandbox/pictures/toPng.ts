/*
 * Writes a paint function out as a PNG: the pixels are laid in rows, deflated, and framed as
 * chunks after the signature.
 */
import { crc32, deflateSync } from 'node:zlib';
import type { Paint } from './gradientOf';

const SIGNATURE = Buffer.from('\x89PNG\r\n\x1a\n', 'latin1');
const EIGHT_BIT_RGB = Buffer.from([8, 2, 0, 0, 0]);

function uint32(value: number) {
  const bytes = Buffer.alloc(4);
  bytes.writeUInt32BE(value);
  return bytes;
}

function chunk(type: string, ...data: Buffer[]) {
  const content = Buffer.concat([Buffer.from(type), ...data]);
  // The length counts the data alone, but the checksum covers the type as well.
  return Buffer.concat([uint32(content.length - type.length), content, uint32(crc32(content))]);
}

export function toPng(paint: Paint, width: number, height: number) {
  // Each row begins with a byte that names its filter: 0, none.
  const rows = Buffer.alloc((1 + width * 3) * height);
  // `at` skips the filter byte of each row, which `alloc` has left at 0. With a width of 2, the
  // first row fills bytes 1 to 6, and the next starts at 8.
  for (let y = 0, at = 1; y < height; y++, at++) {
    for (let x = 0; x < width; x++) {
      for (let channel = 0; channel < 3; channel++) rows[at++] = paint(x / width, y / height, channel);
    }
  }
  return Buffer.concat([
    SIGNATURE,
    chunk('IHDR', uint32(width), uint32(height), EIGHT_BIT_RGB),
    chunk('IDAT', deflateSync(rows, { level: 3 })),
    chunk('IEND'),
  ]);
}
