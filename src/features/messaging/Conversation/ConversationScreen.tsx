import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { useActionObserver } from '@/core/actionObserver/useActionObserver';
import { useTypedSelector } from '@/core/useTypedSelector';
import { MessagingSelectors, MessagingSlice } from '@/domain/messaging/store/MessagingSlice';
import { navigateToConversationDetails } from '@/navigation/destinations/messaging';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { realtimeActions } from '@/services/realtime/realtimeActions';
import { IconOptionsVertical } from '@/theme/icons/icons';
import { CautionSign } from '@/theme/illustrations/illustrations';
import { COLORS, METRICS } from '@/theme/tokens';
import { InfoCard } from '@/ui/card/InfoCard';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { AnimatedTextHeaderBar } from '@/ui/header/AnimatedTextHeaderBar';
import { BackButton } from '@/ui/header/BackButton';
import { HEADER_HEIGHT } from '@/ui/header/HeaderBase';
import { HeaderOptions } from '@/ui/header/HeaderOptions';
import { t as headerT } from '@/ui/header/texts';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { Loaded } from '@/ui/screen/Loaded';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { ConversationInputMessage } from '../composer/ConversationInputMessage';
import { useConversationDeletion } from '../useConversationDeletion';
import { conversationScreenT as t } from '../widgets/texts';
import { useConversationPageView } from './conversationTracking';
import { MessageList } from './MessageList';
import { useConversationActions } from './useConversationActions';
import { useConversationScroll } from './useConversationScroll';
import { useReadMarking } from './useReadMarking';

/** A screen that is handed another id starts anew: nothing may carry over, a draft least of all. */
export default function ConversationScreen() {
  const id = useNavigationParam('CONVERSATION_SCREEN', 'conversationId') ?? '';
  return <OneConversation key={id} id={id} />;
}

function OneConversation({ id }: { id: string }) {
  const dispatch = useDispatch();
  const conversation = useTypedSelector((state) => MessagingSelectors.conversationById(state, id));
  const status = useTypedSelector((state) => MessagingSelectors.conversationStateById(state, id)?.requestStatusType);
  const actions = useConversationActions(id);
  const scroll = useConversationScroll();
  const barHeight = useSafeAreaInsets().top + HEADER_HEIGHT;

  const load = useCallback(
    () => void dispatch(MessagingSlice.actions.requestConversation({ conversationId: id })),
    [dispatch, id],
  );
  useEffect(load, [load]);
  useActionObserver(realtimeActions.reconnected, load);
  useReadMarking(id, status, conversation?.nbUnreadMessages);
  useConversationPageView(conversation);

  // Deleted elsewhere, or dropped by a refresh of the list: the service tells which.
  const [wasHeld, setWasHeld] = useState(false);
  if (conversation && !wasHeld) setWasHeld(true);
  const isLost = useIsInFront() && wasHeld && !conversation && !status;
  useEffect(() => {
    if (isLost) load();
  }, [isLost, load]);

  const details = {
    text: headerT('options'),
    icon: <IconOptionsVertical size={20} />,
    onPress: () => dispatch(navigateToConversationDetails(id)),
  };

  const composer = conversation && (
    <ConversationInputMessage
      conversationId={id}
      correspondantName={conversation.correspondant.fullName ?? ''}
      isDisabled={!conversation.isActive}
      onChange={actions.onTextInputChange}
      onAddAttachmentEventTracker={actions.onAddAttachmentEventTracker}
      onSendMessage={(draft) => {
        actions.onSendMessage(draft);
        scroll.scrollToNewest();
      }}
    />
  );

  return (
    <ScreenFrame dock={composer}>
      <View style={styles.bar}>
        <AnimatedTextHeaderBar
          header={{ title: conversation?.title, animationProgress: scroll.titleInBar }}
          progress={scroll.titleInBar}
          barHeight={barHeight}
          leftComponent={<BackButton />}
          rightComponent={conversation?.isActive && <HeaderOptions options={[details]} />}
        />
      </View>
      <Loaded value={conversation} status={status} missing={<LoadFailure onRetry={load} />}>
        {(loaded) => (
          <>
            <MessageList
              conversation={loaded}
              {...{ actions, scroll }}
              onReload={status === 'REJECTED' ? load : undefined}
            />
            {!loaded.isActive && <DeactivatedCard id={id} />}
          </>
        )}
      </Loaded>
    </ScreenFrame>
  );
}

function DeactivatedCard({ id }: { id: string }) {
  const askToDelete = useConversationDeletion(id, t);
  return (
    <View style={styles.warning}>
      <CautionSign />
      <InfoCard
        icon={null}
        title={t('disabled.title')}
        text={t('disabled.content')}
        linkText={t('disabled.delete')}
        onPressLink={askToDelete}
        style={styles.card}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { zIndex: 2 },
  warning: {
    ...PAGE_COLUMN,
    alignItems: 'center',
    gap: METRICS.SPACING_12,
    paddingBottom: METRICS.SPACING_16,
    paddingHorizontal: METRICS.SPACING_24,
  },
  card: { borderWidth: 1, borderRadius: 8, borderColor: COLORS.ERROR, backgroundColor: COLORS.WHITE },
});
