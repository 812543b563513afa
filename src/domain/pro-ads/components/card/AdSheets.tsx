import { useMemo, useRef, useState, type ReactNode } from 'react';
import { useDispatch, useStore } from 'react-redux';
import type { RootState } from '@/core/storeAccess';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { navigateToClassifiedDetailAction } from '@/navigation/destinations/classifiedDetail';
import { useDidFocus } from '@/ui/hooks/useDidFocus';
import { BottomSheetActions } from '@/ui/sheet/BottomSheetActions';
import { useTrackProDashboard } from '../../hooks/useTrackProDashboard';
import { ProClassifiedsStatsSelectors, ProClassifiedsStatsSlice } from '../../store/ProClassifiedsStatsSlice';
import { ProBoosterSheetsView } from '../boost/ProBoosterSheetsView';
import { BottomSheetProAdStatsDetail } from '../performance/BottomSheetProAdStatsDetail';
import { AdSheetsContext, type AdSheetsHandle } from './AdSheetsContext';
import { useClassifiedActions } from './useClassifiedActions';

const { getProClassifiedsStatsRequest } = ProClassifiedsStatsSlice.actions;

type Name = 'actions' | 'stats' | 'boost' | 'buy';

interface Shown {
  /** One at a time. */
  name?: Name;
  ad?: Classified;
  /** Outlives its sheets, and the choice of another ad: its payment or its success may still be on its way. */
  boostedAd?: Classified;
  isOpenFromAdStatsDetail?: boolean;
}

const showing = (shown: Shown) => (now: Shown) => ({ ...now, ...shown });
const closing = (name: Name) => (now: Shown) => (now.name === name ? { ...now, name: undefined } : now);

/** A boost that began in the statistics ends there. */
const closingBoost = (now: Shown): Shown =>
  now.name === 'boost' && now.isOpenFromAdStatsDetail
    ? { ...now, name: 'stats', isOpenFromAdStatsDetail: false }
    : closing('boost')(now);

interface Props {
  profileId: string;
  /** Back from an edition or an archiving: what the cards show may be out of date. */
  onAdChanged?(): void;
  children: ReactNode;
}

/** One set of sheets for all the large cards below it: a row's own would be lost when it is recycled or reloaded. */
export function AdSheets({ profileId, onAdChanged, children }: Props) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const [{ name, ad, boostedAd, isOpenFromAdStatsDetail }, setShown] = useState<Shown>({});
  const trackStats = useTrackProDashboard('pro - dashboard ad performance modal viewed');
  const trackBoost = useTrackProDashboard('pro - dashboard ad cta booster clicked');
  const isChangeExpected = useRef(false);

  const handle = useMemo<AdSheetsHandle>(
    () => ({
      openActions: (chosen) => setShown(showing({ name: 'actions', ad: chosen })),
      openStats(chosen) {
        setShown(showing({ name: 'stats', ad: chosen, isOpenFromAdStatsDetail: false }));
        trackStats({ ad_id: chosen.uuid });
      },
      openBoost(chosen) {
        setShown((now) => ({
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
      expectChange() {
        isChangeExpected.current = true;
      },
    }),
    [dispatch, store, profileId, trackStats, trackBoost],
  );

  const leftFor = useRef<Classified>(undefined);
  function leaveFor(chosen: Classified) {
    setShown(closing('stats'));
    leftFor.current = chosen;
    dispatch(navigateToClassifiedDetailAction(chosen));
  }
  useDidFocus(() => {
    if (leftFor.current) handle.openStats(leftFor.current);
    leftFor.current = undefined;
    if (isChangeExpected.current) onAdChanged?.();
    isChangeExpected.current = false;
  });

  return (
    <AdSheetsContext value={handle}>
      {children}
      {ad && (
        <>
          <ActionsSheet classified={ad} isVisible={name === 'actions'} onClose={() => setShown(closing('actions'))} />
          <BottomSheetProAdStatsDetail
            classified={ad}
            isVisible={name === 'stats'}
            onClose={() => setShown(closing('stats'))}
            onBoost={() => handle.openBoost(ad)}
            onRetry={handle.retryStats}
            onNavigateToClassifiedDetail={() => leaveFor(ad)}
          />
        </>
      )}
      <ProBoosterSheetsView
        classified={boostedAd}
        profileId={profileId}
        isBoostVisible={name === 'boost'}
        isBuyBoostVisible={name === 'buy'}
        isOpenFromAdStatsDetail={isOpenFromAdStatsDetail}
        setIsBoostVisible={(isVisible) => setShown(isVisible ? showing({ name: 'boost' }) : closingBoost)}
        setIsBuyBoostVisible={(isVisible) => setShown(isVisible ? showing({ name: 'buy' }) : closing('buy'))}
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
