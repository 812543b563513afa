import type { ComponentType } from 'react';
import { RefreshControl as Phone, type RefreshControlProps } from 'react-native';

/** Pull to refresh, for the `refreshControl` of anything that scrolls. */
export const RefreshControl: ComponentType<RefreshControlProps> = Phone;
