import { useDispatch } from 'react-redux';
import { MessagingSlice } from '@/domain/messaging/store/MessagingSlice';
import { navigateToConversationList } from '@/navigation/destinations/messaging';
import { Alert } from '@/platform/dialogs/Alert';

type Translate = (key: `deleteConversationAlert.${'title' | 'cancel' | 'delete'}`) => string;

/** Asks first. The member is back on the list before the service answers. */
export function useConversationDeletion(conversationId: string, t: Translate) {
  const dispatch = useDispatch();

  function remove() {
    dispatch(navigateToConversationList());
    dispatch(MessagingSlice.actions.requestDeleteConversation({ conversationId }));
  }

  return () =>
    Alert.alert(t('deleteConversationAlert.title'), undefined, [
      { text: t('deleteConversationAlert.cancel'), style: 'cancel' },
      { text: t('deleteConversationAlert.delete'), style: 'destructive', onPress: remove },
    ]);
}
