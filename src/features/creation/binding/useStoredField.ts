import { use, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { useSelector, useStore } from 'react-redux';
import { isDeepEqual } from '@/core/isDeepEqual';
import type { RootState } from '@/core/storeAccess';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { EXTERNAL_ERROR } from '@/forms/binding/EXTERNAL_ERROR';
import { useField } from '@/forms/binding/useField';
import { applyRules } from '@/forms/rules/applyRules';
import { rules } from '@/forms/rules/rules';
import type { RuleSet, Verdict } from '@/forms/rules/RuleSet';
import { useUpdate } from '@/ui/hooks/useUpdate';
import type { FieldOptions } from './FieldOptions';
import { CustomQVLContext } from './QvlForm';

const RULES_BY_KEY: Partial<Record<string, RuleSet>> = rules;

const entryOf = (record: object | null | undefined, name: string) => record && Reflect.get(record, name);

// Not its identity: a rule set that is built at every render would start its field again without end.
const serializeRules = (ruleSet?: RuleSet) =>
  JSON.stringify(ruleSet, (_key, part) => (part instanceof RegExp ? `${part}` : typeof part === 'function' || part));

/** A check can't be compared with another: it has changed when it judges the same value differently. */
function useVerdictChange(ruleSet: RuleSet | undefined, value: unknown, onChange: () => void) {
  const lastCheck = useRef<{ value: unknown; verdict: Verdict }>(undefined);
  useEffect(() => {
    const previousCheck = lastCheck.current;
    const verdict = !ruleSet || applyRules(ruleSet, value);
    lastCheck.current = { value, verdict };
    if (previousCheck && previousCheck.verdict !== verdict && isDeepEqual(previousCheck.value, value)) onChange();
  });
}

/** A field of the enclosing form that starts from the store and saves into it. */
export function useStoredField(name: string, options: FieldOptions) {
  const { saveState = {}, defaultValue, isDefaultValueShadow } = options;
  const form = useFormContext();
  const notifications = use(CustomQVLContext);
  const store = useStore<RootState>();
  const [inputRules, setInputRules] = useState<RuleSet>();
  const validator = options.validator?.() || inputRules || RULES_BY_KEY[name];
  // Rules may read the store by themselves: the field asks at every action, even when its screen isn't drawn again.
  useSelector(() => serializeRules(options.validator?.() || undefined));
  const storedIn = (state: RootState) => entryOf(saveState.stateSelector?.(state), name);
  const storedValue = useTypedSelector(storedIn, isDeepEqual);
  const externalError = useTypedSelector((state) => saveState.externalErrorSelector?.(state)?.[name]);
  const reading = useTypedSelector((state) => saveState.readingSelector?.(state));
  const dependency = useTypedSelector((state) => saveState.externalDependencySelector?.(state), isDeepEqual);

  const valueOrDefault = (value: typeof storedValue) => (value || !defaultValue ? value : defaultValue());
  const startingValue = valueOrDefault(storedValue);
  const field = useField({ form, name, rules: validator, defaultValue: startingValue }, { takesValueAway: true });

  function save(value: unknown) {
    notifications?.notifyValueChanged();
    saveState.onSaveState?.({ [name]: value });
  }

  // From the store as it is now: the input's own effects, which run before these, may have saved.
  const resetToStored = () =>
    form.resetField(name, { defaultValue: valueOrDefault(storedIn(store.getState())) ?? null });
  // A field that takes the place of another of its name is first drawn with that one's value.
  const dropInheritedValue = useEffectEvent(
    () => isDeepEqual(form.getValues(name) ?? undefined, field.value) || resetToStored(),
  );
  useEffect(() => void dropInheritedValue(), []);
  useUpdate(() => void (dependency && resetToStored()), [dependency]);
  // Only what the reading has changed: photos that were just picked have other names here than in the store.
  const formerStoredValue = useRef(storedValue);
  useUpdate(() => {
    const isNew = storedValue !== formerStoredValue.current && !isDeepEqual(storedValue ?? undefined, field.value);
    if (isNew) resetToStored();
  }, [reading]);
  useEffect(() => void (formerStoredValue.current = storedValue));
  useUpdate(resetToStored, [serializeRules(validator)]);
  useVerdictChange(validator, field.value, resetToStored);

  // After those, which would wipe an error that arrives with them.
  const showExternalError = useEffectEvent(() => form.setError(name, { type: EXTERNAL_ERROR, message: externalError }));
  useEffect(() => {
    if (externalError) showExternalError();
  }, [externalError, inputRules]);

  // The library works out validity from rules alone: it is told again, for as long as the server's message shows.
  const isRefused = !!externalError && form.getFieldState(name).error?.type === EXTERNAL_ERROR;
  const isErrorOverlooked = isRefused && form.formState.isValid;
  useLayoutEffect(() => {
    if (isErrorOverlooked) showExternalError();
  }, [isErrorOverlooked]);

  const reportInitialState = useEffectEvent(() => {
    const hasDefault = !!defaultValue && startingValue != null;
    if (!storedValue && hasDefault && !isDefaultValueShadow) save(startingValue);
    if (field.isRequired) notifications?.notifyValueRequired();
  });
  useEffect(() => reportInitialState(), []);

  return {
    context: useMemo(() => ({ validator, name, externalError, setInputRules }), [validator, name, externalError]),
    dependency,
    value: field.value,
    errorMessage: field.errorMessage,
    isRequired: field.isRequired,
    onChange(value: unknown) {
      if (saveState.mode === 'onChange') save(value);
      field.onChange(value);
    },
    onBlur() {
      if (saveState.mode === 'onBlur') save(form.getValues(name) ?? undefined);
      field.onBlur();
    },
  };
}
