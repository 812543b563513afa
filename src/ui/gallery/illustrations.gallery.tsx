import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { GalleryPage } from './GalleryPage';
import { Specimen } from './Specimen';
import { COLORS, METRICS } from '@/theme/tokens';
import { CoeurMibble } from '@/theme/illustrations/CoeurMibble';
import { DefaultManAvatar } from '@/theme/illustrations/DefaultManAvatar';
import { DefaultWomanAvatar } from '@/theme/illustrations/DefaultWomanAvatar';
import * as illustrations from '@/theme/illustrations/illustrations';

type DrawingComponent = ComponentType<{ size?: number }>;

const SIZES = [16, 40, 160];
const BACKGROUNDS = [COLORS.PAPER_3, COLORS.BRAND];
/** These keep their own size, whatever their canvas. */
const FIXED_SIZE_NAMES = ['CautionSign', 'IconMibbleLocationLoveMarker'];

const Heart: DrawingComponent = ({ size }) => <CoeurMibble style={{ width: size, aspectRatio: 1 }} />;
const DRAWINGS: Record<string, DrawingComponent> = {
  CoeurMibble: Heart,
  DefaultManAvatar,
  DefaultWomanAvatar,
  ...illustrations,
};

export default function IllustrationsGallery() {
  return (
    <GalleryPage title="Illustrations">
      <View style={styles.grid}>
        {Object.entries(DRAWINGS).map(([name, Drawing]) => (
          <Specimen key={name} name={name} isRow>
            {BACKGROUNDS.map((backgroundColor) => (
              <View key={backgroundColor} style={[styles.ground, { backgroundColor }]}>
                {FIXED_SIZE_NAMES.includes(name) ? (
                  <Drawing />
                ) : (
                  SIZES.map((size) => <Drawing key={size} size={size} />)
                )}
              </View>
            ))}
          </Specimen>
        ))}
      </View>
    </GalleryPage>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: METRICS.SPACING_16 },
  ground: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: METRICS.SPACING_4,
    width: 240,
    height: 176,
    borderRadius: METRICS.GRID_8,
  },
});
