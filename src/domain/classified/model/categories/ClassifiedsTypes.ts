/*
 * Lists the types of ad and gives the icon and translation key of those that can be shown. It also
 * adds the types of three fields to the navigation's `FeatureTypes`.
 */
import type { CategoryEnum } from '@/core/classified/CategoryEnum';
import type { OwnerTypes } from '@/core/classified/OwnerTypes';
import type { GlobalKey } from '@/i18n/translate';

/** What an author does with the thing. `ALL` belongs to searches: no restriction on the type. */
export const ClassifiedsTypes = {
  ALL: 'all',
  OFFERS_TYPE: 'offering',
  GIFTS_TYPE: 'give',
  LENDINGS_TYPE: 'lending',
  RESEARCHES_TYPE: 'looking_for',
  QUESTIONS_TYPE: 'question',
  REMOVED: 'removed',
  EXCHANGE: 'exchange',
} as const;
export type ClassifiedsTypes = (typeof ClassifiedsTypes)[keyof typeof ClassifiedsTypes];

/**
 * Merged into the interface that the navigation module declares; it exists for the compiler alone.
 */
declare module '@/navigation/FeatureTypes' {
  interface FeatureTypes {
    ClassifiedType: ClassifiedsTypes;
    Category: CategoryEnum;
    OwnerType: OwnerTypes;
  }
}

/**
 * The annotation makes the compiler check that a translation key exists for each value accepted
 * here. 'removed' is excluded, and an omitted icon is an empty string.
 */
const typeInfos = (value: Exclude<ClassifiedsTypes, 'removed'>, iconName = '') => {
  const i18nKey: GlobalKey = `classifiedfiltersscreen:filters.${value}`;
  return { value, iconName, i18nKey };
};

/**
 * `satisfies` demands an entry for every type, which is why `removed` is written out as undefined.
 */
const ClassifiedsTypesInfos = {
  all: typeInfos('all'),
  offering: typeInfos('offering', 'shopping-bag'),
  give: typeInfos('give', 'gift'),
  lending: typeInfos('lending', 'clock-o'),
  looking_for: typeInfos('looking_for', 'search'),
  question: typeInfos('question', 'question-circle'),
  exchange: typeInfos('exchange'),
  removed: undefined,
} satisfies Record<ClassifiedsTypes, unknown>;

/**
 * Accepts any string: null, 'removed' and unknown types all give undefined. The `entry &&` guard
 * skips the undefined entry.
 */
export const getClassifiedTypeInfos = (type?: string | null) =>
  Object.values(ClassifiedsTypesInfos).find((entry) => entry && entry.value === type);
