import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

/** The navigator's container, from its mount on. Screens and workers never touch it: they dispatch actions, and ask `routeInFront`. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();
