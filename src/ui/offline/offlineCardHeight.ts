import { useSyncExternalStore } from 'react';

let height = 0;
const listeners = new Set<() => void>();

/** The height of the card that tells of a lost network, 0 while there is none: screens and toasts leave it free. */
export const offlineCardHeight = {
  get: () => height,
  set(next: number) {
    if (next === height) return;
    height = next;
    listeners.forEach((listener) => listener());
  },
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};

export const useOfflineCardHeight = () => useSyncExternalStore(offlineCardHeight.subscribe, offlineCardHeight.get);
