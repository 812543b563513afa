import { useState } from 'react';
import { Text } from '@/theme/Text';
import { Button } from '../button/Button';
import { GalleryPage } from '../gallery/GalleryPage';
import { BackButton } from '../header/BackButton';
import { MenuList } from '../row/MenuList';
import { Screen } from './Screen';
import { StackNav } from './StackNav';

export default function StackNavGallery() {
  const [isOpen, setOpen] = useState(false);
  const [choice, setChoice] = useState('rien');
  const close = () => setOpen(false);

  return (
    <GalleryPage title="StackNav">
      <Button text="Choisir" onPress={() => setOpen(true)} />
      <Text>Choisi : {choice}</Text>
      <StackNav isVisible={isOpen} onDismiss={close} aria-label="Catégories">
        <Groups
          onBack={close}
          onChoose={(name) => {
            setChoice(name);
            close();
          }}
        />
      </StackNav>
    </GalleryPage>
  );
}

const GROUPS: Record<string, string[]> = { Immobilier: ['Ventes', 'Locations'], Véhicules: ['Voitures', 'Vélos'] };

function Groups({ onBack, onChoose }: { onBack(): void; onChoose(name: string): void }) {
  const [group, setGroup] = useState<string>();
  const close = () => setGroup(undefined);

  return (
    <>
      <Choices title="Catégories" names={Object.keys(GROUPS)} onBack={onBack} onChoose={setGroup} />
      <StackNav isVisible={!!group} onDismiss={close} aria-label={group}>
        {group && <Choices title={group} names={GROUPS[group]} onBack={close} onChoose={onChoose} />}
      </StackNav>
    </>
  );
}

function Choices(props: { title: string; names: string[]; onBack(): void; onChoose(name: string): void }) {
  return (
    <Screen title={props.title} left={<BackButton onBackAction={props.onBack} />} scrolls={false}>
      <MenuList rows={props.names.map((title) => ({ title, onPress: () => props.onChoose(title) }))} />
    </Screen>
  );
}
