import { StyleSheet, View } from 'react-native';
import { useBookingContext } from '@/domain/bookings/components/BookingContext';
import { BookingStatusHelper } from '@/domain/bookings/model/booking/BookingStatus';
import { BaseCardView } from '@/domain/members/components/card/BaseCardView';
import { UserCardViews } from '@/domain/members/components/card/UserCardViews';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { Text, upToLines } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { NetworkImage } from '@/ui/image/NetworkImage';
import { TouchableOpacity } from '@/ui/touch/TouchableOpacity';

/** The host has a card of their own over the message, and so no line in the preview. */
export const useHasHostCard = () => !!useFeatureFlag(NewFeaturesEnum.PROFILE_CARD_ON_BOOKING_STEP_1)?.isUsed;

/** The rental that is being booked: its picture, its title and its host. */
export function BookingClassifiedPreview({ onPress }: { onPress?(): void }) {
  const { booking } = useBookingContext();
  const hasHostCard = useHasHostCard();
  if (!booking) return null;

  const { imageUrl, title } = booking.classified ?? {};
  const content = (
    <>
      {!!imageUrl && (
        <View style={styles.picture}>
          <NetworkImage source={{ uri: imageUrl }} style={StyleSheet.absoluteFill} />
        </View>
      )}
      <View style={styles.lines}>
        {!!title && (
          <Text fontWeight={600} numberOfLines={upToLines(2)} style={styles.title}>
            {title}
          </Text>
        )}
        {!hasHostCard && (
          <BaseCardView
            user={booking.landlord}
            imageSize={24}
            disabled
            hideGamificationStatus
            isNameTruncated={!BookingStatusHelper.isApproved(booking.status)}
            style={styles.host}
          >
            <UserCardViews.FullName fontWeight={400} size={16} />
          </BaseCardView>
        )}
      </View>
    </>
  );

  return onPress ? (
    <TouchableOpacity role="link" activeOpacity={0.2} onPress={() => onPress()} style={styles.row}>
      {content}
    </TouchableOpacity>
  ) : (
    <View style={styles.row}>{content}</View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_16 },
  picture: { flex: 1, aspectRatio: 1, overflow: 'hidden', borderRadius: 8, backgroundColor: COLORS.GREY_1 },
  lines: { flex: 2, gap: METRICS.SPACING_8 },
  title: { lineHeight: 22, color: COLORS.BLACK },
  // Its touches are the preview's.
  host: { paddingVertical: 0, pointerEvents: 'none' },
});
