import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { joinNames } from '@/core/member/joinNames';
import { MAX_TITLE_FONT_SCALE, Text, upToLines } from '@/theme/Text';
import { COLORS, METRICS, scale } from '@/theme/tokens';
import { RoundedUserImage } from '@/ui/avatar/RoundedUserImage';
import { ReviewStars } from '@/ui/rating/ReviewStars';
import { BONE_COLOR } from '@/ui/skeleton/Skeleton';
import { TouchableOpacity } from '@/ui/touch/TouchableOpacity';
import type { ProProfileSearchItem } from '../../model/ProProfileSearch';
import { t } from './texts';

const RING = scale(78);

interface Props {
  proProfile: ProProfileSearchItem;
  onPress(): void;
  style?: StyleProp<ViewStyle>;
}

/** A professional in a list of the directory. */
export function ProProfileSearchCard({ proProfile, onPress, style }: Props) {
  const { profileId, avatarUrl, firstName, lastName, title, location, reviewStats } = proProfile;
  const name = joinNames(firstName, lastName);
  return (
    <TouchableOpacity testID={`pro_${profileId}`} onPress={() => onPress()} style={[styles.card, style]}>
      <View style={styles.ring}>
        <RoundedUserImage source={{ uri: avatarUrl }} />
      </View>
      <View style={styles.texts}>
        {!!name && (
          <Text size={18} numberOfLines={upToLines(1)} maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE} style={styles.text}>
            {name}
          </Text>
        )}
        <Text
          size={18}
          fontWeight={600}
          numberOfLines={upToLines(2)}
          maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE}
          style={styles.text}
        >
          {title}
        </Text>
        {!!location?.address && (
          <Text size="small" numberOfLines={1} style={styles.address}>
            {location.address}
          </Text>
        )}
        {!!reviewStats?.averageRating && (
          <View style={styles.rating}>
            <ReviewStars value={reviewStats.averageRating} />
            <Text maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE} style={[styles.text, styles.count]}>
              {t('ratingNb', { count: reviewStats.total })}
            </Text>
          </View>
        )}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.SPACING_16,
    marginHorizontal: METRICS.SCALED.SPACING_24,
  },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: RING,
    height: RING,
    borderRadius: RING / 2,
    borderWidth: 4,
    borderColor: COLORS.VERT_BOND,
    // Shows until the portrait has come.
    backgroundColor: BONE_COLOR,
  },
  texts: { flexShrink: 1, gap: METRICS.SPACING_2 },
  text: { lineHeight: 22, color: COLORS.BLACK },
  address: { lineHeight: 20, color: COLORS.NEUTRAL_400 },
  rating: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  count: { flexShrink: 1 },
});
