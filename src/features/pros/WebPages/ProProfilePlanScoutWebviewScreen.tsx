import { WEBVIEWS } from '@/links/addresses/WEBVIEWS';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { PlanPage } from './PlanPage';

export default function ProProfilePlanScoutWebviewScreen() {
  const slug = useNavigationParam('PRO_PROFILE_PLAN_SCOUT_WEBVIEW_SCREEN', 'classifiedSlug') ?? '';
  return <PlanPage urlOf={(profileId) => WEBVIEWS.PLAN_REAL_ESTATE_SCOUT(profileId, slug)} />;
}
