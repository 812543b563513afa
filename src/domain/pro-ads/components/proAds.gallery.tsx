import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { useCurrentProProfile } from '@/domain/pros/hooks/useCurrentProProfile';
import {
  ProProfileClassifiedsByStatusSelector,
  ProProfileClassifiedsByStatusSlice,
} from '@/domain/pros/store/profile/ProProfileClassifiedsByStatusSlice';
import { Text } from '@/theme/Text';
import { Button } from '@/ui/button/Button';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { Specimen } from '@/ui/gallery/Specimen';
import type { BoostedAd } from './boost/BottomSheetBooster';
import { ProBoosterSheetsView } from './boost/ProBoosterSheetsView';
import { StatsSection } from './stats/StatsSection';

const { getProClassifiedsListByStatus } = ProProfileClassifiedsByStatusSlice.actions;

export default function ProAdsGallery() {
  const proProfileId = useCurrentProProfile()?.id;
  const [isBuying, setIsBuying] = useState(false);

  return (
    <GalleryPage title="Activity and boosters">
      {proProfileId ? (
        <>
          <StatsSection
            proProfileId={proProfileId}
            isBuyBoostOpen={isBuying}
            onOpenBuyBoost={() => setIsBuying(true)}
            onCloseBuyBoost={() => setIsBuying(false)}
          />
          <AdsToBoost proProfileId={proProfileId} />
        </>
      ) : (
        <Text>Sign in as a professional, with the flags of boosters and of recent activity.</Text>
      )}
    </GalleryPage>
  );
}

function AdsToBoost({ proProfileId }: { proProfileId: string }) {
  const dispatch = useDispatch();
  const ads = useTypedSelector((state) =>
    ProProfileClassifiedsByStatusSelector.getProClassifiedsListByStatus(state, proProfileId, 'searchable'),
  );
  const [chosen, setChosen] = useState<BoostedAd>();
  const [isBoosting, setIsBoosting] = useState(false);
  const [isBuying, setIsBuying] = useState(false);
  useEffect(() => {
    const pagination = { itemsPerPage: 20 };
    dispatch(getProClassifiedsListByStatus({ proProfileId, classifiedsStatus: 'searchable', pagination }));
  }, [dispatch, proProfileId]);

  function boost(ad: BoostedAd) {
    setChosen(ad);
    setIsBoosting(true);
  }

  return (
    <Specimen name="Boost an ad">
      {ads?.map((ad) => (
        <Button key={ad.uuid} type="secondary" size="small" text={ad.title} onPress={() => boost(ad)} />
      ))}
      <ProBoosterSheetsView
        classified={chosen}
        profileId={proProfileId}
        isBoostVisible={isBoosting}
        isBuyBoostVisible={isBuying}
        setIsBoostVisible={setIsBoosting}
        setIsBuyBoostVisible={setIsBuying}
      />
    </Specimen>
  );
}
