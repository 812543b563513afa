import type { PictureItem } from '@/domain/classified/model/records/NewClassified';

export const JPEG = 'image/jpeg';

/** The entry of a file in an ad's list of photos. */
export const pictureAt = (uri: string): PictureItem => ({ uri, type: JPEG, key: uri });

/** The copies of a stored picture that the image service is asked for. */
export const TILE_COPY = { resizeMax: 600 };
export const COVER_COPY = { resizeMax: 1200 };
