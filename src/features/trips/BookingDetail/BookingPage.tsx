import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, type ScrollView } from 'react-native';
import Animated, { FadeInDown, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTypedSelector } from '@/core/useTypedSelector';
import { BookingCancellationConditionsSection } from '@/domain/bookings/components/conditions/BookingCancellationConditionsSection';
import { BookingPriceStatusSection } from '@/domain/bookings/components/price/BookingPriceSection';
import type { BookingStatus } from '@/domain/bookings/model/booking/BookingStatus';
import { BookingDetailSelectors } from '@/domain/bookings/store/BookingDetailSlice';
import { bookingDetailT as t } from '@/domain/bookings/texts';
import { carouselHeightOf } from '@/domain/classified-sections/components/ImagesCarousel';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { DEFAULT_HEADER_HEIGHT } from '@/ui/header/Header';
import { HeaderAnimated } from '@/ui/header/HeaderAnimated';
import { HeaderShade } from '@/ui/header/HeaderShade';
import type { Known } from '@/ui/hooks/useKnown';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { useSheets } from '@/ui/sheet/useSheets';
import { ShadedPicture } from '../ShadedPicture';
import { GuestFooter, HostFooter } from './BookingFooter';
import { BookingDatesSection } from './sections/BookingDatesSection';
import { BookingInformationsSection } from './sections/BookingInformationsSection';
import { BookingLegals } from './sections/BookingLegals';
import { BookingMessageSection } from './sections/BookingMessageSection';
import { ModalManager, type BookingSheet } from './sheets/ModalManager';
import { useShownBooking } from './useShownBooking';

/** The booking of the context: header, picture, sections, footer and sheets. */
export function BookingPage({ payout }: { payout: Known }) {
  const { booking, isHost } = useShownBooking();
  const { tenantFullname: fullName } = booking;
  const picture = booking.classified?.imageUrl;
  const sheets = useSheets<BookingSheet>();
  const { open } = sheets;

  const pictureHeight = carouselHeightOf(useWindowDimensions());
  const { top } = useSafeAreaInsets();
  const scrollOffset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollOffset.set(contentOffset.y));

  const isDeciding = sheets.bind('decline').isVisible || sheets.bind('cancel').isVisible;
  const scrollView = useScrollToTopAfterAnswer(booking.status, isDeciding);

  // Drawn during the screen's slide, the sections would make it stutter.
  const [isReady, setIsReady] = useState(false);
  useTimeout(() => setIsReady(true), METRICS.ANIMATE_MEDIUM);

  return (
    <ScreenFrame
      statusBar={null}
      footer={isHost ? booking.status === 'sent' && <HostFooter open={open} payout={payout} /> : <GuestFooter />}
      over={<ModalManager sheets={sheets} />}
    >
      <HeaderAnimated
        animatedValue={scrollOffset}
        isAlwaysVisible={!picture}
        scrollHeight={pictureHeight - (top + DEFAULT_HEADER_HEIGHT)}
        smoothness={1}
      />
      <Animated.ScrollView
        ref={scrollView}
        testID="booking-page"
        bounces={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        contentContainerStyle={styles.content}
      >
        {!!picture && (
          <ShadedPicture uri={picture} style={{ height: pictureHeight }}>
            <HeaderShade height={top + 1.75 * DEFAULT_HEADER_HEIGHT} />
            <Text role="heading" size="h3" fontWeight={600} style={styles.title}>
              {!isHost ? t('titleTenant') : fullName ? t('title', { fullName }) : t('titleNoName')}
            </Text>
          </ShadedPicture>
        )}
        {isReady && (
          <Animated.View entering={FadeInDown} style={PAGE_COLUMN}>
            <BookingInformationsSection onOpenStripeModal={() => open('payout')} />
            <BookingMessageSection onContact={() => open('contact')} />
            <BookingPriceStatusSection
              hasSeparator
              onOpenDepositInformations={() => open('deposit')}
              onOpenFeesInformations={() => open('fees')}
            />
            <BookingCancellationConditionsSection hasSeparator onCancel={() => open('cancel')} />
            {isHost && <BookingLegals />}
            <BookingDatesSection />
          </Animated.View>
        )}
      </Animated.ScrollView>
    </ScreenFrame>
  );
}

/** A new status stands at the top of the page. Under the calendar's settings, the scroll waits for the host's return. */
function useScrollToTopAfterAnswer(status: BookingStatus, isDeciding: boolean) {
  const scrollView = useRef<ScrollView>(null);
  const isScrollDue = useRef(false);
  const scheduleScroll = { resolved: () => (isScrollDue.current = true) };
  useOutcome(useTypedSelector(BookingDetailSelectors.approveStatus), scheduleScroll);
  useOutcome(useTypedSelector(BookingDetailSelectors.cancelStatus), scheduleScroll);
  useOutcome(useTypedSelector(BookingDetailSelectors.declineStatus), scheduleScroll);

  // The other party was faster, and the sheet closes: the new status tells why.
  useUpdate(() => {
    if (isDeciding) isScrollDue.current = true;
  }, [status]);

  const isInFront = useIsInFront();
  useEffect(() => {
    if (!isScrollDue.current || !isInFront) return;
    isScrollDue.current = false;
    // The sections change height at the same moment, which would cut an animated scroll short.
    scrollView.current?.scrollTo({ x: 0, y: 0, animated: false });
  });
  return scrollView;
}

const styles = StyleSheet.create({
  content: { paddingBottom: METRICS.SPACING_40 },
  title: { ...PAGE_COLUMN, padding: METRICS.SCALED.SPACING_24, color: COLORS.WHITE },
});
