import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { NotificationAdCategoryArray, type Notification } from '@/domain/notifications/model/Notification';
import { NotificationCenterSlice } from '@/domain/notifications/store/NotificationCenterSlice';
import { DeeplinkSlice } from '@/links/DeeplinkSlice';
import { IconLogo } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS, scale } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { AppImage } from '@/ui/image/AppImage';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { RichText } from '@/ui/text/RichText';
import { xmlParser } from '@/ui/text/xmlParser';
import { TouchableOpacity } from '@/ui/touch/TouchableOpacity';

const READING_TIME = 4000;
const PICTURE_SIZE = 50;
// The whole row is the link.
const WITHOUT_LINKS = { isDisabled: true };

const { setNotificationToViewed } = NotificationCenterSlice.actions;

interface Props {
  item: Notification;
  fromNowText: string;
  /** After four seconds of it, the notification is marked as viewed. */
  isBeingRead: boolean;
}

export const NotificationItem = memo(function NotificationItem({ item, fromNowText, isBeingRead }: Props) {
  const dispatch = useDispatch();
  const { id, link, imageUrl, category, isViewed } = item;

  // By `id` too: a recycled row must not hand its timer on to another notification.
  useTimeout(() => dispatch(setNotificationToViewed(id)), isBeingRead && READING_TIME, id);

  function open() {
    trackQvlEvent('notification center - notification clicked', { link });
    dispatch(setNotificationToViewed(id));
    dispatch(DeeplinkSlice.actions.tryHandleDeepLink({ initialUrl: link }));
  }

  const shape = NotificationAdCategoryArray.includes(category) ? styles.square : styles.round;
  return (
    <TouchableOpacity
      role={link ? 'link' : 'none'}
      accessible={!!link}
      testID={`notification-${id}`}
      disabled={!link}
      onPress={open}
      style={[styles.surface, !isViewed && styles.unread]}
    >
      <View style={styles.row}>
        <View style={[styles.dot, isViewed && styles.hidden]} />
        <View style={styles.picture}>
          {imageUrl ? <AppImage source={{ uri: imageUrl }} style={[styles.picture, shape]} /> : <IconLogo size={42} />}
        </View>
        <View style={styles.texts}>
          <Body {...item} />
          {!!fromNowText && (
            <Text size={14} style={styles.age}>
              {fromNowText}
            </Text>
          )}
        </View>
      </View>
    </TouchableOpacity>
  );
});

/** Asked beforehand, since `RichText` takes broken markup for a fault of ours and logs an error. */
function isReadable(markup: string) {
  try {
    xmlParser(markup);
    return true;
  } catch {
    return false;
  }
}

const Body = ({ body, bodyRich }: Notification) =>
  bodyRich && isReadable(bodyRich) ? (
    <RichText options={WITHOUT_LINKS} style={styles.body}>
      {bodyRich}
    </RichText>
  ) : (
    <Text style={styles.body}>{body}</Text>
  );

const { SPACING_8, SPACING_16, SPACING_24 } = METRICS;

const styles = StyleSheet.create({
  surface: { borderBottomWidth: 1, borderBottomColor: COLORS.GREY_1, backgroundColor: COLORS.WHITE },
  unread: { backgroundColor: COLORS.PAPER_3 },
  row: { ...PAGE_COLUMN, flexDirection: 'row', paddingVertical: 14, paddingLeft: SPACING_8, paddingRight: SPACING_24 },
  dot: {
    width: scale(8),
    height: scale(8),
    marginTop: (PICTURE_SIZE - scale(8)) / 2,
    marginRight: SPACING_8,
    borderRadius: scale(4),
    backgroundColor: COLORS.BRAND,
  },
  hidden: { opacity: 0 },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, alignItems: 'center', justifyContent: 'center' },
  square: { borderRadius: 8 },
  round: { borderRadius: PICTURE_SIZE / 2 },
  texts: { flex: 1, marginLeft: SPACING_16 },
  body: { lineHeight: 24, color: COLORS.BLACK },
  age: { marginTop: 6, color: COLORS.PAPER_1 },
});
