import type { RealEstateLot } from '@/domain/classified/model/attributes/ClassifiedAttributes';

export interface LotTypeGroup {
  items: RealEstateLot[];
  /** Absent when no lot has a price. */
  minPrice?: number;
  minPriceCurrency: string;
}

/** Labels that are bare numbers of rooms come first, rising; the others keep their order. */
const rankOf = (label: string) => (/^(0|[1-9]\d*)$/.test(label) ? Number(label) : Number.MAX_SAFE_INTEGER);

export function orderListingByType(listing: readonly RealEstateLot[] = []) {
  const groups = new Map<string, LotTypeGroup>();
  for (const lot of listing) {
    const group: LotTypeGroup = groups.get(lot.typeLabel) ?? { items: [], minPriceCurrency: lot.currency };
    groups.set(lot.typeLabel, group);
    group.items.push(lot);
    const price = parseInt(lot.price, 10);
    if (price < (group.minPrice ?? Infinity)) {
      group.minPrice = price;
      group.minPriceCurrency = lot.currency;
    }
  }
  return new Map([...groups].sort(([one], [other]) => rankOf(one) - rankOf(other)));
}
