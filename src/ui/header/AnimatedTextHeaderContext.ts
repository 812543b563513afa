import { createContext, use } from 'react';
import type { Text } from 'react-native';
import type { TAG_THEMES } from '../tag/TAG_THEMES';
import type { useTitleMotion } from './useTitleMotion';

export type AnimatedTextHeaderContextValue = ReturnType<typeof useTitleMotion>['sharedValues'] & {
  title?: string;
  displayTagTheme?: keyof typeof TAG_THEMES;
  hasInPageTitle: boolean;
  isScrollable: boolean;
  setPageTitleRef(element: Text | null): void;
  measureTitle(): void;
  /** What a scrollable leaves free at its top, for the title that lies there. */
  titleSpace: number;
  /** A scrollable says that it is there, until it calls what this gives back. */
  attachScrollable(): () => void;
};

export const AnimatedTextHeaderContext = createContext<AnimatedTextHeaderContextValue | null>(null);

/** `null` outside a header. */
export const useAnimatedTextHeaderContext = () => use(AnimatedTextHeaderContext);
