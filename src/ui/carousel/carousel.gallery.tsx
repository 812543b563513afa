/*
 * Shows the carousel and the accordion in contrasting set-ups: slides that overflow or fit, and
 * content that is closed, open, growing or unanimated. Two pieces of state make the behaviour
 * visible, one holding the last swipe reported and the other the length of the growing text.
 */
import { useState } from 'react';
import { GalleryPage } from '../gallery/GalleryPage';
import { Specimen } from '../gallery/Specimen';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Button } from '../button/Button';
import { Card } from '../card/Card';
import { Accordion } from './Accordion';
import { CustomCarousel } from './CustomCarousel';

/**
 * The trailing space keeps the sentences apart when the text is repeated.
 */
const ANSWER = 'Le paiement est conservé jusqu’à votre arrivée, puis versé à votre hôte le lendemain. ';

/**
 * Spaces the text and the button inside an accordion's content.
 */
const spacedStyle = { gap: METRICS.SPACING_12 };

/**
 * The width decides whether a strip scrolls. Four slides of 280 take 16 + 280 + 3 × (8 + 280) + 16
 * = 1176 points, more than a phone is wide, while two of 120 take 120 + 8 + 120 = 248 and fit, so
 * that strip has no dots.
 */
const renderSlides = (count: number, width: number) =>
  Array.from({ length: count }, (_, index) => (
    <Card key={index} hasBorderRadius bgColor={COLORS.PAPER_4} style={{ width, height: 88 }}>
      <Text>Carte {index + 1}</Text>
    </Card>
  ));

export default function CarouselGallery() {
  // Written as "0 to 1", with indexes counted from 0, whereas the cards are numbered from 1. A
  // swipe that falls back to its slide shows as "1 to 1".
  const [change, setChange] = useState('nothing');
  // Each press on the button adds one more copy of the text. The box follows only because that
  // accordion has `enableAutoSizing`; otherwise it would keep its first height and cut the rest
  // off.
  const [repeats, setRepeats] = useState(1);

  return (
    <GalleryPage title="Carousel and accordion">
      <Specimen name="Scrolling">
        <CustomCarousel
          leftOffset={16}
          spaceBetween={8}
          rightOffset={16}
          onChange={({ oldIndex, newIndex }) => setChange(`${oldIndex} to ${newIndex}`)}
        >
          {renderSlides(4, 280)}
        </CustomCarousel>
        <Text size="small">Heard: {change}</Text>
      </Specimen>
      <Specimen name="Fitting">
        <CustomCarousel spaceBetween={8}>{renderSlides(2, 120)}</CustomCarousel>
      </Specimen>
      <Specimen name="Closed at first">
        <Accordion label="Quand suis-je débité ?" size="regular" contentStyle={spacedStyle}>
          <Text>{ANSWER}</Text>
          <Button type="secondary" size="small" text="Lire les conditions" />
        </Accordion>
      </Specimen>
      <Specimen name="Open at first, following its content">
        <Accordion
          label="Conseils"
          isOpenByDefault
          disableMountingAnimation
          enableAutoSizing
          contentStyle={spacedStyle}
        >
          <Text>{ANSWER.repeat(repeats)}</Text>
          <Button type="secondary" size="small" text="Allonger" onPress={() => setRepeats(repeats + 1)} />
        </Accordion>
      </Specimen>
      <Specimen name="At once, with its own label and a still chevron">
        <Accordion
          label={<Text size="h6">Mentions légales</Text>}
          duration={0}
          isChevronDisplayed={false}
          iconProps={{ size: 24, color: COLORS.BRAND }}
        >
          <Text>{ANSWER}</Text>
        </Accordion>
      </Specimen>
    </GalleryPage>
  );
}
