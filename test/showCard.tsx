import type { Action } from '@reduxjs/toolkit';
import { fireEvent, screen } from '@testing-library/react-native';
import { useState, type ComponentType } from 'react';
import { FormFieldContext } from '@/features/creation/binding/useFormFieldContext';
import type { RuleSet } from '@/forms/rules/RuleSet';
import { renderScreen } from './renderScreen';

/** Every value that the card hands on. */
export const heard = jest.fn();

/** The card's properties, with what its field would give it by context, and what the store holds. */
export type Given = Record<string, unknown> & { validator?: RuleSet; externalError?: string; actions?: Action[] };

/** The card of an ad's field, titled "Champ", which keeps the value that it hands on. */
export function show(Input: ComponentType<any>, { validator, externalError, actions, ...props }: Given = {}) {
  function Step() {
    const [value, setValue] = useState(props.value);
    const change = (next: unknown) => [heard(next), setValue(next)];
    return (
      <FormFieldContext value={{ name: 'field', validator, externalError }}>
        <Input title="Champ" isRequired {...props} value={value} onChange={change} />
      </FormFieldContext>
    );
  }
  return renderScreen('HELP', { given: actions, rows: { screens: { HELP: () => ({ default: Step }) } } });
}

export const card = () => screen.getByLabelText('Champ');
export const press = (name: string | RegExp, role = 'button') => fireEvent.press(screen.getByRole(role, { name }));
export const open = () => press(/Ajouter|Modifier/);
export const isOpen = () => !!screen.queryByTestId('sheet');
export const type = (text: string, into = '') => fireEvent.changeText(screen.getByDisplayValue(into), text);
export const error = () => screen.queryByRole('alert')?.props.children;
