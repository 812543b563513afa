/*
 * Shows the tags of a rental, such as super host, urgent, advantage and offer, above the rest of
 * its details. Labels come from the stored record or, before there is one, from the card the
 * member opened, so that tags can appear at once. The discount is the exception: the card can
 * supply it for as long as the rental is loading, even beside a stored record.
 */
import { StyleSheet, View } from 'react-native';
import { rentalAdT as t } from '@/domain/bookings/model/rental/texts';
import { AdvantageUtils } from '@/domain/classified/model/attributes/Advantage';
import { ExplainedTag, SuperHostTag } from '@/domain/classified-sections/components/title/explainedTags';
import { IconLogo } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';
import { useOpenedCard, useRental } from '../useRental';

export function TagsSection() {
  const { rental, isLoading } = useRental();
  const card = useOpenedCard();
  // The record replaces the card's labels rather than adding to them: one with an empty list
  // brings no label-based tag, whatever the card had. Once loading is over, the card's discount no
  // longer counts either, and only the "special offer" label brings that tag.
  const labels = (rental ?? card)?.labels ?? [];
  // Of an offer, a search's record knows nothing either: the title would drop when the tag comes.
  const hasOffer = labels.includes('special offer') || (isLoading && card?.hasDiscount);
  // A label that this version doesn't know has no words.
  const advantage = labels.find(AdvantageUtils.isKnownAdvantage);

  // Tests that fail leave false or undefined in the array, which the filter removes so that its
  // length counts real tags. As `find` stops at the first known advantage, there is at most one
  // such tag.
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
    hasOffer && (
      <ExplainedTag key="offer" tagTheme={TAG_THEMES.BOOKING_DISCOUNT} explanation={t('tags.hasDiscount.tooltip')} />
    ),
  ].filter(Boolean);

  // With no tags the result is false, which React renders as nothing, so the bottom margin goes
  // too.
  return tags.length > 0 && <View style={styles.tags}>{tags}</View>;
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: METRICS.SPACING_8, marginBottom: METRICS.SPACING_16 },
});
