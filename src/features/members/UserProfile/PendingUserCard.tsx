import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { navigateToPendingMemberAction } from '@/navigation/destinations/authentication';
import { METRICS } from '@/theme/tokens';
import { InfoCard } from '@/ui/card/InfoCard';
import { userProfileScreenT as t } from './texts';
import { useViewedProfile } from './useViewedProfile';

/** Tells a pending viewer what they can't do yet. The profile gives it its side margins. */
export function PendingUserCard() {
  const dispatch = useDispatch();
  const { isOwn, isViewerPending } = useViewedProfile();
  const progress = useTypedSelector(CurrentUserSelectors.progress) ?? 0;
  if (!isViewerPending) return null;

  const ownKey = progress === 1 ? 'mine.profileCompleted' : 'mine';
  const textsKey = `pendingCard.${isOwn ? ownKey : 'his'}` as const;
  return (
    <InfoCard
      title={t(`${textsKey}.title`)}
      text={t(`${textsKey}.text`, { progress: Math.round(progress * 100) })}
      isButtonDisplayed
      buttonProps={{ text: t(`${textsKey}.action`), onPress: () => dispatch(navigateToPendingMemberAction()) }}
      style={styles.card}
    />
  );
}

const styles = StyleSheet.create({ card: { marginTop: METRICS.SPACING_24, marginBottom: METRICS.SCALED.SPACING_32 } });
