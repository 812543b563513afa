import { useState } from 'react';
import { GalleryPage } from '../gallery/GalleryPage';
import { Specimen } from '../gallery/Specimen';
import { Text } from '@/theme/Text';
import { IncrementalNumberInput } from './IncrementalNumberInput';
import { SearchBar } from './SearchBar';

export default function InputsGallery() {
  const [text, setText] = useState('');
  const [lastEvent, setLastEvent] = useState('nothing');
  const [travellers, setTravellers] = useState<number>();
  const [nights, setNights] = useState<number>();

  return (
    <GalleryPage title="Search bar and stepper">
      <Specimen name="Editable">
        <SearchBar
          placeholder="Rechercher un membre"
          value={text}
          onChangeText={setText}
          onTextCleared={() => setText('')}
        />
      </Specimen>
      <Specimen name="Loading">
        <SearchBar value="Canapé" isLoading />
      </Specimen>
      <Specimen name="Read-only">
        <SearchBar placeholder="Que cherchez-vous ?" onPress={() => setLastEvent('press')} />
        <SearchBar value="Vélo" onPress={() => setLastEvent('press')} onTextCleared={() => setLastEvent('clear')} />
        <SearchBar value="Sans croix" editable={false} onPress={() => setLastEvent('press')} />
        <Text size="small">Heard: {lastEvent}</Text>
      </Specimen>
      <Specimen name="From 1 to 3">
        <IncrementalNumberInput value={travellers} onChange={setTravellers} min={1} max={3} label="voyageurs" />
      </Specimen>
      <Specimen name="Typed">
        <IncrementalNumberInput
          value={nights}
          onChange={setNights}
          min={1}
          max={90}
          label="nuits"
          placeholder="1"
          enabledKeyboardInput
        />
        <Text size="small">Value: {String(nights)}</Text>
      </Specimen>
    </GalleryPage>
  );
}
