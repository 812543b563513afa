import { every } from '../bindings';
import { feature } from '../feature';
import { ToastSlice } from './ToastSlice';
import { pushError, pushInfo, pushValidation } from './toastTasks';

export const toasts = feature({
  slices: [ToastSlice],
  bindings: [
    every(ToastSlice.actions.pushError, pushError),
    every(ToastSlice.actions.pushInfo, pushInfo),
    every(ToastSlice.actions.pushValidation, pushValidation),
  ],
});
