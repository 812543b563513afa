import type { ViewProps } from 'react-native';

/** Props of a view that must keep its size while its screen is covered. On a phone every view does. */
export const keepLayoutProps: ViewProps = {};
