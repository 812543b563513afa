import { NavigationActions } from '@/navigation/actions';
import { IconValidate } from '@/theme/icons/icons';
import { useLeave } from '@/ui/hooks/useLeave';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { Notice } from '@/ui/sheet/Notice';
import { t } from './texts';

/** Confirms a purchase over the screen from which it was started. */
export default function OptionsModal() {
  const leave = useLeave();
  return (
    <BottomSheet
      isVisible
      enableDynamicSizing
      aria-label={t('success')}
      onClose={() => leave(NavigationActions.back())}
    >
      <Notice picture={<IconValidate size={64} />} text={t('success')} />
    </BottomSheet>
  );
}
