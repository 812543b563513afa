import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { capitalizeSentence } from '@/core/capitalizeSentence';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { HandledByEnum } from '@/domain/classified/model/records/sharedFields';
import { formatFromNow } from '@/i18n/dates/relativeTime';
import { centsIfAny, formatIntlPrice } from '@/i18n/money/formatIntlPrice';
import { useLanguage } from '@/i18n/useLanguage';
import { IconCross, IconMore } from '@/theme/icons/icons';
import { IconPause } from '@/theme/icons/oblongIcons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { AppImage } from '@/ui/image/AppImage';
import { Bone, Skeleton } from '@/ui/skeleton/Skeleton';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';
import { BackgroundRippleColor } from '@/ui/touch/BackgroundRippleColor';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { ClassifiedCardStatus, getClassifiedCardStatus } from '../../model/ClassifiedCardStatus';
import { useAdSheets } from './AdSheetsContext';
import { Stats, StatsSkeleton } from './Stats';
import { t } from './texts';
import { useClassifiedActions } from './useClassifiedActions';

const { PUBLISHED, IN_MODERATION, UNPUBLISHED, DRAFT, REJECTED, WAITING_FOR_PAYMENT } = ClassifiedCardStatus;
const WITH_STATS: ClassifiedCardStatus[] = [PUBLISHED, IN_MODERATION, UNPUBLISHED];

const PICTURE_HEIGHT = 128;

const TAGS = {
  [PUBLISHED]: TAG_THEMES.CLASSIFIED_PUBLISHED,
  [IN_MODERATION]: TAG_THEMES.CLASSIFIED_IN_MODERATION,
  [UNPUBLISHED]: TAG_THEMES.CLASSIFIED_UNPUBLISHED,
  [DRAFT]: TAG_THEMES.CLASSIFIED_DRAFT,
  [WAITING_FOR_PAYMENT]: TAG_THEMES.CLASSIFIED_PAYMENT_PENDING,
  [REJECTED]: TAG_THEMES.CLASSIFIED_REJECTED,
};

function subtitleOf({ city, zip, displayDate }: Classified) {
  const place = [city, zip && `(${zip})`].filter(Boolean).join(' ');
  // Seconds as a rule, but some answers hold a date in words.
  const age = displayDate && formatFromNow(Number(displayDate) * 1000 || displayDate);
  return [place, age && capitalizeSentence(age)].filter(Boolean).join('・');
}

const priceOf = ({ price, rentalCharge, category }: Classified) =>
  price && price + ((category === CategoryEnum.REALESTATE_RENT && rentalCharge) || 0);

interface Props {
  classified: Classified;
  /** Of the price. */
  locale?: string;
}

/** One of the professional's own ads, with its figures and what can be done with it. It needs `AdSheets` around it. */
export const ClassifiedLargeCard = memo(function ClassifiedLargeCard({ classified, locale }: Props) {
  useLanguage();
  const { openActions } = useAdSheets();
  const { mainAction, onPress } = useClassifiedActions(classified);
  const status = getClassifiedCardStatus(classified);
  const price = priceOf(classified);

  return (
    <View testID={`large_card_${classified.slug}`} style={styles.card}>
      <RipplePressable
        role="link"
        activeOpacity={0.7}
        backgroundRippleColor={BackgroundRippleColor.GREY}
        onPress={() => onPress()}
      >
        <View>
          <AppImage
            source={{ uri: classified.imageUrl }}
            style={[styles.picture, (status === DRAFT || status === UNPUBLISHED) && styles.faded]}
          />
          <Overlay status={status} />
        </View>
        <View style={styles.body}>
          <View style={styles.tags}>
            <Tag tagTheme={TAGS[status]} />
            {classified.handledBy === HandledByEnum.PRO && <Tag tagTheme={TAG_THEMES.CLASSIFIED_SELF_MANAGED} />}
          </View>
          <Text fontWeight={700} style={styles.title}>
            {classified.title}
          </Text>
          <Text size="small" style={styles.subtitle}>
            {subtitleOf(classified)}
          </Text>
          {!!price && (
            <Text fontWeight={600} style={styles.title}>
              {formatIntlPrice(price, locale, classified.currency || 'EUR', centsIfAny(price))}
            </Text>
          )}
          <View style={styles.separator} />
          {WITH_STATS.includes(status) ? (
            <Stats classifiedUuid={classified.uuid} action={mainAction} isActionSecondary={status === UNPUBLISHED} />
          ) : (
            mainAction && (
              <FullWidthButton type="secondary" text={mainAction.text} onPress={() => mainAction.action()} />
            )
          )}
        </View>
      </RipplePressable>
      <RipplePressable
        aria-label={t('more')}
        hitSlop={METRICS.SPACING_8}
        onPress={() => openActions(classified)}
        style={styles.more}
      >
        <IconMore size={18} color={COLORS.BLACK} />
      </RipplePressable>
    </View>
  );
});

function Overlay({ status }: { status: ClassifiedCardStatus }) {
  if (status !== WAITING_FOR_PAYMENT && status !== REJECTED) return null;
  const Icon = status === REJECTED ? IconCross : IconPause;
  return (
    <View style={styles.overlay}>
      <Icon size={24} color={COLORS.WHITE} />
      <Text fontWeight={600} style={styles.overlayText}>
        {t(status === REJECTED ? 'rejected' : 'paused')}
      </Text>
    </View>
  );
}

export function ClassifiedLargeCardSkeleton() {
  return (
    <View style={styles.card}>
      <Skeleton>
        <Bone height={PICTURE_HEIGHT} radius={0} />
        <View style={styles.bones}>
          <Bone width={80} height={32} />
          <Bone width={150} height={24} />
          <Bone width={150} height={24} />
          <Bone height={2} style={styles.boneRule} />
        </View>
      </Skeleton>
      <View style={styles.body}>
        <StatsSkeleton />
      </View>
    </View>
  );
}

const { SPACING_4, SPACING_8, SPACING_12, SPACING_16, GRID_36 } = METRICS;

const styles = StyleSheet.create({
  card: { borderRadius: 8, borderWidth: 1, borderColor: COLORS.GREY_2, overflow: 'hidden' },
  picture: { width: '100%', height: PICTURE_HEIGHT, backgroundColor: COLORS.GREY_1 },
  faded: { opacity: 0.5 },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING_8,
    backgroundColor: COLORS.BLACK_OPACITY_70,
  },
  overlayText: { color: COLORS.WHITE },
  more: {
    position: 'absolute',
    top: SPACING_12,
    right: SPACING_12,
    width: GRID_36,
    height: GRID_36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: GRID_36 / 2,
    overflow: 'hidden',
    backgroundColor: COLORS.GREY_1,
  },
  body: { gap: SPACING_4, padding: SPACING_16 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING_8, marginBottom: SPACING_8 },
  title: { lineHeight: 22, color: COLORS.BLACK },
  subtitle: { lineHeight: 20, color: COLORS.GREY_3 },
  separator: { height: 1, marginVertical: SPACING_12, backgroundColor: COLORS.GREY_1 },
  bones: { gap: SPACING_12, padding: SPACING_16, paddingBottom: 0 },
  boneRule: { marginTop: SPACING_4 },
});
