/*
 * Holds the two sheets around taking a professional profile offline: one asks for confirmation,
 * the other tells that it is done and offers the way back. Both are controlled by the parent,
 * which owns the visibility and does the real work in the callbacks. Their buttons go through
 * `closeThen`, and each sheet tracks its own event when it is shown, not when a button is pressed.
 */
import { StyleSheet } from 'react-native';
import { IconDelete } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';
import type { EventProperties } from '@/tracking/EventTypes';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { TextList } from '@/ui/text/TextList';
import { proModalT as t } from './texts';

/**
 * Keys of the texts, in the order in which the list numbers them. `as const` keeps them as literal
 * keys instead of plain strings.
 */
const CONSEQUENCES = ['sentence1', 'sentence2', 'sentence3', 'sentence4'] as const;

interface SheetProps {
  isVisible: boolean;
  setModalVisible(isVisible: boolean): void;
}

/**
 * Builds a press handler that asks the parent to hide the sheet first and acts second, so an
 * action that navigates or opens something else starts after that request. Without an action it
 * only closes, as for 'cancel' and `onClose`.
 */
const closeThen = (setModalVisible: SheetProps['setModalVisible'], action?: () => void) => () => {
  setModalVisible(false);
  action?.();
};

interface ActiveProps extends SheetProps {
  disableAction(): void;
  /**
   * Sent along with the event when the sheet is shown; the event is tracked without properties if
   * this is left out.
   */
  trackingData?: EventProperties;
}

/** Asks before a profile goes offline. */
export function ProProfileActiveModal({ isVisible, setModalVisible, disableAction, trackingData }: ActiveProps) {
  return (
    <NoticeSheet
      isVisible={isVisible}
      onClose={closeThen(setModalVisible)}
      onShown={() => trackQvlEvent('pro - disable profile page viewed', trackingData)}
      title={t('titleActive')}
      titleSize="h2"
      buttons={[
        {
          text: t('delete'),
          type: 'warning',
          icon: <IconDelete size={18} color={COLORS.WHITE} />,
          onPress: closeThen(setModalVisible, disableAction),
        },
        { text: t('cancel'), type: 'secondary', onPress: closeThen(setModalVisible) },
      ]}
    >
      <Text style={styles.text}>{t('ifYouDelete')}</Text>
      <TextList isOrdered sentencesList={CONSEQUENCES.map((key) => ({ text: t(key) }))} />
      <Text fontWeight={600} style={styles.text}>
        {t('areYouSure')}
      </Text>
    </NoticeSheet>
  );
}

interface DeletedProps extends SheetProps {
  enableAction(): void;
  onBackHomeButtonPressed(): void;
}

/** Stands over a profile that is offline until one of its buttons is pressed. */
export function ProProfileDeletedModal(props: DeletedProps) {
  const { isVisible, setModalVisible, enableAction, onBackHomeButtonPressed } = props;
  return (
    <NoticeSheet
      isLocked
      isVisible={isVisible}
      onClose={closeThen(setModalVisible)}
      onShown={() => trackQvlEvent('pro - disable profile page confirmation viewed')}
      title={t('titleDisabled')}
      titleSize="h2"
      text={t('disabledText')}
      buttons={[
        { text: t('reactivate'), onPress: closeThen(setModalVisible, enableAction) },
        { text: t('backHome'), type: 'secondary', onPress: closeThen(setModalVisible, onBackHomeButtonPressed) },
      ]}
    />
  );
}

const styles = StyleSheet.create({ text: { lineHeight: 24, color: COLORS.BLACK } });
