/*
 * Draws the top of the rental page: the photos, then the tags. Both sections read the rental
 * through `useRental` and do without it in different ways, the carousel with a placeholder of its
 * own height and the tags with nothing at all. Opening the photos is reported to tracking under an
 * event that depends on the screen opened.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { rentalAdT as t } from '@/domain/bookings/model/rental/texts';
import { carouselHeightOf } from '@/domain/classified-sections/components/ImagesCarousel';
import { ExplainedTag, SuperHostTag } from '@/domain/classified-sections/components/title/explainedTags';
import { AdvantageUtils } from '@/domain/classified/model/attributes/Advantage';
import { IconLogo } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { Bone, Skeleton } from '@/ui/skeleton/Skeleton';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';
import { RentalPhotos } from '../../ad/RentalPhotos';
import { useRental } from '../useRental';

/**
 * The keys are the screens that `RentalPhotos` hands to `onOpen`, so a further screen there needs
 * its event here.
 */
const PHOTO_EVENTS = {
  board: 'vacation booking - photo galery viewed',
  viewer: 'vacation booking - photo carousel viewed',
} as const;

export function CarouselSection() {
  const { rental } = useRental();
  // Read before the early return, since hooks must run in the same order on every render. It also
  // follows a rotation, which gives the placeholder its new height.
  const { width } = useWindowDimensions();
  // It keeps the photos' room, or the page would start under the header and then jump.
  if (!rental) {
    // The test is on the record and not on `isLoading`, so a record already held shows its photos
    // during a reload.
    return (
      <Skeleton>
        <Bone height={carouselHeightOf(width)} radius={0} />
      </Skeleton>
    );
  }

  // The photos are stored as plain addresses, and each is wrapped as `{ uri }`, the form of a
  // React Native image source. The cover is passed apart from them.
  return (
    <RentalPhotos
      images={rental.photos.map((uri) => ({ uri }))}
      cover={rental.coverPhoto}
      onOpen={(screen) => trackQvlEvent(PHOTO_EVENTS[screen])}
    />
  );
}

export function TagsSection() {
  // Without a rental the list is empty, so no test below succeeds and the section renders nothing.
  const labels = useRental().rental?.labels ?? [];
  // A label that this version doesn't know has no words.
  const advantage = labels.find(AdvantageUtils.isKnownAdvantage);

  // The order here is the order on screen, not that of the labels. Only the first known advantage
  // gets a tag, even if the rental has several.
  const tags = [
    labels.includes('super host') && <SuperHostTag key="host" explanation={t('tags.superhost.tooltip')} />,
    labels.includes('urgent') && <Tag key="urgent" tagTheme={TAG_THEMES.URGENT} />,
    advantage && (
      <ExplainedTag
        key="advantage"
        tagTheme={{ ...TAG_THEMES.ADVANTAGE, text: AdvantageUtils.getTranslation(advantage) }}
        icon={<IconLogo size={METRICS.GRID_16} color={COLORS.WHITE} />}
        explanation={t('tags.advantage.tooltip')}
      />
    ),
    labels.includes('special offer') && (
      <ExplainedTag key="offer" tagTheme={TAG_THEMES.BOOKING_DISCOUNT} explanation={t('tags.hasDiscount.tooltip')} />
    ),
  ].filter(Boolean);

  // The wrapper has a bottom margin, so it is left out when empty, or it would leave a gap.
  return tags.length > 0 && <View style={styles.tags}>{tags}</View>;
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: METRICS.SPACING_8, marginBottom: METRICS.SPACING_16 },
});
