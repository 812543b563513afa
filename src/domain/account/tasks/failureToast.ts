import { ToastSlice } from '@/core/toast/ToastSlice';
import { escapeMarkup } from '@/i18n/escapeMarkup';

/** An error stays until it is dismissed: each attempt takes away that of the last, or they would pile up. */
export const failureToast = (uuid: string) => ({
  show: (text: string, title?: string) =>
    ToastSlice.actions.pushError({ message: { title, text: escapeMarkup(text) }, uuid }),
  remove: () => ToastSlice.actions.removeMessage({ uuid }),
});
