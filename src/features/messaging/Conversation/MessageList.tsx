import { memo, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { useTypedSelector } from '@/core/useTypedSelector';
import { MessagingSelectors, MessagingSlice } from '@/domain/messaging/store/MessagingSlice';
import type { StoredConversation } from '@/domain/messaging/store/MessagingState';
import { MessagingDate } from '@/i18n/dates/MessagingDate';
import { useLanguage } from '@/i18n/useLanguage';
import { keepLayoutProps } from '@/platform/scrolling/keepLayoutProps';
import { IconWavingHandOutlined } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { RetryButton } from '@/ui/list/RetryButton';
import { ConversationMessageItemSeparator } from '../messages/ConversationMessageItemSeparator';
import { ConversationSystemMessageItem } from '../messages/ConversationSystemMessageItem';
import { MessageItem, type MessageActions } from '../messages/MessageItem';
import { conversationScreenT as t } from '../widgets/texts';
import { ConversationIntroduction, StickyAnswerRequired } from './ConversationIntroduction';
import { messageRows, type MessageRow } from './messageRows';
import type { ConversationScroll } from './useConversationScroll';
import { useWidgetCopies } from './useWidgetCopies';

const ROWS_AT_ONCE = 15;
// Two screens of short messages: most conversations are opened to answer, and never scrolled.
const FIRST_WINDOW = 24;
const WINDOW_STEP = 60;
// A message that arrives pushes the others up, unless the member is reading further back.
const KEEP_PLACE = { minIndexForVisible: 0, autoscrollToTopThreshold: 80 };

const keyOf = ({ entry }: MessageRow) => entry.item.id;

interface Props {
  conversation: StoredConversation;
  actions: MessageActions;
  scroll: ConversationScroll;
  /** Given when the load has failed: the messages may then be no more than the last one. */
  onReload?(): void;
}

/** Upside down, so that it opens at the newest message: its header lies at the bottom and its footer at the top. */
export const MessageList = memo(function MessageList({ conversation, actions, scroll, onReload }: Props) {
  useLanguage();
  const { id, isActive, correspondant, nbUnreadMessages, cursorRead, expectedReplierId } = conversation;
  const member = useTypedSelector(CurrentUserSelectors.currentUser);
  const thread = useTypedSelector((state) => MessagingSelectors.messagesById(state, id));
  const widget = useWidgetCopies(scroll);
  const [count, setCount] = useState(FIRST_WINDOW);
  const [oldestDrawn, setOldestDrawn] = useState<string>();
  const [memberId, correspondantId] = [member?.uuid, correspondant.uuid];

  const rows = useMemo(
    () => (isActive ? messageRows(thread, count, { memberId, correspondantId, nbUnreadMessages, cursorRead }) : []),
    [isActive, thread, count, memberId, correspondantId, nbUnreadMessages, cursorRead],
  );
  // A fast scroll outruns the rows, and would find the introduction in the middle of the conversation.
  const isWhole = rows.length <= ROWS_AT_ONCE || oldestDrawn === keyOf(rows[rows.length - 1]);
  const isAnswerRequired = !!memberId && expectedReplierId === memberId;

  const drawRow = ({ item }: { item: MessageRow }) => (
    <Row {...item} {...{ member, correspondant, actions }} onOldestDrawn={setOldestDrawn} />
  );

  return (
    <View {...keepLayoutProps} style={styles.page}>
      <Animated.FlatList
        {...scroll.listProps}
        inverted
        testID="messages"
        data={rows}
        keyExtractor={keyOf}
        renderItem={drawRow}
        initialNumToRender={ROWS_AT_ONCE}
        windowSize={11}
        onEndReached={() => setCount(rows.length + WINDOW_STEP)}
        onEndReachedThreshold={0.5}
        maintainVisibleContentPosition={KEEP_PLACE}
        removeClippedSubviews={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        ListFooterComponentStyle={[styles.top, !isWhole && styles.unseen]}
        ListFooterComponent={
          <>
            <ConversationIntroduction {...{ conversation, isAnswerRequired, scroll }} />
            {onReload && <RetryButton onPress={onReload} />}
          </>
        }
        ListHeaderComponent={
          <>
            {!!expectedReplierId && <ReplyRequestNotice {...{ conversation, isAnswerRequired }} />}
            {widget.inList}
            <Text size="tiny" numberOfLines={1} style={styles.typing}>
              {conversation.correspondantIsTyping ? t('userIsTyping', { name: correspondant.firstName ?? '' }) : ' '}
            </Text>
          </>
        }
      />
      {isAnswerRequired && <StickyAnswerRequired scroll={scroll} />}
      {widget.pinned}
    </View>
  );
});

interface RowProps extends MessageRow {
  member?: Partial<User>;
  correspondant: Partial<User>;
  actions: MessageActions;
  onOldestDrawn(id: string): void;
}

const Row = memo(function Row(props: RowProps) {
  const { entry, opensDay, opensUnread, isOldest, member, correspondant, actions } = props;
  const { id, from, createdAt } = entry.item;
  const locale = member?.locale ?? 'fr';

  return (
    <View onLayout={isOldest ? () => props.onOldestDrawn(id) : undefined}>
      {(opensDay || opensUnread) && (
        <ConversationMessageItemSeparator
          text={opensDay ? MessagingDate.formatConversationDate(createdAt, locale) : undefined}
          tagText={opensUnread ? t('tagNew') : undefined}
        />
      )}
      <MessageItem
        {...actions}
        message={entry.item}
        user={[member, correspondant].find((one) => one?.uuid === from)}
        isCurrentUser={from === member?.uuid}
        currentUserLocal={locale}
        messageStatus={props.messageStatus}
        hasError={props.hasError}
        attachmentStatus={entry.attachmentStatus}
      />
    </View>
  );
});

function ReplyRequestNotice(props: { conversation: StoredConversation; isAnswerRequired: boolean }) {
  const { id: conversationId, correspondant } = props.conversation;
  const dispatch = useDispatch();
  const wording = props.isAnswerRequired ? 'alreadyReplied' : 'answerRequired';
  return (
    <ConversationSystemMessageItem
      icon={props.isAnswerRequired ? IconWavingHandOutlined : undefined}
      text={t(`systemMessage.${wording}.text`, { correspondant: correspondant.fullName ?? '' })}
      action={{
        text: t(`systemMessage.${wording}.actionText`),
        onPress: () => dispatch(MessagingSlice.actions.requestCancelExpectedReplier({ conversationId })),
      }}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { ...PAGE_COLUMN, flexGrow: 1 },
  top: { flexGrow: 1 },
  unseen: { opacity: 0 },
  typing: { minHeight: METRICS.GRID_24, lineHeight: 24, paddingHorizontal: METRICS.SPACING_24, color: COLORS.GREY_3 },
});
