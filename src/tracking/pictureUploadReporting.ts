/*
 * Sends the steps of a picture upload to error reporting as breadcrumbs of one category, and its
 * failures as exceptions.
 */
import { errorReporting } from '@/platform/reporting/errorReporting';

export function addPictureUploadBreadcrumb(method: string, message: string, extra?: object) {
  // Spread last, so a `method` key in `extra` replaces the argument.
  errorReporting.addBreadcrumb({ category: 'pictureUpload', message, data: { method, ...extra } });
}

export const capturePictureUploadError = (error: unknown) => errorReporting.captureException(error);
