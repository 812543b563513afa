import type { ClassifiedsTypes } from '@/domain/classified/model/categories/ClassifiedsTypes';
import type { GlobalKey } from '@/i18n/translate';

export interface AdTypeOption {
  value: ClassifiedsTypes;
  label: GlobalKey;
}

type WordingOf<Key> = Key extends `categories:adtype.${infer Wording}` ? Wording : never;

const adTypeOptions = (wordings: Partial<Record<ClassifiedsTypes, WordingOf<GlobalKey>>>): readonly AdTypeOption[] =>
  Object.entries(wordings).map(([type, wording]) => ({
    value: type as ClassifiedsTypes,
    label: `categories:adtype.${wording}`,
  }));

/** The types that a kind of category offers, in the order and the words of the creation flow. */
export const AD_TYPES = {
  GOODS: adTypeOptions({ offering: 'offer', looking_for: 'search', give: 'give', lending: 'lend' }),
  PROPERTY_SALE: adTypeOptions({ offering: 'offer', looking_for: 'search' }),
  PROPERTY_RENTAL: adTypeOptions({ offering: 'rent', looking_for: 'search', lending: 'lend', exchange: 'trade' }),
  FLATSHARE: adTypeOptions({ offering: 'tenantwithplace', looking_for: 'tenantwithoutplace' }),
  STAY: adTypeOptions({ offering: 'rent', looking_for: 'search', exchange: 'trade' }),
  BABYSITTING: adTypeOptions({ offering: 'iambabysitter', looking_for: 'iamfamily' }),
  LESSONS: adTypeOptions({ offering: 'iamprofessor', looking_for: 'iamlookingforprofessor' }),
  HELP: adTypeOptions({ offering: 'ipropose', looking_for: 'search', give: 'give' }),
  VENUE: adTypeOptions({ offering: 'ipropose', looking_for: 'search' }),
  JOB: adTypeOptions({ offering: 'recruit', looking_for: 'searchJob' }),
  REPLACEMENT: adTypeOptions({ offering: 'iproposemyself', looking_for: 'searchJob' }),
  SALE_OR_HIRE: adTypeOptions({ offering: 'offerorrent', looking_for: 'search', give: 'give', lending: 'lend' }),
  SALE_OR_GIFT: adTypeOptions({ offering: 'offer', looking_for: 'search', give: 'give' }),
  NON_PROFIT: adTypeOptions({
    offering: 'offer',
    looking_for: 'search',
    give: 'give',
    lending: 'lend',
    exchange: 'trade',
  }),
};
