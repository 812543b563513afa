import { useDispatch } from 'react-redux';
import { StripeAccountSlice } from '@/domain/payments/store/StripeAccountSlice';
import { StripeIbanAccountSlice } from '@/domain/payments/store/StripeIbanAccountSlice';
import { NavigationActions } from '@/navigation/actions';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { WebPageScreen } from '@/webview/WebPageScreen';
import { t } from './texts';

/** The provider's onboarding, which ends on one of the service's pages. */
export default function StripeAccountScreenWebView() {
  const dispatch = useDispatch();
  const url = useNavigationParam('STRIPE_ACCOUNT_WEBVIEW', 'url');

  function finish() {
    dispatch(StripeAccountSlice.actions.getStripeAccountRequest());
    dispatch(StripeIbanAccountSlice.actions.getStripeIbanAccountRequest());
    dispatch(NavigationActions.back());
  }

  return (
    <WebPageScreen
      url={url}
      title={t('title')}
      // The provider films identity papers in the page: without these an iPhone lays its own player over the picture.
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      ends={[{ on: ['next__ui__stripe-account__status', 'next__ui__booking__your-bookings'], act: finish }]}
    />
  );
}
