import { ToastSlice } from '@/core/toast/ToastSlice';

export const successToast = (text: string) => ToastSlice.actions.pushValidation({ message: { text } });
