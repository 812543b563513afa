import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { goBackAction } from '@/core/goBackAction';
import { useTypedSelector } from '@/core/useTypedSelector';
import { getClassifiedTranslation } from '@/domain/classified/model/fields/texts';
import { guestNightPriceOf } from '@/domain/classified/model/records/nightPriceOf';
import { ClassifiedPeriodsSlice } from '@/domain/classified/store/details/ClassifiedPeriodsSlice';
import {
  NewClassifiedDetailSlice,
  NewClassifiedDetailsSelectors,
} from '@/domain/classified/store/details/NewClassifiedDetailSlice';
import { getCurrencyIcon } from '@/i18n/money/currencies';
import { toPlainNumber } from '@/i18n/money/typedNumbers';
import { navigateToEditClassifiedCalendarWebview } from '@/navigation/destinations/classifiedManagement';
import { useNavigation } from '@/navigation/useNavigation';
import { IconNight, IconPrice } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { InfoCard } from '@/ui/card/InfoCard';
import { AnimatedTextHeader } from '@/ui/header/AnimatedTextHeader';
import { CloseButton } from '@/ui/header/CloseButton';
import { onLongAbsence } from '@/ui/hooks/onLongAbsence';
import { useDidFocus } from '@/ui/hooks/useDidFocus';
import { usePressOnceKnown } from '@/ui/hooks/useKnown';
import { useSubscriptionWhileFocus } from '@/ui/hooks/useSubscriptionWhileFocus';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { Column } from '@/ui/layout/Column';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { t as screenT } from '@/ui/screen/texts';
import { TouchableView } from '@/ui/touch/TouchableView';
import { InlineFormField, InlineIncrementalNumberInput, InlineTextInput } from './inlineInputs';
import { t } from './texts';

const BOUNDS = { defaultPricePerNight: { min: 1, max: 99_999 }, defaultMinimumNights: { min: 1, max: 90 } };
type Field = keyof typeof BOUNDS;

const numberOf = (text?: string) => (text === undefined ? NaN : Number(toPlainNumber(text)));

function errorOf(field: Field, text?: string, currency?: string) {
  const value = numberOf(text);
  const { min, max } = BOUNDS[field];
  if (Number.isNaN(value)) return t('notANumber');
  if (value >= min && value <= max) return undefined;
  const bound = String(value < min ? min : max);
  const values = { amount: bound, count: bound, currency: getCurrencyIcon(currency) };
  return t(`fields.${field}.errors.${value < min ? 'too_small' : 'too_high'}`, values);
}

