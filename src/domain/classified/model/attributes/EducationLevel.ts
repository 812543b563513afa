/*
 * Defines the wire values of an ad's education level, with the converter that
 * `normalizeAttributes` applies and the labelled options.
 */
import { byValue, oneOf, optionsOf } from '@/core/wireEnum';
import { educationLevelText } from './texts';

export const EducationLevel = {
  NO_DIPLOMA: 'no_diploma',
  BEP_CAP: 'bep_cap',
  BAC: 'bac',
  BAC_PLUS_TWO: 'bac_plus_two',
  BAC_PLUS_THREE: 'bac_plus_three',
  BAC_PLUS_FIVE: 'bac_plus_five',
  DOCTORATE: 'doctorate',
} as const;
export type EducationLevel = (typeof EducationLevel)[keyof typeof EducationLevel];

export const normalizeEducationLevel = oneOf(EducationLevel);
/**
 * The same function under a second name: unlike `toPropertyTypeResponse`, it has no 'unknown' to
 * fall back on.
 */
export const toEducationLevelResponse = normalizeEducationLevel;

export const getEducationLevelTranslation = (value: EducationLevel) => educationLevelText(value);
export const EducationLevelOptionsList = optionsOf(EducationLevel, educationLevelText);
/** @public */
export const EducationLevelOptionsDict = byValue(EducationLevelOptionsList);
