import { METRICS } from '@/theme/tokens';
import { InfoCard } from '@/ui/card/InfoCard';
import { Column } from '@/ui/layout/Column';
import { t } from '@/ui/screen/texts';
import { SectionTitle } from '../sectionLayout';

/** In the place of one section that didn't come, on a page that did. */
export function SectionFailure({ title, onRetry }: { title: string; onRetry(): void }) {
  return (
    <Column gap={METRICS.SPACING_16}>
      <SectionTitle>{title}</SectionTitle>
      <InfoCard text={t('failed.title')} linkText={t('retry')} onPressLink={onRetry} />
    </Column>
  );
}
