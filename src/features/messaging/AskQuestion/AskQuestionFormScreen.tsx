import { useEffect, useRef } from 'react';
import { useForm, useFormState, useWatch, type Resolver } from 'react-hook-form';
import { Pressable, StyleSheet, View, type ScrollView } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { RootState } from '@/core/storeAccess';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ChangePeriodModal } from '@/domain/bookings/components/calendar/sheets/ChangePeriodModal';
import { isCompleteInterval } from '@/domain/bookings/model/calendar/periodRules';
import type { QuestionTopic } from '@/domain/bookings/model/rental/Question';
import { AskQuestionSelectors, AskQuestionSlice } from '@/domain/bookings/store/rlx/AskQuestionSlice';
import { Field } from '@/forms/binding/Field';
import { submitOnce } from '@/forms/binding/submitOnce';
import { TextInput } from '@/forms/text/TextInput';
import { useNavigation } from '@/navigation/useNavigation';
import { NetworkSelectors } from '@/services/connectivity/NetworkSlice';
import { IconArrowBottom, IconWarningTriangleOutline } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import type { Period } from '@/ui/calendar/Period';
import { InfoCard } from '@/ui/card/InfoCard';
import { useKeyboard } from '@/ui/hooks/useKeyboard';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useModal } from '@/ui/sheet/useModal';
import { ChangePeriodInput } from './ChangePeriodInput';
import { ContactBottomSheet } from './ContactBottomSheet';
import { HostCard } from './HostCard';
import { t } from './texts';

const { askQuestionRequest, getQuestionsRequest } = AskQuestionSlice.actions;

type Values = { topic: QuestionTopic; period?: Period; message?: string };

const requiredError = (field: 'message' | 'period') => ({
  [field]: { type: 'required', message: t(`fields.${field}.errors.required_error`) },
});

/** Missing dates are mentioned only once the guest has begun to write. */
const resolver: Resolver<Values> = (values) => {
  const { topic, period, message } = values;
  const lacksDates = message !== undefined && topic === 'calendar' && !isCompleteInterval(period);
  if (message && !lacksDates) return { values, errors: {} };
  return {
    values: {},
    errors: { ...(!message && requiredError('message')), ...(lacksDates && requiredError('period')) },
  };
};

const trackCardPress = () =>
  trackQvlEvent('mini-profile - component clicked', { page: 'Vacation and booking - Question to host' });

export default function AskQuestionFormScreen() {
  const dispatch = useDispatch();
  const { classified, ...openingParams } = useNavigation<'RLX_CONTACT_MEMBER_FUNNEL__FORM'>().state.params!;
  const { id: classifiedId, owner } = classified;

  const form = useForm<Values>({
    defaultValues: { topic: openingParams.topic, period: openingParams.period },
    resolver,
  });
  const [topic, period] = useWatch({ control: form.control, name: ['topic', 'period'] });
  const { errors, isSubmitted } = useFormState({ control: form.control });

  const memberId = useTypedSelector(CurrentUserSelectors.userUuid) ?? '';
  const selectIsSending = (state: RootState) => AskQuestionSelectors.selectStatus(state, classifiedId) === 'PENDING';
  const isSending = useTypedSelector(selectIsSending);
  const hasAlreadyAsked = useTypedSelector((state) => AskQuestionSelectors.hasMessage(state, { classifiedId, topic }));
  const awaitsAnswer = hasAlreadyAsked && topic === 'calendar';

  const datesSheet = useModal(openingParams.topic === 'calendar' && !openingParams.period);
  const topicSheet = useModal();
  const page = useRef<ScrollView>(null);

  useTrackShown('question to host - write question - viewed', {});
  useKeyboard(() => page.current?.scrollToEnd({ animated: true }), undefined, { triggerBeforeAnimation: true });
  // What is held may have been answered since. What failed with the network may have arrived: ask again on its return.
  const isOnline = useTypedSelector(NetworkSelectors.isActive);
  useEffect(() => {
    dispatch(getQuestionsRequest({ classifiedId, topic, memberId }));
  }, [dispatch, classifiedId, topic, memberId, isOnline]);

  const send = submitOnce(form, selectIsSending, ({ message = '' }) => {
    dispatch(askQuestionRequest({ classifiedId, topic, message, period: { start: period?.start, end: period?.end } }));
  });

  return (
    <Screen
      title={t('title')}
      scrolls={false}
      footer={
        <FullWidthButton
          text={t('cta.send')}
          isLoading={isSending}
          isDisabled={isSending || hasAlreadyAsked}
          onPress={() => send()}
        />
      }
      over={
        <>
          <ChangePeriodModal
            classifiedId={classifiedId}
            initialPeriod={period}
            // No dates are asked of a guest who can't send them.
            isVisible={datesSheet.isVisible && topic === 'calendar' && !awaitsAnswer}
            onClose={datesSheet.handleClose}
            onConfirm={(chosen) => {
              form.setValue('period', chosen);
              form.clearErrors('period');
            }}
          />
          <ContactBottomSheet
            isVisible={topicSheet.isVisible}
            onClose={topicSheet.handleClose}
            onTopicSelected={(chosen) => form.setValue('topic', chosen)}
          />
        </>
      }
    >
      <ScreenScrollView ref={page}>
        <View style={styles.column}>
          <Pressable accessible={false} onPress={trackCardPress}>
            <HostCard owner={owner} />
          </Pressable>
          {topic === 'calendar' && !awaitsAnswer && (
            <View>
              <ChangePeriodInput value={period} onPress={datesSheet.open} />
              <ErrorMessage message={errors.period?.message} />
            </View>
          )}
          <TextInput
            label={t('fields.topic.label')}
            value={t(`topics.${topic}`)}
            renderRightComponent={({ color }) => <IconArrowBottom size={12} color={color} />}
            onPress={topicSheet.open}
          />
          {awaitsAnswer ? (
            // The rental's record doesn't tell its host's gender.
            <InfoCard text={t('alreadyAskedQuestion', { owner: owner.firstName ?? '', gender: 'other' })} />
          ) : (
            <Field form={form} name="message">
              {({ value = '', onChange, hasError, errorText }) => (
                <View>
                  <TextInput
                    label={t('fields.message.label')}
                    placeholder={t('fields.message.placeholder')}
                    multiline
                    scrollEnabled={false}
                    value={value}
                    hasError={hasError}
                    onChangeText={(text) => {
                      onChange(text);
                      if (isSubmitted) void form.trigger('period');
                    }}
                    RNtextInputStyle={styles.message}
                  />
                  <ErrorMessage
                    message={hasAlreadyAsked ? t('alreadyWritten', { owner: owner.firstName ?? '' }) : errorText}
                  />
                </View>
              )}
            </Field>
          )}
        </View>
      </ScreenScrollView>
    </Screen>
  );
}

function ErrorMessage({ message }: { message?: string }) {
  if (!message) return null;
  return (
    <View style={styles.error}>
      <IconWarningTriangleOutline size={16} color={COLORS.ERROR_DARK} />
      <Text role="alert" size="small" style={styles.errorText}>
        {message}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: METRICS.SPACING_24 },
  message: { minHeight: 100 },
  error: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_8, marginTop: METRICS.SPACING_8 },
  errorText: { flex: 1, lineHeight: 20, color: COLORS.ERROR },
});
