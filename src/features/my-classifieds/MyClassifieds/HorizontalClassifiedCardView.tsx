import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { ClassifiedModerationStatus } from '@/domain/classified/model/statuses/ClassifiedModerationStatus';
import { ClassifiedPaymentStatus } from '@/domain/classified/model/statuses/ClassifiedPaymentStatus';
import { ClassifiedStatusType } from '@/domain/classified/model/statuses/ClassifiedStatusType';
import { useLanguage } from '@/i18n/useLanguage';
import { navigateToOwnerClassifiedDetail } from '@/navigation/destinations/classifiedDetail';
import { IconClock, IconCross, IconEye, IconOptions } from '@/theme/icons/icons';
import { IconPause } from '@/theme/icons/oblongIcons';
import { IconMessage } from '@/theme/icons/twoStateIcons';
import { hasLargeLetters, Text } from '@/theme/Text';
import { COLORS, IS_NARROW, METRICS, scale } from '@/theme/tokens';
import { ImageBackground } from '@/ui/image/ImageBackground';
import { Bone, Skeleton } from '@/ui/skeleton/Skeleton';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { ownerOptionsOf } from './options';
import { isDraftClassified } from './rowsByStatus';
import { cardT } from './texts';

const HEIGHT = scale(100);
const PICTURE_WIDTH = Math.round((HEIGHT * 16) / 9);
const PICTURE_COPY = { provider: 'twicpics', resizeMax: 200 } as const;

const STATUSES = [
  {
    text: 'classifiedStatus.requestPayment',
    Icon: IconClock,
    appliesTo: (ad: Classified) => ad.paymentStatus === ClassifiedPaymentStatus.PENDING,
  },
  {
    text: 'classifiedStatus.denied',
    Icon: IconCross,
    appliesTo: (ad: Classified) => ad.moderationStatus === ClassifiedModerationStatus.REJECTED,
  },
  {
    text: 'classifiedStatus.paused',
    Icon: IconPause,
    appliesTo: (ad: Classified) => ad.statusDetails?.type === ClassifiedStatusType.STARTS_LATER,
  },
] as const;

const COUNTERS = [
  { field: 'nbVisits', Icon: IconEye },
  { field: 'nbMessages', Icon: IconMessage },
] as const;

interface Props {
  classified: Classified;
  onOptions(classified: Classified): void;
}

export const HorizontalClassifiedCardView = memo(function HorizontalClassifiedCardView(props: Props) {
  const { classified: ad, onOptions } = props;
  const dispatch = useDispatch();
  useLanguage();

  return (
    <View testID={`own_${ad.slug}`} style={styles.row}>
      <TrackedTouchableOpacity onPress={() => dispatch(navigateToOwnerClassifiedDetail(ad))} style={styles.card}>
        <ImageBackground
          source={{ uri: ad.imageUrl }}
          transform={PICTURE_COPY}
          recyclingKey={ad.slug}
          style={styles.picture}
        >
          {STATUSES.filter(({ appliesTo }) => appliesTo(ad)).map(({ text, Icon }) => (
            <View key={text} style={[styles.status, hasLargeLetters() && styles.stacked]}>
              <Icon size={METRICS.SCALED.GRID_16} color={COLORS.WHITE} />
              <Text size="small" fontWeight={600} style={styles.statusText}>
                {cardT(text)}
              </Text>
            </View>
          ))}
        </ImageBackground>
        <View style={styles.texts}>
          <Text size="small" fontWeight={600} numberOfLines={3} style={styles.title}>
            {ad.title}
          </Text>
          {isDraftClassified(ad) ? (
            <Text size="tiny" style={styles.note}>
              {cardT('savedDraftLabel')}
            </Text>
          ) : (
            <Counters ad={ad} />
          )}
        </View>
      </TrackedTouchableOpacity>
      {ownerOptionsOf(ad).length > 0 ? (
        <TrackedTouchableOpacity
          aria-label={cardT('options')}
          hitSlop={SPACING_8}
          onPress={() => onOptions(ad)}
          style={styles.options}
        >
          <IconOptions size={18} color={COLORS.BLACK} />
        </TrackedTouchableOpacity>
      ) : (
        // Keeps the pictures of all rows at one width.
        <View style={styles.options} />
      )}
    </View>
  );
});

function Counters({ ad }: { ad: Classified }) {
  return (
    <View style={styles.counters}>
      {COUNTERS.filter(({ field }) => typeof ad[field] === 'number').map(({ field, Icon }) => (
        <View key={field} role="img" aria-label={cardT(field, { total: ad[field] })} style={styles.counter}>
          <Icon size={METRICS.GRID_16} color={COLORS.NEUTRAL_DARK_GRAY} />
          <Text size="tiny" style={styles.note}>
            {String(ad[field])}
          </Text>
        </View>
      ))}
    </View>
  );
}

export function LoadingCards() {
  return (
    <Skeleton>
      <Bone width="40%" height={METRICS.GRID_24} style={styles.headingBone} />
      {[0, 1, 2, 3].map((rank) => (
        <View key={rank} style={styles.row}>
          <Bone width={PICTURE_WIDTH} height={HEIGHT} radius={METRICS.GRID_8} />
          <View style={styles.texts}>
            <Bone width="85%" />
            <Bone width="50%" />
          </View>
        </View>
      ))}
    </Skeleton>
  );
}

const { SPACING_4, SPACING_8, SPACING_12, SPACING_16, SPACING_24 } = METRICS;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: SPACING_8, paddingLeft: SPACING_24, paddingRight: SPACING_16 },
  card: { flex: 1, flexDirection: 'row' },
  // On a narrow phone the picture gives way, or no word of the title would fit. A percentage as `maxWidth` would leave a
  // gap on phones, which also take it from the row around the card.
  picture: {
    width: IS_NARROW ? '46%' : '56%',
    maxWidth: PICTURE_WIDTH,
    minHeight: HEIGHT,
    borderRadius: METRICS.GRID_8,
    overflow: 'hidden',
    backgroundColor: COLORS.GREY_1,
  },
  // Several share the picture's height.
  status: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING_8,
    paddingHorizontal: SPACING_8,
    backgroundColor: COLORS.BLACK_OPACITY_70,
  },
  // Beside the icon no word would fit.
  stacked: { flexDirection: 'column', gap: SPACING_4 },
  statusText: { flexShrink: 1, textAlign: 'center', color: COLORS.WHITE },
  texts: { flex: 1, gap: SPACING_4, paddingVertical: SPACING_4, paddingLeft: SPACING_12 },
  title: { lineHeight: 20, color: COLORS.BLACK },
  note: { lineHeight: 16, color: COLORS.NEUTRAL_DARK_GRAY },
  counters: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SPACING_12, marginTop: 'auto' },
  counter: { flexDirection: 'row', alignItems: 'center', gap: SPACING_4 },
  options: { width: 34, alignItems: 'center', paddingTop: SPACING_4 },
  headingBone: { marginTop: SPACING_24, marginBottom: SPACING_8, marginLeft: SPACING_24 },
});
