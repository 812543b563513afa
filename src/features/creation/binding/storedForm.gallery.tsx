/*
 * Mounts one field whose rule set depends on its own stored text, and shows below it whether it
 * has reported a value. The module's `draft` object stands where a store would: the field's
 * selector reads it and each save writes into it.
 */
import { FormProvider, useForm } from 'react-hook-form';
import { rules } from '@/forms/rules/rules';
import { MaterialTextInput } from '@/forms/text/MaterialTextInput';
import { Text } from '@/theme/Text';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { Specimen } from '@/ui/gallery/Specimen';
import { QvlForm } from './QvlForm';
import { useQvlForm } from './useQvlForm';
import { withFormField } from './withFormField';

// Plays the slice that a feature would have.
const draft = { contact: '' };

const ContactField = withFormField({
  name: 'contact',
  component: MaterialTextInput,
  additionalProps: { placeholder: 'Numéro ou adresse' },
  options: {
    // Typing saves into `draft` before the form takes the value, so the next render picks the
    // rules by the new text: "a" gets the phone rules, "a@" the email ones.
    validator: () => (draft.contact.includes('@') ? rules.email : rules.TenantPersonPhone),
    saveState: { mode: 'onChange', stateSelector: () => draft, onSaveState: (saved) => Object.assign(draft, saved) },
  },
});

export default function StoredFormGallery() {
  const form = useForm({ mode: 'onChange' });
  const notifications = useQvlForm();
  return (
    <GalleryPage title="Fields tied to the store">
      <Specimen name="A rule that changes">
        <QvlForm {...notifications}>
          <FormProvider {...form}>
            <ContactField />
            <Text size="small">{notifications.state.hasValue ? 'Has a value' : 'Has no value'}</Text>
          </FormProvider>
        </QvlForm>
      </Specimen>
    </GalleryPage>
  );
}
