import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { normalizePerson } from '@/core/member/normalizePerson';
import type { User } from '@/core/member/User';
import type { LocalMessage, Message } from '@/domain/messaging/model/Message';
import type { AttachmentStatus } from '@/domain/messaging/model/MessageStateType';
import { MessagingDate } from '@/i18n/dates/MessagingDate';
import { useLanguage } from '@/i18n/useLanguage';
import { LinkedText } from '@/links/text/LinkedText';
import { IconDelete, IconPaperClip } from '@/theme/icons/icons';
import { Text, upToLines } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Avatar } from '@/ui/avatar/Avatar';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { MessageImage } from '../attachments/MessageImage';
import { MessagePdfAttachment } from '../attachments/MessagePdfAttachment';
import { t as attachmentT } from '../attachments/texts';
import { ConversationSystemMessageItem } from './ConversationSystemMessageItem';
import { t } from './texts';

const STATUS_TEXTS = { SENDING: 'sending', SENT: 'sent', READ: 'read' } as const;
export type MessageStatusType = keyof typeof STATUS_TEXTS;

export interface MessageActions {
  onPressImage(url: string): void;
  onDisplayAttachmentEventTracker(): void;
  onRetrySendMessage(message: LocalMessage): void;
}

interface Props extends MessageActions {
  message: Message | LocalMessage;
  /** The author. */
  user?: Partial<User>;
  isCurrentUser: boolean;
  currentUserLocal?: string;
  messageStatus?: MessageStatusType;
  /** Only a message that is still the phone's own can have failed. */
  hasError: boolean;
  attachmentStatus?: AttachmentStatus;
}

export const MessageItem = memo(function MessageItem(props: Props) {
  useLanguage();
  const { message, user, isCurrentUser, currentUserLocal = 'fr', hasError, attachmentStatus } = props;
  const { text, attachment } = message;

  if (message.isSystemMessage) return <ConversationSystemMessageItem text={text} />;
  if (message.isDeleted) {
    return (
      <Text size="small" style={styles.deleted}>
        {isCurrentUser ? t('youDeleted') : t('theyDeleted', { name: user?.firstName ?? '' })}
      </Text>
    );
  }

  return (
    <View testID="message" style={styles.row}>
      <Avatar person={normalizePerson({ user })} size={METRICS.GRID_48} />
      <View style={styles.column}>
        <View style={styles.header}>
          <Text fontWeight={600} numberOfLines={upToLines(1)} style={styles.name}>
            {isCurrentUser ? t('you') : user?.fullName}
          </Text>
          <Text size="tiny" style={styles.grey}>
            {MessagingDate.formatMessageTime(message.createdAt, currentUserLocal)}
          </Text>
        </View>
        {attachment?.type === 'image' && (
          <MessageImage
            url={attachment.url}
            metadata={attachment.imageMetadata}
            hasUploadFailed={attachmentStatus?.transferStatus === 'FAILURE'}
            onPressImage={props.onPressImage}
          />
        )}
        {attachment?.type === 'pdf' && (
          <MessagePdfAttachment
            // Until the message is stored the address is a file of the phone, which nothing can download.
            url={hasError || props.messageStatus === 'SENDING' ? undefined : attachment.url}
            filename={attachment.pdfMetadata.name}
            {...(hasError ? { transferStatus: 'IDLE' } : attachmentStatus)}
            onDisplayAttachmentEventTracker={props.onDisplayAttachmentEventTracker}
          />
        )}
        {attachment?.type === 'other' && (
          <View style={styles.other}>
            <IconPaperClip size={METRICS.GRID_16} color={COLORS.GREY_3} />
            <Text size="small" style={styles.grey}>
              {attachmentT('other')}
            </Text>
          </View>
        )}
        {!!text && (
          <LinkedText selectable style={[styles.text, hasError && styles.grey]}>
            {text}
          </LinkedText>
        )}
        <DeliveryLine {...props} />
      </View>
    </View>
  );
});

function DeliveryLine({ message, hasError, messageStatus, onRetrySendMessage }: Props) {
  if (hasError) {
    return (
      <RipplePressable hitSlop={8} onPress={() => onRetrySendMessage(message as LocalMessage)} style={styles.failure}>
        <IconDelete size={METRICS.GRID_16} color={COLORS.ERROR} />
        <Text size="tiny" style={styles.failureText}>
          {t('error')}
        </Text>
      </RipplePressable>
    );
  }
  if (!messageStatus) return null;
  return (
    <Text size="tiny" style={styles.status}>
      {t(`messageStatus.${STATUS_TEXTS[messageStatus]}`)}
    </Text>
  );
}

const { SPACING_4, SPACING_8, SPACING_12, SPACING_16, SPACING_24, GRID_48 } = METRICS;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: SPACING_12,
    paddingTop: SPACING_4,
    paddingBottom: SPACING_16,
    paddingHorizontal: SPACING_24,
  },
  column: { flex: 1, minWidth: 0, gap: SPACING_4 },
  header: { flexDirection: 'row', alignItems: 'baseline', gap: SPACING_8 },
  name: { flexShrink: 1, lineHeight: 22, color: COLORS.BLACK },
  other: { flexDirection: 'row', alignItems: 'center', gap: SPACING_8 },
  text: { lineHeight: 22, color: COLORS.BLACK },
  grey: { color: COLORS.GREY_3 },
  // In the row's padding: messages stay in place as it passes from one to the next.
  status: { position: 'absolute', right: 0, bottom: -SPACING_16, lineHeight: SPACING_16, color: COLORS.GREY_3 },
  failure: { flexDirection: 'row', alignItems: 'center', gap: SPACING_4, paddingVertical: SPACING_4 },
  failureText: { flexShrink: 1, color: COLORS.ERROR },
  deleted: {
    paddingBottom: SPACING_16,
    paddingLeft: SPACING_24 + GRID_48 + SPACING_12,
    paddingRight: SPACING_24,
    color: COLORS.GREY_3,
  },
});
