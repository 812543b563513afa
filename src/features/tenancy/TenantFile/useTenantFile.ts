import { useEffect, useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useActionObserver } from '@/core/actionObserver/useActionObserver';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { UserProfileSelectors, UserProfileSlice } from '@/domain/members/store/UserProfileSlice';
import { TenantProfileSelectors, TenantProfileSlice } from '@/domain/tenancy/store/TenantProfileSlice';
import { navigateToTenantPackCreationScreen } from '@/navigation/destinations/longTermRentals';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { useOutcome } from '@/ui/hooks/useOutcome';

const { requestTenantProfile, createTenantProfile, createTenantProfileResetStatus } = TenantProfileSlice.actions;
const { requestUserProfile, clearUserProfile } = UserProfileSlice.actions;

/** Reads a member's file at each focus. The own file is created when there is none, and its steps then open. */
export function useTenantFile(memberToId: string, isMyProfile: boolean, token?: string) {
  const dispatch = useDispatch();
  const isInFront = useIsInFront();
  const file = useTypedSelector((state) => TenantProfileSelectors.tenantProfileById(state, { memberToId }));
  const status = useTypedSelector((state) => TenantProfileSelectors.requestTenantProfileStatus(state, { memberToId }));
  const isMissing = useTypedSelector((state) => TenantProfileSelectors.isTenantProfileMissing(state, { memberToId }));
  const creationStatus = useTypedSelector(TenantProfileSelectors.createTenantProfileStatus);
  const hasUser = useTypedSelector((state) => isMyProfile || !!UserProfileSelectors.user(state, memberToId)?.item);

  // Without a token the service answers with the reader's own file, whoever is asked for.
  const canRead = isMyProfile || !!token;
  const canCreate = isMyProfile && !token;

  function readFile() {
    if (canRead) dispatch(requestTenantProfile({ memberToId, token, noToast: true }));
  }

  const readFileAtFocus = useEffectEvent(readFile);
  // Before anything is painted, or an earlier visit's failure would flash.
  useLayoutEffect(() => {
    if (isInFront) readFileAtFocus();
  }, [isInFront, isMyProfile, token]);

  const requestUser = useEffectEvent(() => {
    if (hasUser) return;
    dispatch(requestUserProfile({ vanity: memberToId }));
    return () => void dispatch(clearUserProfile({ vanity: memberToId }));
  });
  useEffect(() => requestUser(), []);

  useActionObserver(TenantProfileSlice.actions.requestTenantProfileFailure, ({ payload }) => {
    // The screens above this one read the file too, such as the one that waits for a payment.
    const mustCreate = canCreate && isInFront && payload.memberToId === memberToId && payload.isMissing && !file;
    if (mustCreate && creationStatus !== 'PENDING') dispatch(createTenantProfile());
  });
  useOutcome(creationStatus, {
    resolved() {
      // Whoever has gone on meanwhile finds the file here when they are back.
      if (isInFront) dispatch(navigateToTenantPackCreationScreen());
      dispatch(createTenantProfileResetStatus());
    },
  });

  const willBeCreated = canCreate && isMissing && !file;
  // Another's is still worth reading as it was, while it is shared. One's own would lack the changes just made to it.
  const mustBeRead = isMyProfile || !file || isMissing;
  return {
    file,
    readFile,
    isLoading: status === 'PENDING' || (canRead && !file),
    hasFailed: canRead && mustBeRead && status === 'REJECTED' && (!willBeCreated || creationStatus === 'REJECTED'),
    isNotShared: !canRead && !file && status !== 'PENDING',
  };
}
