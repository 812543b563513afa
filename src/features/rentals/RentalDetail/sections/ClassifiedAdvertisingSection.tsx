import { useEffect, type ComponentProps } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { rentalAdT as t } from '@/domain/bookings/model/rental/texts';
import { Advertising as OlderAdvertising } from '@/domain/classified-sections/components/advertising/Advertising';
import { SectionLink } from '@/domain/classified-sections/components/SectionLink';
import { ExplainedTag } from '@/domain/classified-sections/components/title/explainedTags';
import { AdvertisingTypeEnum } from '@/domain/promotions/model/Advertising';
import { AdvertisingSelectors, AdvertisingSlice } from '@/domain/promotions/store/AdvertisingSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { buildQvlURL } from '@/links/addresses/buildQvlURL';
import { openOrTell } from '@/links/outside/openOrTell';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { NetworkImage } from '@/ui/image/NetworkImage';
import { Column } from '@/ui/layout/Column';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { RENTAL_TRACKING } from '../../ad/blocks';
import { SectionTitle, Separator } from '../../sectionLayout';
import { useRental } from '../useRental';

const { requestAdvertisings } = AdvertisingSlice.actions;
const CONTEXT = { category: RENTAL_TRACKING.ad_category, type: RENTAL_TRACKING.ad_type };

/** A partner's offer, the same on every rental. Offers are written in French only. */
export function ClassifiedAdvertisingSection(container: ViewProps) {
  const dispatch = useDispatch();
  const { uuid, rental } = useRental();
  const locale = useTypedSelector(CurrentUserSelectors.locale);
  const advertising = useTypedSelector((state) => AdvertisingSelectors.classifiedAdvertising(state, CONTEXT));
  const Card = useFeatureFlag(NewFeaturesEnum.RLX__NEW_PARTNER_CARD_DESIGN)?.isUsed ? Advertising : OlderAdvertising;

  const shouldDisplayAdvertising = rental?.status === 'published' && locale === 'fr';
  const shouldFetchAdvertising = shouldDisplayAdvertising && !advertising;
  useEffect(() => {
    if (shouldFetchAdvertising)
      dispatch(requestAdvertisings({ resourceType: AdvertisingTypeEnum.CLASSIFIED, resourceUuid: uuid }));
  }, [dispatch, uuid, shouldFetchAdvertising]);

  if (!shouldDisplayAdvertising || !advertising) return null;
  const { link, ...content } = advertising.content;

  const press = () => {
    trackQvlEvent('classified - advertising_banner', {
      ...RENTAL_TRACKING,
      ad_id: uuid,
      ad_slug: '',
      campaign_id: advertising.uuid,
      partner_name: advertising.campaignName,
    });
    openOrTell(link ?? '');
  };

  return (
    <View {...container}>
      <Card {...content} onPress={press} />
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
