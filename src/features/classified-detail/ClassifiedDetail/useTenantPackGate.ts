import { useCallback } from 'react';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import type {
  ClassifiedDetailContextValue,
  ClassifiedSheet,
} from '@/domain/classified-sections/components/ClassifiedDetailContext';

export type Gate = NonNullable<ClassifiedDetailContextValue['onHandleTenantPackAction']>;

/** The sheet that stands before the ad's author, if one does: the ad is paused, or still kept for priority tenants. */
export function useBarrier() {
  const { isBlockedUntilMessagesAnswered, isTenantPackActive } = useClassifiedContext().classified ?? {};
  const isPriorityTenant = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.isPriorityTenant);
  if (isBlockedUntilMessagesAnswered) return 'pause';
  return isTenantPackActive && !isPriorityTenant ? 'tenantPack' : undefined;
}

/** Runs an action, or opens the barrier's sheet in its place. */
export function useTenantPackGate(open: (sheet: ClassifiedSheet) => void) {
  const barrier = useBarrier();
  return useCallback<Gate>((action, ...args) => void (barrier ? open(barrier) : action?.(...args)), [barrier, open]);
}
