import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { ROOM_FOR_TAILS, Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { ImageBackground } from '@/ui/image/ImageBackground';
import type { PictureSource } from '@/ui/image/imageSources';

const COVER_SIZE = { resizeMax: 300 };
const SHADE_COLORS = [COLORS.BLACK_OPACITY_70, COLORS.TRANSPARENT] as const;

/** A booklet's cover, made of the programme's picture and its developer's name. */
export function Brochure({ image, label }: { image?: PictureSource; label?: string }) {
  return (
    <ImageBackground source={image} transform={COVER_SIZE} style={styles.cover}>
      {!!label && (
        <LinearGradient colors={SHADE_COLORS} style={styles.shade}>
          <Text size="tiny" fontWeight={600} numberOfLines={3} adjustsFontSizeToFit style={styles.label}>
            {label}
          </Text>
        </LinearGradient>
      )}
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  cover: {
    width: 80,
    height: 100,
    overflow: 'hidden',
    borderLeftWidth: METRICS.GRID_4,
    borderLeftColor: COLORS.BRAND,
    borderTopRightRadius: METRICS.GRID_4,
    borderBottomRightRadius: METRICS.GRID_4,
  },
  shade: { flex: 1, paddingTop: METRICS.SPACING_8 },
  label: { ...ROOM_FOR_TAILS, lineHeight: 14, letterSpacing: -0.4, textAlign: 'center', color: COLORS.WHITE },
});
