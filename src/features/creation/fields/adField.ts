import type { ComponentType } from 'react';
import { storeAccess, type RootState } from '@/core/storeAccess';
import { ClassifiedIcons } from '@/domain/classified/model/fields/ClassifiedIcons';
import { isRequired } from '@/domain/classified/model/fields/isRequired';
import { getClassifiedTranslation } from '@/domain/classified/model/fields/texts';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { isDraft } from '@/domain/classified/model/statuses/ClassifiedPublicationStatus';
import {
  ClassifiedCreationSelectors as selectors,
  ClassifiedCreationSlice,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { toDateParts, type DateParts } from '@/forms/rules/DateParts';
import type { RuleSet } from '@/forms/rules/RuleSet';
import { withFormField, type OwnProps, type ValueOf } from '../binding/withFormField';
import type { Toggle } from '../cards/cardInput';

type FieldName = keyof typeof ClassifiedIcons;
type AdSelector<Result> = (ad: NewClassified, state: RootState) => Result;

/** All that sets a field apart. Without any of it, the card shows and writes the ad's property as it is. */
interface FieldSettings<Props, Value = ValueOf<Props>> {
  rules?: RuleSet | AdSelector<RuleSet | false>;
  /** In place of `rules`, where the ad's category and type demand the field. */
  rulesWhenRequired?: RuleSet;
  /** Asked when the card is drawn, so that texts follow the language. */
  props?(): OwnProps<Props>;
  shownValue?: AdSelector<Value | undefined>;
  save?(value: Value): void;
  dependency?: AdSelector<unknown>;
  /** Written into a draft without a value when the field first shows. Nothing is answered for the owner of an ad. */
  defaultInDraft?: AdSelector<Value | undefined>;
}

export const setField = (change: NewClassified) =>
  storeAccess.dispatch(ClassifiedCreationSlice.actions.setField(change));
export const setFields = (change: NewClassified) =>
  storeAccess.dispatch(ClassifiedCreationSlice.actions.setFields(change));

/** Of the ad as it is at this moment. */
export const selectFromAd = <Result>(select: AdSelector<Result>, state = storeAccess.getState()) =>
  select(selectors.item(state), state);

/** A card bound to one property of the ad being written, under that property's title and icon. */
export function adField<Props>(
  name: FieldName,
  component: ComponentType<Props>,
  settings: NoInfer<FieldSettings<Props>> = {},
) {
  const { rules, rulesWhenRequired, props, shownValue, dependency, defaultInDraft } = settings;
  const { save = (value) => setField({ [name]: value }) } = settings;

  const rulesOf: AdSelector<RuleSet | false | undefined> = (ad, state) => {
    if (rulesWhenRequired && isRequired(name, ad.category, ad.type)) return rulesWhenRequired;
    return typeof rules === 'function' ? rules(ad, state) : rules;
  };

  return withFormField<FieldName, Props>({
    name,
    component,
    additionalProps: () =>
      ({
        title: getClassifiedTranslation.exists(name) ? getClassifiedTranslation(name) : undefined,
        icon: ClassifiedIcons[name],
        ...props?.(),
      }) as object as OwnProps<Props>,
    options: {
      validator: () => selectFromAd(rulesOf),
      defaultValue:
        defaultInDraft && (() => selectFromAd((ad, state) => (isDraft(ad) ? defaultInDraft(ad, state) : undefined))),
      saveState: {
        mode: 'onChange',
        stateSelector: shownValue ? (state) => ({ [name]: selectFromAd(shownValue, state) }) : selectors.item,
        externalErrorSelector: selectors.violations,
        readingSelector: selectors.nbReadings,
        externalDependencySelector: dependency && ((state) => selectFromAd(dependency, state)),
        onSaveState: (saved) => save(saved[name]),
      },
    },
  });
}

/** For an answer that a draft gets by default: an ad that went online without one isn't held up for it. */
export const requiredInDraft =
  (name: FieldName, ruleSet: RuleSet): AdSelector<RuleSet | false> =>
  (ad) =>
    (isDraft(ad) || ad[name] != null) && ruleSet;

type NameOf<Value> = { [Name in FieldName]-?: NewClassified[Name] extends Value | undefined ? Name : never }[FieldName];

/** For a property that is a yes or a no. */
export const toggleSettings = (name: NameOf<boolean>) => ({
  shownValue: (ad: NewClassified): Toggle | undefined => (ad[name] == null ? undefined : { isChecked: ad[name] }),
  save: ({ isChecked }: Toggle) => setField({ [name]: isChecked }),
});

export function datePartsOf(isoDay?: string): DateParts | undefined {
  const parts = toDateParts(isoDay);
  return parts && { ...parts, day: parts.day.padStart(2, '0'), month: parts.month.padStart(2, '0') };
}

const isoDayOf = ({ year, month, day }: DateParts) =>
  year && month && day ? `${year.padStart(4, '0')}-${month.padStart(2, '0')}-${day.padStart(2, '0')}` : undefined;

/** For a property that is a day, held as "YYYY-MM-DD". */
export const dateSettings = (name: NameOf<string>) => ({
  shownValue: (ad: NewClassified) => datePartsOf(ad[name]),
  save: (date?: DateParts) => setField({ [name]: date && isoDayOf(date) }),
});
