import type { RootState } from '@/core/storeAccess';
import type { RuleSet } from '@/forms/rules/RuleSet';

export interface FieldOptions<Name extends string = string, Value = unknown> {
  /** Asked at every render. When it gives nothing, the rule set whose key is the field's name applies. */
  validator?(): RuleSet | false | null | undefined;
  saveState?: {
    mode?: 'onChange' | 'onBlur';
    /** This and the next give a record, which holds the field's entry under its name. */
    stateSelector?(state: RootState): object | null | undefined;
    externalErrorSelector?(state: RootState): Partial<Record<string, string>> | null | undefined;
    /** What the rules depend on. When it changes, the field starts again from its stored value. */
    externalDependencySelector?(state: RootState): unknown;
    /** When it changes, the record was read anew, and a field whose stored value has changed starts again from it. */
    readingSelector?(state: RootState): unknown;
    onSaveState?(saved: Record<Name, Value>): void;
  };
  /** Stands in for a stored value that is falsy, and is saved when the field first shows. */
  defaultValue?(): Value | undefined;
  /** The default is shown, but not saved. */
  isDefaultValueShadow?: boolean;
}
