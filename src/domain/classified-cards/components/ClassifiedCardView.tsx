import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { capitalizeSentence } from '@/core/capitalizeSentence';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { OwnerTypes } from '@/core/classified/OwnerTypes';
import { isVacationRental } from '@/core/isVacationRental';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { isCategoryIn, VacationArray } from '@/domain/classified/model/categories/categoryGroups';
import { ClassifiedsTypes } from '@/domain/classified/model/categories/ClassifiedsTypes';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { formatFromNow } from '@/i18n/dates/relativeTime';
import { escapeMarkup } from '@/i18n/escapeMarkup';
import { centsIfAny, formatIntlPriceOr } from '@/i18n/money/formatIntlPrice';
import { useLanguage } from '@/i18n/useLanguage';
import { COLORS } from '@/theme/tokens';
import { CardLayout } from './card/CardLayout';
import { CardNote } from './card/CardNote';
import { isSameCard, type CardProps } from './card/CardProps';
import { ClassifiedCardRating } from './card/ClassifiedCardRating';
import { Location } from './card/Location';
import { PriceRow } from './card/PriceRow';
import { t } from './texts';

/** The card of any ad. It bookmarks and opens it by itself. */
export const ClassifiedCardView = memo(function ClassifiedCardView(props: CardProps) {
  useLanguage();
  const { classified, renderPriceLabel } = props;
  const { category, type, ownerType, price = 0, soldOut, nbImages } = classified;
  const isPrivateSale = category === CategoryEnum.REALESTATE_BUY && ownerType === OwnerTypes.INDIVIDUAL;
  const hasPrice = price > 0 && type !== ClassifiedsTypes.GIFTS_TYPE;

  return (
    <CardLayout
      {...props}
      isNameTruncated={isPrivateSale || isVacationRental(classified)}
      imageCount={soldOut ? 0 : nbImages}
      price={hasPrice && <Price classified={classified} renderPriceLabel={renderPriceLabel} />}
    >
      <CardDetails classified={classified} />
    </CardLayout>
  );
}, isSameCard);

/** An ad's price with its charges, as text; the service's own wording when it can't be written. */
export function formatAdPrice({ price, rentalCharge, currency, priceCurrency }: Classified, locale: string) {
  const amount = (price ?? 0) + (rentalCharge ?? 0);
  return formatIntlPriceOr(priceCurrency ?? '')(amount, locale, currency || 'EUR', centsIfAny(amount));
}

const priceTextOf = ({ type }: Classified, price: string) =>
  `${type === ClassifiedsTypes.RESEARCHES_TYPE ? '~' : ''}${escapeMarkup(price)}`;

const nightPriceLine = (ad: Classified, price: string) =>
  isCategoryIn(VacationArray, ad.category) ? t('pricePerNight', { price }) : priceTextOf(ad, price);

function periodPriceLine(ad: Classified, price: string) {
  const isGuestRoom = ad.category === CategoryEnum.VACATIONS_GUEST_ROOM;
  const parts = [
    (ad.isFixedPrice === false || isGuestRoom) && `${t('priceFrom')} `,
    priceTextOf(ad, price),
    isGuestRoom && `${t('perDay')} `,
    ad.category === CategoryEnum.VACATIONS_RENTALS && `${t('perWeek')} `,
  ];
  return parts.filter(Boolean).join('');
}

function Price({ classified: ad, renderPriceLabel }: CardProps) {
  const locale = useTypedSelector(CurrentUserSelectors.locale);
  const isByTheNight = useFeatureFlag(NewFeaturesEnum.SEARCH_CLASSIFIED__VACATIONS_RENTALS__PRICE_NIGHT)?.isUsed;
  const price = formatAdPrice(ad, locale);
  const struckPrice =
    ad.hasDiscount && ad.initialPrice
      ? formatIntlPriceOr('')(ad.initialPrice, locale, ad.currency || 'EUR', centsIfAny(ad.initialPrice))
      : '';
  const line = isByTheNight ? (renderPriceLabel?.(ad) ?? nightPriceLine(ad, price)) : periodPriceLine(ad, price);
  return <PriceRow line={line} struckPrice={struckPrice} />;
}

function CardDetails({ classified }: CardProps) {
  const { category, type, reviews, displayDate, nbMessages } = classified;
  const showsReviews = useFeatureFlag(NewFeaturesEnum.SEARCH_CLASSIFIED__REVIEWS_DISPLAY)?.isUsed;
  const showsApplicants = useFeatureFlag(NewFeaturesEnum.SEARCH_CLASSIFIEDS__JOB_APPLICANTS_NUMBER)?.isUsed;
  const isRated = showsReviews && type === ClassifiedsTypes.OFFERS_TYPE && isCategoryIn(VacationArray, category);
  const isDated = !isRated && category !== CategoryEnum.VACATIONS_RENTALS;

  return (
    <>
      {isRated && reviews && <ClassifiedCardRating rating={reviews} />}
      <Location classified={classified} />
      {isDated && !!displayDate && <CardNote>{capitalizeSentence(formatFromNow(displayDate * 1000))}</CardNote>}
      {showsApplicants && category?.startsWith(CategoryEnum.JOB) && (
        <CardNote style={styles.applicants}>{t('applicants_count', { count: nbMessages ?? 0 })}</CardNote>
      )}
    </>
  );
}

const styles = StyleSheet.create({ applicants: { color: COLORS.INFO } });
