import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { BottomSheetShare, type BottomSheetShareProps } from './BottomSheetShare';

interface Props extends Pick<BottomSheetShareProps, 'isVisible' | 'classified' | 'appsAvailabilityItems' | 'shareUri'> {
  setVisibility(isVisible: boolean): void;
}

/** The share sheet of an ad, with its price as the signed-in member writes it. */
export function ShareModal({ setVisibility, ...rest }: Props) {
  const locale = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.locale);
  return <BottomSheetShare {...rest} currentUserLocale={locale ?? undefined} setModalVisible={setVisibility} />;
}
