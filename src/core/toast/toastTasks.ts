import type { PayloadAction } from '@reduxjs/toolkit';
import { delay, put, select } from 'typed-redux-saga';
import { v4 as newUuid } from 'uuid';
import { ToastMessageType, ToastSelectors, ToastSlice, type ErrorToastRequest, type ToastRequest } from './ToastSlice';

const VALIDATION_MS = 3600;

function* isShowing(uuid: string) {
  return (yield* select(ToastSelectors.messages)).some((message) => message.uuid === uuid);
}

function* show(type: ToastMessageType, { message, toastDelay, duration, uuid = newUuid() }: ErrorToastRequest) {
  if (yield* isShowing(uuid)) return;
  if (toastDelay) {
    yield* delay(toastDelay);
    // Its twin may have been waiting too.
    if (yield* isShowing(uuid)) return;
  }
  yield* put(ToastSlice.actions.pushMessage({ message: { title: message.title, text: message.text, type, uuid } }));
  if (!duration) return;
  yield* delay(duration);
  yield* put(ToastSlice.actions.removeMessage({ uuid }));
}

export function* pushError({ payload }: PayloadAction<ErrorToastRequest>) {
  yield* show(ToastMessageType.ERROR, payload);
}

export function* pushInfo({ payload: { message, toastDelay } }: PayloadAction<ToastRequest>) {
  yield* show(ToastMessageType.INFO, { message, toastDelay });
}

export function* pushValidation({ payload: { message, toastDelay } }: PayloadAction<ToastRequest>) {
  yield* show(ToastMessageType.SUCCESS, { message, toastDelay, duration: VALIDATION_MS });
}
