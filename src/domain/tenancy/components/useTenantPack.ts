import { useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { OwnRecordSelectors, OwnRecordSlice } from '@/domain/members/store/OwnRecordSlice';
import { navigateToBuyTenantPack, type NavigateToBuyTenantPackSource } from '@/navigation/destinations/longTermRentals';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { usePressOnceKnown } from '@/ui/hooks/useKnown';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { TenantPackSelectors } from '../store/TenantPackSlice';

const MAX_READS = 6;
const PAUSE_MS = 2000;

/**
 * Whether the member holds the tenant pack, for a screen that offers it. They may have bought it on the site, and the
 * service activates it some time after its payment: the member's record is read again when the screen comes to the
 * front, and for a while after a purchase. Nobody is led to the payment before the first answer, nor once they have paid.
 */
export function useTenantPack(source?: NavigateToBuyTenantPackSource, isOffered = true) {
  const dispatch = useDispatch();
  const isPriorityTenant = useTypedSelector((state) => !!CurrentUserSelectors.currentUser(state)?.isPriorityTenant);
  const isPaid = useTypedSelector(TenantPackSelectors.isPaid);
  const isDue = useIsInFront() && isOffered && !isPriorityTenant;
  const mayHaveBought = useRef(false);
  const [readsLeft, setReadsLeft] = useState(0);
  const [isRead, setRead] = useState(false);
  const status = useTypedSelector(OwnRecordSelectors.statusType);

  function read(left: number) {
    dispatch(OwnRecordSlice.actions.refreshOwnRecord());
    setReadsLeft(left);
  }
  const start = useEffectEvent(() => {
    setRead(false);
    read(isPaid || mayHaveBought.current ? MAX_READS - 1 : 0);
    mayHaveBought.current = false;
  });
  useEffect(() => {
    if (isDue) start();
  }, [isDue]);
  useOutcome(status, { resolved: () => setRead(true) });
  useTimeout(() => read(readsLeft - 1), isDue && readsLeft > 0 && PAUSE_MS, readsLeft);

  function readStatus() {
    if (isPriorityTenant) return 'RESOLVED';
    if (isPaid) return readsLeft || status === 'PENDING' ? 'PENDING' : 'REJECTED';
    if (isRead) return 'RESOLVED';
    return status === 'REJECTED' ? 'REJECTED' : 'PENDING';
  }
  const known = { status: readStatus(), retry: () => read(isPaid ? MAX_READS - 1 : 0) } as const;
  const { press: buy, isWaiting } = usePressOnceKnown(known, () => {
    if (isPriorityTenant) return;
    mayHaveBought.current = true;
    dispatch(navigateToBuyTenantPack(source));
  });
  return { isPriorityTenant, buy, isWaiting, isLoading: isWaiting || known.status === 'PENDING' };
}
