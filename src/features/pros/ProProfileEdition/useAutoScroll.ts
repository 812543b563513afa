/*
 * Remembers the view of each named field and, when asked, measures the given ones against the
 * scrolled content and scrolls to the highest.
 */
import { useRef, useState } from 'react';
import type { ScrollView, View } from 'react-native';
import { contentViewOf } from '@/ui/layout/contentViewOf';

const INSET_TOP = 50;

/** Scrolls a page to its fields by name. They are measured when asked for, since messages and pills move them. */
export function useAutoScroll() {
  const scrollViewRef = useRef<ScrollView>(null);
  // The initialiser runs once, so the map and its functions last as long as the component; a map
  // made on each render would forget the registered views.
  const [tools] = useState(() => {
    const inputs = new Map<string, View | null>();

    const topOf = (name: string) =>
      new Promise<number>((resolve) => {
        const [input, content] = [inputs.get(name), contentViewOf(scrollViewRef.current)];
        const giveUp = () => resolve(Infinity);
        if (input && content) input.measureLayout(content, (_, y) => resolve(y), giveUp);
        else giveUp();
      });

    return {
      registerInput: (name: string, view: View | null) => void inputs.set(name, view),
      hasInput: (name: string) => !!inputs.get(name),
      async scrollToTopmost(names: string[]) {
        // Offsets of 420 and 180 give 180, so the page scrolls to 130. A field without a view
        // counts as `Infinity`, as does an empty list, and then nothing moves.
        const top = Math.min(...(await Promise.all(names.map(topOf))));
        if (top < Infinity) scrollViewRef.current?.scrollTo({ y: top - INSET_TOP, animated: true });
      },
    };
  });
  return { scrollViewRef, ...tools };
}
