import { useId, useRef } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet, type ScrollView } from 'react-native';
import { useDispatch } from 'react-redux';
import type { RootState } from '@/core/storeAccess';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { SupportMessageTopic } from '@/domain/support/model/SupportMessageTopics';
import { SupportMessageSelectors, SupportMessageSlice } from '@/domain/support/store/SupportMessageSlice';
import { Field } from '@/forms/binding/Field';
import { submitOnce } from '@/forms/binding/submitOnce';
import { TextField } from '@/forms/binding/TextField';
import { rules } from '@/forms/rules/rules';
import { NavigationActions } from '@/navigation/actions';
import { navigateToBookingDetail } from '@/navigation/destinations/bookings';
import { navigateToClassifieds } from '@/navigation/destinations/classifieds';
import { navigateToConversation } from '@/navigation/destinations/messaging';
import type { RouteParams } from '@/navigation/RouteParams';
import { useNavigation } from '@/navigation/useNavigation';
import { METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { useKeyboard } from '@/ui/hooks/useKeyboard';
import { useLeave } from '@/ui/hooks/useLeave';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { t } from './texts';
import { TopicSelect } from './TopicSelect';

const { request } = SupportMessageSlice.actions;

type Params = RouteParams['SUPPORT_MESSAGE'];
type Values = { topic: SupportMessageTopic; message: string };

/** To what was reported. The form closes first: it would stay below that, and could be sent again. */
function wayOutAfterSending({ reportedClassifiedId, reportedConversation, reportedBooking, reportedReviewId }: Params) {
  const close = NavigationActions.back();
  if (reportedClassifiedId) return close;
  if (reportedConversation) return [close, navigateToConversation(reportedConversation.id)];
  if (reportedBooking) return [close, navigateToBookingDetail(reportedBooking)];
  return reportedReviewId ? close : navigateToClassifieds();
}

/** A message to the moderators. A report comes with its topic, and with a letter that the member must complete. */
export default function SupportMessageScreen() {
  const params: Params = useNavigation<'SUPPORT_MESSAGE'>().state.params ?? {};
  const { reportedClassifiedId, reportedConversation, reportedBooking, reportedReviewId } = params;
  const reportedIds = [reportedClassifiedId, reportedConversation?.id, reportedBooking?.uuid, reportedReviewId];
  // A second report may reach the open screen: it gets a form of its own, which the first one's answer doesn't close.
  return <SupportForm key={[params.defaultTopic, params.defaultMessage, ...reportedIds].join()} {...params} />;
}

function SupportForm(params: Params) {
  const dispatch = useDispatch();
  const leave = useLeave();
  const { defaultTopic, defaultMessage } = params;
  const formId = useId();
  const selectStatus = (state: RootState) => SupportMessageSelectors.statusFor(state, formId);
  const status = useTypedSelector(selectStatus);
  const isSending = status === 'PENDING';
  const form = useForm<Values>({
    mode: 'onChange',
    defaultValues: { topic: defaultTopic, message: defaultMessage },
  });
  const isUnchanged = useWatch({ control: form.control, compute: ({ message }) => message === defaultMessage });
  const scrollViewRef = useRef<ScrollView>(null);

  useKeyboard(() => scrollViewRef.current?.scrollToEnd({ animated: true }));
  useOutcome(status, {
    resolved() {
      params.onSuccessCallback?.();
      leave(wayOutAfterSending(params));
    },
  });

  const selectIsSending = (state: RootState) => selectStatus(state) === 'PENDING';
  const send = submitOnce(form, selectIsSending, ({ topic, message }) => {
    const {
      reportedConversation: conversation,
      reportedClassifiedId: classifiedId,
      reportedReviewId: reviewId,
    } = params;
    dispatch(request({ formId, topic, message, conversation, classifiedId, reviewId }));
  });

  return (
    <Screen
      title={t('title')}
      scrolls={false}
      footer={
        <FullWidthButton
          text={t('sendbutton')}
          label="SEND"
          isLoading={isSending}
          isDisabled={isSending || isUnchanged}
          onPress={() => send()}
        />
      }
    >
      <ScreenScrollView ref={scrollViewRef}>
        <Field form={form} name="topic" rules={rules.supportMessageTopic}>
          {(field) => <TopicSelect {...field} isLocked={!!defaultTopic} />}
        </Field>
        <TextField
          form={form}
          name="message"
          rules={rules.supportMessage}
          label={t('message')}
          placeholder={t('placeholder')}
          multiline
          scrollEnabled={false}
          autoCapitalize="sentences"
          autoCorrect
          returnKeyType="next"
          editable={!isSending}
          keepsMessageRoom
          style={styles.message}
          RNtextInputStyle={styles.text}
        />
      </ScreenScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  message: { marginTop: METRICS.SPACING_12 },
  text: { minHeight: 100 },
});
