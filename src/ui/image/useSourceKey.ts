import { buildImageUrl } from './buildImageUrl';
import { isValidRemoteImage, type PictureSource } from './imageSources';

/** Names a picture of the image service whatever its size and format. Other pictures have no key. */
export const useSourceKey = (source: PictureSource, prefix?: string) =>
  isValidRemoteImage(source) && source.uri
    ? buildImageUrl(source.uri, { provider: 'twicpics' }, prefix)?.split('?')[0]
    : undefined;
