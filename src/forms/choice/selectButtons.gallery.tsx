import { useState } from 'react';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { Specimen } from '@/ui/gallery/Specimen';
import { SelectButton } from './SelectButton';
import { SelectButtonCheckboxGroup, SelectButtonRadioGroup } from './SelectButtonGroups';

const optionsOf = (...labels: string[]) => labels.map((label) => ({ label, value: label }));
const KINDS = optionsOf('Appartement', 'Maison', 'Terrain', 'Parking', 'Local commercial', 'Autre');
const TYPES = optionsOf('Offres', 'Demandes');

export default function SelectButtonsGallery() {
  const [kinds, setKinds] = useState(['Maison']);
  const [type, setType] = useState('Offres');

  return (
    <GalleryPage title="Select buttons">
      <Specimen name="SelectButton" isRow>
        <SelectButton text="Toutes les catégories" />
        <SelectButton text="4 voyageurs" isSelected />
        <SelectButton text={KINDS.map(({ label }) => label).join(', ')} numberOfLines={1} />
      </Specimen>
      <Specimen name="Several">
        <SelectButtonCheckboxGroup
          options={KINDS}
          value={kinds}
          onSetValue={setKinds}
          error={kinds.length ? undefined : 'Choisissez au moins une réponse'}
        />
      </Specimen>
      <Specimen name="One">
        <SelectButtonRadioGroup options={TYPES} value={type} onSetValue={setType} />
      </Specimen>
    </GalleryPage>
  );
}
