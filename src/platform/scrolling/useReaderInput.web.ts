import { useEffect } from 'react';
import type * as phone from './useReaderInput';

const INPUTS = ['pointerdown', 'wheel', 'keydown', 'click'];

// By the page's own events: a map within the scroll view keeps the wheel from its props.
export const useReaderInput: typeof phone.useReaderInput = (scrollViewRef, onInput) => {
  useEffect(() => {
    if (!onInput) return;
    const listeners = new AbortController();
    const hear = ({ type, target }: Event) => {
      const node: HTMLElement | undefined = scrollViewRef.current?.getScrollableNode();
      if (!node?.contains(target as Node)) return;
      // A finger stops a scroll under way. A mouse wouldn't, and what it presses would slip away.
      if (type === 'pointerdown') node.scroll({ top: node.scrollTop });
      onInput();
    };
    for (const type of INPUTS) {
      window.addEventListener(type, hear, { signal: listeners.signal, capture: true, passive: true });
    }
    return () => listeners.abort();
  }, [scrollViewRef, onInput]);
  return {};
};