/** Follows a refusal for a wrong price or minimum stay, so that the host mends its cause at once. */
export default function ChangeCalenderDefaultScreen() {
  const dispatch = useDispatch();
  const { uuid = '', slug = '' } = useNavigation<'RLX_CHANGE_CALENDAR_DEFAULT_SCREEN'>().state.params ?? {};
  const ad = useTypedSelector((state) => NewClassifiedDetailsSelectors.item(state, slug));
  const adStatus = useTypedSelector((state) => NewClassifiedDetailsSelectors.statusType(state, slug));
  const isCalendarMissing = useTypedSelector((state) => NewClassifiedDetailsSelectors.isCalendarMissing(state, slug));
  const status = adStatus === 'RESOLVED' && isCalendarMissing ? 'REJECTED' : adStatus;

  useTrackShown('vacation booking - default calendar settings modal - viewed', {});
  function load() {
    if (uuid && slug) dispatch(NewClassifiedDetailSlice.actions.requestNewClassified({ uuid, slug }));
  }
  // At each return too: the calendar's own page, which this one leads to, may have changed both values.
  useDidFocus(load);
  useSubscriptionWhileFocus(onLongAbsence, load);

  // An untouched field follows the ad, whose answer may come late.
  const [typedTexts, setTypedTexts] = useState<Partial<Record<Field, string>>>({});
  const savedPrice = ad && guestNightPriceOf(ad);
  const price = typedTexts.defaultPricePerNight ?? savedPrice?.toString();
  const nights = typedTexts.defaultMinimumNights ?? ad?.defaultMinimumNights?.toString();
  const changeText = (field: Field) => (text: string) => {
    giveUp();
    setTypedTexts((now) => ({ ...now, [field]: text }));
  };

  const [stage, setStage] = useState<'typing' | 'refused' | 'sent'>('typing');
  const priceError = errorOf('defaultPricePerNight', price, ad?.currency);
  const nightsError = errorOf('defaultMinimumNights', nights);

  function submit() {
    if (stage === 'sent') return;
    if (priceError || nightsError) return setStage('refused');
    setStage('sent');
    const defaults = { defaultPricePerNight: numberOf(price), defaultMinimumNights: numberOf(nights) };
    trackQvlEvent('vacation booking - default calendar settings modal - changes submitted', {
      min_night_changed: defaults.defaultMinimumNights !== ad?.defaultMinimumNights,
      night_price_changed: defaults.defaultPricePerNight !== savedPrice,
    });
    const { updateCalendarDefaultsRequest } = ClassifiedPeriodsSlice.actions;
    dispatch(updateCalendarDefaultsRequest({ classifiedId: uuid, classifiedSlug: slug, ...defaults }));
    dispatch(goBackAction());
  }

  // Both values are sent: one that the host hasn't typed must be as it is by now.
  const isReadNeeded = Object.keys(typedTexts).length < Object.keys(BOUNDS).length && !priceError && !nightsError;
  const known = { status: status === 'PENDING' || status === 'REJECTED' ? status : 'RESOLVED', retry: load } as const;
  const { press: submitOnceRead, isWaiting, giveUp } = usePressOnceKnown(known, submit);

  function openCalendar() {
    trackQvlEvent('vacation booking - default calendar settings modal - calendar link clicked');
    dispatch(navigateToEditClassifiedCalendarWebview({ classifiedId: uuid, selectionMode: 'edition' }));
  }

  return (
    <Frame>
      <Column gap={METRICS.SPACING_24}>
        <Text style={styles.text}>{t('explanation')}</Text>
        {status === 'REJECTED' && (
          <InfoCard text={screenT('failed.text')} linkText={screenT('retry')} onPressLink={load} />
        )}
        <InlineFormField
          icon={IconPrice}
          label={getClassifiedTranslation('defaultPricePerNight')}
          hintText={t('fields.defaultPricePerNight.hint')}
          errorMessage={stage === 'refused' ? priceError : undefined}
          renderInputComponent={(state) => (
            <InlineTextInput
              {...state}
              keyboardType="number-pad"
              value={price ?? ''}
              onChangeText={changeText('defaultPricePerNight')}
              rightComponent={
                <Text fontWeight={700} style={styles.text}>
                  {getCurrencyIcon(ad?.currency)}
                </Text>
              }
            />
          )}
        />
        <InlineFormField
          icon={IconNight}
          label={getClassifiedTranslation('defaultMinimumNights')}
          hintText={t('fields.defaultMinimumNights.hint')}
          errorMessage={stage === 'refused' ? nightsError : undefined}
          renderInputComponent={(state) => (
            <InlineIncrementalNumberInput
              {...state}
              {...BOUNDS.defaultMinimumNights}
              value={nights}
              onChange={changeText('defaultMinimumNights')}
            />
          )}
        />
        <Column gap={METRICS.SPACING_12} style={styles.actions}>
          <FullWidthButton
            text={t('cta.submit')}
            isLoading={isWaiting}
            onPress={isReadNeeded ? submitOnceRead : submit}
          />
          <Column align="center">
            <Text style={[styles.text, styles.centred]}>{t('updateCalendarProposal')}</Text>
            <TouchableView role="link" hitSlop={METRICS.SPACING_12} onPress={openCalendar}>
              <Text fontWeight={700} style={styles.link}>
                {t('cta.seeCalendar')}
              </Text>
            </TouchableView>
          </Column>
        </Column>
      </Column>
    </Frame>
  );
}

/** A `Screen` with a smaller title, which leaves both fields in sight above the keyboard. */
function Frame({ children }: { children: ReactNode }) {
  const dispatch = useDispatch();
  return (
    <ScreenFrame>
      <AnimatedTextHeader
        isScrollable
        title={t('title')}
        inPageTitleStyle={styles.title}
        leftComponent={null}
        rightComponent={<CloseButton onClose={() => dispatch(goBackAction())} />}
      >
        <ScreenScrollView>{children}</ScreenScrollView>
      </AnimatedTextHeader>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 22, lineHeight: 28 },
  text: { lineHeight: 24, color: COLORS.BLACK },
  centred: { textAlign: 'center' },
  link: { lineHeight: 24, color: COLORS.BRAND },
  actions: { marginTop: METRICS.SPACING_24 },
});
