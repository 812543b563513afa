import { Button } from '@/ui/button/Button';
import { t } from '../texts';
import { EmptyPage } from './EmptyPage';

/** In a browser a screen's code comes over the network, and may not arrive. */
export function LoadFailedView({ onRetry }: { onRetry(): void }) {
  return (
    <EmptyPage title={t('loadFailed')}>
      <Button text={t('retry')} onPress={onRetry} />
    </EmptyPage>
  );
}
