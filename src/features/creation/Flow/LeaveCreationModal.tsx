import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import {
  ClassifiedCreationSelectors,
  ClassifiedCreationSlice,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { requestAllOwnAds } from '@/domain/classified/store/lists/UserClassifiedsSlice';
import { NavigationActions, redirectTo } from '@/navigation/actions';
import { PendingMember } from '@/navigation/guards';
import type { RouteName } from '@/navigation/RouteName';
import { IconWarningOutline } from '@/theme/icons/icons';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { forgetAd } from '../store/forgetAd';
import { leaveT as t } from './texts';

interface Props {
  isVisible: boolean;
  onClose(): void;
  isClassifiedCreation?: boolean;
  /** Where an edition began. Without it the member starts afresh on the main tabs. */
  initialRoute?: RouteName;
}

const { repeatLostSaveRequest, deleteDraftRequest, keepDraft, resetInitialClassifiedBackupRequest } =
  ClassifiedCreationSlice.actions;

/** Sent as `ad_creation_funnel_version` with "ad - saved as draft". */
const AD_CREATION_DRAFT_VERSION = 'versionDec2020';

/**
 * Keep the ad as it is, or give it up. Both buttons remove the screen, and this sheet with it: that which deletes a draft
 * once the draft has been read, and closing the sheet meanwhile takes the order back.
 */
export function LeaveCreationModal({ isClassifiedCreation = true, initialRoute, ...sheet }: Props) {
  const dispatch = useDispatch();
  const ad = useTypedSelector(ClassifiedCreationSelectors.item);
  const vanity = useTypedSelector(CurrentUserSelectors.userVanity);
  const isBeingDeleted = useTypedSelector(ClassifiedCreationSelectors.isBeingDeleted);
  const kind = isClassifiedCreation ? 'create' : 'update';

  const goToMainTabs = () => dispatch(redirectTo('MAIN_STACK_FLOW'));
  const goToStart = () =>
    initialRoute ? dispatch(PendingMember(NavigationActions.navigate({ routeName: initialRoute }))) : goToMainTabs();

  // Each change has been saved as it was made, unless the network was away.
  function keepAd() {
    dispatch(repeatLostSaveRequest());
    if (ad.category && ad.type) {
      trackQvlEvent('ad - saved as draft', {
        ad_category: ad.category,
        ad_type: ad.type,
        ad_creation_funnel_version: AD_CREATION_DRAFT_VERSION,
      });
    }
    if (isClassifiedCreation) goToMainTabs();
    else {
      if (vanity) dispatch(requestAllOwnAds(vanity));
      goToStart();
    }
    forgetAd().forEach(dispatch);
  }

  function giveUpAd() {
    if (isClassifiedCreation && ad.uuid) return dispatch(deleteDraftRequest());
    goToStart();
    dispatch(resetInitialClassifiedBackupRequest());
    forgetAd().forEach(dispatch);
  }

  function close() {
    sheet.onClose();
    if (isBeingDeleted) dispatch(keepDraft());
  }

  return (
    <NoticeSheet
      isVisible={sheet.isVisible}
      onClose={close}
      picture={<IconWarningOutline size={40} />}
      title={t(`${kind}.title`)}
      text={t(`${kind}.description`)}
      buttons={[
        { text: t('save'), onPress: keepAd },
        {
          text: t(`${kind}.cancel`),
          type: 'secondary',
          isLoading: isBeingDeleted,
          isDisabled: isBeingDeleted,
          onPress: giveUpAd,
        },
      ]}
    />
  );
}
