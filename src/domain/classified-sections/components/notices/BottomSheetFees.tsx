import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { t } from './texts';

/** What the service fee of a holiday booking pays for. */
export function BottomSheetFees(sheet: { isVisible: boolean; onClose(): void }) {
  return <NoticeSheet {...sheet} title={t('title')} text={t('description', { siteName: 'Quorvel' })} />;
}
