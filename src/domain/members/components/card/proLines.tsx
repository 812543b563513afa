import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { ReviewStars } from '@/ui/rating/ReviewStars';
import { t as starsT } from '@/ui/rating/texts';
import type { ProProfile } from '../../model/pro/ProProfile';
import { DetailText } from './DetailLine';
import { t } from './texts';
import { UserCardViewContext } from './UserCardViewContext';

export function ReviewsRanking({ proProfile }: { proProfile?: Pick<ProProfile, 'reviewStats'> | null }) {
  if (use(UserCardViewContext).isAnonymous) return null;
  const { averageRating, total = 0 } = proProfile?.reviewStats ?? {};
  return (
    <View style={styles.ranking}>
      {!!averageRating && (
        <>
          <ReviewStars value={averageRating} />
          <DetailText size="regular" numberOfLines={1}>{`(${starsT('rating', { count: total })})`}</DetailText>
        </>
      )}
    </View>
  );
}

export function ProProfileInfos({ proProfile }: { proProfile: Pick<ProProfile, 'title' | 'jobs' | 'reviewStats'> }) {
  const { title, jobs, reviewStats } = proProfile;
  if (!jobs) return null;
  return <DetailText>{t('proInfos', { job: title ?? '', count: reviewStats?.total ?? 0 })}</DetailText>;
}

const styles = StyleSheet.create({ ranking: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' } });
