import { parseISO } from 'date-fns/parseISO';
import { useEffect, useMemo, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import { ActivityIndicator, StyleSheet, View, type ScrollView } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { normalizePerson } from '@/core/member/normalizePerson';
import { calendarDate } from '@/core/stayDays';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ChangePeriodModal } from '@/domain/bookings/components/calendar/sheets/ChangePeriodModal';
import { BookingCancellationConditionsSection } from '@/domain/bookings/components/conditions/BookingCancellationConditionsSection';
import { BookingPriceSectionDraft } from '@/domain/bookings/components/price/BookingPriceSection';
import type { PriceActions } from '@/domain/bookings/components/price/priceRows';
import { BookingDates } from '@/domain/bookings/components/status/BookingDates';
import type { Booking } from '@/domain/bookings/model/booking/Booking';
import { BookingStatusHelper } from '@/domain/bookings/model/booking/BookingStatus';
import { toStayNights, type CompletePeriod } from '@/domain/bookings/model/calendar/periodRules';
import { BookingCreationSelectors, BookingCreationSlice } from '@/domain/bookings/store/BookingCreationSlice';
import { ClassifiedCalendarDaysSelectors as calendar } from '@/domain/classified/store/details/ClassifiedCalendarDaysSlice';
import { SectionLink } from '@/domain/classified-sections/components/SectionLink';
import { ProfileCardView } from '@/domain/members/components/profileCard/ProfileCardView';
import { OwnRecordSelectors, OwnRecordSlice } from '@/domain/members/store/OwnRecordSlice';
import { TextField } from '@/forms/binding/TextField';
import { formatFromNow } from '@/i18n/dates/relativeTime';
import { getAdvancedApiErrorTitle } from '@/services/answers/violations';
import { IconChecked } from '@/theme/icons/icons';
import { Text, MAX_TITLE_FONT_SCALE } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { usePressOnceKnown } from '@/ui/hooks/useKnown';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { Column } from '@/ui/layout/Column';
import { contentViewOf } from '@/ui/layout/contentViewOf';
import { Row } from '@/ui/layout/Row';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { Section } from '@/ui/screen/Section';
import { t as screenT } from '@/ui/screen/texts';
import { useModal } from '@/ui/sheet/useModal';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';
import { BookingClassifiedPreview, useHasHostCard } from './BookingClassifiedPreview';
import { areDatesTaken } from './takenDates';
import { t } from './texts';

const { createBookingRequest, updateBookingRequest } = BookingCreationSlice.actions;

type DraftProps = { booking: Booking; origin?: string };

/** The guest reads the draft over, and may write to the host. Their names and number are those of their profile. */
export function Step1Screen({ booking, origin, ...priceActions }: DraftProps & PriceActions) {
  const dispatch = useDispatch();
  const member = useTypedSelector(CurrentUserSelectors.currentUser);
  const isFetching = useTypedSelector(BookingCreationSelectors.isFetching);
  const error = useTypedSelector(BookingCreationSelectors.error);
  const hasHostCard = useHasHostCard();
  const form = useForm<{ tenantMessage?: string | null }>({
    mode: 'onBlur',
    // The service keeps a message that isn't sent again: the guest must see what the host will read.
    defaultValues: { tenantMessage: booking.tenantMessage ?? undefined },
  });
  const scrollView = useRef<ScrollView>(null);
  const messageField = useRef<View>(null);

  const messageError = getAdvancedApiErrorTitle('tenantMessage', error);
  useEffect(() => {
    const content = contentViewOf(scrollView.current);
    if (messageError && content)
      messageField.current?.measureLayout(content, (_, y) => scrollView.current?.scrollTo({ y }));
  }, [messageError]);

  const save = form.handleSubmit(({ tenantMessage }) => {
    if (!member) return;
    const { countryCode, number } = member.phone ?? {};
    const changes = {
      uuid: booking.uuid,
      status: 'draft',
      tenantFirstname: member.firstName,
      tenantLastname: member.lastName,
      tenantEmail: member.email,
      tenantPhoneNumber: countryCode && number ? `${countryCode}${number}` : undefined,
      // Erased, it must replace the one that was saved before.
      tenantMessage: tenantMessage === null ? '' : tenantMessage,
    } as const;
    dispatch(updateBookingRequest({ booking: changes }));
  });

  // The number may have been replaced on the site. Whoever is quicker than the answer waits for it; without one, what is
  // held goes.
  useEffect(() => void dispatch(OwnRecordSlice.actions.refreshOwnRecord()), [dispatch]);
  const isReading = useTypedSelector(OwnRecordSelectors.statusType) === 'PENDING';
  const record = { status: isReading ? 'PENDING' : 'RESOLVED', retry() {} } as const;
  const { press, isWaiting, giveUp } = usePressOnceKnown(record, save);

  const { landlord } = booking;
  return (
    <ScreenScrollView ref={scrollView} testID="booking-information">
      <Section hasSeparator style={styles.stay}>
        <BookingClassifiedPreview />
        <StayDates booking={booking} origin={origin} onEdit={giveUp} />
      </Section>
      <Section
        hasSeparator
        title={hasHostCard ? t('talkToOwner', { gender: landlord?.gender ?? 'other' }) : t('sendMessage')}
        tagComponent={!hasHostCard && <Tag tagTheme={TAG_THEMES.OPTIONAL} />}
      >
        <Column gap={METRICS.SPACING_24}>
          {hasHostCard && landlord && (
            <ProfileCardView
              cardSize="small"
              isNameTruncated
              person={normalizePerson({ user: landlord })}
              onPress={() =>
                trackQvlEvent('mini-profile - component clicked', {
                  page: 'Vacation and booking - Tenant - Information',
                })
              }
            />
          )}
          <View ref={messageField} collapsable={false}>
            <TextField
              form={form}
              name="tenantMessage"
              label={hasHostCard ? t('textField.title') : undefined}
              placeholder={t(hasHostCard ? 'textField.placeholder' : 'messagePlaceholder')}
              multiline
              scrollEnabled={false}
              textAlignVertical="top"
              autoCapitalize="sentences"
              hasError={!!messageError}
              errorText={messageError}
              RNtextInputStyle={{ minHeight: hasHostCard ? 80 : 124 }}
            />
          </View>
        </Column>
      </Section>
      <BookingPriceSectionDraft hasSeparator {...priceActions} />
      <BookingCancellationConditionsSection style={styles.next} />
      <FullWidthButton
        text={t('goToPayment')}
        isLoading={isFetching || isWaiting}
        isDisabled={isFetching || isWaiting}
        onPress={press}
        style={styles.next}
      />
    </ScreenScrollView>
  );
}

