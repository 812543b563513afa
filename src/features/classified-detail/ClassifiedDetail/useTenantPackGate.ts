import { useCallback } from 'react';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import type {
  ClassifiedDetailContextValue,
  ClassifiedSheet,
} from '@/domain/classified-sections/components/ClassifiedDetailContext';

export type Gate = NonNullable<ClassifiedDetailContextValue['onHandleTenantPackAction']>;

/** The sheet that stands between others and the ad's author: the ad is paused, or still kept for priority tenants. */
export function useBarrier() {
  const { classified = {}, isMyClassified } = useClassifiedContext();
  const isPriorityTenant = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.isPriorityTenant);
  if (isMyClassified) return undefined;
  if (classified.isBlockedUntilMessagesAnswered) return 'pause';
  return classified.isTenantPackActive && !isPriorityTenant ? 'tenantPack' : undefined;
}

/** Runs an action, or opens the barrier's sheet in its place. */
export function useTenantPackGate(open: (sheet: ClassifiedSheet) => void) {
  const barrier = useBarrier();
  return useCallback<Gate>((action, ...args) => void (barrier ? open(barrier) : action?.(...args)), [barrier, open]);
}
