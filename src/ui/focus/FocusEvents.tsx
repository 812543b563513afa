import { useIsFocused } from '@react-navigation/native';
import { createContext, use, useEffect, useState, type ReactNode } from 'react';
import { carryIntoSheets } from '../sheet/carryIntoSheets';

type FocusEvent = 'didFocus' | 'didBlur';

function createFocusEvents() {
  const listeners = new Set<{ event: FocusEvent; callback(): void }>();
  let hadFocus = false;
  return {
    addListener(event: FocusEvent, callback: () => void) {
      const listener = { event, callback };
      listeners.add(listener);
      return { remove: () => void listeners.delete(listener) };
    },
    notify(isFocused: boolean) {
      if (isFocused === hadFocus) return;
      hadFocus = isFocused;
      const dueListeners = [...listeners].filter(({ event }) => event === (isFocused ? 'didFocus' : 'didBlur'));
      for (const { callback } of dueListeners) callback();
    },
  };
}

const FocusEventsContext = carryIntoSheets(createContext(createFocusEvents()));

/** "didFocus" and "didBlur" of the screen around the caller. */
export const useFocusEvents = (): Pick<ReturnType<typeof createFocusEvents>, 'addListener'> => use(FocusEventsContext);

/**
 * Lies around each screen. A screen is loaded late and would miss the library's first focus event; this effect runs
 * after those of its children, so what subscribes at mount hears the first focus too.
 */
export function FocusEvents({ children }: { children: ReactNode }) {
  const [events] = useState(createFocusEvents);
  const isFocused = useIsFocused();
  useEffect(() => events.notify(isFocused), [events, isFocused]);
  return <FocusEventsContext value={events}>{children}</FocusEventsContext>;
}
