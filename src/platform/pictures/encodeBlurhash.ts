import { Image } from 'expo-image';

/** It reads every pixel: give it a small copy. */
export async function encodeBlurhash(uri: string, components: [across: number, down: number]) {
  const hash = await Image.generateBlurhashAsync(uri, components);
  if (!hash) throw new Error('The picture gave no blurhash');
  return hash;
}
