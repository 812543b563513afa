/*
 * Shows the host charter as two pages side by side in a sheet, and turns between them by sliding
 * the pair. The owner holds the visibility: the sheet reports a closing through
 * onVisibilityChange, and the last button only calls onAcknowledge. The page number is local to
 * the content and drives the dots, the slide and which page can be reached. The subtitle depends
 * on whether this is a renewal and how near its date is.
 */
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { formatDate } from '@/i18n/dates/formatDate';
import { toLocalDate } from '@/i18n/dates/toLocalDate';
import { dialogs } from '@/platform/dialogs/dialogs';
import { CharterDrawing } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { DotStyle } from '@/ui/header/Dot';
import { Paginator } from '@/ui/header/Paginator';
import { BulletList } from '@/ui/row/BulletList';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { t } from './texts';

const HEIGHT_SHARE = 0.9;
/**
 * Inclusive: a renewal 15 days away is still close, one 16 days away is not.
 */
const CLOSE_RENEWAL_DAYS = 15;
const PAGE_TURN = { duration: METRICS.ANIMATE_MEDIUM };
/**
 * Both pages must define these three keys in every language, as the text keys are built from page
 * name and bullet name.
 */
const BULLET_POINTS = ['bulletPoint1', 'bulletPoint2', 'bulletPoint3'] as const;

interface CharterProps {
  /** The sheet stays open: its owner closes it. */
  onAcknowledge(): void;
  /** The charter is shown again, as the host's subscription is renewed. */
  isRenewal?: boolean;
  closestRenewalDate?: string | null;
}

interface Props extends CharterProps {
  isVisible: boolean;
  /** When the member closes it. */
  onVisibilityChange(isVisible: boolean): void;
}

/** What a host commits to, then what the service does in return. */
export function HostCharterBottomSheet({ isVisible, onVisibilityChange, ...charter }: Props) {
  // Runs when the visibility changes, so an opening is recorded once, however often the sheet
  // renders while open.
  useEffect(() => {
    if (isVisible) trackQvlEvent('vacation rentals - avora host charter viewed');
  }, [isVisible]);

  // The guard in onClose keeps a closing that the owner began from being reported back to it.
  // Scrolling is off for the sheet because each page scrolls its own commitments, with the buttons
  // kept below.
  return (
    <BottomSheet
      enableDynamicSizing
      isScrollEnabled={false}
      isVisible={isVisible}
      onClose={() => isVisible && onVisibilityChange(false)}
      aria-label={t('title')}
    >
      <Charter {...charter} />
    </BottomSheet>
  );
}

function subtitleOf({ isRenewal, closestRenewalDate: date }: CharterProps) {
  if (!isRenewal) return t('subtitle');
  // Calendar days are counted, not hours, so a renewal later today gives 0 and still counts as
  // close. Without a date, -1 falls outside the range and leads to the other text.
  const daysLeft = date ? differenceInCalendarDays(toLocalDate(date), new Date()) : -1;
  return date && daysLeft >= 0 && daysLeft <= CLOSE_RENEWAL_DAYS
    ? t('closeRenewalSubtitle', { renewalDate: formatDate(date, 'P') })
    : t('notCloseRenewalSubtitle');
}

/** Mounted at each opening, and so always on its first page. */
function Charter(props: CharterProps) {
  // A window 800 high with a top inset of 40 gives 800 × 0.9 - 40 = 680.
  const height = useWindowDimensions().height * HEIGHT_SHARE - useSafeAreaInsets().top;
  const [page, setPage] = useState(0);
  // Zero until the first layout, which does no harm on the first page, whose offset is 0 whatever
  // the width.
  const [width, setWidth] = useState(0);
  // With a measured width of 390, the first page sits at 0 and the second at -390; each change is
  // animated from the current position.
  const slideStyle = useAnimatedStyle(() => ({ transform: [{ translateX: withTiming(-page * width, PAGE_TURN) }] }));

  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[dialogs.clippingStyle, { height }]}
    >
      <View style={styles.header}>
        <Paginator currentStep={page} totalStep={2} dotStyleMode={DotStyle.GREEN} />
        <CharterDrawing size={80} />
        <Text role="heading" size="h5" fontWeight={600} style={[styles.centred, styles.title]}>
          {t('title')}
        </Text>
        <Text size="small" style={[styles.centred, styles.subtitle]}>
          {subtitleOf(props)}
        </Text>
      </View>
      <Animated.View style={[styles.pages, slideStyle]}>
        <Page name="page1" isCurrent={page === 0}>
          <FullWidthButton text={t('page1.button')} onPress={() => setPage(1)} />
        </Page>
        <Page name="page2" isCurrent={page === 1}>
          <FullWidthButton text={t('page2.button')} onPress={() => props.onAcknowledge()} />
          <FullWidthButton type="secondary" text={t('page2.backButton')} onPress={() => setPage(0)} />
        </Page>
      </Animated.View>
    </View>
  );
}

/**
 * Both pages stay mounted so that they can slide together. The one out of view gets
 * unreachableProps, otherwise its buttons could still be found while off screen.
 */
function Page({ name, isCurrent, children }: { name: 'page1' | 'page2'; isCurrent: boolean; children: ReactNode }) {
  return (
    <View style={styles.page} {...(!isCurrent && dialogs.unreachableProps)}>
      <ScrollView nestedScrollEnabled contentContainerStyle={styles.commitments}>
        <Text role="heading" fontWeight={600} style={styles.text}>
          {t(`${name}.title`)}
        </Text>
        <BulletList
          items={BULLET_POINTS.map((key) => ({ key, text: t(`${name}.${key}`) }))}
          iconColor={name === 'page1' ? COLORS.BLACK : undefined}
          textProps={{ style: styles.text }}
        />
      </ScrollView>
      <View style={styles.buttons}>{children}</View>
    </View>
  );
}

const { SPACING_12, SPACING_16, SPACING_24 } = METRICS;

/**
 * The row is 200% wide and split evenly, which makes each page exactly as wide as the measured
 * container. A third page would need 300% here, and a new totalStep for the dots.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: SPACING_12, padding: SPACING_24, paddingBottom: SPACING_16 },
  centred: { textAlign: 'center' },
  title: { lineHeight: 28, color: COLORS.BLACK },
  subtitle: { lineHeight: 20, color: COLORS.NEUTRAL_DARK_GRAY },
  pages: { flex: 1, flexDirection: 'row', width: '200%' },
  page: { flex: 1 },
  commitments: { gap: SPACING_12, paddingHorizontal: SPACING_24 },
  text: { lineHeight: 22, color: COLORS.BLACK },
  buttons: { gap: SPACING_12, padding: SPACING_24, paddingTop: SPACING_12 },
});
