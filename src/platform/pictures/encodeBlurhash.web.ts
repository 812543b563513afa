import { encode } from 'blurhash';
import type * as phone from './encodeBlurhash';

export const encodeBlurhash: typeof phone.encodeBlurhash = async (uri, components) => {
  const picture = await createImageBitmap(await (await fetch(uri)).blob());
  const { width, height } = picture;
  const context = new OffscreenCanvas(width, height).getContext('2d')!;
  context.drawImage(picture, 0, 0);
  picture.close();
  return encode(context.getImageData(0, 0, width, height).data, width, height, ...components);
};
