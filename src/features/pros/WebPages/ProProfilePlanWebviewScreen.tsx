import { useDispatch } from 'react-redux';
import { WEBVIEWS } from '@/links/addresses/WEBVIEWS';
import { navigateToClassifiedSelectTypeScreenAction } from '@/navigation/destinations/classifiedManagement';
import { PlanPage } from './PlanPage';

export default function ProProfilePlanWebviewScreen() {
  const dispatch = useDispatch();
  const act = () => dispatch(navigateToClassifiedSelectTypeScreenAction());
  return <PlanPage urlOf={WEBVIEWS.PLAN_REAL_ESTATE} ends={[{ on: 'ad_create', isRepeated: true, act }]} />;
}
