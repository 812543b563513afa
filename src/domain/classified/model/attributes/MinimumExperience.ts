/*
 * Defines the ranges of experience that a job ad may ask for, with their converter and labelled
 * options. They are plain strings, so nothing here compares two of them.
 */
import { byValue, oneOf, optionsOf } from '@/core/wireEnum';
import { minimumExperienceText } from './texts';

export const MinimumExperience = {
  NO_EXPERIENCE_REQUIRED: 'no_experience_required',
  LESS_THAN_ONE_YEAR: 'less_than_one_year',
  ONE_TO_TWO_YEARS: 'one_to_two_years',
  THREE_TO_FIVE_YEARS: 'three_to_five_years',
  SIX_TO_TEN_YEARS: 'six_to_ten_years',
  MORE_THAN_TEN_YEARS: 'more_than_ten_years',
} as const;
export type MinimumExperience = (typeof MinimumExperience)[keyof typeof MinimumExperience];

export const normalizeMinimumExperience = oneOf(MinimumExperience);
/**
 * Reading and writing share one converter, so a value outside the list isn't replaced by 'unknown'
 * as it is for residence types.
 */
export const toMinimumExperienceResponse = normalizeMinimumExperience;

export const getMinimumExperienceTranslation = (value: MinimumExperience) => minimumExperienceText(value);
export const MinimumExperienceOptionsList = optionsOf(MinimumExperience, minimumExperienceText);
/** @public */
export const MinimumExperienceOptionsDict = byValue(MinimumExperienceOptionsList);
