import { useEffect, useState, type ComponentType } from 'react';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ClassifiedIcons } from '@/domain/classified/model/fields/ClassifiedIcons';
import { getClassifiedTranslation } from '@/domain/classified/model/fields/texts';
import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { SelectButtonRadioGroup } from '@/forms/choice/SelectButtonGroups';
import type { RuleSet } from '@/forms/rules/RuleSet';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { withFormField } from '../../binding/withFormField';

const creation = ClassifiedCreationSlice.actions;

const STATES = ['Empty', 'Filled', 'In error'] as const;
type State = (typeof STATES)[number];

interface Settings<Props> {
  /** What the card holds when it is shown filled or in error. */
  filled: Props extends { value?: infer Value } ? Value : never;
  rules?: RuleSet;
  /** The field whose value is this one's `dependency`. */
  dependsOn?: string;
  props?(): Partial<Props>;
}

/** A card bound as a step binds it, with its field's title and icon. The store's part is played by `filled`. */
export function sample<Props>(
  name: keyof typeof ClassifiedIcons,
  input: ComponentType<Props>,
  settings: Settings<Props>,
) {
  const bindCardIn = (state: State) =>
    withFormField({
      name,
      component: input as ComponentType<object>,
      additionalProps: () => ({
        title: getClassifiedTranslation.exists(name) ? getClassifiedTranslation(name) : undefined,
        icon: ClassifiedIcons[name],
        ...settings.props?.(),
      }),
      options: {
        validator: () => settings.rules,
        saveState: {
          stateSelector: () => (state === 'Empty' ? {} : { [name]: settings.filled }),
          externalErrorSelector: () => (state === 'In error' ? { [name]: 'Cette valeur n’est pas valide.' } : {}),
        },
      },
    }) as ComponentType<{ dependency?: unknown }>;
  const fields = { Empty: bindCardIn('Empty'), Filled: bindCardIn('Filled'), 'In error': bindCardIn('In error') };
  return { name, filled: settings.filled as unknown, dependsOn: settings.dependsOn, fields };
}

type Samples = readonly ReturnType<typeof sample>[];

/** A page of cards, all in the state that is chosen above them. */
export function CardSamples({ title, samples }: { title: string; samples: Samples }) {
  const [state, setState] = useState<State>('Empty');
  const options = STATES.map((value) => ({ label: value, value }));
  return (
    <GalleryPage title={title}>
      <SelectButtonRadioGroup options={options} value={state} onSetValue={setState} />
      <Step key={state} state={state} samples={samples} />
    </GalleryPage>
  );
}

function Step({ state, samples }: { state: State; samples: Samples }) {
  const filledValues = state === 'Empty' ? [] : samples.map(({ name, filled }) => [name, filled]);
  const form = useForm({ mode: 'onChange', defaultValues: Object.fromEntries(filledValues) });
  const values = useWatch({ control: form.control });
  // Some cards read these two in the store.
  const { propertyType, price } = values;
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(creation.getClassifiedSuccess({ classified: { propertyType, price } }));
    return () => void dispatch(creation.reset());
  }, [propertyType, price, dispatch]);
  return (
    <FormProvider {...form}>
      <View>
        {samples.map(({ name, dependsOn, fields: { [state]: Field } }) => (
          <Field key={name} {...(dependsOn && { dependency: values[dependsOn] })} />
        ))}
      </View>
    </FormProvider>
  );
}
