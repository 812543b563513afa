import { useDispatch } from 'react-redux';
import { NavigationActions } from '@/navigation/actions';
import { navigateToProProfilePlanWebviewScreen } from '@/navigation/destinations/payments';
import { IconWarningOutline } from '@/theme/icons/icons';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { t } from './texts';

interface Props {
  isVisible: boolean;
  onClose(): void;
}

const warningPicture = <IconWarningOutline size={45} />;

export function TooMuchScoutingModal(sheet: Props) {
  const dispatch = useDispatch();
  const button = { text: t('modalTooMuchButton'), onPress: () => dispatch(NavigationActions.back()) };
  return <NoticeSheet {...sheet} picture={warningPicture} text={t('modalTooMuchDesc')} buttons={[button]} />;
}

export function NotEnoughScoutingCreditModal(sheet: Props) {
  const dispatch = useDispatch();
  function showPlan() {
    sheet.onClose();
    dispatch(navigateToProProfilePlanWebviewScreen());
  }
  const button = { text: t('modalNotEnoughButton'), onPress: showPlan };
  return <NoticeSheet {...sheet} picture={warningPicture} text={t('modalNotEnoughDesc')} buttons={[button]} />;
}
