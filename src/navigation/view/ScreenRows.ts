import { createContext } from 'react';
import type { LoadView } from '@/ui/useLoadedView';
import type { TabBarRows } from '../tabs/TabBarRows';
import type { HostRoute, ScreenRoute } from '../tree/appTree';

export interface ScreenRows {
  /** `LOGIN: () => import('./screens/Login/LoginScreen')`: loaded when first opened. */
  screens: Partial<Record<ScreenRoute, LoadView>>;
  /** Screens around a navigator, which they draw with `NestedStack`, `NestedTabs` or `NestedTopTabs`. */
  hosts: Partial<Record<HostRoute, LoadView>>;
  tabBar: TabBarRows;
}

declare module '@/core/feature' {
  interface ViewRows extends Partial<ScreenRows> {}
}

export const ScreenRowsContext = createContext<ScreenRows>({ screens: {}, hosts: {}, tabBar: {} });

/** Handed to every screen, so that a change of either draws them all again. */
export const ScreenPropsContext = createContext({ language: 'fr', isPseudoLocaleUsed: false });
