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

const TotalLink = (props: TagProps) => <ClickableText {...props} style={styles.total} />;
const LINK_PARSER = { b: B, a: TotalLink };
const PLAIN_OPTIONS: RichTextOptions = { parser: { b: B }, isDisabled: true };

function RentalPrice({ classified }: CardProps) {
  const { uuid, price = 0, currency, isFixedPrice, hasDiscount, initialPrice } = classified;
  const { formatRounded } = useFormatPrice();
  const hasBreakdown = useFeatureFlag(NewFeaturesEnum.ADS__SEARCH_CLASSIFIED_DISCOUNTED)?.isUsed;
  // In a search with dates, a fixed price is that of the whole stay.
  const nights = useTypedSelector((state) => (isFixedPrice && selectSearchedStay(state)?.nights) || 0);
  const formatNightPrice = (amount: number) => formatRounded(amount / (nights || 1), currency);

  // The sheet exists only while it is open, and never passes to the next ad of a recycled row.
  const [openedUuid, setOpenedUuid] = useState<string>();
  if (openedUuid && openedUuid !== uuid) setOpenedUuid(undefined);
  const linkOptions = { parser: LINK_PARSER, actionsById: { totalPrice: () => setOpenedUuid(uuid) } };

  const line = nights
    ? t('pricePerNightWithTotal', { price: formatNightPrice(price), totalPrice: formatRounded(price, currency) })
    : t('pricePerNight', { price: formatNightPrice(price) });

  return (
    <>
      <PriceRow
        line={line}
        struckPrice={hasDiscount && initialPrice ? formatNightPrice(initialPrice) : ''}
        options={hasBreakdown ? linkOptions : PLAIN_OPTIONS}
      />
      {hasBreakdown && !!openedUuid && (
        <PriceDetailsModal
          isVisible
          enableDynamicSizing
          classifiedId={uuid}
          currency={currency}
          onClose={() => setOpenedUuid(undefined)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ total: { color: COLORS.NEUTRAL_400, textDecorationLine: 'underline' } });
