import type { User } from '@/core/member/User';
import type { Classified } from '@/domain/classified/model/records/Classified';
import type { ExtendedResults } from '@/domain/classified/store/lists/ClassifiedExtendedResultsSlice';

/** A rental near the searched area, in a form that only this endpoint has. */
interface SuggestedAd extends Omit<Classified, 'price' | 'owner' | 'address'> {
  price?: { value?: number; currency?: string } | null;
  owner?: { uuid?: string; firstName?: string; lastName?: string; fullName?: string; avatarUrl?: string } | null;
  address?: { city?: string; zip?: string } | null;
  hasSuperhost?: boolean;
  imagesCount?: number;
}

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getClassifiedExtendedResults: { classifieds: SuggestedAd[]; params?: ExtendedResults['params'] }[];
  }
}

// The address doesn't stay: where an ad has one, screens take it for a text.
function normalizeSuggestion({ price, address, ...ad }: SuggestedAd) {
  const { uuid, firstName, lastName, fullName, avatarUrl } = ad.owner ?? {};
  return {
    currency: price?.currency,
    ...ad,
    price: price?.value,
    priceCurrency: price?.currency,
    thumbnail: ad.imageUrl,
    user: { uuid, firstName, lastName, fullName, picture: avatarUrl, vanity: '' } as User,
    hasSuperHost: ad.hasSuperhost,
    nbImages: ad.imagesCount,
    city: address?.city,
    zip: address?.zip,
    isStarred: ad.favorite,
  } as Classified;
}

export const normalizeSuggestions = (ads: readonly SuggestedAd[]) => ads.map(normalizeSuggestion);
