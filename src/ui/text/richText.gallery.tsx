import { useState } from 'react';
import { GalleryPage } from '../gallery/GalleryPage';
import { Specimen } from '../gallery/Specimen';
import { escapeMarkup } from '@/i18n/escapeMarkup';
import { Text } from '@/theme/Text';
import { Button } from '../button/Button';
import { highlight } from './highlight';
import { RichText } from './RichText';
import { ShowMoreText } from './ShowMoreText';

const SENTENCE = 'Maison de famille à deux pas de la plage, avec un grand jardin et une terrasse au sud.';

export default function RichTextGallery() {
  const [pressed, setPressed] = useState('rien');
  const [isBroken, setIsBroken] = useState(false);
  const actionsById = { charter: () => setPressed('charte'), terms: () => setPressed('conditions') };

  return (
    <GalleryPage title="Rich text">
      <Specimen name="Marks">
        <RichText>{'<s>140 €</s> <b>120 € <i>la <u>nuit</u></i></b>, pour les enfants < 12 ans'}</RichText>
        <RichText size="small">{'<a><u>Ajoutez vos dates</u></a> pour obtenir le prix du séjour'}</RichText>
        <RichText>{`Parrainé par <b>${escapeMarkup('</b>Léa <3')}</b> hier`}</RichText>
      </Specimen>
      <Specimen name="Links">
        <RichText options={{ actionsById }}>
          {`J’accepte la <a id='charter'>charte</a> et les <u id="terms">conditions</u>.`}
        </RichText>
        <Text size="small">Touché : {pressed}</Text>
      </Specimen>
      <Specimen name="highlight">
        <RichText>{highlight('Saint-Étienne, Loire', 'saint et')}</RichText>
      </Specimen>
      <Specimen name="Broken">
        <RichText fallbackComponent={<Text>(illisible)</Text>}>
          {'<b>Avant</b> '}
          {isBroken ? '<b>pendant' : 'pendant'}
          {' <i>après</i>'}
        </RichText>
        <Button text="break" size="small" type="secondary" onPress={() => setIsBroken(true)} />
      </Specimen>
      <Specimen name="Fits">
        <ShowMoreText numberOfLines={3}>{'Un\nDeux\nTrois'}</ShowMoreText>
      </Specimen>
      <Specimen name="Cut">
        <ShowMoreText numberOfLines={3}>{Array(6).fill(SENTENCE).join(' ')}</ShowMoreText>
      </Specimen>
    </GalleryPage>
  );
}
