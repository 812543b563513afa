import { rules } from '@/forms/rules/rules';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { MinimumNightsModal } from '../../sheets/counterSheets';
import { SwitchBooleanModal } from '../../sheets/SwitchBooleanModal';
import { TextInputModal } from '../../sheets/TextInputModal';
import { withConfirmationModal, type ConfirmationProps } from '../../sheets/withConfirmationModal';
import { cardInput, type Toggle } from '../cardInput';
import { CardSamples, sample } from './CardSamples';

const TextWithTip = cardInput<string>({
  shows: ({ value }) => value,
  sheet: (props, ref) => (
    <TextInputModal
      {...props}
      ref={ref}
      isMultiline={false}
      returnKeyType="done"
      maxLength={110}
      placeholder="Titre de votre annonce"
      hint="C’est la première chose que lisent les membres"
      tip={{ title: 'Un conseil', description: 'Dites ce que c’est, et son état.', example: 'Vends four, peu servi' }}
    />
  ),
});

const LongText = cardInput<string>({
  shows: ({ value }) => value,
  card: () => ({ recommendationStatus: 'recommended', description: 'Une annonce détaillée reçoit plus de réponses.' }),
  sheet: (props, ref) => <TextInputModal {...props} ref={ref} placeholder={props.title} />,
});

const Nights = cardInput<number>({
  shows: ({ value }) => value,
  card: () => ({ recommendationStatus: 'new' }),
  sheet: (props, ref) => <MinimumNightsModal {...props} ref={ref} />,
});

const Confirmation = ({ isVisible, onSubmit }: ConfirmationProps) => (
  <NoticeSheet
    isVisible={isVisible}
    onClose={() => onSubmit(false)}
    title="Vraiment ?"
    buttons={[
      { text: 'Conserver', onPress: () => onSubmit(false) },
      { text: 'Désactiver', type: 'secondary', onPress: () => onSubmit(true) },
    ]}
  />
);

const AskingSwitch = withConfirmationModal(SwitchBooleanModal);
const BENEFITS = ['Plus de demandes de réservation', 'Des paiements sécurisés'].map((text) => ({ key: text, text }));

const SwitchThatAsks = cardInput<Toggle>({
  shows: ({ value }) => value && (value.isChecked ? 'Activé' : 'Désactivé'),
  card: () => ({ recommendationStatus: 'free' }),
  sheet: ({ value, onChange, ...props }, ref) => (
    <AskingSwitch
      {...props}
      ref={ref}
      label="Activer"
      description="Le désactiver demande une confirmation."
      tagTheme="FREE"
      tip={{ title: 'Les avantages', bulletItems: BENEFITS, isOpen: true, linkText: 'En savoir plus' }}
      value={!!value?.isChecked}
      onChange={(isChecked) => onChange({ isChecked })}
      shouldModalRender={(wasOn, isOn) => wasOn && !isOn}
      renderModalComponent={Confirmation}
    />
  ),
});

const SAMPLES = [
  sample('title', TextWithTip, { filled: 'Vends vélo de ville, très bon état', rules: rules.ClassifiedCreationTitle }),
  sample('description', LongText, {
    filled: 'Cadre en aluminium, sept vitesses, révisé au printemps.\nÀ venir chercher près du canal.',
    rules: rules.ClassifiedCreationDescription,
  }),
  sample('defaultMinimumNights', Nights, { filled: 3 }),
  sample('isSecureBookingActivated', SwitchThatAsks, { filled: { isChecked: true } }),
];

/** The tags, tips and settings of sheets that the generic cards leave unused. */
export default function AdSheetsGallery() {
  return <CardSamples title="Sheets of an ad" samples={SAMPLES} />;
}
