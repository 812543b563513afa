/*
 * Shows a field built by `withFormField` that copies its state into an object outside the form. It
 * reads its form from `FormProvider`, while `QvlForm` is given the result of `useQvlForm`, whose
 * state tells the line below whether there is a value.
 */
import { FormProvider, useForm } from 'react-hook-form';
import { Text } from '@/theme/Text';
import { QvlForm } from '../binding/QvlForm';
import { useQvlForm } from '../binding/useQvlForm';
import { withFormField } from '../binding/withFormField';
import { rules } from '../rules/rules';
import { MaterialTextInput } from '../text/MaterialTextInput';

// Plays the slice that a feature would have.
const draft = { contact: '' };

const ContactField = withFormField({
  name: 'contact',
  component: MaterialTextInput,
  additionalProps: { placeholder: 'Numéro ou adresse' },
  options: {
    // A function, since the rules depend on what is stored: `ann@` is held to the e-mail rules,
    // `0639` to the phone's. It reads `draft`, not the form, so the choice follows the last saved
    // text.
    validator: () => (draft.contact.includes('@') ? rules.email : rules.TenantPersonPhone),
    saveState: { mode: 'onChange', stateSelector: () => draft, onSaveState: (saved) => Object.assign(draft, saved) },
  },
});

export function StoredForm() {
  const form = useForm({ mode: 'onChange' });
  const notifications = useQvlForm();
  return (
    <QvlForm {...notifications}>
      <FormProvider {...form}>
        <ContactField />
        <Text size="small">{notifications.state.hasValue ? 'Has a value' : 'Has no value'}</Text>
      </FormProvider>
    </QvlForm>
  );
}
