import { useDispatch } from 'react-redux';
import { goBackAction } from '@/core/goBackAction';
import { logger } from '@/core/logger';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { publicAddress } from '@/links/addresses/publicAddress';
import { navigateToEditAccountAddressWebviewAction } from '@/links/destinations/webViews';
import { navigateToClassifiedSelectTypeScreenAction } from '@/navigation/destinations/classifiedManagement';
import {
  navigateToBabysittingGenericWebviewAction,
  navigateToUserProfileAction,
} from '@/navigation/destinations/members';
import { navigateToContactWebviewAction } from '@/navigation/destinations/messaging';
import { navigateToSupportMessageAction } from '@/navigation/destinations/support';
import {
  getNotificationPermissionStatus,
  openNotificationSettings,
} from '@/platform/permissions/notificationPermission';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { messageRow } from '../../embedded/handlePageMessage';
import { t } from './texts';

/** What the babysitting pages may ask of the application, by the type of their message. */
export function useBabysittingMessages(answer: (message: { type: string; payload: object }) => void) {
  const dispatch = useDispatch();
  const isInFront = useIsInFront();
  const fullName = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.fullName ?? '');

  function report({ vanity }: { vanity: string }) {
    const userUrl = publicAddress('qox_app_member_show', { vanity });
    const defaultMessage = t('blockUserAction.message', { fullName, userUrl });
    dispatch(navigateToSupportMessageAction({ defaultTopic: 'member-reporting', defaultMessage }));
  }

  async function tellNotificationStatus() {
    answer({
      type: 'notificationPermissionStatusLoaded',
      payload: { status: await getNotificationPermissionStatus() },
    });
  }

  return {
    navigateToBabysitting: messageRow(['path'], (page) => dispatch(navigateToBabysittingGenericWebviewAction(page))),
    navigateToSendPM: messageRow(['vanity', 'firstName'], (member) => dispatch(navigateToContactWebviewAction(member))),
    navigateToProfileMember: messageRow(['vanity', 'firstName'], (member) =>
      dispatch(navigateToUserProfileAction(member)),
    ),
    navigateToEditAddress: messageRow([], () => dispatch(navigateToEditAccountAddressWebviewAction())),
    navigateToAdCreation: messageRow([], () => dispatch(navigateToClassifiedSelectTypeScreenAction())),
    navigateToBabysitterReport: messageRow(['vanity', 'firstName', 'lastName'], report),
    openNotificationSettings: messageRow([], () => openNotificationSettings().catch(logger.warn)),
    loadNotificationPermissionStatus: messageRow([], () => tellNotificationStatus().catch(logger.warn)),
    // A second press while the screen slides away would close the one below.
    onClose: messageRow([], () => isInFront && dispatch(goBackAction())),
  };
}
