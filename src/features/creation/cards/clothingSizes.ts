import { clothingsizes } from '@/i18n/catalogues/fr/clothingsizes';
import type { GlobalKey } from '@/i18n/translate';

export interface ClothingSize {
  i18nKey: GlobalKey;
  /** What the ad stores. It is unique in a table, and recurs in the others with another text. */
  value: string;
}

export interface ClothingSizeGroup extends ClothingSize {
  subFilters: ClothingSize[];
}

const { baby, child, adult, shoes } = clothingsizes;

const GROUP_CODES = { baby: 'baby', child: 'child', adult: 'adult', shoes: 'sh' };

/** The catalogue lists each family's codes, from the smallest size to the largest. */
function group(family: keyof typeof GROUP_CODES, texts: object, wearer?: string): ClothingSizeGroup {
  const path = `clothingsizes:${family}.subcategories${wearer ? `.${wearer}` : ''}`;
  return {
    i18nKey: `clothingsizes:${family}.label`,
    value: GROUP_CODES[family],
    subFilters: Object.keys(texts).map((value) => ({ i18nKey: `${path}.${value}` as GlobalKey, value })),
  };
}

const shoesOf = (wearer: keyof typeof shoes.subcategories) => group('shoes', shoes.subcategories[wearer], wearer);
const adultTable = (wearer: 'men' | 'women') => [group('adult', adult.subcategories[wearer], wearer), shoesOf(wearer)];

export const ClothingSizesTypeBabyChild = [
  group('baby', baby.subcategories),
  group('child', child.subcategories),
  shoesOf('child'),
];
export const ClothingSizesTypeWomen = adultTable('women');
export const ClothingSizesTypeMen = adultTable('men');

const flatten = (groups: ClothingSizeGroup[]) => groups.flatMap(({ subFilters }) => subFilters);

/** Where a field looks up the code that its ad holds. */
export const FlattenClothingSizesChild = flatten(ClothingSizesTypeBabyChild);
export const FlattenClothingSizesWomen = flatten(ClothingSizesTypeWomen);
export const FlattenClothingSizesMen = flatten(ClothingSizesTypeMen);
