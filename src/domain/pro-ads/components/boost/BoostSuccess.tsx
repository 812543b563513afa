import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { AppImage } from '@/ui/image/AppImage';
import { Bone } from '@/ui/skeleton/Skeleton';
import { SheetHeading } from '../SheetHeading';
import { t } from './texts';

/** In milliseconds, from the first drawing until the last row has settled. */
export const ANIMATION_END = 2900;

const ROW_HEIGHT = 80;
const ROW_STEP = ROW_HEIGHT + METRICS.SPACING_16;
const PICTURE_WIDTH = 100;

/** The ad climbs to the top of a list, over two others. */
export function BoostSuccess({ classified }: { classified: Pick<Classified, 'title' | 'imageUrl'> }) {
  const otherAd = (
    <>
      <Bone width={PICTURE_WIDTH} height={ROW_HEIGHT} radius={0} color={COLORS.GREY_2} />
      <View style={styles.beside}>
        <Bone width="80%" height={12} radius={6} color={COLORS.GREY_2} />
        <Bone width="35%" height={12} radius={6} color={COLORS.GREY_2} />
      </View>
    </>
  );

  return (
    <View>
      <MovingRow by={1} from={2400} until={ANIMATION_END}>
        {otherAd}
      </MovingRow>
      <MovingRow by={1} from={2100} until={ANIMATION_END}>
        {otherAd}
      </MovingRow>
      <MovingRow by={-2} from={1800} until={2700}>
        <AppImage source={{ uri: classified.imageUrl }} style={styles.picture} />
        <View style={styles.beside}>
          {!!classified.title && (
            <Text fontWeight={600} numberOfLines={3} style={styles.title}>
              {classified.title}
            </Text>
          )}
        </View>
      </MovingRow>
      <View role="alert" style={styles.texts}>
        <SheetHeading title={t('success.title')} titleSize={28} text={t('success.description')} />
      </View>
    </View>
  );
}

/** `by` counts rows, downward. */
function MovingRow({ by, from, until, children }: { by: number; from: number; until: number; children: ReactNode }) {
  const offset = useSharedValue(0);
  useEffect(() => {
    offset.set(withDelay(from, withTiming(by * ROW_STEP, { duration: until - from })));
  }, [offset, by, from, until]);
  const moveStyle = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  return <Animated.View style={[styles.row, moveStyle]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    height: ROW_HEIGHT,
    marginBottom: ROW_STEP - ROW_HEIGHT,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: COLORS.GREY_4,
  },
  picture: { width: PICTURE_WIDTH, height: ROW_HEIGHT },
  beside: { flex: 1, justifyContent: 'center', gap: METRICS.SPACING_12, paddingHorizontal: METRICS.SPACING_16 },
  title: { lineHeight: 22, color: COLORS.BLACK },
  texts: { marginVertical: METRICS.SPACING_12 },
});
