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

declare module '@/navigation/FeatureTypes' {
  interface FeatureTypes {
    ClassifiedType: ClassifiedsTypes;
    Category: CategoryEnum;
    OwnerType: OwnerTypes;
  }
}

const infos = (value: Exclude<ClassifiedsTypes, 'removed'>, iconName = '') => {
  const i18nKey: GlobalKey = `classifiedfiltersscreen:filters.${value}`;
  return { value, iconName, i18nKey };
};

const ClassifiedsTypesInfos = {
  all: infos('all'),
  offering: infos('offering', 'shopping-bag'),
  give: infos('give', 'gift'),
  lending: infos('lending', 'clock-o'),
  looking_for: infos('looking_for', 'search'),
  question: infos('question', 'question-circle'),
  exchange: infos('exchange'),
  removed: undefined,
} satisfies Record<ClassifiedsTypes, unknown>;

export const getClassifiedTypeInfos = (type?: string | null) =>
  Object.values(ClassifiedsTypesInfos).find((entry) => entry && entry.value === type);
