import { useState } from 'react';
import { StatusType } from '@/core/StatusType';
import { Text } from '@/theme/Text';
import { FullWidthButton } from '../button/FullWidthButton';
import { EmptyContent } from '../card/EmptyContent';
import { CloseButton } from '../header/CloseButton';
import { Tag } from '../tag/Tag';
import { TAG_THEMES } from '../tag/TAG_THEMES';
import { Loaded } from './Loaded';
import { Screen } from './Screen';
import { Section } from './Section';

const BOOKING = { dates: 'Du 12 au 19 juillet, 4 voyageurs', host: 'Camille, membre depuis 2019' };

export default function ScreenDetailGallery() {
  const [status, setStatus] = useState<StatusType>(StatusType.RESOLVED);
  const footer = (
    <>
      <FullWidthButton text="Load for ever" onPress={() => setStatus(StatusType.PENDING)} />
      <FullWidthButton text="Fail" type="secondary" onPress={() => setStatus(StatusType.REJECTED)} />
    </>
  );

  return (
    <Loaded
      value={status === StatusType.RESOLVED ? BOOKING : undefined}
      status={status}
      missing={<EmptyContent title="Réservation introuvable" description="Elle a peut-être été annulée." />}
    >
      {({ dates, host }) => (
        <Screen header="bar" title="Votre réservation" right={<CloseButton />} footer={footer}>
          <Section title="Séjour" hasSeparator>
            <Text>{dates}</Text>
          </Section>
          <Section title="Votre hôte" tagComponent={<Tag tagTheme={TAG_THEMES.QVL_PRO} />}>
            <Text>{host}</Text>
          </Section>
          <Section title="Conditions d’annulation">
            <Text>Remboursement intégral jusqu’à trente jours avant l’arrivée.</Text>
          </Section>
        </Screen>
      )}
    </Loaded>
  );
}
