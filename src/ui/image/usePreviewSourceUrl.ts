import { useMemo } from 'react';
import { ImageSourceStorage } from './ImageSourceStorage';

interface Options {
  allowUpScale: boolean;
  allowDownScale: boolean;
  resizeMax?: number;
}

/** A size of the picture that is already loaded. Looked up once, or a picture would become its own placeholder. */
export function usePreviewSourceUrl(key: string | undefined, { allowUpScale, allowDownScale, resizeMax }: Options) {
  return useMemo(() => {
    if (!key || !resizeMax) return undefined;
    const uri = ImageSourceStorage.findBestMatch(key, resizeMax, { downScale: allowDownScale, upScale: allowUpScale });
    return uri ? { uri } : undefined;
  }, [key, resizeMax, allowUpScale, allowDownScale]);
}
