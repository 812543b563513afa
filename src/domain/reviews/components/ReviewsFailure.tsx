import { InfoCard } from '@/ui/card/InfoCard';
import { t } from '@/ui/screen/texts';
import { reviewsViewT } from './texts';

/** In the place of reviews that didn't come, on a page that did. */
export const ReviewsFailure = ({ onRetry }: { onRetry(): void }) => (
  <InfoCard text={reviewsViewT('failure')} linkText={t('retry')} onPressLink={onRetry} />
);
