import { useDispatch } from 'react-redux';
import { DevConfigSelectors } from '@/core/environment/DevConfigSlice';
import { isDebugBuild, isInternalFlavor } from '@/core/flavour';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { useTypedSelector } from '@/core/useTypedSelector';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { navigateToImpersonateUserAction } from '@/navigation/destinations/members';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { impersonateT as t } from '../texts';

/** Never in a store's build, and never against real members. */
export function useIsImpersonationOffered() {
  const isOn = useFeatureFlag(NewFeaturesEnum.IMPERSONATE_SHORTCUT)?.isUsed;
  const envName = useTypedSelector(DevConfigSelectors.envName);
  return (isDebugBuild() || isInternalFlavor()) && !!isOn && envName !== 'prod';
}

interface Props {
  isVisible: boolean;
  onClose(): void;
  user: User;
}

/** Any member of the staff may open it; only an administrator gets further. */
export function BottomSheetImpersonate({ user: { vanity, uuid, firstName }, ...sheet }: Props) {
  const dispatch = useDispatch();
  const isImpersonationOffered = useIsImpersonationOffered();
  const isAdmin = useTypedSelector(CurrentUserSelectors.isAdmin);
  const ownUuid = useTypedSelector(CurrentUserSelectors.userUuid);

  function impersonate() {
    if (vanity && uuid !== ownUuid && isAdmin && isImpersonationOffered)
      dispatch(navigateToImpersonateUserAction(vanity));
    sheet.onClose();
  }

  return (
    <NoticeSheet
      {...sheet}
      title={t('title')}
      titleSize="regular"
      text={t('description', { firstName })}
      buttons={[{ text: t('impersonate'), onPress: impersonate }]}
    />
  );
}
