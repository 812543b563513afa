/*
 * Booster packs come from the service with a price in hundredths and are turned into records with
 * whole units. The number of boosters, the unit price and the discount aren't in that answer, so
 * `withDetails` adds them from a local table, matched by the pack's id. Normalizing comes first
 * and keeps unknown packs; they are dropped only when the details are added.
 */
import { fromHundredths } from '@/core/hundredths';

export const ProProductsTypes = { BOOSTERS: 'professional-profile__booster-options' } as const;

/**
 * These ids must match those of the service exactly, because they are the keys by which a pack
 * finds its details.
 */
export const BoosterPackId = {
  PACK_5_BOOSTERS: 'professional-profile__booster-options--2023-07-5-pack-3000',
  PACK_15_BOOSTERS: 'professional-profile__booster-options--2023-07-15-pack-7200',
  PACK_30_BOOSTERS: 'professional-profile__booster-options--2023-07-30-pack-10800',
} as const;
export type BoosterPackId = (typeof BoosterPackId)[keyof typeof BoosterPackId];

interface PackDetails {
  /** How many boosters. */
  amount: number;
  /**
   * Kept by hand in step with `discountRate`, which is measured against the smallest pack: 4 is 20
   * % below its 5, and 3 is 40 % below.
   */
  unitPrice: number;
  /** In percent. */
  discountRate?: number;
}

/** The service only tells the price of a whole pack. */
const BOOSTER_PACK_DETAILS: Record<BoosterPackId, PackDetails> = {
  [BoosterPackId.PACK_5_BOOSTERS]: { amount: 5, unitPrice: 5 },
  [BoosterPackId.PACK_15_BOOSTERS]: { amount: 15, unitPrice: 4, discountRate: 20 },
  [BoosterPackId.PACK_30_BOOSTERS]: { amount: 30, unitPrice: 3, discountRate: 40 },
};

export const POPULAR_PACK_ID = BoosterPackId.PACK_15_BOOSTERS;

export interface BoosterPack {
  id: BoosterPackId;
  type: string;
  /** `amount` is in whole units and includes the tax; `taxRate` is in percent. */
  price: { type: string; currency: string; taxRate: number; amount: number };
}

export type PackWithDetails = BoosterPack & PackDetails;

/**
 * The price as it is sent: `amount100` takes the place of `amount`, so 1200 stands for 12.
 */
type ProductResponse = Omit<BoosterPack, 'price'> & {
  price: Omit<BoosterPack['price'], 'amount'> & { amount100: number };
};

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getProProducts: { items: ProductResponse[]; nbItems: number };
  }
}

declare module '@/navigation/FeatureTypes' {
  interface FeatureTypes {
    BoosterPackId: BoosterPackId;
  }
}

/**
 * Fields are copied one by one, so anything else in the answer is left behind.
 */
const normalizeBoosterPack = ({ id, type, price }: ProductResponse): BoosterPack => ({
  id,
  type,
  price: {
    type: price.type,
    currency: price.currency,
    taxRate: price.taxRate,
    amount: fromHundredths(price.amount100),
  },
});

export const normalizeBoosterPacksResponse = ({ items }: { items: ProductResponse[] }) =>
  items.map(normalizeBoosterPack);

/** A pack that this version doesn't know isn't offered: nothing says how many boosters it holds. */
export const withDetails = (packs: BoosterPack[]): PackWithDetails[] =>
  packs
    .filter(({ id }) => Object.hasOwn(BOOSTER_PACK_DETAILS, id))
    .map((pack) => ({ ...pack, ...BOOSTER_PACK_DETAILS[pack.id] }));

/**
 * The tax is taken out of a price that includes it, not subtracted as a share of it: 120 at 20 %
 * gives 120 / 1.2 = 100, not 96. The result isn't rounded, and a rate of 0 leaves the amount as it
 * is.
 */
export const getTaxFreePrice = (amount: number, taxRate: number) => amount / (taxRate / 100 + 1);
