import { StyleSheet, View, type ViewProps } from 'react-native';
import { useLanguage } from '@/i18n/useLanguage';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { RichText } from '../text/RichText';
import { getRatingLabel, truncateRating } from './ratingWords';
import { Stars } from './Stars';
import { t } from './texts';

const ONE_DECIMAL = { minimumFractionDigits: 1, maximumFractionDigits: 1 };

interface Props extends ViewProps {
  isEditable?: boolean;
  /** The mean, or the choice so far. */
  value?: number | null;
  nbRatings?: number;
  onChange?(rating: number): void;
  /** Chooses the text for "no review yet". */
  isOwnedByCurrentUser?: boolean;
  starSize?: number;
  textSize?: number;
  getRatingLabelFunction?(rating?: number | null): string;
  centered?: boolean;
}

/** A professional's mean with the count of reviews, or the stars that a member gives. */
export function ProProfileRatings({
  isEditable = false,
  value,
  nbRatings,
  onChange,
  isOwnedByCurrentUser = false,
  starSize,
  textSize = 28,
  getRatingLabelFunction = getRatingLabel,
  centered = false,
  style,
  ...rest
}: Props) {
  const language = useLanguage();
  const reviewCount = t('rating', { count: nbRatings ?? 0 });

  if (!isEditable && !nbRatings) {
    return (
      <View {...rest} style={[styles.block, styles.centered, style]}>
        <Text size={28} fontWeight={600} style={styles.text}>
          {reviewCount}
        </Text>
        <RichText style={styles.invitation}>{t(isOwnedByCurrentUser ? 'noRatingCurrentUser' : 'noRating')}</RichText>
      </View>
    );
  }

  const lineHeight = Math.round(textSize * 1.3);
  const lineStyle = [styles.text, { lineHeight }];
  return (
    <View {...rest} style={[styles.block, centered && styles.centered, style]}>
      <Stars value={value} size={starSize} isEditable={isEditable} onChange={onChange} />
      {/* The line keeps its room before the first choice, so that the form under it doesn't jump. */}
      <View style={[styles.words, { minHeight: lineHeight }]}>
        <Text size={textSize} fontWeight={600} style={lineStyle}>
          {isEditable
            ? getRatingLabelFunction(value)
            : truncateRating(value ?? 0).toLocaleString(language, ONE_DECIMAL)}
        </Text>
        {!isEditable && (
          <>
            <Text aria-hidden size={26} fontWeight={300} style={[styles.text, styles.bullet]}>
              •
            </Text>
            <Text size={textSize} fontWeight={500} style={lineStyle}>
              {reviewCount}
            </Text>
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'flex-start', gap: METRICS.SPACING_12 },
  centered: { alignItems: 'center' },
  words: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', maxWidth: '100%' },
  text: { flexShrink: 1, color: COLORS.BLACK },
  bullet: { marginHorizontal: METRICS.SPACING_8 },
  invitation: { lineHeight: 24, textAlign: 'center', color: COLORS.BLACK },
});
