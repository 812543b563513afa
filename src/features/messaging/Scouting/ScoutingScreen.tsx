import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useActionObserver } from '@/core/actionObserver/useActionObserver';
import { StatusType } from '@/core/StatusType';
import type { RootState } from '@/core/storeAccess';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import {
  LegacyClassifiedDetailSlice,
  LegacyClassifiedDetailsSelectors,
} from '@/domain/classified/store/details/LegacyClassifiedDetailSlice';
import { useEarlierContact, usePressToWriteOnce } from '@/domain/messaging/hooks/useEarlierContact';
import {
  ScoutingConversationSelectors,
  ScoutingConversationSlice,
} from '@/domain/messaging/store/ScoutingConversationSlice';
import { useCurrentProProfile } from '@/domain/pros/hooks/useCurrentProProfile';
import { useOwnProfileKnown } from '@/domain/pros/hooks/useOwnProfileKnown';
import { submitOnce } from '@/forms/binding/submitOnce';
import { TextField } from '@/forms/binding/TextField';
import type { RuleSet } from '@/forms/rules/RuleSet';
import { NavigationActions } from '@/navigation/actions';
import { navigateToConversation } from '@/navigation/destinations/messaging';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { withdrawFailure } from '@/services/answers/askAndTell';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { InfoCard } from '@/ui/card/InfoCard';
import { Accordion } from '@/ui/carousel/Accordion';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { allKnown } from '@/ui/hooks/useKnown';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { Loaded } from '@/ui/screen/Loaded';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { Screen } from '@/ui/screen/Screen';
import { useSheets } from '@/ui/sheet/useSheets';
import { letterToast } from './createScoutingConversation';
import { NotEnoughScoutingCreditModal, TooMuchScoutingModal } from './limitSheets';
import { ScoutedAd } from './ScoutedAd';
import { t } from './texts';
import { useScoutingLimits } from './useScoutingLimits';

const { createScoutingConversationRequest, createScoutingConversationSuccess } = ScoutingConversationSlice.actions;
const requestAd = LegacyClassifiedDetailSlice.actions.request;

const MESSAGE_RULES: RuleSet = {
  name: 'message',
  required: () => t('requiredField'),
  minLength: { value: 30, message: () => t('minLengthError') },
};

/** A real-estate professional offers their services to a private owner, out of a monthly credit. */
export default function ScoutingScreen() {
  const dispatch = useDispatch();
  const slug = useNavigationParam('SCOUTING_SCREEN', 'slug') ?? '';
  const storedAd = useTypedSelector((state) => LegacyClassifiedDetailsSelectors.item(state, slug));
  const adStatus = useTypedSelector((state) => LegacyClassifiedDetailsSelectors.statusType(state, slug));
  const { id: proProfileId, activityCategory = '' } = useCurrentProProfile() ?? {};
  const classifiedId = storedAd?.uuid;
  const selectIsSending = (state: RootState) => ScoutingConversationSelectors.isSending(state, classifiedId);
  const isSending = useTypedSelector(selectIsSending);
  const limits = useScoutingLimits(proProfileId, slug, classifiedId);

  const contact = useEarlierContact(classifiedId, storedAd?.user?.uuid);
  const { conversationId } = contact;
  const isInDoubt = useTypedSelector((state) => ScoutingConversationSelectors.mayHaveArrived(state, classifiedId));
  const [sentConversationId, setSentConversationId] = useState('');
  // Until the member deletes it.
  const hasSent = !!conversationId && conversationId === sentConversationId;
  // The socket may bring what was just sent before its answer comes.
  const earlierConversationId = hasSent || isSending ? undefined : conversationId;
  const isInFront = useIsInFront();
  const showConversation = useEffectEvent((earlierId: string) => {
    if (isInDoubt) {
      // It did arrive, and has cost a credit.
      dispatch(withdrawFailure(letterToast(classifiedId)));
      limits.askForCredit();
    }
    dispatch(NavigationActions.back());
    dispatch(navigateToConversation(earlierId));
  });
  // Not in place of what was opened meanwhile.
  useEffect(() => {
    if (isInFront && earlierConversationId) showConversation(earlierConversationId);
  }, [isInFront, earlierConversationId]);

  const form = useForm({ defaultValues: { message: '' } });
  const ownProfile = useOwnProfileKnown();
  // What was typed stays, while it is looked into whether it has arrived.
  const known = form.formState.isDirty ? ownProfile : allKnown(ownProfile, contact);
  const isReady =
    !!classifiedId && known.status === StatusType.RESOLVED && !earlierConversationId && !limits.isCreditAwaited;
  useLayoutEffect(() => void dispatch(requestAd({ slug })), [dispatch, slug]);
  useEffect(() => {
    if (!proProfileId) return;
    const properties = { id_pro: proProfileId, activity_category: activityCategory };
    trackQvlEvent('pro - real estate scouting option contact page viewed', properties);
  }, [proProfileId, activityCategory]);

  const sheets = useSheets<'adFull' | 'noCredit'>();
  const hasToldLimit = useRef(false);
  useOutcome(isReady ? limits.status : StatusType.PENDING, {
    resolved() {
      if (hasToldLimit.current || (!limits.isAdFull && limits.credit > 0)) return;
      hasToldLimit.current = true;
      sheets.open(limits.isAdFull ? 'adFull' : 'noCredit');
    },
  });

  useActionObserver(createScoutingConversationSuccess, ({ payload }) => {
    // A message outlives its screen: this may be the late answer about another ad.
    if (payload.classifiedId !== classifiedId || !payload.conversationId) return;
    setSentConversationId(payload.conversationId);
    form.reset();
    if (isInFront) dispatch(navigateToConversation(payload.conversationId));
    // This screen stays under the conversation, with one contact less.
    limits.askForCredit();
  });

  const send = submitOnce(form, selectIsSending, ({ message: body }) => {
    if (classifiedId) dispatch(createScoutingConversationRequest({ classifiedId, body }));
  });
  const { press, isWaiting } = usePressToWriteOnce(contact, isInDoubt, () => send());

  function retry() {
    if (known.status === StatusType.REJECTED) known.retry();
    limits.askForCredit();
    dispatch(requestAd({ slug }));
  }
  const failure = <LoadFailure onRetry={retry} />;
  // What is known may still wait for the credit.
  const awaitedStatus = known.status === StatusType.REJECTED ? StatusType.REJECTED : StatusType.PENDING;

  return (
    <Screen
      header="bar"
      footer={
        hasSent && conversationId ? (
          <FullWidthButton
            text={t('seeConversation')}
            onPress={() => dispatch(navigateToConversation(conversationId))}
          />
        ) : (
          <FullWidthButton
            text={t('send')}
            isLoading={isSending || isWaiting}
            isDisabled={!isReady || isSending || isWaiting || !limits.canSend}
            onPress={press}
          />
        )
      }
      over={
        <>
          <TooMuchScoutingModal {...sheets.bind('adFull')} />
          <NotEnoughScoutingCreditModal {...sheets.bind('noCredit')} />
        </>
      }
    >
      <Loaded
        value={isReady ? storedAd : undefined}
        status={classifiedId && !earlierConversationId ? awaitedStatus : adStatus}
        missing={failure}
      >
        {(classified) =>
          hasSent ? (
            <View style={styles.column}>
              <ScoutedAd classified={classified} />
              <InfoCard text={t('alreadyWritten', { owner: classified.user?.firstName ?? '' })} />
            </View>
          ) : limits.hasCreditFailed ? (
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
                rules={MESSAGE_RULES}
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
