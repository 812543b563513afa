import { type ComponentProps } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { rentalAdT as t } from '@/domain/bookings/model/rental/texts';
import { Advertising as OlderAdvertising } from '@/domain/classified-sections/components/advertising/Advertising';
import { usePartnerOffer } from '@/domain/classified-sections/components/advertising/usePartnerOffer';
import { SectionLink } from '@/domain/classified-sections/components/SectionLink';
import { ExplainedTag } from '@/domain/classified-sections/components/title/explainedTags';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { buildQvlURL } from '@/links/addresses/buildQvlURL';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { NetworkImage } from '@/ui/image/NetworkImage';
import { Column } from '@/ui/layout/Column';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { RENTAL_TRACKING } from '../../ad/RENTAL_TRACKING';
import { SectionTitle, Separator } from '../../sectionLayout';
import { useRental } from '../useRental';

const RENTAL_KIND = { category: RENTAL_TRACKING.ad_category, type: RENTAL_TRACKING.ad_type };

/** A partner's offer, the same on every rental. */
export function ClassifiedAdvertisingSection(container: ViewProps) {
  const { uuid, rental } = useRental();
  const Card = useFeatureFlag(NewFeaturesEnum.RLX__NEW_PARTNER_CARD_DESIGN)?.isUsed ? Advertising : OlderAdvertising;
  const isPublished = rental?.status === 'published';
  const card = usePartnerOffer({ ...RENTAL_KIND, uuid, slug: '' }, { isPublished, asksLate: true });

  if (!card) return null;
  return (
    <View {...container}>
      <Card {...card} />
      <Separator />
    </View>
  );
}

function Advertising({ bannerImage, title, text, linkText, onPress }: ComponentProps<typeof OlderAdvertising>) {
  return (
    <View style={styles.panel}>
      {!!bannerImage && (
        <TrackedTouchableOpacity role="link" aria-label={title} activeOpacity={0.8} onPress={() => onPress()}>
          <NetworkImage source={{ uri: bannerImage }} style={styles.banner} />
        </TrackedTouchableOpacity>
      )}
      <Column align="flex-start" gap={METRICS.SPACING_16} style={styles.words}>
        <ExplainedTag
          isSmall
          tagTheme={{ bgColor: COLORS.BRAND, fontColor: COLORS.WHITE, text: t('advertising.tag') }}
          explanation={t('advertising.tooltip')}
          link={{ id: 'seePartners', url: buildQvlURL('ui/api-partners') }}
        />
        <SectionTitle>{title}</SectionTitle>
        <Text style={styles.text}>{text}</Text>
        {!!linkText && <SectionLink text={linkText} onPress={onPress} />}
      </Column>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { overflow: 'hidden', borderRadius: METRICS.GRID_8, backgroundColor: COLORS.PAPER_3 },
  banner: { width: '100%', aspectRatio: 1 },
  words: { padding: METRICS.SPACING_24 },
  text: { lineHeight: 24, color: COLORS.BLACK },
});
