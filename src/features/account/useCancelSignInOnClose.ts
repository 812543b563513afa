import { useEffect } from 'react';
import { useStore } from 'react-redux';
import type { StatusType } from '@/core/StatusType';
import type { RootState } from '@/core/storeAccess';
import { LoginSlice } from '@/domain/account/store/LoginSlice';

/** Leaving the screen drops the sign-in, unless the screen's own step has succeeded. */
export function useCancelSignInOnClose(statusOf: (state: RootState) => StatusType) {
  const store = useStore<RootState>();
  useEffect(
    () => () => {
      // From the store: a success closes the screen before it is drawn again.
      if (statusOf(store.getState()) !== 'RESOLVED') store.dispatch(LoginSlice.actions.cancel());
    },
    [store, statusOf],
  );
}
