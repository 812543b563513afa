import { useState } from 'react';
import { GalleryPage } from '../gallery/GalleryPage';
import { Specimen } from '../gallery/Specimen';
import { IconSearch } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';
import { Checkbox } from './Checkbox';
import { Chips } from './Chips';
import { ControlledToggleSwitch } from './ControlledToggleSwitch';
import { UncontrolledToggleSwitch } from './UncontrolledToggleSwitch';

const ignore = () => {};

export default function TogglesGallery() {
  const [isOn, setOn] = useState(false);
  const [isAccepted, setAccepted] = useState(false);
  const [chosen, choose] = useState('Maison');
  const [towns, setTowns] = useState(['Lyon', 'Nantes']);

  return (
    <GalleryPage title="Toggles">
      <Specimen name="Switches">
        <ControlledToggleSwitch label="Annonces urgentes" value={isOn} onToggle={setOn} />
        <UncontrolledToggleSwitch
          label="Réservation sécurisée pour les locations de vacances"
          desc="Le paiement est conservé jusqu’à l’arrivée des voyageurs."
          tagTheme="NEW"
          value
          onToggle={ignore}
        />
        <ControlledToggleSwitch label="Verrouillé" disabled value={isOn} onToggle={setOn} />
      </Specimen>
      <Specimen name="Check boxes">
        <Checkbox label="J’accepte la charte" isActive={isAccepted} hasError={!isAccepted} onPress={setAccepted} />
        <Checkbox label="Je souhaite que mon correspondant me réponde dans les meilleurs délais" onPress={ignore} />
        <Checkbox label="Wifi" labelComponent={<Text size="small">(inclus)</Text>} isActive iconSize={28} />
      </Specimen>
      <Specimen name="Chips to choose" isRow>
        {['Maison', 'Appartement', 'Chalet'].map((text) => (
          <Chips key={text} text={text} isSelected={text === chosen} onPress={() => choose(text)} />
        ))}
      </Specimen>
      <Specimen name="Chips to delete" isRow>
        {towns.map((town) => (
          <Chips
            key={town}
            text={town}
            onPress={() => choose(town)}
            onDelete={() => setTowns(towns.filter((other) => other !== town))}
          />
        ))}
        <Chips text="12 rue de la Montagne-Sainte-Geneviève, 75005 Paris, France" numberOfLines={1} onDelete={ignore} />
      </Specimen>
      <Specimen name="Secondary chips, and icons" isRow>
        <Chips type="secondary" text="Filtres" onPress={ignore} />
        <Chips type="secondary" text="Choisi" isSelected onPress={ignore} />
        <Chips type="secondary" text="Brest" onDelete={ignore} />
        <Chips text="Vélo" icon={<IconSearch size={14} color={COLORS.BLACK} />} isSelected onPress={ignore} />
      </Specimen>
    </GalleryPage>
  );
}
