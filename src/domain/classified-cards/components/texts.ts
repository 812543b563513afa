/*
 * Holds the French and English texts of the cards, their ratings and the price breakdown, each set
 * under a namespace of its own. Placeholders and plural forms are written in ICU syntax, so both
 * languages must keep the same argument names.
 */
import { ts18n } from '@/i18n/ts18n';

/**
 * Exact cases win over `other`: 0 applicants gives the invitation, 1 the singular, 5 "5
 * applicants". The `b` and `a` tags are part of the message and must survive translation.
 */
export const t = ts18n.useTranslations('classifiedCardView', {
  fr: {
    paused: 'Annonce en pause',
    perDay: ' / nuit',
    perWeek: ' / semaine',
    priceFrom: 'Dès ',
    pricePerNight: 'Dès <b>{price}</b> / nuit',
    pricePerNightWithTotal: '<b>{price}</b> / nuit · <a id="totalPrice">{totalPrice} total</a>',
    applicants_count: '{count, plural, =0 {Soyez le premier candidat} =1 {1 candidat} other {# candidats}}',
  },
  en: {
    paused: 'Ad on hold',
    perDay: ' / night',
    perWeek: ' / week',
    priceFrom: 'From',
    pricePerNight: 'From <b>{price}</b> per night',
    pricePerNightWithTotal: '<b>{price}</b> per night · <a id="totalPrice">{totalPrice} total</a>',
    applicants_count: '{count, plural, =0 {Be the first to apply} =1 {1 applicant} other {# applicants}}',
  },
});

export const ratingT = ts18n.useTranslations('classifiedCardRating', {
  fr: { count: '{count, plural, one {# avis} other {# avis}}' },
  en: { count: '{count, plural, one {# review} other {# reviews}}' },
});

/**
 * `price` arrives already formatted, while `nights` must be a number to choose its plural.
 */
export const priceDetailsT = ts18n.useTranslations('PriceDetailsModal', {
  fr: {
    title: 'Décompte du prix',
    discountLabel: 'Offre spéciale',
    feesLabel: 'Frais de service Quorvel',
    totalLabel: 'Total',
    pricePerNight: '{price} × {nights, plural, one {# nuit} other {# nuits}}',
  },
  en: {
    title: 'Price breakdown',
    discountLabel: 'Special offer',
    feesLabel: 'Quorvel service fee',
    totalLabel: 'Total',
    pricePerNight: '{price} × {nights, plural, one {# night} other {# nights}}',
  },
});
