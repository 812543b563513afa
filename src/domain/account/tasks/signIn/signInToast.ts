import { ToastSlice } from '@/core/toast/ToastSlice';
import { escapeMarkup } from '@/i18n/escapeMarkup';

const uuid = 'sign-in';

/** An error stays until it is dismissed: each attempt takes away that of the last, or they would pile up. */
export const signInToast = {
  show: (text: string) => ToastSlice.actions.pushError({ message: { text: escapeMarkup(text) }, uuid }),
  remove: () => ToastSlice.actions.removeMessage({ uuid }),
};
