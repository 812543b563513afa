import { StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { isCategoryIn, VacationArray } from '@/domain/classified/model/categories/categoryGroups';
import { ClassifiedsTypes } from '@/domain/classified/model/categories/ClassifiedsTypes';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { IMAGE_RADIUS } from '@/domain/classified-cards/components/card/cardSizes';
import { ClassifiedCardRating } from '@/domain/classified-cards/components/card/ClassifiedCardRating';
import { Location } from '@/domain/classified-cards/components/card/Location';
import { OwnerSummary } from '@/domain/classified-cards/components/card/OwnerSummary';
import { PictureCount } from '@/domain/classified-cards/components/card/Picture';
import { PriceRow } from '@/domain/classified-cards/components/card/PriceRow';
import { useClassifiedTag } from '@/domain/classified-cards/components/card/useClassifiedTag';
import { formatAdPrice } from '@/domain/classified-cards/components/ClassifiedCardView';
import { CardHeart } from '@/domain/classified-cards/components/favorite/CardHeart';
import { selectSearchedStay } from '@/domain/classified-cards/components/rental/selectSearchedStay';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { escapeMarkup } from '@/i18n/escapeMarkup';
import { navigateToClassifiedDetailAction } from '@/navigation/destinations/classifiedDetail';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { AppImage } from '@/ui/image/AppImage';
import { SHADOWS } from '@/ui/layout/SHADOWS';
import { Tag } from '@/ui/tag/Tag';
import { TrackedPressable } from '@/ui/touch/TrackedPressable';
import { cardT as t } from './texts';

const TRANSFORM = { provider: 'twicpics', resize: 500 } as const;
const ENTERING = FadeInDown.duration(200);
const EXITING = FadeOutDown.duration(200);

/** The ad of the selected marker, over the bottom of the map. */
export function ClassifiedMapCardView({ classified: ad }: { classified: Classified }) {
  const dispatch = useDispatch();
  const { user, thumbnail, nbImages, title, price = 0, type, category, reviews } = ad;
  const { pictureTag } = useClassifiedTag(ad);
  const showsReviews = useFeatureFlag(NewFeaturesEnum.SEARCH_CLASSIFIED__REVIEWS_DISPLAY)?.isUsed;
  const isRated = showsReviews && type === ClassifiedsTypes.OFFERS_TYPE && isCategoryIn(VacationArray, category);

  return (
    <Animated.View entering={ENTERING} exiting={EXITING} style={styles.card}>
      <TrackedPressable
        role="link"
        testID="map-card"
        label={TOUCH.CLASSIFIED_CARD_CONTAINER}
        onPress={() => dispatch(navigateToClassifiedDetailAction(ad, { origin: 'search_map' }))}
      >
        <View style={styles.frame}>
          <AppImage source={{ uri: thumbnail ?? '' }} transform={TRANSFORM} style={styles.picture} />
          <View style={styles.labels}>
            {user && (
              <View style={styles.owner}>
                <OwnerSummary user={user} isNameTruncated isAnonymous={ad.isAnonymous} style={styles.ownerLine} />
              </View>
            )}
            {pictureTag && <Tag isSmall tagTheme={pictureTag} />}
          </View>
          <CardHeart classified={ad} style={styles.heart} />
          {!!nbImages && <PictureCount count={nbImages} />}
        </View>
        <View style={styles.lines}>
          <Text numberOfLines={1} size={14} fontWeight={600} style={styles.title}>
            {title}
          </Text>
          {price > 0 && type !== ClassifiedsTypes.GIFTS_TYPE && <Price ad={ad} />}
          <View style={styles.place}>
            <Location classified={ad} />
            {isRated && reviews && <ClassifiedCardRating rating={reviews} style={styles.rating} />}
          </View>
        </View>
      </TrackedPressable>
    </Animated.View>
  );
}

function Price({ ad }: { ad: Classified }) {
  const nbNights = useTypedSelector(selectSearchedStay)?.nights;
  // In whole units, as on its marker and in the list: a stay's price holds fees, and so cents.
  const price = formatAdPrice(
    { ...ad, price: Math.round(ad.price ?? 0) },
    useTypedSelector(CurrentUserSelectors.locale),
  );
  const line = nbNights
    ? `<b>${escapeMarkup(price)}</b> ${t('nbNights', { nbNights })}`
    : t('pricePerNight', { price });
  return <PriceRow line={line} />;
}

const EDGE = METRICS.SPACING_12;

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: METRICS.SPACING_24,
    right: METRICS.SPACING_24,
    bottom: METRICS.SPACING_24,
    borderRadius: IMAGE_RADIUS,
    backgroundColor: COLORS.WHITE,
    boxShadow: SHADOWS[3],
  },
  frame: {
    borderTopLeftRadius: IMAGE_RADIUS,
    borderTopRightRadius: IMAGE_RADIUS,
    overflow: 'hidden',
    backgroundColor: COLORS.GREY_1,
  },
  picture: { width: '100%', height: 190 },
  labels: {
    position: 'absolute',
    top: EDGE,
    left: EDGE,
    right: METRICS.GRID_24 + 2 * EDGE,
    alignItems: 'flex-start',
    gap: METRICS.SPACING_4,
  },
  owner: { maxWidth: '100%', borderRadius: METRICS.GRID_16, backgroundColor: COLORS.WHITE },
  ownerLine: { margin: METRICS.SPACING_2, marginBottom: METRICS.SPACING_2, marginRight: METRICS.SPACING_8 },
  heart: { position: 'absolute', top: 0, right: 0, padding: EDGE },
  lines: { padding: EDGE },
  title: { lineHeight: 18, color: COLORS.BLACK },
  place: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_8, marginTop: METRICS.SPACING_4 },
  rating: { marginLeft: 'auto' },
});
