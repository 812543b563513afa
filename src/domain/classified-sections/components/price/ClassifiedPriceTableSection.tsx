/*
 * Shows a rent, its charges and their sum as three rows, for ads that are let by the month. The ad
 * comes from the classified context and the language of the amounts from the store; each amount
 * becomes text here, since PriceTable prints only finished strings. An ad that lacks a figure or a
 * currency, or that is in another category, yields nothing at all, not even the section title.
 */
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { isCategoryIn } from '@/domain/classified/model/categories/categoryGroups';
import { centsIfAny, formatIntlPriceOr } from '@/i18n/money/formatIntlPrice';
import { Section } from '@/ui/screen/Section';
import { useClassifiedContext } from '../ClassifiedContext';
import { classifiedDetailT as t } from '../texts';
import { PriceTable } from './PriceTable';

/**
 * Only these categories get the table; a home for sale gives none, even with a price and charges.
 */
const LET_BY_THE_MONTH = [CategoryEnum.REALESTATE_RENT, CategoryEnum.REALESTATE_FLATSHARE];

/** Rent, charges and their total. Charges of 0 are shown; unknown ones give no table. */
export function ClassifiedPriceTableSection() {
  // Before the ad has come, the empty object leaves all four fields undefined, and the check below
  // then ends in null.
  const { price, rentalCharge, currency, category } = useClassifiedContext().classified ?? {};
  const locale = useTypedSelector(CurrentUserSelectors.locale);
  // The two figures are tested differently on purpose: a price of 0 counts as missing, while
  // charges are refused only when null or undefined. So 800 with charges of 0 still gives rows of
  // 800, 0 and 800.
  if (!price || rentalCharge == null || !currency || !isCategoryIn(LET_BY_THE_MONTH, category)) return null;

  // The currency is also the text to fall back on: one that can't be formatted, such as "euros",
  // is printed in place of each amount. The cents are settled for each amount by itself.
  const formatAmount = (amount: number) => formatIntlPriceOr(currency)(amount, locale, currency, centsIfAny(amount));
  return (
    <Section title={t('priceTableSection.title')}>
      <PriceTable
        data={[
          { label: t('priceTableSection.rent'), price: formatAmount(price) },
          { label: t('priceTableSection.charges'), price: formatAmount(rentalCharge) },
          { label: t('priceTableSection.monthlyPrice'), price: formatAmount(price + rentalCharge), isTotal: true },
        ]}
      />
    </Section>
  );
}
