import { useEffect, useLayoutEffect, useRef } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useActionObserver } from '@/core/actionObserver/useActionObserver';
import { StatusType } from '@/core/StatusType';
import { useTypedSelector } from '@/core/useTypedSelector';
import {
  LegacyClassifiedDetailSlice,
  LegacyClassifiedDetailsSelectors,
} from '@/domain/classified/store/details/LegacyClassifiedDetailSlice';
import {
  ScoutingConversationSelectors,
  ScoutingConversationSlice,
} from '@/domain/messaging/store/ScoutingConversationSlice';
import { useCurrentProProfile } from '@/domain/pros/hooks/useCurrentProProfile';
import { TextField } from '@/forms/binding/TextField';
import type { RuleSet } from '@/forms/rules/RuleSet';
import { navigateToConversation } from '@/navigation/destinations/messaging';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { Accordion } from '@/ui/carousel/Accordion';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { Loaded } from '@/ui/screen/Loaded';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { Screen } from '@/ui/screen/Screen';
import { useSheets } from '@/ui/sheet/useSheets';
import { NotEnoughScoutingCreditModal, TooMuchScoutingModal } from './limitSheets';
import { ScoutedAd } from './ScoutedAd';
import { t } from './texts';
import { useScoutingLimits } from './useScoutingLimits';

const { createScoutingConversationRequest, createScoutingConversationSuccess, reset } =
  ScoutingConversationSlice.actions;
const requestAd = LegacyClassifiedDetailSlice.actions.request;

const MESSAGE: RuleSet = {
  name: 'message',
  required: () => t('requiredField'),
  minLength: { value: 30, message: () => t('minLengthError') },
};

/** A real-estate professional offers their services to a private owner, out of a monthly credit. */
export default function ScoutingScreen() {
  const dispatch = useDispatch();
  const slug = useNavigationParam('SCOUTING_SCREEN', 'slug') ?? '';
  const held = useTypedSelector((state) => LegacyClassifiedDetailsSelectors.item(state, slug));
  const adStatus = useTypedSelector((state) => LegacyClassifiedDetailsSelectors.statusType(state, slug));
  const { id: proProfileId, activityCategory = '' } = useCurrentProProfile() ?? {};
  const classifiedId = held?.uuid;
  const isSending =
    useTypedSelector((state) => ScoutingConversationSelectors.status(state, classifiedId)) === StatusType.PENDING;

  const limits = useScoutingLimits(proProfileId, slug, classifiedId);
  useLayoutEffect(() => void dispatch(requestAd({ slug })), [dispatch, slug]);
  useEffect(() => {
    if (!proProfileId) return;
    const properties = { id_pro: proProfileId, activity_category: activityCategory };
    trackQvlEvent('pro - real estate scouting option contact page viewed', properties);
  }, [proProfileId, activityCategory]);

  const sheets = useSheets<'adFull' | 'noCredit'>();
  const hasToldLimit = useRef(false);
  useOutcome(limits.status, {
    resolved() {
      if (hasToldLimit.current || (!limits.isAdFull && limits.credit > 0)) return;
      hasToldLimit.current = true;
      sheets.open(limits.isAdFull ? 'adFull' : 'noCredit');
    },
  });

  useActionObserver(createScoutingConversationSuccess, ({ payload }) => {
    // A message outlives its screen: this may be the late answer about another ad.
    if (payload.classifiedId !== classifiedId || !payload.conversationId) return;
    dispatch(navigateToConversation(payload.conversationId));
    dispatch(reset());
    // This screen stays under the conversation, with one contact less.
    limits.askForCredit();
  });

  const form = useForm({ defaultValues: { message: '' } });
  const send = form.handleSubmit(({ message: body }) => {
    if (classifiedId) dispatch(createScoutingConversationRequest({ classifiedId, body }));
  });

  function retry() {
    limits.askForCredit();
    dispatch(requestAd({ slug }));
  }
  const failure = <LoadFailure onRetry={retry} />;

  return (
    <Screen
      header="bar"
      footer={
        <FullWidthButton
          text={t('send')}
          isLoading={isSending}
          isDisabled={!classifiedId || isSending || limits.isAdFull || limits.credit <= 0}
          onPress={() => send()}
        />
      }
      over={
        <>
          <TooMuchScoutingModal {...sheets.bind('adFull')} />
          <NotEnoughScoutingCreditModal {...sheets.bind('noCredit')} />
        </>
      }
    >
      <Loaded value={classifiedId ? held : undefined} status={adStatus} missing={failure}>
        {(classified) =>
          limits.hasCreditFailed ? (
            failure
          ) : (
            <View style={styles.column}>
              <ScoutedAd classified={classified} />
              <Accordion
                isOpenByDefault
                disableMountingAnimation
                enableAutoSizing
                label={t('helpTitle', { count: limits.credit })}
                style={styles.help}
                contentStyle={styles.helpContent}
              >
                <Text size="small" style={styles.helpText}>
                  {t('helpDesc')}
                </Text>
              </Accordion>
              <TextField
                form={form}
                name="message"
                rules={MESSAGE}
                label={t('inputTitle')}
                placeholder={t('inputPlaceholder')}
                multiline
                scrollEnabled={false}
                keepsMessageRoom
                RNtextInputStyle={styles.message}
              />
            </View>
          )
        }
      </Loaded>
    </Screen>
  );
}

const styles = StyleSheet.create({
  column: { gap: METRICS.SPACING_24 },
  help: { padding: METRICS.SPACING_16, borderRadius: 8, backgroundColor: COLORS.PAPER_3 },
  helpContent: { paddingTop: METRICS.SPACING_8 },
  helpText: { lineHeight: 20, color: COLORS.BLACK },
  message: { minHeight: 100 },
});
