/*
 * Shows a partner's offer under a published ad, and nothing, frame included, as long as there is
 * no card.
 */
import { ClassifiedPublicationStatus } from '@/domain/classified/model/statuses/ClassifiedPublicationStatus';
import { Section } from '@/ui/screen/Section';
import { useClassifiedContext } from '../ClassifiedContext';
import { Advertising } from './Advertising';
import { usePartnerOffer } from './usePartnerOffer';

export function ClassifiedAdvertisingSection() {
  const { newClassified: ad } = useClassifiedContext();
  const isPublished = ad?.publicationStatus === ClassifiedPublicationStatus.PUBLISHED;
  // The hook must run on each render, even before there is an ad; the empty object has no uuid to
  // ask with.
  const card = usePartnerOffer(ad ?? {}, { isPublished });

  if (!card) return null;
  return (
    <Section>
      <Advertising {...card} />
    </Section>
  );
}
