import { storeAccess } from '@/core/storeAccess';
import { ToastSlice, type ToastRequest } from '@/core/toast/ToastSlice';
import { imagePicker } from '@/platform/pictures/imagePicker';
import { resizeToJpeg } from '@/platform/pictures/resizeToJpeg';
import { apiT } from '@/services/texts';
import { capturePictureUploadError } from '@/tracking/pictureUploadReporting';
import { pictureAt } from './pictureAt';
import { picturesCardT } from './texts';

export const PICTURE_SIDE = 1200;
export const PICTURE_QUALITY = 0.9;

/** A new file, fit for an ad. */
export const encodePicture = async (uri: string, angle?: number) =>
  pictureAt(
    await resizeToJpeg(uri, { maxWidth: PICTURE_SIDE, maxHeight: PICTURE_SIDE, quality: PICTURE_QUALITY, angle }),
  );

/** For a picture that the phone could not make. */
export function reportPictureFailure(error: unknown, message?: ToastRequest['message']) {
  capturePictureUploadError(error);
  const toast = { message: message ?? { text: apiT('errors.defaultPicture') }, duration: 5000, uuid: 'pictureFile' };
  storeAccess.dispatch(ToastSlice.actions.pushError(toast));
}

/** Opens the library, for at most `maxFiles` unless that is 0. One file that fails gives a toast, and none of them. */
export async function pickPictures(maxFiles: number) {
  try {
    const picked = await imagePicker.open('library', {
      multiple: true,
      maxFiles,
      // Thirty photos at their full size, all decoded at once below, would not fit in a phone's memory.
      compressImageMaxWidth: PICTURE_SIDE,
      compressImageMaxHeight: PICTURE_SIDE,
    });
    return await Promise.all([picked ?? []].flat().map(({ path }) => encodePicture(path)));
  } catch (error) {
    reportPictureFailure(error, {
      title: picturesCardT('uploadErrorTitle'),
      text: picturesCardT('uploadErrorMessage'),
    });
    return [];
  }
}
