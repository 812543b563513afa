import type { Action } from '@reduxjs/toolkit';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { isProProfileLight } from '@/domain/members/model/pro/ProProfile';
import { profileProSelectors } from '@/domain/pros/store/profile/profileProSelectors';
import { navigateToProProfilePlanWebviewScreen } from '@/navigation/destinations/payments';
import {
  navigateToInvoicesListScreen,
  navigateToProProfileAllReviewList,
  navigateToProProfileEdition,
} from '@/navigation/destinations/professionals';
import {
  navigateToMyProClassifiedsAction,
  navigateToProProfile,
  navigateToProProfilePublicScreen,
} from '@/navigation/destinations/proProfile';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import {
  IconClassified,
  IconEuro,
  IconEyeOutline,
  IconInformationSecondary,
  IconPaper,
  IconStarOutline,
  IconStat,
} from '@/theme/icons/icons';
import { COLORS } from '@/theme/tokens';
import { MenuList } from '@/ui/row/MenuList';
import { Screen } from '@/ui/screen/Screen';
import { hasPlanPage } from '../model/hasPlanPage';
import { t } from './texts';

const ICON = { size: 20, color: COLORS.BLACK };

export default function ProProfileMenuScreen() {
  const dispatch = useDispatch();
  const proProfileId = useNavigationParam('PRO_PROFILE_MENU', 'proProfileId') ?? '';
  const proProfile = useTypedSelector((state) => profileProSelectors.proProfileItem(state, proProfileId));
  const isListed = !isProProfileLight(proProfile);
  const openProfilePage = (destination: (id: string) => Action) => () => dispatch(destination(proProfileId));

  return (
    <Screen title={t('title')} scrolls={false}>
      <MenuList
        rows={[
          {
            title: t('dashboard'),
            icon: <IconStat {...ICON} />,
            label: 'PRO_PROFILE_MENU_DASHBOARD_ITEM',
            onPress: openProfilePage(navigateToProProfile),
          },
          {
            title: t('ads'),
            icon: <IconClassified {...ICON} hasBackground={false} />,
            label: 'PRO_PROFILE_MENU_ADS_ITEM',
            onPress: openProfilePage(navigateToMyProClassifiedsAction),
          },
          {
            title: t('profile'),
            icon: <IconInformationSecondary {...ICON} />,
            label: 'PRO_PROFILE_MENU_PROFILE_ITEM',
            onPress: () => dispatch(navigateToProProfileEdition({ proProfileId })),
          },
          isListed && {
            title: t('reviews'),
            icon: <IconStarOutline {...ICON} />,
            label: 'PRO_PROFILE_MENU_REVIEWS_ITEM',
            onPress: openProfilePage(navigateToProProfileAllReviewList),
          },
          {
            title: t('invoices'),
            icon: <IconPaper {...ICON} />,
            label: 'PRO_PROFILE_MENU_INVOICES_ITEM',
            onPress: openProfilePage(navigateToInvoicesListScreen),
          },
          hasPlanPage(proProfile) && {
            title: t('plan'),
            icon: <IconEuro {...ICON} />,
            label: 'PRO_PROFILE_MENU_PLAN_ITEM',
            onPress: () => dispatch(navigateToProProfilePlanWebviewScreen()),
          },
          isListed && {
            title: t('publicProfile'),
            icon: <IconEyeOutline {...ICON} />,
            label: 'PRO_PROFILE_MENU_PUBLIC_PROFILE_ITEM',
            onPress: openProfilePage(navigateToProProfilePublicScreen),
          },
        ]}
      />
    </Screen>
  );
}
