import { ClassifiedPublicationStatus } from '@/domain/classified/model/statuses/ClassifiedPublicationStatus';
import { Advertising } from '@/domain/classified-sections/components/advertising/Advertising';
import { usePartnerOffer } from '@/domain/classified-sections/components/advertising/usePartnerOffer';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { Section } from '@/ui/screen/Section';

export function ClassifiedAdvertisingSection() {
  const { newClassified: ad } = useClassifiedContext();
  const isPublished = ad?.publicationStatus === ClassifiedPublicationStatus.PUBLISHED;
  const card = usePartnerOffer(ad ?? {}, { isPublished });

  if (!card) return null;
  return (
    <Section>
      <Advertising {...card} />
    </Section>
  );
}
