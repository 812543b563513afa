import type { RuleSet, Verdict } from './RuleSet';

/** The verdict of the first rule that fails, or true: what a form library expects of a field's `validate`. */
export function applyRules(ruleSet: RuleSet, value: unknown): Verdict {
  const { name, required, minLength, maxLength, pattern, validate } = ruleSet;
  if (required && (value == null || value === '' || value === false)) return required();

  if (typeof value === 'string' && value) {
    if (minLength && value.length < minLength.value) return minLength.message();
    if (maxLength && value.length > maxLength.value) return maxLength.message();
    if (pattern && !pattern.value.test(value)) return pattern.message();
  }

  // Checks also see an empty value: each decides what that means.
  for (const check of Object.values(validate ?? {})) {
    const verdict = check(value);
    if (verdict !== true) return verdict;
  }

  // Nobody is called "   ", nor sells it. A password may be anything.
  const isBlank = typeof value === 'string' && !value.trim();
  return required && isBlank && name !== 'password' ? required() : true;
}
