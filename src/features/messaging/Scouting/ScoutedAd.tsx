import { StyleSheet, View } from 'react-native';
import { truncateFullname } from '@/core/member/truncateFullname';
import type { StoredClassified } from '@/domain/classified/store/details/DetailEntry';
import { BaseCardView } from '@/domain/members/components/card/BaseCardView';
import { UserCardViews } from '@/domain/members/components/card/UserCardViews';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { NetworkImage } from '@/ui/image/NetworkImage';
import { t } from './texts';

/** Whom the professional writes to, and about what. The owner's last name stays hidden. */
export function ScoutedAd({ classified: { title, thumbnail, user } }: { classified: StoredClassified }) {
  return (
    <>
      <Text role="heading" size={32} fontWeight={600} numberOfLines={2} style={styles.heading}>
        {`${t('contact')} `}
        <Text style={styles.name}>{truncateFullname(user?.firstName, user?.fullName)}</Text>
      </Text>
      <View style={styles.ad}>
        <View style={styles.picture}>
          <NetworkImage source={thumbnail ? { uri: thumbnail } : undefined} style={StyleSheet.absoluteFill} />
        </View>
        <View style={styles.details}>
          <Text fontWeight={600} numberOfLines={3} style={styles.title}>
            {title}
          </Text>
          <BaseCardView user={user} disabled hideGamificationStatus isNameTruncated imageSize={24} style={styles.owner}>
            <UserCardViews.FullName fontWeight={400} size={16} />
          </BaseCardView>
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  heading: { lineHeight: 40, color: COLORS.BLACK },
  name: { color: COLORS.BRAND },
  ad: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_16 },
  picture: { flex: 1, aspectRatio: 1, overflow: 'hidden', borderRadius: 8, backgroundColor: COLORS.GREY_1 },
  details: { flex: 2, gap: METRICS.SPACING_8 },
  title: { lineHeight: 22, color: COLORS.BLACK },
  owner: { paddingVertical: 0 },
});
