import type { LayoutChangeEvent } from 'react-native';

/** Where a view lies in its parent, until its next layout event. A phone sends one whenever the view moves. */
export function createLayoutReader({
  nativeEvent: { layout },
}: LayoutChangeEvent): () => { y: number; height: number } {
  return () => layout;
}
