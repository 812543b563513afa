/*
 * Two flags decide which of two parts is shown, and with neither the section renders nothing. The
 * booster card doesn't hold whether its sheet is open: a press is tracked and passed up, and the
 * sheet opens once the parent sends `isBuyBoostOpen` back as true. A purchase closes the sheet the
 * same way, then asks for the profile's options again and leads the member to their ads.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ProProfileOptionsSlice } from '@/domain/pros/store/ProProfileOptionsSlice';
import { proT } from '@/domain/pros/texts';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { navigateToMyProClassifiedsAction } from '@/navigation/destinations/proProfile';
import { IconMibbleCarrot } from '@/theme/illustrations/illustrations';
import { METRICS } from '@/theme/tokens';
import { InfoCard } from '@/ui/card/InfoCard';
import { useHasBoosters } from '../../hooks/useHasBoosters';
import { useTrackProDashboard } from '../../hooks/useTrackProDashboard';
import { ProBoosterPacksSlice } from '../../store/ProBoosterPacksSlice';
import { BottomSheetBuyBooster } from '../packs/BottomSheetBuyBooster';
import { RecentActivity } from './RecentActivity';

interface Props {
  proProfileId: string;
  /** The dashboard holds it, since a link opens the sheet too. */
  isBuyBoostOpen?: boolean;
  /**
   * The parent must answer this by setting `isBuyBoostOpen`, or the press has no visible effect.
   */
  onOpenBuyBoost(): void;
  onCloseBuyBoost(): void;
}

/** The dashboard's recent activity and its invitation to buy boosters, each under its flag. */
export function StatsSection(props: Props) {
  const hasActivity = useFeatureFlag(NewFeaturesEnum.PRO_PROFILE__STATS_DASHBOARD_RECENT_ACTIVITY)?.isUsed;
  // The flag is read here rather than in the card, so that without it the card is never mounted
  // and its request for the packs isn't sent.
  const hasBoosters = useHasBoosters();
  // An empty section would still take its gap in the page.
  if (!hasActivity && !hasBoosters) return null;
  return (
    <View style={styles.section}>
      {hasActivity && <RecentActivity proProfileId={props.proProfileId} />}
      {hasBoosters && <BoostersCard {...props} />}
    </View>
  );
}

function BoostersCard({ proProfileId, isBuyBoostOpen = false, onOpenBuyBoost, onCloseBuyBoost }: Props) {
  const dispatch = useDispatch();
  const trackPress = useTrackProDashboard('pro - dashboard booster banner CTA clicked');
  // The packs are asked for as soon as the card mounts, before the sheet is opened. `void` drops
  // what `dispatch` returns, since React would take a returned value for a cleanup function.
  useEffect(() => void dispatch(ProBoosterPacksSlice.actions.getProBoosterPacksRequest()), [dispatch]);

  function open() {
    trackPress();
    onOpenBuyBoost();
  }

  // The sheet's open state belongs to the parent, and navigating doesn't reset it, so it is closed
  // explicitly before the member is led away. The options are read again because the purchase may
  // have changed them.
  function onBuySuccess() {
    onCloseBuyBoost();
    dispatch(ProProfileOptionsSlice.actions.getProProfileOptionsRequest({ proProfileId }));
    dispatch(navigateToMyProClassifiedsAction(proProfileId));
  }

  return (
    <>
      <InfoCard
        icon={<IconMibbleCarrot size={80} />}
        title={proT('stats.boost.title')}
        text={proT('stats.boost.text')}
        isButtonDisplayed
        buttonProps={{ text: proT('stats.boost.button'), onPress: open }}
      />
      <BottomSheetBuyBooster
        isVisible={isBuyBoostOpen}
        onClose={onCloseBuyBoost}
        profileId={proProfileId}
        source="dashboard"
        onSuccess={onBuySuccess}
      />
    </>
  );
}

const styles = StyleSheet.create({ section: { gap: METRICS.SPACING_24 } });
