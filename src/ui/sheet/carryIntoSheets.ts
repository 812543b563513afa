import {
  NavigationContainerRefContext,
  NavigationContext,
  NavigationRouteContext,
  ThemeContext,
} from '@react-navigation/native';
import type { Context } from 'react';

const carriedContexts: Context<any>[] = [
  NavigationContainerRefContext,
  NavigationContext,
  NavigationRouteContext,
  ThemeContext,
];

/**
 * Sheets and popovers are drawn above the screens, outside their providers. A context that their content reads is made
 * as `carryIntoSheets(createContext(…))`. The store, the language, the route and its focus are there already.
 */
export function carryIntoSheets<Value>(context: Context<Value>) {
  carriedContexts.push(context);
  return context;
}

export const getCarriedContexts = () => [...carriedContexts];
