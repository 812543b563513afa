import { parseUrl } from '@/core/parseUrl';
import type { PictureItem } from '@/domain/classified/model/records/NewClassified';
import type { ClassifiedCreationPicture, PicturesByUri } from './ClassifiedCreationPicturesSlice';

export const isHttpUrl = (address: string) => !!parseUrl(address)?.protocol.startsWith('http');

/** Until the service has answered: the last byte leaves long before that on a slow network, and it may still refuse. */
export const isUploading = (upload?: ClassifiedCreationPicture) => upload?.status === 'UPLOADING';

/** What a picture's bar shows. It is never at either end while the upload runs. */
export function progressOf(upload?: ClassifiedCreationPicture) {
  if (!upload || isHttpUrl(upload.uri)) return 100;
  return isUploading(upload) ? Math.min(Math.max(upload.progress, 1), 99) : upload.progress;
}

export const meanProgress = (pictures: readonly PictureItem[], picturesByUri: PicturesByUri) =>
  pictures.reduce((sum, { uri }) => sum + progressOf(picturesByUri[uri]), 0) / pictures.length;

/** The pictures that failed go last. Both groups keep their order. */
export function sortByError(pictures: readonly PictureItem[], picturesByUri: PicturesByUri) {
  const hasFailed = ({ uri }: PictureItem) => !!picturesByUri[uri]?.error;
  return [...pictures.filter((one) => !hasFailed(one)), ...pictures.filter(hasFailed)];
}
