import { memo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTypedSelector } from '@/core/useTypedSelector';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { useLanguage } from '@/i18n/useLanguage';
import { COLORS } from '@/theme/tokens';
import { ClickableText } from '@/ui/text/ClickableText';
import type { RichTextOptions } from '@/ui/text/parseRichText';
import { B, type TagProps } from '@/ui/text/tags';
import { CardLayout } from './card/CardLayout';
import { isSameCard, type CardProps } from './card/CardProps';
import { ClassifiedCardRating } from './card/ClassifiedCardRating';
import { Location } from './card/Location';
import { PriceRow } from './card/PriceRow';
import { PriceDetailsModal } from './rental/PriceDetailsModal';
import { selectSearchedStay } from './rental/selectSearchedStay';
import { useFormatPrice } from './rental/useFormatPrice';
import { t } from './texts';

/** The card of a vacation rental, whose price follows the dates of the current search. */
export const RLXClassifiedCardView = memo(function RLXClassifiedCardView(props: CardProps) {
  useLanguage();
  const { classified } = props;
  const { price = 0, nbImages, reviews } = classified;
  const showsReviews = useFeatureFlag(NewFeaturesEnum.SEARCH_CLASSIFIED__REVIEWS_DISPLAY)?.isUsed;

  return (
    <CardLayout
      {...props}
      isNameTruncated
      imageCount={nbImages}
      price={price > 0 && <RentalPrice classified={classified} />}
    >
      <Location classified={classified} />
      {showsReviews && reviews && <ClassifiedCardRating rating={reviews} />}
    </CardLayout>
  );
}, isSameCard);

const Total = (props: TagProps) => <ClickableText {...props} style={styles.total} />;
const WITH_LINK = { b: B, a: Total };
const WITHOUT_LINK: RichTextOptions = { parser: { b: B }, isDisabled: true };

function RentalPrice({ classified }: CardProps) {
  const { uuid, price = 0, currency, isFixedPrice, hasDiscount, initialPrice } = classified;
  const { formatRounded } = useFormatPrice();
  const hasBreakdown = useFeatureFlag(NewFeaturesEnum.ADS__SEARCH_CLASSIFIED_DISCOUNTED)?.isUsed;
  // In a search with dates, a fixed price is that of the whole stay.
  const nights = useTypedSelector((state) => (isFixedPrice && selectSearchedStay(state)?.nights) || 0);
  const ofOneNight = (amount: number) => formatRounded(amount / (nights || 1), currency);

  // The sheet exists only while it is open, and never passes to the next ad of a recycled row.
  const [openedFor, setOpenedFor] = useState<string>();
  if (openedFor && openedFor !== uuid) setOpenedFor(undefined);
  const withLink = { parser: WITH_LINK, actionsById: { totalPrice: () => setOpenedFor(uuid) } };

  const line = nights
    ? t('pricePerNightWithTotal', { price: ofOneNight(price), totalPrice: formatRounded(price, currency) })
    : t('pricePerNight', { price: ofOneNight(price) });

  return (
    <>
      <PriceRow
        line={line}
        struckPrice={hasDiscount && initialPrice ? ofOneNight(initialPrice) : ''}
        options={hasBreakdown ? withLink : WITHOUT_LINK}
      />
      {hasBreakdown && !!openedFor && (
        <PriceDetailsModal
          isVisible
          enableDynamicSizing
          classifiedId={uuid}
          currency={currency}
          onClose={() => setOpenedFor(undefined)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ total: { color: COLORS.NEUTRAL_400, textDecorationLine: 'underline' } });
