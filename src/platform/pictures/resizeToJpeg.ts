import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

export interface JpegOptions {
  /** A larger picture is scaled down to fit, in its proportions; a smaller one keeps its size. */
  maxWidth: number;
  maxHeight?: number;
  /** From 0 to 1. */
  quality: number;
  /** In degrees, clockwise. The limits hold for the turned picture. */
  angle?: number;
}

/** Gives the address of a new file. Takes a remote picture too, works in a browser, and throws on what is no picture. */
export async function resizeToJpeg(uri: string, { maxWidth, maxHeight = Infinity, quality, angle }: JpegOptions) {
  const context = ImageManipulator.manipulate(uri);
  // Each holds a whole bitmap, which the garbage collector is in no hurry to free.
  const toRelease: { release(): void }[] = [context];
  try {
    if (angle) context.rotate(angle);
    let image = await context.renderAsync();
    toRelease.push(image);

    const ratio = Math.min(maxWidth / image.width, maxHeight / image.height);
    if (ratio < 1) {
      const [width, height] = [image.width, image.height].map((side) => Math.max(1, Math.round(side * ratio)));
      image = await context.resize({ width, height }).renderAsync();
      toRelease.push(image);
    }
    return (await image.saveAsync({ format: SaveFormat.JPEG, compress: quality })).uri;
  } finally {
    for (const bitmap of toRelease) bitmap.release();
  }
}
