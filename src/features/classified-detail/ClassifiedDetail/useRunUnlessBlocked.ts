import { useCallback } from 'react';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import type {
  ClassifiedDetailContextValue,
  ClassifiedSheet,
} from '@/domain/classified-sections/components/ClassifiedDetailContext';

export type RunUnlessBlocked = NonNullable<ClassifiedDetailContextValue['onHandleTenantPackAction']>;

/** The sheet that stands between others and the ad's author: the ad is paused, or still kept for priority tenants. */
export function useBlockingSheet() {
  const { classified = {}, isMyClassified } = useClassifiedContext();
  const isPriorityTenant = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.isPriorityTenant);
  if (isMyClassified) return undefined;
  if (classified.isBlockedUntilMessagesAnswered) return 'pause';
  return classified.isTenantPackActive && !isPriorityTenant ? 'tenantPack' : undefined;
}

/** Runs an action, or opens the blocking sheet in its place. */
export function useRunUnlessBlocked(open: (sheet: ClassifiedSheet) => void) {
  const blockingSheet = useBlockingSheet();
  return useCallback<RunUnlessBlocked>(
    (action, ...args) => void (blockingSheet ? open(blockingSheet) : action?.(...args)),
    [blockingSheet, open],
  );
}
