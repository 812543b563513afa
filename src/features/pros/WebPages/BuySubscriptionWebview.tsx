import { PLANS_ENUM } from '@/domain/members/model/pro/plans';
import { WEBVIEWS } from '@/links/addresses/WEBVIEWS';
import { isQuorvelUrl } from '@/links/isQuorvelUrl';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { WebPageScreen } from '@/webview/WebPageScreen';
import { WebScreenMoreMenu } from '@/webview/WebScreenMoreMenu';
import { t } from './texts';
import { useProfileExits } from './useProfileExits';

// The card's bank may ask for a confirmation on a page of its own.
const hasLeftPayment = (url: string) => isQuorvelUrl(url) && !url.includes('payment');

/** The payment of the entry plan, whichever plan the route names. */
export default function BuySubscriptionWebview() {
  const proProfileId = useNavigationParam('BUY_SUBSCRIPTION', 'proProfileId') ?? '';
  const { goBack, goToProfile } = useProfileExits(proProfileId);
  const url = WEBVIEWS.BUY_SUBSCRIPTION(
    proProfileId,
    PLANS_ENUM.PROFESSIONAL_PROFILE__REALESTATE__2021_11_MONTHLY_5880,
  );
  useTrackShown('pro - subscription form viewed', {});

  return (
    <WebPageScreen
      url={url}
      title={t('payment')}
      onBack={goBack}
      right={<WebScreenMoreMenu initialUrl={url} />}
      ends={[{ on: hasLeftPayment, isRepeated: true, act: goToProfile }]}
    />
  );
}
