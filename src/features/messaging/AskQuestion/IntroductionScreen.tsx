import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CalendarLastUpdate } from '@/domain/bookings/components/calendar/CalendarLastUpdate';
import { useActiveFilterBookingDate } from '@/domain/bookings/components/calendar/hooks/useActiveFilterBookingDate';
import { useCalendarLastUpdate } from '@/domain/bookings/components/calendar/hooks/useCalendarLastUpdate';
import { useDraftRequest } from '@/domain/bookings/components/calendar/hooks/useDraftRequest';
import { CalendarModalV2 } from '@/domain/bookings/components/calendar/sheets/CalendarModalV2';
import { ChangePeriodModal } from '@/domain/bookings/components/calendar/sheets/ChangePeriodModal';
import { navigateToRLXContactForm } from '@/navigation/destinations/messaging';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { IconMibbleHeartLabel } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { BulletList } from '@/ui/row/BulletList';
import { Screen } from '@/ui/screen/Screen';
import { useSheets } from '@/ui/sheet/useSheets';
import { ChangePeriodInput } from './ChangePeriodInput';
import { ContactBottomSheet } from './ContactBottomSheet';
import { HostCard } from './HostCard';
import { t } from './texts';

const origin = 'question_to_host';
const ADVANTAGES = ['payment', 'support', 'cancellation'] as const;

/** Before a guest writes to the host, it reminds them that they could simply book. */
export default function IntroductionScreen() {
  const dispatch = useDispatch();
  const classified = useNavigationParam('RLX_CONTACT_MEMBER_FUNNEL__INTRODUCTION', 'classified')!;
  const { id, owner, hasOnlinePayment = false } = classified;
  const [period, setPeriod] = useState(useActiveFilterBookingDate(id));
  const { lastUpdated } = useCalendarLastUpdate(id);
  const { book, giveUp, isBooking } = useDraftRequest(id, origin);
  const sheets = useSheets<'dates' | 'topic' | 'booking'>();
  useTrackShown('question to host - booking engine pitch - viewed', {});

  return (
    <Screen
      title={t('title')}
      footer={
        <>
          <FullWidthButton type="secondary" text={t('cta.contactHost')} onPress={() => sheets.open('topic')} />
          <FullWidthButton
            type="tertiary"
            size="medium"
            text={t('cta.book')}
            isLoading={isBooking}
            isDisabled={isBooking}
            onPress={() => (period ? book(period) : sheets.open('booking'))}
            buttonStyle={styles.link}
          />
        </>
      }
      over={
        <>
          <ChangePeriodModal
            {...sheets.bind('dates')}
            classifiedId={id}
            initialPeriod={period}
            onConfirm={(chosen) => {
              giveUp();
              setPeriod(chosen);
            }}
          />
          <ContactBottomSheet
            {...sheets.bind('topic')}
            onTopicSelected={(topic) => dispatch(navigateToRLXContactForm({ classified, period, topic }))}
          />
          <CalendarModalV2
            {...sheets.bind('booking')}
            classifiedInfos={{ id, ownerId: owner.id, hasOnlinePayment }}
            initialPeriod={period}
            origin={origin}
          />
        </>
      }
    >
      <View style={styles.column}>
        <HostCard owner={owner} />
        {period ? (
          <ChangePeriodInput value={period} onPress={() => sheets.open('dates')} />
        ) : (
          !!lastUpdated && <CalendarLastUpdate lastUpdate={lastUpdated} />
        )}
        <View style={styles.incentive}>
          <IconMibbleHeartLabel size={48} />
          <Text style={styles.incentiveText}>
            {t(period ? 'vacationAvailableIncentive' : 'vacationHighDemandIncentive')}
          </Text>
        </View>
        <View style={styles.advantages}>
          <Text role="heading" size="h6" fontWeight={600} style={styles.advantagesTitle}>
            {t('advantages.title')}
          </Text>
          <BulletList
            iconColor={COLORS.BLACK}
            items={ADVANTAGES.map((key) => ({ key, text: t(`advantages.${key}`) }))}
          />
        </View>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  column: { gap: METRICS.SPACING_24 },
  incentive: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_16 },
  incentiveText: { flex: 1, lineHeight: 22, color: COLORS.BLACK },
  advantages: {
    padding: METRICS.SPACING_20,
    paddingBottom: METRICS.SPACING_4,
    borderRadius: 8,
    backgroundColor: COLORS.PAPER_3,
  },
  advantagesTitle: { marginBottom: METRICS.SPACING_16, lineHeight: 24, color: COLORS.BLACK },
  link: { borderWidth: 0 },
});
