import type { Action, PayloadAction } from '@reduxjs/toolkit';
import { delay, put, race, select, take } from 'typed-redux-saga';
import { v4 as newUuid } from 'uuid';
import { ToastMessageType, ToastSelectors, ToastSlice, type ErrorToastRequest, type ToastRequest } from './ToastSlice';

const VALIDATION_MS = 3600;
const { removeMessage } = ToastSlice.actions;

function* isShowing(uuid: string) {
  return (yield* select(ToastSelectors.messages)).some((message) => message.uuid === uuid);
}

function* showToast(type: ToastMessageType, { message, toastDelay, duration, uuid = newUuid() }: ErrorToastRequest) {
  if (yield* isShowing(uuid)) return;
  if (toastDelay) {
    yield* delay(toastDelay);
    // Its twin may have been waiting too.
    if (yield* isShowing(uuid)) return;
  }
  yield* put(ToastSlice.actions.pushMessage({ message: { title: message.title, text: message.text, type, uuid } }));
  if (!duration) return;
  // Once it has gone, its time must not run out on the next toast under this id.
  const isOwnEnd = (action: Action) => removeMessage.match(action) && action.payload.uuid === uuid;
  const { isOver } = yield* race({ isOver: delay(duration), isGone: take(isOwnEnd) });
  if (isOver) yield* put(removeMessage({ uuid }));
}

export function* pushError({ payload }: PayloadAction<ErrorToastRequest>) {
  yield* showToast(ToastMessageType.ERROR, payload);
}

export function* pushInfo({ payload: { message, toastDelay } }: PayloadAction<ToastRequest>) {
  yield* showToast(ToastMessageType.INFO, { message, toastDelay });
}

export function* pushValidation({ payload: { message, toastDelay } }: PayloadAction<ToastRequest>) {
  yield* showToast(ToastMessageType.SUCCESS, { message, toastDelay, duration: VALIDATION_MS });
}
