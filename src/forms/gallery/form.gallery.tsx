/*
 * Lays out the form inputs by group on one gallery page. The first three specimens are working
 * forms with their own state. The others are fixed examples: their values are written in place and
 * no state stands behind them, so they show how a look is drawn rather than how typing behaves.
 */
import { IconCross, IconSearch } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { METRICS } from '@/theme/tokens';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { Specimen } from '@/ui/gallery/Specimen';
import { Column } from '@/ui/layout/Column';
import { PillButton } from '../choice/PillButton';
import { RadioButton } from '../choice/RadioButton';
import { ToggleSwitch } from '../choice/ToggleSwitch';
import { DateInput } from '../date/DateInput';
import { MaterialDateInput } from '../date/MaterialDateInput';
import { MaterialPhoneInput } from '../phone/MaterialPhoneInput';
import { PhoneInput } from '../phone/PhoneInput';
import { FilterableSelect } from '../select/FilterableSelect';
import { MaterialTextInput } from '../text/MaterialTextInput';
import { TextInput } from '../text/TextInput';
import { MaterialForm } from './MaterialForm';
import { PlainForm } from './PlainForm';
import { SheetForm } from './SheetForm';

/**
 * For inputs given a handler that has nothing to change: a switch with a fixed `value` keeps it
 * when pressed.
 */
const ignore = () => {};
/**
 * Spread into inputs that must look wrong. Some of them are disabled or have a help text as well,
 * which shows what is drawn when the states meet.
 */
const WRONG = { hasError: true, errorText: 'Ce champ est obligatoire' };
/**
 * The number has no national zero, since the code stands apart from it. The same record serves the
 * active and the disabled phone input.
 */
const PHONE = { countryCode: '+33', number: '639981234' };
/**
 * Shared by the active and the disabled select, so that the two differ only by `isDisabled` and
 * their labels.
 */
const TRADES = { data: ['Architecte', 'Notaire'], renderRow: ({ item }: { item: string }) => <Text>{item}</Text> };

/**
 * The dates show that the boxes draw what they are given without judging it: 31 February 1990
 * appears as it stands, and its error comes from the props. In the date without a day, the month
 * `00` is a filled box, since only the empty string counts as empty, and the missing year shows
 * its placeholder. Neither date has an `onChange`, which `useDateBoxes` allows, so typing leaves
 * them unchanged. The pills cover one with a delete action, one with neither prop and one that is
 * not active.
 */
export default function FormGallery() {
  return (
    <GalleryPage title="Form">
      <Specimen name="Checked while typing">
        <PlainForm />
      </Specimen>
      <Specimen name="Checked on leaving">
        <MaterialForm />
      </Specimen>
      <Specimen name="In a sheet">
        <SheetForm />
      </Specimen>
      <Specimen name="Plain states">
        <Column gap={METRICS.SPACING_16}>
          <TextInput label="Titre" value="Vélo de ville" maxLength={50} helpText="Court et précis" />
          <TextInput label="En erreur" placeholder="Ville" {...WRONG} helpText="Celle de votre domicile" />
          <TextInput label="Mis en avant" value="camille" isHighlighted highlightText="Ce lien est disponible" />
          <TextInput
            label="Inactif"
            value="1200"
            isDisabled
            {...WRONG}
            renderLeftComponent={({ color }) => <IconSearch size={16} color={color} />}
            renderRightComponent={({ color }) => <Text style={{ color }}>€</Text>}
          />
          <FilterableSelect label="Métier" value="Notaire" {...TRADES} />
          <FilterableSelect label="Métier inactif" value="Notaire" isDisabled {...TRADES} />
          <DateInput inputDisplayedList={['MONTH', 'YEAR']} value={{ month: '00' }} hasError errorMessage="Date ?" />
          <PhoneInput label="Fixe" value={PHONE} {...WRONG} helpText="Jamais affiché" />
          <PhoneInput label="Fixe inactif" value={PHONE} isDisabled {...WRONG} />
        </Column>
      </Specimen>
      <Specimen name="Material states">
        <Column gap={METRICS.SPACING_16}>
          <MaterialTextInput placeholder="Lien" value="camille" actionText="Copier" maxLength={20} />
          <MaterialTextInput
            placeholder="Ville"
            value="Lyon"
            actionText="Effacer"
            actionIcon={<IconCross size={12} />}
          />
          <MaterialTextInput placeholder="Code postal" errorMessage="Votre code postal est incorrect" />
          <MaterialTextInput
            placeholder="À propos de moi"
            value="Nous habitons Lyon depuis dix ans, et passons nos étés en Bretagne avec nos trois enfants."
            textInputProps={{ multiline: true }}
          />
          <MaterialDateInput value={{ day: '31', month: '02', year: '1990' }} hasError errorMessage="Date ?" />
          <MaterialPhoneInput placeholder="Fax" errorMessage="Veuillez entrer un numéro de téléphone valide" />
        </Column>
      </Specimen>
      <Specimen name="Choices">
        <RadioButton text="Choisi, en gras" fontWeight={600} isSelected />
        <RadioButton text="Je ne souhaite plus recevoir de demandes pour ce logement cette année" size="small" />
        <ToggleSwitch label="À droite" labelPosition="right" value onToggle={ignore} />
        <ToggleSwitch label="Verrouillé" sideLabel="réservé aux pros" disabled value onToggle={ignore} />
        <ToggleSwitch aria-label="Seul" onToggle={ignore} />
      </Specimen>
      <Specimen name="Pills" isRow>
        <PillButton text="Plombier" deleteAction={ignore} />
        <PillButton text="Peintre" />
        <PillButton text="Maçon" isActive={false} />
      </Specimen>
    </GalleryPage>
  );
}
