import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { useDraftRequest } from '@/domain/bookings/components/calendar/hooks/useDraftRequest';
import { BookingInviteCalendarModal } from '@/domain/bookings/components/calendar/sheets/BookingInviteCalendarModal';
import { CalendarModalV2 } from '@/domain/bookings/components/calendar/sheets/CalendarModalV2';
import { ChangePeriodModal } from '@/domain/bookings/components/calendar/sheets/ChangePeriodModal';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { LegacyClassifiedDetailsSelectors } from '@/domain/classified/store/details/LegacyClassifiedDetailSlice';
import { UserProfileSelectors, UserProfileSlice } from '@/domain/members/store/UserProfileSlice';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import type { Period } from '@/ui/calendar/Period';
import { BackButton } from '@/ui/header/BackButton';
import { Header } from '@/ui/header/Header';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { Row } from '@/ui/layout/Row';
import { useSheets } from '@/ui/sheet/useSheets';
import { Chips } from '@/ui/toggle/Chips';
import { useSplittedRlxCalendar } from './splitCalendar/useSplittedRlxCalendar';

/** The host's rentals in the sandbox. The chalet is let by the week, without online payment; the cabin's calendar opens at once. */
const SLUGS = {
  House: 'maison-de-famille-a-deux-pas-de-l-ocean',
  Chalet: 'chalet-au-pied-des-pistes',
  Cabin: 'cabane-de-pecheur-sur-le-port',
};
const GUEST = 'camille-durand';
const SHEETS = { book: 'Booking sheet', invite: 'Invitation (as the host)', change: 'Change of dates' };

export default function RentalCalendarsGallery() {
  const dispatch = useDispatch();
  const [shownSlug, setShownSlug] = useState(SLUGS.House);
  const ad = useTypedSelector((state) => LegacyClassifiedDetailsSelectors.item(state, shownSlug));
  useEffect(() => void dispatch(ClassifiedDetailsSlice.actions.request({ slug: shownSlug })), [dispatch, shownSlug]);
  useEffect(() => void dispatch(UserProfileSlice.actions.requestUserProfile({ vanity: GUEST })), [dispatch]);

  return (
    <View style={styles.page}>
      <Header title="Calendars of a rental" left={<BackButton />} />
      <Row gap={METRICS.SPACING_8} style={styles.column}>
        {Object.entries(SLUGS).map(([name, slug]) => (
          <Chips key={name} text={name} isSelected={slug === shownSlug} onPress={() => setShownSlug(slug)} />
        ))}
      </Row>
      {!!ad?.uuid && <Calendars key={shownSlug} id={ad.uuid} ownerId={ad.owner?.uuid ?? ''} slug={shownSlug} />}
    </View>
  );
}

function Calendars({ id: uuid, ownerId, slug }: { id: string; ownerId: string; slug: string }) {
  const guest = useTypedSelector((state) => UserProfileSelectors.user(state, GUEST)?.item);
  const [period, setPeriod] = useState<Period>();
  const sheets = useSheets<string>();
  const { book, isBooking } = useDraftRequest(uuid);
  const { Components } = useSplittedRlxCalendar({
    classifiedId: uuid,
    isCalendarDisplayed: slug === SLUGS.Cabin,
    isSubmitting: isBooking,
    onConfirm: book,
  });

  return (
    <>
      <ScrollView contentContainerStyle={styles.column}>
        {Object.entries(SHEETS).map(([name, text]) => (
          <FullWidthButton key={name} type="secondary" text={text} onPress={() => sheets.open(name)} />
        ))}
      </ScrollView>
      {Components.CalendarModal}
      {Components.Footer}
      <CalendarModalV2
        {...sheets.bind('book')}
        classifiedInfos={{ id: uuid, ownerId, hasOnlinePayment: slug !== SLUGS.Chalet }}
      />
      <BookingInviteCalendarModal {...sheets.bind('invite')} newClassified={{ uuid }} correspondant={guest} />
      <ChangePeriodModal {...sheets.bind('change')} classifiedId={uuid} initialPeriod={period} onConfirm={setPeriod} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.WHITE },
  column: { ...PAGE_COLUMN, gap: METRICS.SPACING_12, padding: METRICS.SPACING_24 },
});
