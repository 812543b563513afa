import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export const ToastMessageType = { ERROR: 'error', INFO: 'info', SUCCESS: 'success' } as const;
export type ToastMessageType = (typeof ToastMessageType)[keyof typeof ToastMessageType];

export interface ToastMessage {
  title?: string;
  /** May hold the markup of `RichText`. */
  text: string;
  type: ToastMessageType;
  uuid: string;
}

export interface ToastRequest {
  message: Pick<ToastMessage, 'title' | 'text'>;
  /** Milliseconds before it shows, to let a screen transition end. */
  toastDelay?: number;
}

export interface ErrorToastRequest extends ToastRequest {
  /** Milliseconds before it goes by itself; without it the error stays until it is dismissed. */
  duration?: number;
  /** Errors under one id show only once at a time. */
  uuid?: string;
}

/** The queue of toasts, oldest first. Screens and workers only use the three requests. */
export const ToastSlice = createSlice({
  name: 'Toast',
  initialState: { messages: [] as ToastMessage[] },
  reducers: {
    pushError(_state, _: PayloadAction<ErrorToastRequest>) {},
    pushInfo(_state, _: PayloadAction<ToastRequest>) {},
    pushValidation(_state, _: PayloadAction<ToastRequest>) {},

    pushMessage(state, { payload }: PayloadAction<{ message: ToastMessage }>) {
      state.messages.push(payload.message);
    },
    removeMessage(state, { payload }: PayloadAction<{ uuid: string }>) {
      const others = state.messages.filter(({ uuid }) => uuid !== payload.uuid);
      if (others.length < state.messages.length) state.messages = others;
    },
  },
  selectors: { messages: (state) => state.messages },
});

export const ToastSelectors = ToastSlice.selectors;
