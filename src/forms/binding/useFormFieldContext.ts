import { createContext, use } from 'react';
import { carryIntoSheets } from '@/ui/sheet/carryIntoSheets';
import type { RuleSet } from '../rules/RuleSet';

interface FormField {
  name: string;
  validator?: RuleSet;
  externalError?: string;
}

export const FormFieldContext = carryIntoSheets(createContext<FormField | undefined>(undefined));

/** The field of `withFormField` around the caller: a sheet that edits it applies the same rules. */
export const useFormFieldContext = () => use(FormFieldContext);
