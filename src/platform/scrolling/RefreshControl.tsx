import type { ComponentType } from 'react';
import { RefreshControl as SystemRefreshControl, type RefreshControlProps } from 'react-native';

/** Pull to refresh, for the `refreshControl` of anything that scrolls. */
export const RefreshControl: ComponentType<RefreshControlProps> = SystemRefreshControl;
