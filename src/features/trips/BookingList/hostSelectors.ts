import { createSelector } from '@reduxjs/toolkit';
import { isBefore } from 'date-fns/isBefore';
import { parseISO } from 'date-fns/parseISO';
import { subDays } from 'date-fns/subDays';
import { isVacationRental } from '@/core/isVacationRental';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { RootState } from '@/core/storeAccess';
import { ClassifiedPublicationStatus } from '@/domain/classified/model/statuses/ClassifiedPublicationStatus';
import { ClassifiedPeriodsSelectors } from '@/domain/classified/store/details/ClassifiedPeriodsSlice';
import { UserClassifiedsSelectors } from '@/domain/classified/store/lists/UserClassifiedsSlice';
import { getDefaultCurrency } from '@/i18n/money/currencies';

const STALE_AFTER_DAYS = 30;

/** Payouts are made in euros alone. */
export function selectIsEuroHost(state: RootState) {
  const country = CurrentUserSelectors.currentUser(state)?.country;
  return !!country && getDefaultCurrency(country) === 'EUR';
}

export const selectRentals = createSelector(
  [(state: RootState) => UserClassifiedsSelectors.classifieds(state, CurrentUserSelectors.currentUser(state)?.vanity)],
  (ads) => ads.filter((ad) => ad.publicationStatus === ClassifiedPublicationStatus.PUBLISHED && isVacationRental(ad)),
);

// These two give a new list at each call: read them with `shallowEqual`.
export const selectRLXClassifiedsNotUpdatedLongTimeAgo = (state: RootState) =>
  selectRentals(state).filter(({ slug }) => {
    const lastUpdated = ClassifiedPeriodsSelectors.lastUpdatedDateBySlug(state, slug);
    return !!lastUpdated && isBefore(parseISO(lastUpdated), subDays(Date.now(), STALE_AFTER_DAYS));
  });

export const selectNotUpdatedRLXClassifieds = (state: RootState) =>
  selectRentals(state).filter(({ slug }) => !ClassifiedPeriodsSelectors.upToDateBySlug(state, slug));
