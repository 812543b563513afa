import { useEffect, useState } from 'react';
import { useForm, useFormState, type Control } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { RootState } from '@/core/storeAccess';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { ProfileInfoSelectors } from '@/domain/members/store/ProfileInfoSlice';
import { useEarlierContact, usePressToWriteOnce } from '@/domain/messaging/hooks/useEarlierContact';
import { useOwnTenantFile } from '@/domain/tenancy/components/useOwnTenantFile';
import { TenantProfileStatus } from '@/domain/tenancy/model/TenantProfile';
import { ClassifiedRentalSelectors, ClassifiedRentalSlice } from '@/domain/tenancy/store/ClassifiedRentalSlice';
import { TenantFeeByClassifiedIdSelectors, TenantFeeSlice } from '@/domain/tenancy/store/TenantFeeSlice';
import { TenantProfileSlice } from '@/domain/tenancy/store/TenantProfileSlice';
import { contactToast } from '@/domain/tenancy/tasks/rentalTasks';
import { submitOnce } from '@/forms/binding/submitOnce';
import { NavigationActions } from '@/navigation/actions';
import {
  navigateToClassifiedTenantFeeContactSuccessAction,
  navigateToTenantFileScreen,
} from '@/navigation/destinations/longTermRentals';
import { navigateToConversation } from '@/navigation/destinations/messaging';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { Keyboard } from '@/platform/input/Keyboard';
import { withdrawFailure } from '@/services/answers/askAndTell';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { InfoCard } from '@/ui/card/InfoCard';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { Column } from '@/ui/layout/Column';
import { Screen } from '@/ui/screen/Screen';
import { AdviceCard, Tips } from '../components/AdviceCard';
import { OwnerSection } from '../components/OwnerSection';
import { ContactForm } from './ContactForm';
import { toContactMessage, type ContactValues } from './contactValues';
import { RentCard } from './RentCard';
import { t } from './texts';

/** A member's first message to the owner of a long-term rental. */
export default function ClassifiedTenantFeeContactScreen() {
  const classified = useNavigationParam('CLASSIFIED_TENANT_FEE_CONTACT_SCREEN', 'classified') ?? {};
  return <ContactPage key={classified.uuid} classified={classified} />;
}

function ContactPage({ classified }: { classified: NewClassified }) {
  const dispatch = useDispatch();
  const { uuid: classifiedId = '', title = '', owner } = classified;
  const { memberToId: memberId, file } = useOwnTenantFile();
  const locale = useTypedSelector(CurrentUserSelectors.locale);
  const selectStatus = (state: RootState) => ClassifiedRentalSelectors.createContactStatus(state, classifiedId);
  const status = useTypedSelector(selectStatus);
  const ownerProfile = useTypedSelector(
    (state) => owner && ProfileInfoSelectors.profileInfo(state, { id: owner.uuid }),
  );
  const tenantFee = useTypedSelector((state) =>
    TenantFeeByClassifiedIdSelectors.tenantFeeByClassifiedId(state, classifiedId),
  );
  const form = useForm<ContactValues>({
    mode: 'onChange',
    defaultValues: { subject: title, message: '', phone: { countryCode: '33', number: '' }, answerExpected: false },
  });

  useEffect(() => {
    dispatch(TenantProfileSlice.actions.requestTenantProfile({ memberToId: memberId, noToast: true }));
    dispatch(TenantFeeSlice.actions.requestTenantFeeByClassifiedId({ classifiedId, memberId }));
  }, [dispatch, classifiedId, memberId]);

  const isInFront = useIsInFront();
  const [isSent, setSent] = useState(false);
  useOutcome(status, { resolved: () => setSent(true) });

  // The ad's page has mostly asked. The first message doesn't wait for it.
  const earlier = useEarlierContact(classifiedId, owner?.uuid);
  const [hadWritten, setHadWritten] = useState<boolean>();
  // The answer alone may have been lost.
  const isInDoubt = status === 'REJECTED';
  const text = useTypedSelector((state) => ClassifiedRentalSelectors.contactContent(state, classifiedId));
  const contact = useEarlierContact(isInDoubt ? classifiedId : undefined, owner?.uuid, { text, hadWritten });
  const conversationId = isInFront ? contact.conversationId : undefined;
  useEffect(() => {
    if (!conversationId) return;
    dispatch(withdrawFailure(contactToast(classifiedId)));
    dispatch(NavigationActions.back());
    dispatch(navigateToConversation(conversationId));
  }, [dispatch, classifiedId, conversationId]);
  const showSuccess = useEffectEvent(() => {
    setSent(false);
    dispatch(navigateToClassifiedTenantFeeContactSuccessAction(classified, file, ownerProfile));
  });
  // Not over the tenant file, which the member may have opened meanwhile.
  useEffect(() => {
    if (isSent && isInFront) showSuccess();
  }, [isSent, isInFront]);

  const selectIsSending = (state: RootState) => selectStatus(state) === 'PENDING';
  const send = submitOnce(form, selectIsSending, (values) => {
    Keyboard.dismiss();
    setHadWritten(earlier.status === 'RESOLVED' ? !!earlier.conversationId : undefined);
    dispatch(
      ClassifiedRentalSlice.actions.createClassifiedContact({ classifiedId, ...toContactMessage(values, locale) }),
    );
  });
  const { press, isWaiting } = usePressToWriteOnce(contact, isInDoubt, () => send());

  return (
    <Screen
      title={t('title')}
      footer={<SendButton control={form.control} isSending={status === 'PENDING' || isWaiting} onPress={press} />}
    >
      <Column gap={METRICS.SPACING_24}>
        <InfoCard title={t('scouting_warning.title')} text={t('scouting_warning.desciption')} />
        <RentCard classified={classified} tenantFee={tenantFee} />
        {owner && <OwnerSection title={t('landlord.title')} owner={owner} />}
        <ContactForm form={form} />
        <Tips title={t('tips.title')} description={t('tips.description')} />
        {file && file.status !== TenantProfileStatus.COMPLETED && (
          <AdviceCard title={t('tenantFileCard.title')} description={t('tenantFileCard.description')}>
            <FullWidthButton
              size="medium"
              text={t('tenantFileCard.button')}
              onPress={() => dispatch(navigateToTenantFileScreen(memberId))}
            />
          </AdviceCard>
        )}
        <Text size="tiny" style={styles.notice}>
          {t('notice')}
        </Text>
      </Column>
    </Screen>
  );
}

interface SendButtonProps {
  control: Control<ContactValues>;
  isSending: boolean;
  onPress(): void;
}

function SendButton({ control, isSending, onPress }: SendButtonProps) {
  const { isValid, isDirty, isSubmitting } = useFormState({ control });
  return (
    <FullWidthButton
      text={t('contact_form.submit')}
      isLoading={isSending}
      isDisabled={!isValid || !isDirty || isSubmitting || isSending}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({ notice: { lineHeight: 18, color: COLORS.NEUTRAL_400 } });
