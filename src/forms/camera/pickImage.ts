import { storeAccess } from '@/core/storeAccess';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { errorReporting } from '@/platform/reporting/errorReporting';
import { imagePicker, type ImageParams, type ImageSource } from '@/platform/pictures/imagePicker';
import { apiT } from '@/services/texts';
import { explainRefusal } from './explainRefusal';

/** Opens the picker, asking for no permission. It gives nothing when left, or when it fails, which a toast tells. */
export async function pickImage(source: ImageSource, params: ImageParams) {
  try {
    return await imagePicker.open(source, params);
  } catch (error) {
    if (explainRefusal(error)) return undefined;
    errorReporting.captureException(error);
    const message = { text: apiT('errors.defaultPicture') };
    storeAccess.dispatch(ToastSlice.actions.pushError({ message, uuid: 'pickImage' }));
    return undefined;
  }
}
