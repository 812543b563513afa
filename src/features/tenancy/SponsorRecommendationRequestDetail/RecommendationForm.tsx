/*
 * Lets a sponsor write and send a recommendation for the tenant who asked for it. The text lives
 * in a local form, while the progress of sending lives in the store under the request's id.
 * Pressing the button goes through submitOnce, which is given the form, a selector for the pending
 * state and the action to run; the dispatched patch then drives the button's spinner. Nothing here
 * reacts to success: the parent screen watches the same status and replaces the form with its
 * thanks.
 */
import { useRef } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View, type ScrollView } from 'react-native';
import { useDispatch } from 'react-redux';
import type { RootState } from '@/core/storeAccess';
import { useTypedSelector } from '@/core/useTypedSelector';
import { nameOf, avatarPerson } from '@/domain/tenancy/components/PersonLine';
import { RENT } from '@/domain/tenancy/model/RENT';
import type { RecommendationRequest } from '@/domain/tenancy/model/TenantProfile';
import { TenantProfileSelectors, TenantProfileSlice } from '@/domain/tenancy/store/TenantProfileSlice';
import { submitOnce } from '@/forms/binding/submitOnce';
import { TextField } from '@/forms/binding/TextField';
import { rules } from '@/forms/rules/rules';
import { IconMibbleHappyComment } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { Avatar } from '@/ui/avatar/Avatar';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { Card } from '@/ui/card/Card';
import { InfoCard } from '@/ui/card/InfoCard';
import { useKeyboard } from '@/ui/hooks/useKeyboard';
import { Row } from '@/ui/layout/Row';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { RichText } from '@/ui/text/RichText';
import { Hint } from '../Hint';
import { t } from './texts';

/**
 * Feeds the help text only, which then reads "50 characters minimum". The check itself comes from
 * rules.SponsorRecommendationResponse, so a new minimum has to be made in both places.
 */
const MIN_LENGTH = 50;
/**
 * Passed to the input as its length limit; the counter is switched off, so the member sees no
 * figure.
 */
const MAX_LENGTH = 1000;

// A component of its own, or the card's title would hand its bold down to the whole sentence.
const Advice = () => <RichText size={14}>{t('infoCard.title')}</RichText>;

export function RecommendationForm({ id, request }: { id: string; request: RecommendationRequest }) {
  const dispatch = useDispatch();
  const { memberFrom, requestMessage } = request;
  // The requester or their first name may be absent; the texts then get an empty string instead of
  // "undefined".
  const name = memberFrom?.firstName ?? '';
  // Kept as a plain selector because it is used twice: the hook below subscribes to it for
  // rendering, and submitOnce receives it to work on the store's state. It looks at this id alone,
  // so another request being sent does not block this form.
  const selectIsSending = (state: RootState) =>
    TenantProfileSelectors.patchRecommendationStatus(state, id) === 'PENDING';
  const isSending = useTypedSelector(selectIsSending);
  // Validation runs on each change, so the error appears or clears while the member types. The
  // help text follows it: it is passed only as long as the response has no error.
  const form = useForm({ mode: 'onChange', defaultValues: { response: '' } });
  const scrollView = useRef<ScrollView>(null);
  // Scrolls to the bottom of the page, where the field, the advice and the send button sit. The
  // ref is null until the scroll view is mounted, hence the optional call.
  useKeyboard(() => scrollView.current?.scrollToEnd({ animated: true }));

  const send = submitOnce(form, selectIsSending, ({ response: content }) => {
    // Tracked before the patch is dispatched, so the event does not wait for the outcome.
    trackQvlEvent('recommendation - new recommendation created', RENT);
    dispatch(TenantProfileSlice.actions.patchRecommendation({ id, content }));
  });

  // The page brings its own ScreenScrollView, with Screen's scrolling turned off, because the
  // keyboard callback needs a ref to the scroll view. The button calls send through an arrow
  // function so that the press event is not passed on as an argument.
  return (
    <Screen title={t('title', { name })} scrolls={false}>
      <ScreenScrollView ref={scrollView} contentContainerStyle={styles.page}>
        <Text size={18} fontWeight={600} style={styles.text}>
          {t('description')}
        </Text>
        <Card hasBorderRadius style={styles.request}>
          <Avatar person={avatarPerson(memberFrom)} size={METRICS.GRID_48} />
          <View style={styles.letter}>
            <Text fontWeight={700} style={styles.text}>
              {nameOf(memberFrom)}
            </Text>
            <Text size={14} style={styles.message}>
              {requestMessage}
            </Text>
          </View>
        </Card>
        <View>
          <Row align="center" gap={METRICS.SPACING_8}>
            <Text role="heading" size={18} fontWeight={700} style={styles.text}>
              {t('yourRecommendationTitle')}
            </Text>
            <Hint label={t('accessibility.visibility')} text={t('yourRecommendationVisibility', { firstName: name })} />
          </Row>
          <TextField
            form={form}
            name="response"
            rules={rules.SponsorRecommendationResponse}
            aria-label={t('yourRecommendationTitle')}
            placeholder={t('placeholder', { name })}
            helpText={form.formState.errors.response ? undefined : t('minCharHelpText', { number: MIN_LENGTH })}
            maxLength={MAX_LENGTH}
            isMaxLengthCounterVisible={false}
            multiline
            scrollEnabled={false}
            RNtextInputStyle={styles.field}
          />
        </View>
        <InfoCard icon={<IconMibbleHappyComment size={80} />} title={<Advice />} />
        <FullWidthButton text={t('button')} isLoading={isSending} isDisabled={isSending} onPress={() => send()} />
      </ScreenScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: METRICS.SPACING_24, paddingTop: METRICS.SPACING_16 },
  text: { lineHeight: 24, color: COLORS.BLACK },
  request: { flexDirection: 'row', gap: METRICS.SPACING_12, borderWidth: 1, borderColor: COLORS.GREY_2 },
  letter: { flex: 1, gap: METRICS.SPACING_4 },
  message: { lineHeight: 20, color: COLORS.BLACK },
  field: { minHeight: 72 },
});
