import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { MAX_TIGHT_FONT_SCALE, MAX_TITLE_FONT_SCALE, Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { getProfileRatingLabel } from '@/ui/rating/ratingWords';
import type { Summary } from './ProfileCardProps';
import { t } from './texts';

export type Figures = Pick<Summary, 'sponsorsCount' | 'yearOfRegistration' | 'reviews'>;

interface Props extends Figures {
  valueSize: number;
  /** Of each label; what is left over is clipped. */
  numberOfLines?: number;
  /** The star and the number that stand for a mean rating. */
  drawRating(mean: number): { star: ReactNode; value: string };
  style?: StyleProp<ViewStyle>;
}

/** Sponsors, year of registration and rating, side by side. Nothing when none of them is given. */
export function ProfileFigures(props: Props) {
  const { sponsorsCount, yearOfRegistration, reviews, valueSize, numberOfLines, drawRating, style } = props;
  if ((sponsorsCount ?? yearOfRegistration ?? reviews ?? null) === null) return null;
  const hasBothCounts = typeof sponsorsCount === 'number' && typeof yearOfRegistration === 'number';

  const figure = (label: string, { value, star }: { value: string | number; star?: ReactNode }) => (
    <View style={[styles.figure, !!star && hasBothCounts && styles.besideTwo]}>
      <View style={styles.value}>
        {star}
        <Text size={valueSize} fontWeight={700} maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE} style={styles.number}>
          {value}
        </Text>
      </View>
      <Text
        size={12}
        numberOfLines={numberOfLines}
        ellipsizeMode="clip"
        maxFontSizeMultiplier={MAX_TIGHT_FONT_SCALE}
        style={styles.label}
      >
        {label}
      </Text>
    </View>
  );

  return (
    <View style={[styles.figures, style]}>
      {typeof sponsorsCount === 'number' && figure(t('sponsors'), { value: sponsorsCount })}
      {typeof yearOfRegistration === 'number' && figure(t('yearOfRegistration'), { value: yearOfRegistration })}
      {!!reviews?.total &&
        figure(
          `${getProfileRatingLabel(reviews.averageRating)} · ${t('reviews', { count: reviews.total })}`,
          drawRating(reviews.averageRating),
        )}
    </View>
  );
}

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', alignSelf: 'stretch' },
  figure: { flex: 1, alignItems: 'center' },
  // 46 %: a third of a phone would cut its label. Not by `minWidth`: a phone adds a share to it, and cuts the others' labels.
  besideTwo: { flex: 46 / 27 },
  value: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_4 },
  number: { color: COLORS.BLACK },
  label: { maxWidth: '100%', color: COLORS.GREY_3, textAlign: 'center' },
});
