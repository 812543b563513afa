import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useImperativeHandle } from 'react';
import { useForm, type UseFormReturn } from 'react-hook-form';
import type { Violation } from '@/core/ApiResponse';
import { Text } from '@/theme/Text';
import { rules } from '../rules/rules';
import { Field } from './Field';
import { TextField } from './TextField';
import { useServerViolations } from './useServerViolations';

type Values = { ratingText: string; email: string; nights?: number };

const handle = createRef<UseFormReturn<Values>>();
const sent = jest.fn();
beforeEach(() => sent.mockClear());

function Review({ violations }: { violations?: Violation[] }) {
  const form = useForm<Values>({ defaultValues: { ratingText: 'Très bon travail', email: 'a@b.fr', nights: 2 } });
  useImperativeHandle(handle, () => form);
  useServerViolations(form, violations, { comment: 'ratingText' });
  return (
    <>
      <TextField form={form} name="ratingText" rules={rules.ratingText} label="Avis" />
      <TextField form={form} name="email" rules={rules.email} label="E-mail" onChangeText={() => form.clearErrors()} />
      <Field form={form} name="nights">
        {({ value, onChange }) => <Text onPress={() => onChange(undefined)}>{`Nuits : ${value ?? 'libre'}`}</Text>}
      </Field>
    </>
  );
}

const told = () => ['Avis', 'E-mail'].map((label) => screen.getByLabelText(label).props.accessibilityHint);
const submit = () => act(() => handle.current!.handleSubmit((values) => sent(values))());

test('violations go under their fields, but not those found on opening, and none blocks the next attempt', async () => {
  render(<Review violations={[{ propertyPath: 'comment', message: 'Ancien refus' }]} />);
  expect(told()).toEqual(['obligatoire', 'obligatoire']);

  const violations = [
    { propertyPath: 'comment', message: 'Propos interdits' },
    { propertyPath: 'email', title: 'Déjà pris' },
    { propertyPath: 'author', message: 'Inconnu' },
  ];
  screen.rerender(<Review violations={violations} />);
  expect(told()).toEqual(['obligatoire, Propos interdits', 'obligatoire, Déjà pris']);
  await submit();
  expect(sent).toHaveBeenCalledTimes(1);
});

test("a field's own handler runs beside the form's", async () => {
  render(<Review />);
  fireEvent.changeText(screen.getByLabelText('Avis'), 'Bien');
  await submit();
  expect(screen.getByText('Votre avis doit contenir 10 caractères minimum.')).toBeOnTheScreen();
  await act(async () => fireEvent.changeText(screen.getByLabelText('E-mail'), 'c@d.fr'));
  expect(told()).toEqual(['obligatoire', 'obligatoire']);
  expect([sent.mock.calls, handle.current!.getValues('email')]).toEqual([[], 'c@d.fr']);
});

test('an emptied field does not show its first value again', async () => {
  render(<Review />);
  await act(async () => fireEvent.press(screen.getByText('Nuits : 2')));
  expect(screen.getByText('Nuits : libre')).toBeOnTheScreen();
});

test('a field that leaves no longer holds the form, and leaves what was typed', async () => {
  function Contact({ asksEmail }: { asksEmail: boolean }) {
    const form = useForm({ mode: 'onChange', defaultValues: { email: '' } });
    return (
      <>
        {asksEmail && <TextField form={form} name="email" rules={rules.email} label="E-mail" />}
        <Text>{form.formState.isValid ? 'valid' : 'invalid'}</Text>
      </>
    );
  }
  render(<Contact asksEmail />);
  await act(async () => fireEvent.changeText(screen.getByLabelText('E-mail'), 'a@b'));
  await act(async () => screen.rerender(<Contact asksEmail={false} />));
  expect(screen.getByText('valid')).toBeOnTheScreen();

  await act(async () => screen.rerender(<Contact asksEmail />));
  expect([screen.getByLabelText('E-mail').props.value, !!screen.queryByText('invalid')]).toEqual(['a@b', true]);
});
