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
function sizeGroup(family: keyof typeof GROUP_CODES, texts: object, wearer?: string): ClothingSizeGroup {
  const path = `clothingsizes:${family}.subcategories${wearer ? `.${wearer}` : ''}`;
  return {
    i18nKey: `clothingsizes:${family}.label`,
    value: GROUP_CODES[family],
    subFilters: Object.keys(texts).map((value) => ({ i18nKey: `${path}.${value}` as GlobalKey, value })),
  };
}

const shoeGroup = (wearer: keyof typeof shoes.subcategories) => sizeGroup('shoes', shoes.subcategories[wearer], wearer);
const adultGroups = (wearer: 'men' | 'women') => [
  sizeGroup('adult', adult.subcategories[wearer], wearer),
  shoeGroup(wearer),
];

export const ClothingSizesTypeBabyChild = [
  sizeGroup('baby', baby.subcategories),
  sizeGroup('child', child.subcategories),
  shoeGroup('child'),
];
export const ClothingSizesTypeWomen = adultGroups('women');
export const ClothingSizesTypeMen = adultGroups('men');

const flatten = (groups: ClothingSizeGroup[]) => groups.flatMap(({ subFilters }) => subFilters);

/** Where a field looks up the code that its ad holds. */
export const FlattenClothingSizesChild = flatten(ClothingSizesTypeBabyChild);
export const FlattenClothingSizesWomen = flatten(ClothingSizesTypeWomen);
export const FlattenClothingSizesMen = flatten(ClothingSizesTypeMen);
