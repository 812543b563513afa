import type { Action } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { failureText } from '@/services/answers/failureText';
import { unknownProblem } from '@/services/answers/unknownProblem';

/** The `failure` of a request that stores the problem, then shows one of its fields in a toast. */
export const toldFailure =
  (store: (payload: { error: Problem }) => Action, field: 'title' | 'detail', uuid?: string) =>
  (error = unknownProblem()) => [
    store({ error }),
    ToastSlice.actions.pushError({ uuid, message: { text: failureText(error, field) } }),
  ];
