import { useDispatch } from 'react-redux';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { translate } from '@/i18n/translate';
import { WEBVIEWS } from '@/links/addresses/WEBVIEWS';
import { NavigationActions } from '@/navigation/actions';
import { useNavigation } from '@/navigation/useNavigation';
import { CloseButton } from '@/ui/header/CloseButton';
import { useEffectOnce } from '@/ui/hooks/useEffectOnce';
import { useLeave } from '@/ui/hooks/useLeave';
import { WebPageScreen } from '@/webview/WebPageScreen';

/** The site's page on which a host edits a rental's calendar. */
export default function EditClassifiedCalendar() {
  const dispatch = useDispatch();
  const leave = useLeave();
  const { params } = useNavigation<'EDIT_CLASSIFIED_CALENDAR_WEBVIEW'>().state;
  const { classifiedId = '', selectedPeriod, discountAmount } = params ?? {};

  // The page may have saved changes however it is left, and the phone's own way back tells nothing: so also at the opening.
  const forgetCalendar = () =>
    dispatch(ClassifiedDetailsSlice.actions.classifiedPeriodsClear({ slug: '', uuid: classifiedId }));
  useEffectOnce(forgetCalendar, []);

  function close() {
    forgetCalendar();
    leave(NavigationActions.back());
  }

  return (
    <WebPageScreen
      url={WEBVIEWS.RENTAL_CALENDAR(classifiedId, selectedPeriod, discountAmount)}
      title={translate('editClassifiedCalendarWebview:title')}
      left={null}
      right={<CloseButton onClose={close} />}
      ends={[{ on: ['qox_app_ad_show', 'qox_react_search'], act: close }]}
    />
  );
}
