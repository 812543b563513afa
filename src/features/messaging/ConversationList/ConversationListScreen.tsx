import { useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { MessagingSelectors, MessagingSlice } from '@/domain/messaging/store/MessagingSlice';
import type { StoredConversation } from '@/domain/messaging/store/MessagingState';
import { useLanguage } from '@/i18n/useLanguage';
import { navigateToClassifieds } from '@/navigation/destinations/classifieds';
import { useListUnderTabBar } from '@/navigation/tabs/SlidingTabBar';
import { MessagingEmptyState } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { ListLoader } from '@/ui/list/ListLoader';
import { PagedList } from '@/ui/list/PagedList';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { ConversationItem } from './ConversationItem';
import { conversationListScreenT as t } from './texts';

const { requestConversationList } = MessagingSlice.actions;

const keyOf = ({ id }: StoredConversation) => id;
const drawRow = (conversation: StoredConversation) => <ConversationItem conversation={conversation} />;

export default function ConversationListScreen() {
  useLanguage();
  const dispatch = useDispatch();
  const conversations = useTypedSelector(MessagingSelectors.conversationList);
  const status = useTypedSelector(MessagingSelectors.requestStatusType);
  const nextStatus = useTypedSelector(MessagingSelectors.requestMoreStatusType);
  const nextPage = useTypedSelector(MessagingSelectors.nextPage);
  const underTabBar = useListUnderTabBar();

  useEffect(() => void dispatch(requestConversationList()), [dispatch]);

  // New items at each status too: the list then reports its end again, for a page that a refresh has cut short.
  const list = useMemo(
    () => ({ items: conversations.filter(({ id }) => id), status, nextStatus, hasNext: !!nextPage }),
    [conversations, status, nextStatus, nextPage],
  );
  const load = (which: 'first' | 'next') => dispatch(requestConversationList(which === 'next' ? nextPage : undefined));

  function renderPlaceholder() {
    if (status === 'REJECTED')
      return <LoadFailure retryText={t('emptyScreen.refresh')} onRetry={() => load('first')} />;
    if (status !== 'RESOLVED') return <ListLoader />;
    return (
      <View style={styles.empty}>
        <MessagingEmptyState />
        <Text role="heading" fontWeight={600} style={styles.title}>
          {t('emptyScreen.title')}
        </Text>
        <Text style={styles.details}>{t('emptyScreen.details')}</Text>
        <FullWidthButton text={t('emptyScreen.action')} onPress={() => dispatch(navigateToClassifieds())} />
      </View>
    );
  }

  return (
    <View style={styles.page}>
      {list.items.length ? (
        <PagedList {...underTabBar} list={list} load={load} keyOf={keyOf} row={drawRow} onEndReachedThreshold={3} />
      ) : (
        <View style={[styles.centre, underTabBar.contentContainerStyle]}>{renderPlaceholder()}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.WHITE },
  centre: { flex: 1, justifyContent: 'center' },
  empty: { ...PAGE_COLUMN, alignItems: 'center', gap: METRICS.SPACING_8, paddingHorizontal: METRICS.SPACING_24 },
  title: { marginTop: METRICS.SPACING_8, textAlign: 'center', color: COLORS.BLACK },
  details: { marginBottom: METRICS.SPACING_16, lineHeight: 24, textAlign: 'center', color: COLORS.GREY_3 },
});
