import { ClassifiedsTypes } from '@/domain/classified/model/categories/ClassifiedsTypes';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import * as general from '../fields/generalFields';
import { t } from '../texts';
import type { AdCreationStep, AdField, AdValues, FieldStepName } from './AdCreationStep';

/** What is false is left out: `[PriceField, isOffer(ad) && FeeScheduleField]`. */
export type Fields = (AdField | false)[];

/** The fields of each step, where they aren't the usual ones. */
export interface FieldsByStep {
  /** Between the title and the description. */
  details?: Fields;
  /** After the description. */
  extras?: Fields;
  /** Only property and holidays have this step. */
  more?: Fields;
  visibility?: Fields;
  contact?: Fields | ((values: AdValues) => Fields);
  setDefaultValuesForStep?: AdCreationStep['setDefaultValuesForStep'];
}

export type Schema = (ad: NewClassified) => FieldsByStep;

export const isOffer = ({ type }: NewClassified) => type === ClassifiedsTypes.OFFERS_TYPE;

/** A gift or a loan has no price. */
export const unlessFree = ({ type }: NewClassified, ...fields: Fields) =>
  type === ClassifiedsTypes.GIFTS_TYPE || type === ClassifiedsTypes.LENDINGS_TYPE ? [] : fields;

export const USUAL_VISIBILITY_FIELDS = [
  general.LocationField,
  general.PublicAndAllNetworkVisibilityField,
  general.AdvantageField,
];

const TITLES = {
  adDetails: 'classifiedDetails',
  adComplementaryMore: 'classifiedComplementaryMore',
  adComplementaryVisibility: 'classifiedComplementaryVisibility',
  adContactDetails: 'classifiedContactDetails',
} as const;

const createStep = (stepName: FieldStepName, fields: Fields, next?: AdCreationStep['next']): AdCreationStep => ({
  title: t(TITLES[stepName]),
  stepName,
  fields: fields.filter((field) => !!field),
  next,
});

/** The first step, which leads to the others. */
export function buildSteps(fieldsByStep: FieldsByStep): AdCreationStep {
  const {
    details = [],
    extras = [],
    more,
    visibility = USUAL_VISIBILITY_FIELDS,
    contact = [general.PhoneField],
  } = fieldsByStep;
  const contactStep =
    typeof contact === 'function'
      ? (values: AdValues) => createStep('adContactDetails', contact(values))
      : createStep('adContactDetails', contact);
  const visibilityStep = createStep('adComplementaryVisibility', visibility, contactStep);
  const fields = [general.AdPictureField, general.TitleField, ...details, general.DescriptionField, ...extras];

  return {
    ...createStep('adDetails', fields, more ? createStep('adComplementaryMore', more, visibilityStep) : visibilityStep),
    setDefaultValuesForStep: fieldsByStep.setDefaultValuesForStep,
  };
}
