import { useMemo, useRef, useState, type ReactNode } from 'react';
import { useDispatch, useStore } from 'react-redux';
import type { RootState } from '@/core/storeAccess';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { navigateToClassifiedDetailAction } from '@/navigation/destinations/classifiedDetail';
import { useDidFocus } from '@/ui/hooks/useDidFocus';
import { BottomSheetActions } from '@/ui/sheet/BottomSheetActions';
import { useAdChanges } from '../../hooks/useAdChanges';
import { useTrackProDashboard } from '../../hooks/useTrackProDashboard';
import { ProClassifiedsStatsSelectors, ProClassifiedsStatsSlice } from '../../store/ProClassifiedsStatsSlice';
import { ProBoosterSheetsView } from '../boost/ProBoosterSheetsView';
import { BottomSheetProAdStatsDetail } from '../performance/BottomSheetProAdStatsDetail';
import { AdSheetsContext, type AdSheetsHandle } from './AdSheetsContext';
import { useClassifiedActions } from './useClassifiedActions';

const { getProClassifiedsStatsRequest } = ProClassifiedsStatsSlice.actions;

type SheetName = 'actions' | 'stats' | 'boost' | 'buy';

interface SheetState {
  /** One at a time. */
  name?: SheetName;
  ad?: Classified;
  /** Outlives its sheets, and the choice of another ad: its payment or its success may still be on its way. */
  boostedAd?: Classified;
  isOpenFromAdStatsDetail?: boolean;
}

const openSheet = (shown: SheetState) => (now: SheetState) => ({ ...now, ...shown });
const closeSheet = (name: SheetName) => (now: SheetState) => (now.name === name ? { ...now, name: undefined } : now);

/** A boost that began in the statistics ends there. */
const closeBoost = (now: SheetState): SheetState =>
  now.name === 'boost' && now.isOpenFromAdStatsDetail
    ? { ...now, name: 'stats', isOpenFromAdStatsDetail: false }
    : closeSheet('boost')(now);

interface Props {
  profileId: string;
  /** What the cards show may be out of date. */
  onAdChanged?(): void;
  children: ReactNode;
}

/** One set of sheets for all the large cards below it: a row's own would be lost when it is recycled or reloaded. */
export function AdSheets({ profileId, onAdChanged, children }: Props) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const [{ name, ad, boostedAd, isOpenFromAdStatsDetail }, setSheet] = useState<SheetState>({});
  const trackStats = useTrackProDashboard('pro - dashboard ad performance modal viewed');
  const trackBoost = useTrackProDashboard('pro - dashboard ad cta booster clicked');
  const openedAd = useRef<Classified>(undefined);
  const expectChange = useAdChanges(() => {
    // Its statistics would offer boosters for an ad that may be offline by now.
    openedAd.current = undefined;
    onAdChanged?.();
  });

  const handle = useMemo<AdSheetsHandle>(
    () => ({
      openActions: (chosen) => setSheet(openSheet({ name: 'actions', ad: chosen })),
      openStats(chosen) {
        setSheet(openSheet({ name: 'stats', ad: chosen, isOpenFromAdStatsDetail: false }));
        trackStats({ ad_id: chosen.uuid });
      },
      openBoost(chosen) {
        setSheet((now) => ({
          name: 'boost',
          ad: chosen,
          boostedAd: chosen,
          isOpenFromAdStatsDetail: now.name === 'stats',
        }));
        trackBoost({ ad_id: chosen.uuid });
      },
      retryStats() {
        const classifiedUuids = ProClassifiedsStatsSelectors.failedUuids(store.getState());
        dispatch(getProClassifiedsStatsRequest({ proProfileId: profileId, classifiedUuids }));
      },
      expectChange,
    }),
    [dispatch, store, profileId, trackStats, trackBoost, expectChange],
  );

  function openAd(chosen: Classified) {
    setSheet(closeSheet('stats'));
    openedAd.current = chosen;
    dispatch(navigateToClassifiedDetailAction(chosen));
  }
  useDidFocus(() => {
    if (openedAd.current) handle.openStats(openedAd.current);
    openedAd.current = undefined;
  });

  return (
    <AdSheetsContext value={handle}>
      {children}
      {ad && (
        <>
          <ActionsSheet
            classified={ad}
            isVisible={name === 'actions'}
            onClose={() => setSheet(closeSheet('actions'))}
          />
          <BottomSheetProAdStatsDetail
            classified={ad}
            isVisible={name === 'stats'}
            onClose={() => setSheet(closeSheet('stats'))}
            onBoost={() => handle.openBoost(ad)}
            onRetry={handle.retryStats}
            onNavigateToClassifiedDetail={() => openAd(ad)}
          />
        </>
      )}
      <ProBoosterSheetsView
        classified={boostedAd}
        profileId={profileId}
        isBoostVisible={name === 'boost'}
        isBuyBoostVisible={name === 'buy'}
        isOpenFromAdStatsDetail={isOpenFromAdStatsDetail}
        setIsBoostVisible={(isVisible) => setSheet(isVisible ? openSheet({ name: 'boost' }) : closeBoost)}
        setIsBuyBoostVisible={(isVisible) => setSheet(isVisible ? openSheet({ name: 'buy' }) : closeSheet('buy'))}
      />
    </AdSheetsContext>
  );
}

function ActionsSheet({ classified, ...sheet }: { classified: Classified; isVisible: boolean; onClose(): void }) {
  const items = useClassifiedActions(classified).modalActions.map((item) => ({
    ...item,
    action() {
      sheet.onClose();
      item.action();
    },
  }));
  return <BottomSheetActions {...sheet} items={items} />;
}
