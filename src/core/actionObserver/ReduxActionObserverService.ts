import type { Action } from '@reduxjs/toolkit';

type Callback = (action: any) => void;

const subscribers = new Map<string, Map<string, Callback>>();

/** Tells screens of an action wherever it was dispatched, without a slice having to remember it. */
export const ReduxActionObserverService = {
  /** A key has one callback for each type: a second replaces the first and keeps its place. */
  subscribe(key: string, on: string | { type: string }, callback: Callback) {
    const type = typeof on === 'string' ? on : on.type;
    const callbacks = subscribers.get(type) ?? new Map<string, Callback>();
    subscribers.set(type, callbacks.set(key, callback));
    return { remove: () => void callbacks.delete(key) };
  },
  isObserved: ({ type }: Action) => !!subscribers.get(type)?.size,
  emit(action: Action) {
    subscribers.get(action.type)?.forEach((callback) => callback(action));
  },
};
