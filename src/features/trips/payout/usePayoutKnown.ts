import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import type { StatusType } from '@/core/StatusType';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { isDirectAcceptance, isOldWorkflowRequired } from '@/domain/payments/model/payoutReadiness';
import { StripeAccountSelectors, StripeAccountSlice } from '@/domain/payments/store/StripeAccountSlice';
import { StripeIbanAccountSelectors, StripeIbanAccountSlice } from '@/domain/payments/store/StripeIbanAccountSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { allKnown, useKnown, type Known } from '@/ui/hooks/useKnown';

interface Fact {
  status: StatusType;
  ask(): void;
  /** Nothing is left to give: it needn't be read again. */
  isComplete: boolean;
  /** It allows an approval, however old it is. */
  isEnough?: boolean;
}

/** What a host lacked may have been given on the site since: nobody is asked for it on the word of an old answer. */
function useFreshlyKnown({ status, ask, isComplete, isEnough = isComplete }: Fact, isNeeded: boolean) {
  const isDue = useIsInFront() && isNeeded;
  const readAgain = useEffectEvent(() => {
    if (!isComplete && status === 'RESOLVED') ask();
  });
  useEffect(() => {
    if (isDue) readAgain();
  }, [isDue]);
  return useKnown({ isKnown: isEnough || status === 'RESOLVED', status, ask }, isNeeded);
}

/** For a host's screen: whether it is known by now how they can be paid. */
export function usePayoutKnown(isNeeded: boolean): Known {
  const dispatch = useDispatch();
  const isIbanOptional = useFeatureFlag(NewFeaturesEnum.VACATION_RENTAL_NEW_APPROVAL_WORKFLOW_NO_IBAN)?.isUsed;
  const status = useTypedSelector(StripeIbanAccountSelectors.stripeAccountStatus);
  const readiness = useFreshlyKnown(
    {
      status: useTypedSelector(StripeIbanAccountSelectors.status),
      ask: () => dispatch(StripeIbanAccountSlice.actions.getStripeIbanAccountRequest()),
      isComplete: status === 'account_ready',
      isEnough: isDirectAcceptance(status),
    },
    isNeeded,
  );
  const isEnabled = useTypedSelector(StripeAccountSelectors.stripeAccount)?.status === 'enabled';
  const account = useFreshlyKnown(
    {
      status: useTypedSelector(StripeAccountSelectors.status),
      ask: () => dispatch(StripeAccountSlice.actions.getStripeAccountRequest()),
      isComplete: isEnabled,
    },
    isNeeded,
  );
  if (!isIbanOptional) return account;
  if (readiness.status !== 'REJECTED') return isOldWorkflowRequired(status) ? allKnown(readiness, account) : readiness;

  // A request must be answered in time: an enabled account is enough while the readiness can't be read.
  if (account.status === 'RESOLVED') return isEnabled ? account : readiness;
  function retry() {
    readiness.retry();
    account.retry();
  }
  return { ...account, retry };
}
