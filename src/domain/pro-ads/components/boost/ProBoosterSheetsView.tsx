import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ProProfileOptionsSelectors, ProProfileOptionsSlice } from '@/domain/pros/store/ProProfileOptionsSlice';
import { OverAnyScreen } from '@/ui/focus/OverAnyScreen';
import { useHasBoosters } from '../../hooks/useHasBoosters';
import { ProBoosterPacksSelectors, ProBoosterPacksSlice } from '../../store/ProBoosterPacksSlice';
import { BottomSheetBuyBooster } from '../packs/BottomSheetBuyBooster';
import { type BoostedAd, BottomSheetBooster } from './BottomSheetBooster';

const { getProProfileOptionsRequest } = ProProfileOptionsSlice.actions;

interface Props {
  /** A list keeps the last chosen ad here after its sheets have closed: a payment or a success may still be on its way. */
  classified?: BoostedAd;
  profileId: string;
  isBoostVisible: boolean;
  isBuyBoostVisible: boolean;
  setIsBoostVisible(isVisible: boolean): void;
  setIsBuyBoostVisible(isVisible: boolean): void;
  isOpenFromAdStatsDetail?: boolean;
}

/** The boost sheet of an ad, and the sheet that sells the boosters which it lacks. The host holds both flags. */
export function ProBoosterSheetsView({ classified, ...props }: Props) {
  const uuid = classified?.uuid;
  return useHasBoosters() && !!uuid && <Sheets key={uuid} {...props} classified={{ ...classified, uuid }} />;
}

function Sheets(props: Props & { classified: { uuid: string } }) {
  const { classified, profileId, isBoostVisible, isBuyBoostVisible, setIsBoostVisible, setIsBuyBoostVisible } = props;
  const dispatch = useDispatch();
  const lacksPacks = useTypedSelector(ProBoosterPacksSelectors.status) === 'IDLE';
  const lacksOptions = !useTypedSelector(ProProfileOptionsSelectors.items);
  // The payment page stays in front after a purchase. The next order must find it uncovered.
  const [hasJustPaid, setHasJustPaid] = useState(false);

  useEffect(() => {
    if (lacksPacks) dispatch(ProBoosterPacksSlice.actions.getProBoosterPacksRequest());
  }, [dispatch, lacksPacks]);

  const loadStock = useEffectEvent(() => {
    if (lacksOptions) dispatch(getProProfileOptionsRequest({ proProfileId: profileId }));
  });
  useEffect(() => loadStock(), [profileId]);

  function afterPurchase() {
    setHasJustPaid(true);
    setIsBuyBoostVisible(false);
    setIsBoostVisible(true);
    dispatch(getProProfileOptionsRequest({ proProfileId: profileId }));
  }

  function closeBuySheet() {
    setHasJustPaid(false);
    setIsBuyBoostVisible(false);
  }

  return (
    <OverAnyScreen isOn={hasJustPaid}>
      <BottomSheetBooster
        classified={classified}
        profileId={profileId}
        isVisible={isBoostVisible}
        onBuy={() => setIsBuyBoostVisible(true)}
        onClose={() => setIsBoostVisible(false)}
      />
      <BottomSheetBuyBooster
        isVisible={isBuyBoostVisible}
        onClose={closeBuySheet}
        profileId={profileId}
        source={props.isOpenFromAdStatsDetail ? 'ad_statistic_modal' : 'booster_usage'}
        onSuccess={afterPurchase}
      />
    </OverAnyScreen>
  );
}
