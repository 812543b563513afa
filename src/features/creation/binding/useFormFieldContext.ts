import { createContext, use, useLayoutEffect } from 'react';
import type { RuleSet } from '@/forms/rules/RuleSet';
import { carryIntoSheets } from '@/ui/sheet/carryIntoSheets';

interface FormField {
  name: string;
  validator?: RuleSet;
  externalError?: string;
  setInputRules?(ruleSet: RuleSet): void;
}

export const FormFieldContext = carryIntoSheets(createContext<FormField | undefined>(undefined));

/** The field of `withFormField` around the caller: a sheet that edits it applies the same rules. */
export const useFormFieldContext = () => use(FormFieldContext);

/** For an input that alone knows its rules: the form judges its field by them. Keep their identity between renders. */
export function useInputRules(ruleSet: RuleSet) {
  const setInputRules = useFormFieldContext()?.setInputRules;
  useLayoutEffect(() => setInputRules?.(ruleSet), [setInputRules, ruleSet]);
}
