import { StyleSheet, View } from 'react-native';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { StatusType } from '@/core/StatusType';
import { useTypedSelector } from '@/core/useTypedSelector';
import { rentalAdT as t } from '@/domain/bookings/model/rental/texts';
import { t as profileCardT } from '@/domain/members/components/profileCard/texts';
import { ReviewStarRating } from '@/domain/reviews/components/ReviewStarRating';
import { getTranslatedCountryName } from '@/i18n/getTranslatedCountryName';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Column } from '@/ui/layout/Column';
import { Bone, Skeleton } from '@/ui/skeleton/Skeleton';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { ClassifiedTitle } from '../../ad/ClassifiedTitle';
import { Separator } from '../../sectionLayout';
import { useOpenedCard, useOwner, useRental } from '../useRental';
import { OwnerAvatar } from './ContactOwnerSection';

const LINE_HEIGHT = 24;

interface PressHandlers {
  onOwnerPress(): void;
  onReviewsPress(): void;
}

export function ClassifiedTitleSection(pressHandlers: PressHandlers) {
  const { rental, isLoading } = useRental();
  const card = useOpenedCard();
  const title = (rental ?? card)?.title;
  return (
    <>
      <Column gap={METRICS.SPACING_12}>
        {isLoading && !title ? <TitleSkeleton /> : <ClassifiedTitle title={title} />}
        <ClassifiedSubtitle />
        <InlineOwnerInfo {...pressHandlers} />
      </Column>
      <Separator />
    </>
  );
}

const TitleSkeleton = () => (
  <Skeleton gap={METRICS.SPACING_8}>
    <Bone height={LINE_HEIGHT} />
    <Bone height={LINE_HEIGHT} />
    <Bone height={LINE_HEIGHT} width="40%" />
  </Skeleton>
);

const LineSkeleton = ({ width }: { width: `${number}%` }) => (
  <Skeleton style={styles.lineSkeleton}>
    <Bone width={width} />
  </Skeleton>
);

function ClassifiedSubtitle() {
  const { rental, isLoading } = useRental();
  const card = useOpenedCard();
  const locale = useTypedSelector(CurrentUserSelectors.locale);
  // A search leaves a record that knows no town.
  const known = isLoading ? card : rental;
  if (!known) return <LineSkeleton width="85%" />;

  const { location, details } = known;
  const address = [location.city, getTranslatedCountryName(location.countryCode, locale ?? undefined)]
    .filter(Boolean)
    .join(', ');
  const subtitle = t('subtitle', {
    address,
    travelersCount: details.nbSleepingPlaces ?? 0,
    roomsCount: details.nbBedrooms ?? 0,
  });
  // What the host left out isn't counted as none. A count wraps with its noun.
  const knownParts = subtitle.split(' · ').filter((part) => part && !part.startsWith('0 '));
  const subtitleText = knownParts.join(' · ').replace(/(\d) (?!·)/g, '$1\u00a0');
  if (!subtitleText) return isLoading && <LineSkeleton width="85%" />;
  return <Text style={styles.text}>{subtitleText}</Text>;
}

function InlineOwnerInfo({ onOwnerPress, onReviewsPress }: PressHandlers) {
  const { isLoading } = useRental();
  const { owner, profileInfo, profileStatus } = useOwner();
  const isOwnerLoading = owner ? !profileInfo && profileStatus !== StatusType.REJECTED : isLoading;
  if (isOwnerLoading) return <LineSkeleton width="60%" />;
  if (!owner) return null;

  const reviews = profileInfo?.reviews;
  return (
    <View style={styles.owner}>
      <TrackedTouchableOpacity hitSlop={METRICS.SPACING_8} onPress={() => onOwnerPress()} style={styles.group}>
        <OwnerAvatar url={owner.avatarUrl} size={LINE_HEIGHT} />
        <Text size="small" fontWeight={600} style={[styles.text, styles.name]}>
          {owner.fullName}
        </Text>
      </TrackedTouchableOpacity>
      {reviews && (
        <TrackedTouchableOpacity hitSlop={METRICS.SPACING_8} onPress={() => onReviewsPress()} style={styles.group}>
          <ReviewStarRating value={reviews.averageRating} starSize={14} starSpacing={METRICS.SPACING_2} />
          <Text size="small" style={styles.text}>
            {`${reviews.averageRating} (`}
            <Text fontWeight={700} style={styles.count}>
              {profileCardT('reviews', { count: reviews.total })}
            </Text>
            )
          </Text>
        </TrackedTouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: LINE_HEIGHT, color: COLORS.BLACK },
  lineSkeleton: { height: LINE_HEIGHT, justifyContent: 'center' },
  owner: { flexDirection: 'row', flexWrap: 'wrap', columnGap: METRICS.SPACING_16, rowGap: METRICS.SPACING_8 },
  group: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%', gap: METRICS.SPACING_8 },
  name: { flexShrink: 1 },
  count: { color: COLORS.BRAND },
});