/** The dates. Other ones make a new draft; those of an invitation are the host's to set. */
function StayDates({ booking, origin, onEdit }: DraftProps & { onEdit(): void }) {
  const dispatch = useDispatch();
  const sheet = useModal();
  const { startedAt, endedAt, classified: ad } = booking;
  const period = useMemo(() => ({ start: parseISO(startedAt), end: parseISO(endedAt) }), [startedAt, endedAt]);
  const lastUpdated = useTypedSelector(
    (state) => !calendar.calendarNotUpToDate(state, ad?.uuid) && calendar.lastUpdated(state, ad?.uuid),
  );

  // Refused, the new dates are offered once more, or the guest would have to look for them again.
  const [requestedPeriod, setRequestedPeriod] = useState<CompletePeriod>();
  const error = useTypedSelector(BookingCreationSelectors.error);
  const isFetching = useTypedSelector(BookingCreationSelectors.isFetching);
  useOutcome(useTypedSelector(BookingCreationSelectors.statusType), {
    resolved: () => setRequestedPeriod(undefined),
    rejected() {
      if (!requestedPeriod) return;
      if (areDatesTaken(error)) setRequestedPeriod(undefined);
      else sheet.open();
    },
  });

  function edit() {
    onEdit();
    sheet.open();
  }

  function changePeriod(chosenPeriod: CompletePeriod) {
    const isSame = (['start', 'end'] as const).every(
      (day) => calendarDate(chosenPeriod[day]) === calendarDate(period[day]),
    );
    if (!ad || isSame) return;
    setRequestedPeriod(chosenPeriod);
    dispatch(createBookingRequest({ classifiedUuid: ad.uuid, ...toStayNights(chosenPeriod), origin }));
  }

  function close() {
    // The sheet tells once more when it has gone: by then new dates may be under way.
    if (sheet.isVisible) setRequestedPeriod(undefined);
    sheet.handleClose();
  }

  return (
    <Column gap={METRICS.SPACING_8}>
      <Text role="heading" size={18} fontWeight={600} style={styles.text}>
        {t('yourBooking')}
      </Text>
      <Row gap={METRICS.SPACING_16}>
        <BookingDates maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE} style={styles.dates} />
        {requestedPeriod && isFetching ? (
          <ActivityIndicator color={COLORS.BRAND} accessibilityLabel={screenT('loading')} />
        ) : (
          ad && !BookingStatusHelper.isInvitation(booking) && <SectionLink text={t('edit')} onPress={edit} />
        )}
      </Row>
      {!!lastUpdated && (
        <Row align="center" gap={METRICS.SPACING_8}>
          <IconChecked size={16} color={COLORS.SUCCESS} />
          <Text size="small" style={styles.note}>
            {t('calendarLastUpdated', { time: formatFromNow(lastUpdated) })}
          </Text>
        </Row>
      )}
      {ad && (
        <ChangePeriodModal
          classifiedId={ad.uuid}
          currency={ad.currency}
          initialPeriod={requestedPeriod ?? period}
          isVisible={sheet.isVisible}
          onClose={close}
          onConfirm={changePeriod}
        />
      )}
    </Column>
  );
}

const styles = StyleSheet.create({
  stay: { marginTop: 0, gap: METRICS.SPACING_24 },
  text: { lineHeight: 22, color: COLORS.BLACK },
  dates: { flex: 1, lineHeight: 24 },
  note: { flexShrink: 1, lineHeight: 20, color: COLORS.BLACK },
  next: { marginTop: METRICS.SPACING_24 },
});
