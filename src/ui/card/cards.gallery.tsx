/*
 * Shows the card components side by side in their main states, for checking by eye and by hand.
 * Most handlers write a word into one shared state, which the line at the top of the page prints,
 * so a press can be seen to have arrived. The offline card is the exception: its close handler
 * removes the card itself.
 */
import { useState } from 'react';
import { GalleryPage } from '../gallery/GalleryPage';
import { Specimen } from '../gallery/Specimen';
import { IconSearch, IconWarning } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';
import { Card } from './Card';
import { EmptyContent } from './EmptyContent';
import { InfoCard } from './InfoCard';
import { INFO_TYPES, InfosCard } from './InfosCard';

/**
 * The InfosCard specimen begins with a card that has no `subtitleType` and so shows the default
 * icon. The cards after it are made from the values of INFO_TYPES, so a type added there turns up
 * here by itself, with its value as the status text: the warning one reads 'WARN'.
 */
export default function CardsGallery() {
  // Nothing sets this back to true, so once closed the offline card returns only when the page is
  // mounted again.
  const [isOffline, setOffline] = useState(true);
  // Holds just the latest word, so pressing the same control twice looks the same as pressing it
  // once.
  const [lastEvent, setLastEvent] = useState('nothing');

  return (
    <GalleryPage title="Cards">
      <Text size="small">Heard: {lastEvent}</Text>
      <Specimen name="InfoCard">
        <InfoCard text="Votre annonce sera visible dès sa validation." />
        <InfoCard
          title="Vérifiez votre adresse e-mail"
          text="Nous vous avons envoyé un lien. Il reste valable pendant vingt-quatre heures."
          linkText="En savoir plus"
          onPressLink={() => setLastEvent('link')}
          isButtonDisplayed
          buttonProps={{ text: 'Renvoyer le lien', onPress: () => setLastEvent('button') }}
        />
        {isOffline && <InfoCard icon={null} title="Vous êtes hors ligne" onClose={() => setOffline(false)} />}
        <InfoCard
          icon={<IconWarning size={16} color={COLORS.ERROR} />}
          textComponent={<Text>Le prix est obligatoire.</Text>}
          style={{ backgroundColor: COLORS.ERROR_LIGHT }}
        />
      </Specimen>
      <Specimen name="Card">
        <Card bgColor={COLORS.BRAND_LIGHTER}>
          <Text>Simple</Text>
        </Card>
        <Card hasShadow hasBorderRadius onPress={() => setLastEvent('card')}>
          <Text>Retrouver mes contacts</Text>
        </Card>
      </Specimen>
      <Specimen name="InfosCard">
        <InfosCard
          title="Mes parrains"
          isLoading
          subtitle="Il vous manque encore deux parrains pour devenir membre."
          action={{ label: 'Trouver un parrain', fn: () => setLastEvent('action') }}
        />
        {Object.values(INFO_TYPES).map((type) => (
          <InfosCard key={type} title="Mon profil" subtitle={type} subtitleType={type} />
        ))}
      </Specimen>
      <Specimen name="EmptyContent">
        <EmptyContent
          icon={<IconSearch size={48} />}
          title="Aucun résultat"
          subtitle="Rien par ici"
          description="Élargissez votre recherche ou créez une alerte."
          isButtonDisplayed
          text="Créer une alerte"
          onPress={() => setLastEvent('empty')}
        />
        <EmptyContent isBorderDisplayed subtitle="Aucun favori" description="Vos annonces préférées seront ici." />
      </Specimen>
    </GalleryPage>
  );
}
