import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { escapeMarkup } from '@/i18n/escapeMarkup';
import { navigateToEmailSettingsWebviewAction } from '@/links/destinations/webViews';
import { NavigationActions } from '@/navigation/actions';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { haptics } from '@/platform/input/haptics';
import { IconValidate } from '@/theme/icons/icons';
import { TOUCH } from '@/tracking/TOUCH';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { Notice } from '@/ui/sheet/Notice';
import { useModal } from '@/ui/sheet/useModal';
import { breakableEmail } from '@/ui/text/breakableEmail';
import { successT as t, t as saveT } from './texts';

const SHOWN_MS = 4000;

/** Confirms an alert, and closes by itself. */
export default function SaveSearchPopUpSuccess() {
  const dispatch = useDispatch();
  const { isVisible, handleClose } = useModal(true);
  const email = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.email) ?? '';
  const hasTooManyResult = useNavigationParam('SAVE_SEARCH_POPUP_SUCCESS', 'hasTooManyResult');
  useEffect(() => void haptics.trigger('notificationSuccess'), []);
  useTimeout(handleClose, SHOWN_MS);

  const updateMail = {
    text: t('updateMail'),
    label: TOUCH.SAVE_SEARCH_SUCCESS_UPDATE_MAIL,
    onPress: () => dispatch(navigateToEmailSettingsWebviewAction()),
  };
  return (
    <BottomSheet
      aria-label={saveT('validationTitle')}
      enableDynamicSizing
      isVisible={isVisible}
      onClose={() => dispatch(NavigationActions.back())}
    >
      <Notice
        picture={<IconValidate size={64} />}
        text={
          hasTooManyResult
            ? t('alertSavedWithoutMail')
            : `${t('alertSaved')} <b>${escapeMarkup(breakableEmail(email))}</b>`
        }
        buttons={[!hasTooManyResult && updateMail]}
      />
    </BottomSheet>
  );
}
