/** A function, so that a rule set is made once and still speaks the language of the moment. */
type Message = () => string;

/** True when the value passes; otherwise the message to show, or false for an error without one. */
export type Verdict = boolean | string;

export interface RuleSet {
  /** The name of the field in its form. */
  name: string;
  required?: Message | false;
  minLength?: { value: number; message: Message };
  maxLength?: { value: number; message: Message };
  pattern?: { value: RegExp; message: Message };
  /** Each check knows the kind of value of its own field. */
  validate?: Record<string, (value: any) => Verdict>;
}

/** Declares a table of rule sets. */
export const createValidationRules = <const Table extends Record<string, RuleSet>>(table: Table) => table;
