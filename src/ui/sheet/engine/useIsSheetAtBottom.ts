import { useSyncExternalStore } from 'react';
import { isOpenDialog, layers } from './layers';

const isSheetAtBottom = () => !!layers.get().findLast(isOpenDialog)?.fillsBottom;

/** For what usually lies at the foot of a screen: a sheet has its buttons there. */
export const useIsSheetAtBottom = () => useSyncExternalStore(layers.subscribe, isSheetAtBottom);
