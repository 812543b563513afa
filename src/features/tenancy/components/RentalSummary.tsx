/*
 * Shows an ad's picture beside its title, as a reminder of which ad is being handled.
 */
import { StyleSheet } from 'react-native';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { AppImage } from '@/ui/image/AppImage';
import { Row } from '@/ui/layout/Row';

/**
 * Kept outside the component, so each render passes the same object to the image.
 */
const THUMBNAIL = { resizeMax: 200 };

/** Recalls which ad a screen is about. */
export function RentalSummary({ classified: { imageUrl, title } }: { classified: NewClassified }) {
  return (
    <Row align="center" gap={METRICS.SPACING_16}>
      <AppImage source={{ uri: imageUrl }} transform={THUMBNAIL} style={styles.picture} />
      <Text fontWeight={700} style={styles.title}>
        {title}
      </Text>
    </Row>
  );
}

/**
 * The picture has a fixed square of 107, and flex lets the title wrap within the rest of the row.
 */
const styles = StyleSheet.create({
  picture: { width: 107, height: 107, borderRadius: 8, overflow: 'hidden', backgroundColor: COLORS.GREY_1 },
  title: { flex: 1, lineHeight: 22, color: COLORS.BLACK },
});
