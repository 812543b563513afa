import { useState } from 'react';
import { View } from 'react-native';
import { METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { useScrollEffects } from '@/ui/hooks/useScrollEffects';
import { Column } from '@/ui/layout/Column';
import { Screen } from '@/ui/screen/Screen';
import { Bone } from '@/ui/skeleton/Skeleton';
import { Container, ContentContainer, SectionTitle, Separator } from './sectionLayout';

export default function ScrollEffectsGallery() {
  const { registerLayout, scrollToElement, scrollViewRef, scrollHandler } = useScrollEffects<'reviews'>();
  const [isLong, setLong] = useState(false);
  const [views, setViews] = useState(0);
  const visibleEffect = { callback: () => setViews((count) => count + 1), once: true };

  return (
    <Screen header="bar" title={`Avis vus : ${views}`} scrolls={false}>
      <Container ref={scrollViewRef} onScroll={scrollHandler}>
        <ContentContainer>
          <Column gap={METRICS.SPACING_12}>
            <Button text="Aller aux avis" onPress={() => scrollToElement('reviews')} />
            <Button text="Allonger la description" type="secondary" onPress={() => setLong(true)} />
          </Column>
          <Separator />
          <Block title="Description" height={isLong ? 1200 : 400} />
          <Block title="Équipements" height={400} />
          <View onLayout={registerLayout('reviews', { visibleEffect })}>
            <Block title="Avis" height={900} />
          </View>
        </ContentContainer>
      </Container>
    </Screen>
  );
}

function Block({ title, height }: { title: string; height: number }) {
  return (
    <>
      <SectionTitle>{title}</SectionTitle>
      <Bone height={height} style={{ marginTop: METRICS.SPACING_12 }} />
      <Separator />
    </>
  );
}
