/*
 * Runs fields made by `withFormField` inside a real Redux store and a real form, and checks what
 * the input receives, what is saved and whether the form is valid. `bind` builds the store, the
 * field and its page, then returns handles that read the latest render. A test acts through
 * `enter` and `store`, which wait for effects and timers before it looks. Saves go back into the
 * same store, so a field that starts again finds what was last entered.
 */
import { configureStore, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react-native';
import { createRef, useImperativeHandle, type Ref } from 'react';
import { FormProvider, useForm, type UseFormReturn } from 'react-hook-form';
import { Provider, shallowEqual, useSelector } from 'react-redux';
import { rules } from '@/forms/rules/rules';
import { createFieldVariant } from './createFieldVariant';
import type { FieldOptions } from './FieldOptions';
import { QvlForm } from './QvlForm';
import { useFormFieldContext } from './useFormFieldContext';
import { useQvlForm, type FormNotifications } from './useQvlForm';
import { withFormField, type BoundInputProps } from './withFormField';

// `useQvlForm` sets its state from a `setTimeout`, so `hasValue` and `hasRequiredValue` change
// only once `settle` has run the timers.
jest.useFakeTimers();

type Draft = {
  values?: Record<string, unknown>;
  violations?: Record<string, string>;
  /**
   * Serves as the field's dependency in `bind`, and one test also picks its rules by it.
   */
  kind?: string;
  /**
   * The key of the field on the page: null takes the field away, and another text mounts a new one
   * in its place.
   */
  place?: string | null;
  most?: number;
};
type CardProps = BoundInputProps<unknown> & { title?: string; unit?: string; ref?: Ref<Shown> };
type Shown = CardProps & { context: ReturnType<typeof useFormFieldContext> };

const draft = createSlice({
  name: 'draft',
  initialState: {} as Draft,
  reducers: { set: (state, { payload }: PayloadAction<Draft>) => ({ ...state, ...payload }) },
});

/**
 * Draws nothing and publishes its props through the ref. The handle has no dependency list, so it
 * is renewed at each render.
 */
function Card(props: CardProps) {
  const context = useFormFieldContext();
  useImperativeHandle(props.ref, () => ({ ...props, context }));
  return null;
}

/**
 * The first `act` flushes the step's renders and effects, the second fires the timers that they
 * left. Timers set meanwhile wait for the next call.
 */
const settle = async (step?: () => unknown) => {
  await act(async () => void step?.());
  await act(() => jest.runOnlyPendingTimersAsync());
};

/**
 * `optionsOf` receives `getState`, so that a validator can read the store by itself instead of
 * through a selector.
 */
async function bind(name: string, start: Draft, optionsOf: (now: () => Draft) => FieldOptions = () => ({})) {
  const store = configureStore({ reducer: draft.reducer, preloadedState: start });
  // Taken apart so that a test replaces single entries of `saveState`: `{ mode: 'onBlur' }` keeps
  // the selectors and the logging save below.
  const { saveState, ...options } = optionsOf(store.getState);
  const saved: unknown[] = [];
  const Bound = withFormField({
    name,
    component: Card,
    additionalProps: { title: 'fixed', unit: 'km' },
    options: {
      ...options,
      saveState: {
        mode: 'onChange',
        stateSelector: (state: Draft | object) => (state as Draft).values,
        externalErrorSelector: (state: Draft | object) => (state as Draft).violations,
        externalDependencySelector: (state: Draft | object) => (state as Draft).kind,
        onSaveState(values) {
          saved.push(values);
          // `set` merges only the top level, so `values` then holds this field's entry alone.
          store.dispatch(draft.actions.set({ values }));
        },
        ...saveState,
      },
    },
  });
  // Both kinds of call land in one list, which lets the tests check their order as well.
  const Variant = createFieldVariant(Bound, { title: 'preset', onValueChanged: () => saved.push('changed') });
  const card = createRef<Shown>();
  const page = createRef<FormNotifications['state'] & { form: UseFormReturn; isValid: boolean }>();

  function Page() {
    const form = useForm({ mode: 'onChange' });
    const notifications = useQvlForm();
    const { isValid } = form.formState;
    // `most` is selected only to draw the page again. A rule's function serializes to `true`
    // whatever limit it reads, so the field's own selector would not notice the change.
    const { place } = useSelector(({ place, most }: Draft) => ({ place, most }), shallowEqual);
    useImperativeHandle(page, () => ({ ...notifications.state, form, isValid }));
    return (
      <QvlForm {...notifications}>
        <FormProvider {...form}>{place !== null && <Variant key={place} ref={card} />}</FormProvider>
      </QvlForm>
    );
  }
  render(
    <Provider store={store}>
      <Page />
    </Provider>,
  );
  await settle();
  return {
    saved,
    Variant,
    // Call it anew after each step: an object kept from before still has the old props and
    // callbacks.
    card: () => card.current!,
    page: () => page.current!,
    enter: (value: unknown) => settle(() => card.current!.onChange(value)),
    store: (changes: Draft) => settle(() => store.dispatch(draft.actions.set(changes))),
  };
}

test('a field named like a rule set starts from the store, is checked by it, and saves each change', async () => {
  const { card, page, enter, saved, Variant } = await bind('email', { values: { email: 'a@b.fr' } });
  expect(card()).toMatchObject({ name: 'email', value: 'a@b.fr', isRequired: true, title: 'preset', unit: 'km' });
  // A stored value that is merely shown isn't reported, so `hasValue` waits for the first save,
  // while the need for a value is reported on mounting.
  expect(page()).toMatchObject({ hasValue: false, hasRequiredValue: true, isValid: true });
  expect(Variant.displayName).toBe('emailControlledFieldVariant');

  await enter('a@b');
  expect(saved).toEqual(['changed', { email: 'a@b' }]);
  expect(card()).toMatchObject({ value: 'a@b', errorMessage: 'Email invalide' });
  expect(page()).toMatchObject({ hasValue: true, isValid: false });

  await enter(undefined);
  expect(card()).toMatchObject({ value: undefined, errorMessage: 'Ce champ est obligatoire' });
});

// A stored 0 is falsy, so the default 2 takes its place and is saved, whereas 3 stays. A shadow
// default shows without a save, and a default that gives nothing saves nothing.
test.each([
  { usual: 2, stored: 3, isDefaultValueShadow: false, value: 3, saves: [] },
  { usual: 2, stored: 0, isDefaultValueShadow: false, value: 2, saves: [{ rooms: 2 }] },
  { usual: 2, stored: undefined, isDefaultValueShadow: true, value: 2, saves: [] },
  { usual: undefined, stored: undefined, isDefaultValueShadow: false, value: undefined, saves: [] },
])('a default of $usual over $stored, shadow: $isDefaultValueShadow', async (row) => {
  const options = { defaultValue: () => row.usual, isDefaultValueShadow: row.isDefaultValueShadow };
  const { card, page, saved } = await bind('rooms', { values: { rooms: row.stored } }, () => options);
  expect([card().value, saved]).toEqual([row.value, row.saves]);
  // `hasValue` follows the saves, since the field reports a value only when it saves one.
  expect(page()).toMatchObject({ hasValue: row.saves.length > 0, hasRequiredValue: false });
});

test('a field that saves on leaving saves nothing before', async () => {
  const { card, enter, saved } = await bind('note', {}, () => ({ saveState: { mode: 'onBlur' } }));
  await enter('Bonjour');
  // `onValueChanged` is called at each entry, whatever the mode.
  expect(saved).toEqual(['changed']);
  await settle(card().onBlur);
  expect(saved).toEqual(['changed', { note: 'Bonjour' }]);
});

test("the server's message shows at once, even beside a dependency, and holds the form until a change", async () => {
  const start = { values: { note: 'Merci' }, violations: { note: 'Trop court' }, kind: 'sale' };
  const { card, page, enter } = await bind('note', start);
  expect(card()).toMatchObject({ errorMessage: 'Trop court', context: { name: 'note', externalError: 'Trop court' } });
  expect(page().form.getFieldState('note').error?.type).toBe('ExternalError');
  expect(page().isValid).toBe(false);
  // The violation stays in the store. The entry clears the form's error, and without that error
  // the field no longer sets it again.
  await enter('Merci beaucoup');
  expect([card().errorMessage, page().isValid]).toEqual([undefined, true]);
});

test('new rules take effect on what was entered, even when they are built at every render', async () => {
  const { card, page, enter, store } = await bind('title', {}, (now) => ({
    validator: () => now().kind === 'sale' && { ...rules.ClassifiedCreationTitle },
  }));
  await enter('Vélo');
  expect(page().isValid).toBe(true);
  // The reset reads the store, where "Vélo" was saved on entry. Its 4 characters fall short of the
  // 10 required, so the value stays and the form turns invalid.
  await store({ kind: 'sale' });
  expect([card().value, page().form.getValues('title'), page().isValid]).toEqual(['Vélo', 'Vélo', false]);
  await enter('Vélos');
  expect(card().errorMessage).toBe('Le titre doit contenir 10 caractères minimum');
  // An undefined dependency triggers no reset, so here the changed rules alone make the field
  // start again.
  await store({ kind: undefined });
  expect([card().value, card().errorMessage, page().isValid]).toEqual(['Vélos', undefined, true]);
});

test('a new dependency starts the field again from the store, also where that holds nothing now', async () => {
  const { card, store } = await bind('contract', { values: { contract: 'furnished' }, kind: 'flat' });
  // With nothing stored, the field resets to null: an undefined default would count as none given,
  // and "furnished" would come back.
  await store({ values: {}, kind: 'garage' });
  expect(card()).toMatchObject({ value: undefined, dependency: 'garage' });
});

test('a field that leaves takes its error and its value along', async () => {
  const { card, page, enter, store } = await bind('email', { values: { email: 'a@b.fr' } });
  await enter('a@b');
  // Both change in one dispatch, so the field leaves as its stored value goes.
  await store({ place: null, values: {} });
  expect([page().isValid, page().form.getValues()]).toEqual([true, {}]);

  await store({ place: 'back' });
  // The required email is empty, so the form is invalid, yet the new field shows no message before
  // an entry.
  expect([card().value, card().errorMessage, page().isValid]).toEqual([undefined, undefined, false]);
});

test.each([
  ['c@d.fr', true],
  [undefined, false],
])('a field that replaces another of its name starts from the stored %s', async (email, isValid) => {
  const { card, page, store } = await bind('email', { values: { email: 'a@b.fr' } });
  await store({ place: 'other', values: { email } });
  // The form may hold null where the store has nothing, and the two count as equal here.
  expect([card().value, page().form.getValues('email') ?? undefined, page().isValid]).toEqual([email, email, isValid]);
});

// Both versions serialize alike, so only the verdict on an unchanged value can tell them apart: 6
// fails against 4, passes against 8 and fails again against 2.
test('rules that differ only in a value that they hold are new rules', async () => {
  const { card, page, enter, store } = await bind('guests', { most: 4 }, (now) => ({
    validator() {
      const { most = 0 } = now();
      return { name: 'guests', validate: { fits: (guests = 0) => guests <= most || 'Trop' } };
    },
  }));
  await enter(6);
  await store({ most: 8 });
  expect([card().value, card().errorMessage, page().isValid]).toEqual([6, undefined, true]);
  await store({ most: 2 });
  expect(page().isValid).toBe(false);
});
