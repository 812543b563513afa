/*
 * Defines the three uses of a residence, their converters and labelled options.
 */
import { oneOf, optionsOf } from '@/core/wireEnum';
import { residenceTypeText } from './texts';

export const ResidenceType = { PRIMARY: 'primary', SECONDARY: 'secondary', OTHER: 'other' } as const;
export type ResidenceType = (typeof ResidenceType)[keyof typeof ResidenceType];

export const normalizeResidenceType = oneOf(ResidenceType);
/**
 * 'unknown' is the fallback here and isn't a member of `ResidenceType`, so
 * `normalizeResidenceType` doesn't accept it back.
 */
export const toResidenceTypeResponse = oneOf(ResidenceType, 'unknown' as const);

export const getResidenceTypeTranslation = (value: ResidenceType) => residenceTypeText(value);
export const ResidenceTypeOptions = optionsOf(ResidenceType, residenceTypeText);
