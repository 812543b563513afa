import { useLayoutEffect, useRef } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { StatusType } from '@/core/StatusType';
import type { RootState } from '@/core/storeAccess';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { BrochureSelectors, BrochureSlice } from '@/domain/classified/store/BrochureSlice';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { submitOnce } from '@/forms/binding/submitOnce';
import { TextField } from '@/forms/binding/TextField';
import { useServerViolations } from '@/forms/binding/useServerViolations';
import { KEYBOARDS } from '@/forms/text/KEYBOARDS';
import type { TextEntryHandle } from '@/forms/text/TextEntry';
import { Keyboard } from '@/platform/input/Keyboard';
import { failureText } from '@/services/answers/failureText';
import { IconCheckCircle } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, FONTS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { BottomSheetBody } from '@/ui/sheet/BottomSheetBody';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import { Notice } from '@/ui/sheet/Notice';
import type { SheetBinding } from '../sheets/SheetBinding';
import { Brochure } from './Brochure';
import { brochureT as t } from './texts';

const { requestBrochure, clean, leave } = BrochureSlice.actions;
const FIELDS = ['email', 'phoneNumber'];

/** The member leaves an address and a number to the programme's developer. */
export function BrochureModal(sheet: SheetBinding) {
  const { newClassified: ad } = useClassifiedContext();
  if (!ad) return null;
  return (
    <BottomSheetModal {...sheet} aria-label={t('getBrochure')}>
      <BrochureRequest ad={ad} onClose={sheet.onClose} />
    </BottomSheetModal>
  );
}

/** It lives for one opening of the sheet. */
function BrochureRequest({ ad, onClose }: { ad: NewClassified; onClose(): void }) {
  const dispatch = useDispatch();
  const status = useTypedSelector((state) => BrochureSelectors.statusType(state, ad.uuid));
  const errors = useTypedSelector((state) => BrochureSelectors.errors(state, ad.uuid));

  const { uuid } = ad;
  useLayoutEffect(() => {
    if (!uuid) return;
    dispatch(clean({ uuid }));
    return () => void dispatch(leave({ uuid }));
  }, [dispatch, uuid]);

  const track = (sending: 'OK' | 'KO') =>
    trackQvlEvent('ad b2b - contact form submitted', { ad_uuid: ad.uuid, ad_slug: ad.slug, sending });
  useOutcome(status, { resolved: () => track('OK'), rejected: () => errors?.violations?.length && track('KO') });

  if (status !== StatusType.RESOLVED) return <BrochureForm ad={ad} />;
  return (
    <Notice
      picture={
        <View style={styles.check}>
          <IconCheckCircle size={48} color={COLORS.BRAND} />
        </View>
      }
      buttons={[{ text: t('back'), onPress: onClose }]}
    >
      <Text role="status" size="small" style={styles.success}>
        {t('successMessage')}
      </Text>
    </Notice>
  );
}

function BrochureForm({ ad }: { ad: NewClassified }) {
  const dispatch = useDispatch();
  const member = useTypedSelector(CurrentUserSelectors.currentUser);
  const status = useTypedSelector((state) => BrochureSelectors.statusType(state, ad.uuid));
  const errors = useTypedSelector((state) => BrochureSelectors.errors(state, ad.uuid));
  const phoneField = useRef<TextEntryHandle>(null);

  const { countryCode, number = '' } = member?.phone ?? {};
  const ownNumber = countryCode && number ? `+${countryCode}${number}` : number;
  const form = useForm({ defaultValues: { email: member?.email ?? '', phoneNumber: ownNumber } });
  const isFilled = useWatch({ control: form.control, compute: ({ email, phoneNumber }) => !!email && !!phoneNumber });
  useServerViolations(form, errors?.violations);

  const isSending = status === StatusType.PENDING;
  const hasGeneralError =
    status === StatusType.REJECTED && !errors?.violations?.some(({ propertyPath }) => FIELDS.includes(propertyPath));

  const selectIsSending = (state: RootState) => BrochureSelectors.statusType(state, ad.uuid) === StatusType.PENDING;
  const submit = submitOnce(form, selectIsSending, ({ email, phoneNumber: phone }) => {
    Keyboard.dismiss();
    if (ad.uuid && isFilled) dispatch(requestBrochure({ email, phone, uuid: ad.uuid }));
  });

  return (
    <BottomSheetBody style={styles.body}>
      <View style={styles.programme}>
        <Brochure image={ad.imageUrl ? { uri: ad.imageUrl } : undefined} label={ad.realEstateCompany?.name} />
        <Text
          role="heading"
          size={22}
          fontWeight={600}
          fontFamily={FONTS.QUINCY_CF}
          numberOfLines={3}
          style={styles.title}
        >
          {ad.title}
        </Text>
      </View>
      <Text fontWeight={600} style={styles.subtitle}>
        {t('subtitle')}
      </Text>
      <View>
        <TextField
          form={form}
          name="email"
          label={t('email')}
          {...KEYBOARDS.email}
          textContentType="emailAddress"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => phoneField.current?.focus()}
          keepsMessageRoom
        />
        <TextField
          ref={phoneField}
          form={form}
          name="phoneNumber"
          label={t('phone')}
          {...KEYBOARDS.phone}
          returnKeyType="done"
          onSubmitEditing={() => submit()}
          keepsMessageRoom
        />
      </View>
      {hasGeneralError && (
        <Text role="alert" size="small" style={styles.failure}>
          {failureText(errors, 'detail')}
        </Text>
      )}
      <FullWidthButton
        text={t('getBrochure')}
        isLoading={isSending}
        isDisabled={!isFilled || isSending}
        onPress={() => submit()}
      />
      <Text size="tiny" style={styles.note}>
        {t('description')}
      </Text>
    </BottomSheetBody>
  );
}

const styles = StyleSheet.create({
  body: { gap: METRICS.SPACING_16 },
  programme: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_16 },
  title: { flex: 1, lineHeight: 28, color: COLORS.BLACK },
  subtitle: { marginVertical: METRICS.SPACING_4, lineHeight: 24, color: COLORS.BLACK },
  failure: { lineHeight: 20, textAlign: 'center', color: COLORS.ERROR },
  note: { lineHeight: 18, textAlign: 'center', color: COLORS.NEUTRAL_400 },
  check: { padding: METRICS.SPACING_16, borderRadius: METRICS.GRID_40, backgroundColor: COLORS.BRAND_LIGHTER },
  success: { lineHeight: 22, textAlign: 'center', color: COLORS.BLACK },
});
