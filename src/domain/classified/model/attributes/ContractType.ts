import { byValue, oneOf, optionsOf } from '@/core/wireEnum';
import { contractTypeText } from './texts';

export const ContractType = {
  PERMANENT_CONTRACT: 'permanent_contract',
  FIXED_TERM_CONTRACT: 'fixed_term_contract',
  INTERNSHIP: 'internship',
  APPRENTICESHIP_WORK_STUDY: 'apprenticeship_work_study',
  CIVIC_SERVICE: 'civic_service',
  FREELANCE: 'freelance',
  TEMPORARY: 'temporary',
  INTERNATIONAL_VOLUNTEERING: 'international_volunteering',
  STUDENT_JOB: 'student_job',
  SEASONAL: 'seasonal',
} as const;
export type ContractType = (typeof ContractType)[keyof typeof ContractType];

export const normalizeContractType = oneOf(ContractType);
export const toContractTypeResponse = normalizeContractType;

export const getContractTypeTranslation = (value: ContractType) => contractTypeText(value);
export const ContractTypeOptionsList = optionsOf(ContractType, contractTypeText);
/** @public */
export const ContractTypeOptionsDict = byValue(ContractTypeOptionsList);
