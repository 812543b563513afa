import { useState, type ReactNode } from 'react';
import { isDeepEqual } from '@/core/isDeepEqual';
import { applyRules } from '@/forms/rules/applyRules';
import type { RuleSet, Verdict } from '@/forms/rules/RuleSet';
import { AdCreationModal, type EditSheetProps } from '@/ui/sheet/AdCreationModal';
import { useFormFieldContext } from '../binding/useFormFieldContext';
import { useDraft } from './useDraft';

/** What the input inside a `CheckedSheet` is drawn from. */
interface CheckedEntry<Value> {
  value: Value;
  hasError: boolean;
  errorMessage?: string;
  change(value: Value): void;
  /** For a loss of focus. */
  check(): void;
  confirm(): void;
}

interface Props<Value> extends EditSheetProps {
  value: Value;
  /** In place of those of the field around the sheet. */
  rules?: RuleSet;
  /** What the rules judge, where that isn't the entry itself. */
  valueToCheck?(entry: Value): unknown;
  onConfirm(entry: Value): void;
  children(entry: CheckedEntry<Value>): ReactNode;
}

/** A sheet in which a value is typed. It hands on only what passes the rules of its field. */
export function CheckedSheet<Value>({
  title,
  icon,
  ref,
  value,
  rules,
  valueToCheck,
  onConfirm,
  children,
}: Props<Value>) {
  const field = useFormFieldContext();
  const ruleSet = rules ?? field?.validator;
  // A slip on the backdrop must not cost a long description: the entry waits for the next opening.
  const [{ entry, isEdited }, setDraft, markConfirmed] = useDraft({ entry: value, isEdited: false });

  return (
    <AdCreationModal ref={ref} title={title} icon={icon}>
      <Entry
        value={entry}
        verdict={!ruleSet || applyRules(ruleSet, valueToCheck ? valueToCheck(entry) : entry)}
        serverMessage={isEdited ? undefined : field?.externalError}
        change={(next) => setDraft({ entry: next, isEdited: isEdited || !isDeepEqual(next, value) })}
        onConfirm={() => {
          markConfirmed();
          onConfirm(entry);
        }}
      >
        {children}
      </Entry>
    </AdCreationModal>
  );
}

interface EntryProps<Value> extends Pick<CheckedEntry<Value>, 'value' | 'change'>, Pick<Props<Value>, 'children'> {
  verdict: Verdict;
  serverMessage?: string;
  onConfirm(): void;
}

/** Lives for one opening, so that no sheet opens on a reproach. After a refusal the message follows every key. */
function Entry<Value>({ value, change, verdict, serverMessage, onConfirm, children }: EntryProps<Value>) {
  const [wasRefused, setRefused] = useState(false);
  const isValid = verdict === true;
  const isRefused = wasRefused && !isValid;
  const check = () => setRefused(!isValid);

  return children({
    value,
    hasError: isRefused || !!serverMessage,
    errorMessage: (isRefused && verdict) || serverMessage || undefined,
    change,
    check,
    confirm: isValid ? onConfirm : check,
  });
}
