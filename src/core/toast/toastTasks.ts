import type { PayloadAction } from '@reduxjs/toolkit';
import { delay, put, select } from 'typed-redux-saga';
import { v4 as newUuid } from 'uuid';
import { ToastMessageType, ToastSelectors, ToastSlice, type ErrorToastRequest, type ToastRequest } from './ToastSlice';

const VALIDATION_MS = 3600;

/** Offline, every request of a screen fails in the same words: one error says it for all. */
function* isShowing(type: ToastMessageType, { title, text }: ToastRequest['message'], uuid: string) {
  const messages = yield* select(ToastSelectors.messages);
  return messages.some(
    (shown) =>
      shown.uuid === uuid ||
      (type === ToastMessageType.ERROR && shown.type === type && shown.text === text && shown.title === title),
  );
}

function* show(type: ToastMessageType, { message, toastDelay, duration, uuid = newUuid() }: ErrorToastRequest) {
  if (yield* isShowing(type, message, uuid)) return;
  if (toastDelay) {
    yield* delay(toastDelay);
    // Its twin may have been waiting too.
    if (yield* isShowing(type, message, uuid)) return;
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
