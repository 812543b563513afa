import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { EmailVerificationSelectors, EmailVerificationSlice } from '@/domain/account/store/EmailVerificationSlice';
import { InfoCard } from '@/ui/card/InfoCard';
import { onForeground } from '@/ui/hooks/onForeground';
import { useDidFocus } from '@/ui/hooks/useDidFocus';
import { useSubscriptionWhileFocus } from '@/ui/hooks/useSubscriptionWhileFocus';
import { breakableEmail } from '@/ui/text/breakableEmail';
import { RichText } from '@/ui/text/RichText';
import { t } from './texts';

/** Stands until the member's address is verified, and looks again whenever they may be back from their mailbox. */
export function EmailNotVerified() {
  const dispatch = useDispatch();
  const email = useTypedSelector(CurrentUserSelectors.currentUser)?.email;
  const isResending = useTypedSelector(EmailVerificationSelectors.isFetching);
  const [resendDisabled, setResendDisabled] = useState(false);

  function checkVerification() {
    if (email) dispatch(CurrentUserSlice.actions.requestIsEmailVerified());
  }
  useDidFocus(checkVerification);
  useSubscriptionWhileFocus(onForeground, checkVerification);

  function resend() {
    setResendDisabled(true);
    dispatch(EmailVerificationSlice.actions.requestResendVerificationEmail());
  }

  return (
    <InfoCard
      title={t('emailNotVerifiedTitle')}
      textComponent={<RichText>{t('emailNotVerifiedDescription', { email: breakableEmail(email ?? '') })}</RichText>}
      isButtonDisplayed
      buttonProps={{
        text: t('resendVerificationEmail'),
        isLoading: isResending,
        isDisabled: resendDisabled,
        onPress: resend,
      }}
    />
  );
}
