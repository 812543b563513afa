import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { BookingStatus } from '@/domain/bookings/model/booking/BookingStatus';
import { MessagingSelectors } from '@/domain/messaging/store/MessagingSlice';
import type { StoredConversation } from '@/domain/messaging/store/MessagingState';
import { t as messagingT } from '@/domain/messaging/texts';
import { MessagingDate } from '@/i18n/dates/MessagingDate';
import { useLanguage } from '@/i18n/useLanguage';
import { navigateToConversation } from '@/navigation/destinations/messaging';
import { IconForbidden, IconWavingHandOutlined } from '@/theme/icons/icons';
import { MAX_TITLE_FONT_SCALE, Text, upToLines } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { useToday } from '@/ui/calendar/useToday';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { BackgroundRippleColor } from '@/ui/touch/BackgroundRippleColor';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { ConversationPicture } from '../ConversationPicture';
import { selectAreBookingsKnown, selectLatestBooking } from '../widgets/useConversationBooking';
import { CallToAction } from './CallToAction';
import { itemT as t } from './texts';

export const ConversationItem = memo(function ConversationItem({ conversation }: { conversation: StoredConversation }) {
  useLanguage();
  useToday();
  const dispatch = useDispatch();
  const { id, title, correspondant, classified, nbUnreadMessages, expectedReplierId, isActive } = conversation;
  const memberId = useTypedSelector(CurrentUserSelectors.userUuid);
  const locale = useTypedSelector(CurrentUserSelectors.locale);
  const booking = useTypedSelector((state) => selectLatestBooking(state, id));
  const areBookingsKnown = useTypedSelector((state) => selectAreBookingsKnown(state, conversation));

  const isUnread = nbUnreadMessages > 0;
  const isAnswerRequired = !!memberId && expectedReplierId === memberId;
  const isHighlighted = isAnswerRequired || booking?.status === BookingStatus.SENT;
  const weight = isActive && isUnread ? 600 : 400;
  const textStyle = [styles.text, !isActive && styles.grey];

  return (
    <RipplePressable
      role="link"
      testID={`conversation-${id}`}
      backgroundRippleColor={BackgroundRippleColor.GREY}
      onPress={() => dispatch(navigateToConversation(id))}
      style={[styles.surface, isHighlighted && styles.highlighted, !isActive && styles.disabled]}
    >
      <View style={styles.row}>
        <ConversationPicture conversation={conversation} size={METRICS.GRID_48} />
        <View style={styles.column}>
          <View style={styles.line}>
            <Text fontWeight={weight} numberOfLines={1} maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE} style={textStyle}>
              {correspondant.fullName}
            </Text>
            <Text
              size="small"
              fontWeight={isUnread ? 600 : 400}
              maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE}
              style={styles.grey}
            >
              {MessagingDate.formatConversationDateTime(conversation.updatedAt, locale)}
            </Text>
          </View>
          {!!title && (
            <View style={styles.line}>
              <Text size="small" fontWeight={weight} numberOfLines={1} style={textStyle}>
                {title}
              </Text>
            </View>
          )}
          <View style={styles.line}>
            <Preview {...conversation} />
            {isUnread && (
              <View style={styles.pill}>
                <Text size={12} fontWeight={700} style={styles.count}>
                  {nbUnreadMessages}
                </Text>
              </View>
            )}
          </View>
          {isAnswerRequired && (
            <View style={styles.line}>
              <IconWavingHandOutlined size={METRICS.GRID_16} color={COLORS.BRAND} />
              <Text size="small" fontWeight={600} style={[styles.text, styles.brand]}>
                {t('answerRequired')}
              </Text>
            </View>
          )}
          {/* Keyed, or a recycled row would fold another conversation's button. */}
          {isActive && !!(classified?.onlineBookingActivated || booking) && (
            <CallToAction
              key={id}
              classified={classified}
              booking={booking}
              areBookingsKnown={areBookingsKnown}
              isOwner={classified?.owner === memberId}
            />
          )}
        </View>
      </View>
    </RipplePressable>
  );
});

function Preview({ id, isActive, correspondant, correspondantIsTyping }: StoredConversation) {
  const lastText = useTypedSelector((state) => {
    const message = MessagingSelectors.lastMessageById(state, id);
    return message?.isDeleted ? '' : message?.text;
  });
  const hasFailed = useTypedSelector((state) => MessagingSelectors.hasLastMessageFailed(state, id));

  if (!isActive) {
    return (
      <>
        <IconForbidden size={20} color={COLORS.ERROR} />
        <Text size="small" numberOfLines={upToLines(1)} style={[styles.text, styles.error]}>
          {t('inactive')}
        </Text>
      </>
    );
  }
  if (hasFailed) {
    return (
      <Text size="small" numberOfLines={1} style={[styles.text, styles.error]}>
        {messagingT('sendFailed')}
      </Text>
    );
  }
  if (correspondantIsTyping) {
    return (
      <Text size="small" fontWeight={600} numberOfLines={1} style={[styles.text, styles.brand]}>
        {t('userIsTyping', { name: correspondant.firstName ?? '' })}
      </Text>
    );
  }
  return (
    <Text size="small" numberOfLines={1} style={[styles.text, styles.preview]}>
      {lastText}
    </Text>
  );
}

const { SPACING_8, SPACING_16, SPACING_24, GRID_20 } = METRICS;

const styles = StyleSheet.create({
  surface: { borderBottomWidth: 1, borderBottomColor: COLORS.GREY_1, backgroundColor: COLORS.WHITE },
  highlighted: { backgroundColor: COLORS.SUCCESS_LIGHT },
  disabled: { backgroundColor: COLORS.GREY_4 },
  row: { ...PAGE_COLUMN, flexDirection: 'row', gap: SPACING_16, paddingVertical: 14, paddingHorizontal: SPACING_24 },
  column: { flex: 1, minWidth: 0 },
  line: { minHeight: 22, flexDirection: 'row', alignItems: 'center', gap: SPACING_8 },
  text: { flex: 1, color: COLORS.BLACK },
  preview: { color: COLORS.NEUTRAL_DARK_GRAY },
  grey: { color: COLORS.GREY_3 },
  brand: { color: COLORS.BRAND },
  error: { color: COLORS.ERROR },
  pill: { minWidth: GRID_20, paddingHorizontal: 6, borderRadius: GRID_20 / 2, backgroundColor: COLORS.GREY_2 },
  count: { lineHeight: GRID_20, textAlign: 'center', color: COLORS.BLACK },
});
