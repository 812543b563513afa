import { StyleSheet, View } from 'react-native';
import { GalleryPage } from '../gallery/GalleryPage';
import { Specimen } from '../gallery/Specimen';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Column } from './Column';
import { HorizontalSplitter } from './HorizontalSplitter';
import { Row } from './Row';
import { Separator } from './Separator';
import { ShadowView } from './ShadowView';
import { ShadowWrapper } from './ShadowWrapper';

const LEVELS = [1, 2, 3, 4] as const;

export default function LayoutGallery() {
  const blocks = [16, 32, 24].map((height) => <View key={height} style={[styles.block, { height }]} />);
  return (
    <GalleryPage title="Layout">
      <Specimen name="Row">
        <Row gap={8}>{blocks}</Row>
        <Row align="center" justify="space-between">
          {blocks}
        </Row>
      </Specimen>
      <Specimen name="Column">
        <Column gap={4}>{blocks}</Column>
      </Specimen>
      <Specimen name="Shadows">
        <Row gap={16}>
          {LEVELS.map((level) => (
            <ShadowView key={level} elevationLevel={level} style={styles.card}>
              <Text>{level}</Text>
            </ShadowView>
          ))}
          <ShadowView elevationLevel={2} startColor={COLORS.BRAND} style={styles.card} />
        </Row>
      </Specimen>
      <ShadowWrapper style={styles.card}>
        <Text>ShadowWrapper</Text>
      </ShadowWrapper>
      <Specimen name="Splitters">
        <HorizontalSplitter />
        <HorizontalSplitter label="ou" />
      </Specimen>
      <Specimen name="Separator">
        <Separator />
      </Specimen>
    </GalleryPage>
  );
}

const styles = StyleSheet.create({
  block: { minWidth: 48, borderRadius: 4, backgroundColor: COLORS.BRAND_LIGHT },
  card: { padding: METRICS.SPACING_20, borderRadius: 8 },
});
