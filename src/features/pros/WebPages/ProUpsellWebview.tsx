import { useDispatch } from 'react-redux';
import { useCurrentProProfile } from '@/domain/pros/hooks/useCurrentProProfile';
import { WEBVIEWS } from '@/links/addresses/WEBVIEWS';
import { leaveClassifiedCreationFlowAndNavigateToProClassifieds } from '@/navigation/destinations/proProfile';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { TrackedBackButton } from '@/ui/header/TrackedBackButton';
import { WebPageScreen } from '@/webview/WebPageScreen';
import { t } from './texts';
import { useProfileExits } from './useProfileExits';

/** Offered when an ad has met the plan's quota. Its end is also the end of that ad's creation. */
export default function ProUpsellWebview() {
  const dispatch = useDispatch();
  const profileId = useCurrentProProfile()?.id ?? '';
  useProfileExits(profileId);
  const classifiedUuid = useNavigationParam('PRO_UPSELL_WEBVIEW', 'classifiedUuid') ?? '';
  const act = () => dispatch(leaveClassifiedCreationFlowAndNavigateToProClassifieds(profileId));
  return (
    <WebPageScreen
      url={WEBVIEWS.PRO_OFFERS_UPSELL(profileId, classifiedUuid)}
      title={t('plan')}
      left={<TrackedBackButton />}
      ends={[{ on: 'next__ui__profiles__profileId__my-classifieds', isRepeated: true, act }]}
    />
  );
}
