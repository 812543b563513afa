import { useEffect, useRef, useState, type ComponentType } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { FadeInUp } from 'react-native-reanimated';
import { shallowEqual, useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { useAmountFormat } from '@/domain/bookings/components/price/useAmountFormat';
import { ClassifiedPeriodsSlice } from '@/domain/classified/store/details/ClassifiedPeriodsSlice';
import { StripeIbanAccountSelectors } from '@/domain/payments/store/StripeIbanAccountSlice';
import { navigateToEditClassifiedCalendarWebview } from '@/navigation/destinations/classifiedManagement';
import { navigateToMyClassifiedsAction } from '@/navigation/destinations/classifieds';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { IconMibbleCalendar, IconMibbleSepa } from '@/theme/illustrations/illustrations';
import { hasLargeLetters, Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Button, type ButtonProps } from '@/ui/button/Button';
import { CustomCarousel } from '@/ui/carousel/CustomCarousel';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { Paginator } from '@/ui/header/Paginator';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { Row } from '@/ui/layout/Row';
import { useSheets } from '@/ui/sheet/useSheets';
import { lacksIban } from '../payout/lacksIban';
import { PayoutPrompt } from '../payout/PayoutPrompt';
import {
  selectIsEuroHost,
  selectNotUpdatedRLXClassifieds,
  selectRentals,
  selectRLXClassifiedsNotUpdatedLongTimeAgo,
} from './hostSelectors';
import { t } from './texts';

const { SPACING_4, SPACING_8, SPACING_12, SPACING_16, SPACING_24 } = METRICS;

const requestCalendars = (rentals: ReturnType<typeof selectRentals>) =>
  ClassifiedPeriodsSlice.actions.multipleClassifiedPeriods(rentals.map(({ uuid = '', slug = '' }) => ({ uuid, slug })));

/** What a host is asked to look after: their calendars, and the account that they are paid into. */
export function BookingListCarousel() {
  const opensOnPrompt = useNavigationParam('BOOKING_LIST', 'isDefaultStripeModalVisible');
  const sheets = useSheets(...(opensOnPrompt ? ['payout' as const] : []));
  const isEuroHost = useTypedSelector(selectIsEuroHost);
  const isAskedForIban = useTypedSelector(lacksIban);
  const [index, setIndex] = useState(0);

  const dispatch = useDispatch();
  const rentals = useTypedSelector(selectRentals);
  useEffect(() => {
    if (rentals.length) dispatch(requestCalendars(rentals));
  }, [dispatch, rentals]);

  return (
    <View style={styles.block}>
      {isEuroHost && isAskedForIban ? (
        <Animated.View entering={FadeInUp}>
          <CustomCarousel
            leftOffset={SPACING_24}
            rightOffset={SPACING_24}
            spaceBetween={SPACING_8}
            hideScrollIndicator
            onChange={({ newIndex }) => setIndex(newIndex)}
          >
            <CalendarCard />
            <PayoutCard onPress={() => sheets.open('payout')} />
          </CustomCarousel>
          <View style={styles.dots}>
            <Paginator currentStep={index} totalStep={2} dotStyleMode="GREEN" />
          </View>
        </Animated.View>
      ) : (
        <View style={styles.alone}>
          <CalendarCard />
        </View>
      )}
      <PayoutPrompt {...sheets.bind('payout')} />
    </View>
  );
}

function CalendarCard() {
  const dispatch = useDispatch();
  const staleRentals = useTypedSelector(selectRLXClassifiedsNotUpdatedLongTimeAgo, shallowEqual);
  const unconfirmedRentals = useTypedSelector(selectNotUpdatedRLXClassifieds, shallowEqual);
  const textKey = staleRentals.length ? 'calendarCardUpdatedTooLongAgo' : 'calendarCard';
  const rentals = staleRentals.length ? staleRentals : unconfirmedRentals;

  // The calendar's page doesn't tell what the host did there.
  const visitedRentals = useRef<typeof rentals>([]);
  const isInFront = useIsInFront();
  useEffect(() => {
    if (!isInFront || !visitedRentals.current.length) return;
    dispatch(requestCalendars(visitedRentals.current));
    visitedRentals.current = [];
  }, [dispatch, isInFront]);

  function onPress() {
    visitedRentals.current = rentals;
    dispatch(
      rentals.length === 1
        ? navigateToEditClassifiedCalendarWebview({ classifiedId: rentals[0].uuid ?? '', selectionMode: 'edition' })
        : navigateToMyClassifiedsAction(),
    );
  }

  return (
    <BookingInfoCard
      icon={IconMibbleCalendar}
      title={t(`${textKey}.title`)}
      text={t(`${textKey}.body`)}
      buttonProps={{ text: t(`${textKey}.button`), onPress }}
    />
  );
}

function PayoutCard({ onPress }: { onPress(): void }) {
  const waitingAmount = useTypedSelector(StripeIbanAccountSelectors.payoutAmountWaiting);
  const formatAmount = useAmountFormat();
  return (
    <BookingInfoCard
      icon={IconMibbleSepa}
      title={
        waitingAmount
          ? t('ibanPayoutAvailableCard.title', { payoutAmount: formatAmount(waitingAmount) })
          : t('ibanCard.title')
      }
      text={t(waitingAmount ? 'ibanPayoutAvailableCard.body' : 'ibanCard.body')}
      buttonProps={{ text: t('ibanCard.button'), onPress }}
    />
  );
}

interface CardProps {
  icon: ComponentType<{ size: number }>;
  title: string;
  text: string;
  buttonProps: ButtonProps;
}

function BookingInfoCard({ icon: Icon, title, text, buttonProps }: CardProps) {
  const width = Math.min(useWindowDimensions().width, PAGE_COLUMN.maxWidth) - 2 * SPACING_24;
  return (
    <View style={[styles.card, { width }]}>
      <View style={hasLargeLetters() && styles.heading}>
        <View>
          <Icon size={40} />
        </View>
        <Text fontWeight={600} style={styles.title}>
          {title}
        </Text>
      </View>
      <Text numberOfLines={hasLargeLetters() ? undefined : 2} style={styles.text}>
        {text}
      </Text>
      <Row>
        <Button type="primary" size="small" {...buttonProps} />
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: SPACING_16, marginBottom: SPACING_12 },
  alone: { marginHorizontal: SPACING_24 },
  // The strip keeps 16 points under its slides.
  dots: { marginTop: -SPACING_4 },
  card: {
    flexGrow: 1,
    paddingVertical: SPACING_12,
    paddingHorizontal: SPACING_16,
    borderRadius: 4,
    backgroundColor: COLORS.GREY_4,
  },
  // The card stays above the list, and must leave it room.
  heading: { flexDirection: 'row', alignItems: 'center', gap: SPACING_8 },
  title: { flexShrink: 1, marginVertical: SPACING_8, color: COLORS.BLACK },
  text: { flexGrow: 1, marginBottom: SPACING_16, color: COLORS.BLACK },
});
