import type { ClassifiedsTypes } from '@/domain/classified/model/categories/ClassifiedsTypes';
import type { GlobalKey } from '@/i18n/translate';

export interface AdTypeOption {
  value: ClassifiedsTypes;
  label: GlobalKey;
}

type WordingOf<Key> = Key extends `categories:adtype.${infer Wording}` ? Wording : never;

const worded = (wordings: Partial<Record<ClassifiedsTypes, WordingOf<GlobalKey>>>): readonly AdTypeOption[] =>
  Object.entries(wordings).map(([type, wording]) => ({
    value: type as ClassifiedsTypes,
    label: `categories:adtype.${wording}`,
  }));

/** The types that a kind of category offers, in the order and the words of the creation flow. */
export const AD_TYPES = {
  GOODS: worded({ offering: 'offer', looking_for: 'search', give: 'give', lending: 'lend' }),
  PROPERTY_SALE: worded({ offering: 'offer', looking_for: 'search' }),
  PROPERTY_RENTAL: worded({ offering: 'rent', looking_for: 'search', lending: 'lend', exchange: 'trade' }),
  FLATSHARE: worded({ offering: 'tenantwithplace', looking_for: 'tenantwithoutplace' }),
  STAY: worded({ offering: 'rent', looking_for: 'search', exchange: 'trade' }),
  BABYSITTING: worded({ offering: 'iambabysitter', looking_for: 'iamfamily' }),
  LESSONS: worded({ offering: 'iamprofessor', looking_for: 'iamlookingforprofessor' }),
  HELP: worded({ offering: 'ipropose', looking_for: 'search', give: 'give' }),
  VENUE: worded({ offering: 'ipropose', looking_for: 'search' }),
  JOB: worded({ offering: 'recruit', looking_for: 'searchJob' }),
  REPLACEMENT: worded({ offering: 'iproposemyself', looking_for: 'searchJob' }),
  SALE_OR_HIRE: worded({ offering: 'offerorrent', looking_for: 'search', give: 'give', lending: 'lend' }),
  SALE_OR_GIFT: worded({ offering: 'offer', looking_for: 'search', give: 'give' }),
  NON_PROFIT: worded({ offering: 'offer', looking_for: 'search', give: 'give', lending: 'lend', exchange: 'trade' }),
};
