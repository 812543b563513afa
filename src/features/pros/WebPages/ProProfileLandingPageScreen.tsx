import { WEBVIEWS } from '@/links/addresses/WEBVIEWS';
import { TrackedBackButton } from '@/ui/header/TrackedBackButton';
import { WebPageScreen } from '@/webview/WebPageScreen';
import { t } from './texts';

export default function ProProfileLandingPageScreen() {
  return <WebPageScreen url={WEBVIEWS.PRO_PROFILE_LANDING_PAGE} title={t('landing')} left={<TrackedBackButton />} />;
}
