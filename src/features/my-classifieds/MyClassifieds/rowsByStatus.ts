/*
 * Turns the flat list of a member's ads into the rows of the screen, grouped by publication
 * status. Ads that do not belong in the list are filtered out first, so that the headings count
 * what is shown.
 */
import { ClassifiedsTypes } from '@/domain/classified/model/categories/ClassifiedsTypes';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { ClassifiedPublicationStatus } from '@/domain/classified/model/statuses/ClassifiedPublicationStatus';
import { isListedFor } from '../ownAds';

export const isDraftClassified = (ad: Classified) => ad.publicationStatus === ClassifiedPublicationStatus.DRAFT;
export const isRemovedClassified = (ad: Classified) => ad.publicationStatus === ClassifiedPublicationStatus.UNPUBLISHED;
/**
 * Defined as whatever the other two are not, so an ad with a pending, unknown or absent status
 * still lands in exactly one section.
 */
const isActiveClassified = (ad: Classified) => !isDraftClassified(ad) && !isRemovedClassified(ad);

/**
 * The order here is the order on screen.
 */
const SECTIONS = [
  { title: 'sections.yourClassified', includesAd: isActiveClassified },
  { title: 'sections.yourDraft', includesAd: isDraftClassified },
  { title: 'sections.yourRemovedClassified', includesAd: isRemovedClassified },
] as const;

export type Row =
  | { kind: 'heading'; key: string; title: (typeof SECTIONS)[number]['title']; count: number }
  | { kind: 'ad'; key: string; ad: Classified; rank: number };

/** Each section that has ads: its heading, then its ads. Flat, so that a thousand of them can be recycled. */
export function rowsOf(ads: readonly Classified[], vanity: string | undefined): Row[] {
  const listedAds = ads.filter((ad) => ad.type !== ClassifiedsTypes.QUESTIONS_TYPE && isListedFor(vanity, ad));
  return SECTIONS.flatMap(({ title, includesAd }): Row[] => {
    // The rank starts again from 0 in each section. The slug serves as key, so it has to be unique
    // within the list.
    const rows = listedAds.filter(includesAd).map((ad, rank) => ({ kind: 'ad', key: ad.slug, ad, rank }) as const);
    // A section without ads gives an empty array, which `flatMap` drops, so no heading ever counts
    // 0.
    return rows.length ? [{ kind: 'heading', key: title, title, count: rows.length }, ...rows] : [];
  });
}
