import { useEffect } from 'react';
import { announce } from '@/platform/input/announce';

/** Has the screen reader say a text that appears or changes. In a browser, its view needs `role="alert"` or `aria-live`. */
export function useAnnouncement(text?: string | false) {
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
}
