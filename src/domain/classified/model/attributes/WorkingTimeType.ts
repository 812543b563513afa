/*
 * Defines full-time and part-time work as wire values, with the converter and labelled options
 * built from the same object.
 */
import { byValue, oneOf, optionsOf } from '@/core/wireEnum';
import { workingTimeTypeText } from './texts';

export const WorkingTimeType = { FULL_TIME: 'full_time', PART_TIME: 'part_time' } as const;
export type WorkingTimeType = (typeof WorkingTimeType)[keyof typeof WorkingTimeType];

export const normalizeWorkingTimeType = oneOf(WorkingTimeType);
/**
 * One converter serves both names, so a change to how values are read also changes how they are
 * written.
 */
export const toWorkingTimeTypeResponse = normalizeWorkingTimeType;

export const getWorkingTimeTypeTranslation = (value: WorkingTimeType) => workingTimeTypeText(value);
export const WorkingTimeTypeOptionsList = optionsOf(WorkingTimeType, workingTimeTypeText);
/** @public */
export const WorkingTimeTypeOptionsDict = byValue(WorkingTimeTypeOptionsList);
