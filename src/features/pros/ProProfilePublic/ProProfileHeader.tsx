/*
 * Draws the top of a professional's public page in two parts. The header shows the photo, name,
 * title and city on a coloured band; the credentials show the charter, the rating and the number
 * of sponsors. Both are given their data and keep no state, and they leave out the lines for which
 * data is missing, so they can be drawn from a sparse profile.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { isProProfileLight, type ProProfile } from '@/domain/members/model/pro/ProProfile';
import { proT } from '@/domain/pros/texts';
import { roundToDecimal } from '@/domain/reviews/model/reviewFigures';
import { IconCheckCircle, IconLocationPinOutline } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, FONTS, METRICS } from '@/theme/tokens';
import { AppImage } from '@/ui/image/AppImage';
import { Stars } from '@/ui/rating/Stars';
import { PageMarginContext } from '@/ui/screen/ScreenScrollView';
import { t } from './texts';

const ICON_SIZE = 18;

interface Props {
  /**
   * Missing or empty, it leaves no gap: the band then starts with the name.
   */
  picture?: string;
  userName?: string;
  proProfile: ProProfile;
}

/** Who the professional is, on a band that runs across the page's margins. */
export function ProProfileHeader({ picture, userName, proProfile: { title, location } }: Props) {
  // With a page margin of 16, the band is widened by 16 on each side and its text padded by 16.
  // The photo and the colour thus reach the edges while the text stays in line with the rest of
  // the page.
  const margin = use(PageMarginContext);
  return (
    <View style={[styles.band, { marginHorizontal: -margin }]}>
      {!!picture && <AppImage source={{ uri: picture }} style={styles.picture} />}
      <View style={[styles.lines, { padding: margin }]}>
        <Text role="heading" size={32} fontFamily={FONTS.QUINCY_CF} fontWeight={600} style={styles.name}>
          {userName}
        </Text>
        <Text size="h6" fontWeight={600} style={styles.onBand}>
          {title}
        </Text>
        {!!location?.city && (
          <View style={styles.line}>
            <IconLocationPinOutline size={ICON_SIZE} color={COLORS.WHITE} />
            <Text style={styles.onBand}>{location.city}</Text>
          </View>
        )}
      </View>
    </View>
  );
}

/** Why a member may trust them: the charter, their rating, their sponsors. */
export function Credentials({ proProfile, nbSponsors }: { proProfile: ProProfile; nbSponsors?: number }) {
  // A profile without statistics counts as having no reviews, which hides the whole rating line,
  // as does a light profile. With 4 reviews averaging 4.25, the line reads 4.3 beside the stars,
  // then the count; without an average, or with one of 0, only the count stays. Sponsors follow
  // another rule: 0 is shown, and only `undefined` hides them.
  const { total = 0, averageRating } = proProfile.reviewStats ?? {};
  return (
    <View style={styles.lines}>
      <View style={styles.line}>
        <IconCheckCircle size={ICON_SIZE} color={COLORS.BRAND} />
        <Text style={styles.text}>{proT('charter')}</Text>
      </View>
      {total > 0 && !isProProfileLight(proProfile) && (
        <View testID="pro-rating" style={styles.line}>
          {!!averageRating && (
            <>
              <Stars value={averageRating} size={ICON_SIZE} gap={METRICS.SPACING_2} />
              <Text fontWeight={600} style={styles.text}>
                {roundToDecimal(averageRating, 1).toFixed(1)}
              </Text>
            </>
          )}
          <Text style={styles.text}>{t('totalReview', { total })}</Text>
        </View>
      )}
      {nbSponsors !== undefined && (
        <Text fontWeight={600} style={styles.sponsors}>
          {t('totalReferee', { total: nbSponsors })}
        </Text>
      )}
    </View>
  );
}

/**
 * `flexShrink` lets a long text wrap beside its icon, since React Native does not shrink children
 * of a row by default. The photo's height follows from its width, so 400 wide gives 300 high,
 * whatever the image's own proportions.
 */
const styles = StyleSheet.create({
  band: { backgroundColor: COLORS.VERT_BOND },
  picture: { width: '100%', aspectRatio: 4 / 3 },
  lines: { gap: METRICS.SPACING_8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_8 },
  name: { lineHeight: 38, color: COLORS.WHITE },
  onBand: { flexShrink: 1, lineHeight: 24, color: COLORS.WHITE },
  text: { flexShrink: 1, lineHeight: 24, color: COLORS.BLACK },
  sponsors: { lineHeight: 24, color: COLORS.BRAND },
});
