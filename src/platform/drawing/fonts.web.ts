import { Asset } from 'expo-asset';
import type * as phone from './fonts';

export const registerFonts: typeof phone.registerFonts = async (files, needed) => {
  // A face that is only declared costs nothing: the browser fetches it with the first text that uses it.
  const faces = Object.entries<number>(files).map(([name, file]) => {
    const face = new FontFace(name, `url("${Asset.fromModule(file).uri}")`, { display: 'swap' });
    document.fonts.add(face);
    return needed.some((one) => one === name) ? face.load() : undefined;
  });
  await Promise.all(faces);
};
