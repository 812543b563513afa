import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { RuleSet } from '@/forms/rules/RuleSet';
import { TextInput, type TextInputProps } from '@/forms/text/TextInput';
import { textEntry } from '@/platform/input/textEntry';
import type { EditSheetProps } from '@/ui/sheet/AdCreationModal';
import { cardT } from '../cards/texts';
import { CheckedSheet } from './CheckedSheet';
import { SheetForm } from './SheetForm';
import { Tip } from './Tip';

interface Props extends EditSheetProps, Pick<TextInputProps, 'keyboardType' | 'maxLength' | 'returnKeyType'> {
  value?: string | null;
  onChange(text: string): void;
  /** The label above the entry. */
  placeholder?: string;
  isMultiline?: boolean;
  /** In place of the field's. */
  rules?: RuleSet;
  tip?: { title?: string; description?: string; example?: string };
  /** Under the entry, while no error is. */
  hint?: string;
  children?: ReactNode;
}

/** One text. The return key confirms it only when it reads "done". */
export function TextInputModal(props: Props) {
  const { title, icon, ref, value, onChange, rules, placeholder, tip, hint, children } = props;
  const { keyboardType, maxLength, isMultiline = true, returnKeyType = 'next' } = props;
  const confirmsOnReturn = returnKeyType === 'done';

  return (
    <CheckedSheet ref={ref} title={title} icon={icon} value={value ?? ''} rules={rules} onConfirm={onChange}>
      {(entry) => (
        <SheetForm text={cardT('validate')} onConfirm={entry.confirm}>
          {tip && <Tip title={tip.title} desc={tip.description} example={tip.example} />}
          <TextInput
            ref={isMultiline ? textEntry.putCaretAtEnd : undefined}
            autoFocus
            autoCapitalize="sentences"
            keepsMessageRoom
            label={placeholder}
            aria-label={placeholder ?? title}
            keyboardType={keyboardType}
            maxLength={maxLength}
            multiline={isMultiline}
            returnKeyType={returnKeyType}
            submitBehavior={isMultiline && !confirmsOnReturn ? 'newline' : 'submit'}
            value={entry.value}
            hasError={entry.hasError}
            errorText={entry.errorMessage}
            helpText={entry.hasError ? undefined : hint}
            onChangeText={(text) => entry.change(text.replace('  ', ' '))}
            onBlur={entry.check}
            onSubmitEditing={confirmsOnReturn ? entry.confirm : undefined}
            RNtextInputStyle={isMultiline && styles.lines}
          />
          {children}
        </SheetForm>
      )}
    </CheckedSheet>
  );
}

// A longer text scrolls in its field, which keeps the button above the keyboard.
const styles = StyleSheet.create({ lines: { minHeight: 96, maxHeight: 160 } });
