/*
 * Shows the statistics section and the ads list in the gallery, with the data of whoever is signed
 * in. Without a professional profile there is nothing to ask for, and a line of text says how to
 * get one.
 */
import { useState } from 'react';
import { useCurrentProProfile } from '@/domain/pros/hooks/useCurrentProProfile';
import { Text } from '@/theme/Text';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { Specimen } from '@/ui/gallery/Specimen';
import { AdsList } from './lists/AdsList';
import { StatsSection } from './stats/StatsSection';

export default function ProAdsGallery() {
  // The empty object lets the destructuring work while there is no profile; `proProfileId` is then
  // undefined, which selects the text below.
  const { id: proProfileId, memberId: ownerId = '' } = useCurrentProProfile() ?? {};
  // Held here because StatsSection is told whether its purchase is open and only reports the wish
  // to open or close it.
  const [isBuying, setIsBuying] = useState(false);

  return (
    <GalleryPage title="Activity, ads and boosters">
      {proProfileId ? (
        <>
          <StatsSection
            proProfileId={proProfileId}
            isBuyBoostOpen={isBuying}
            onOpenBuyBoost={() => setIsBuying(true)}
            onCloseBuyBoost={() => setIsBuying(false)}
          />
          <Specimen name="Latest ads, for their owner">
            <AdsList proProfileId={proProfileId} ownerId={ownerId} isMyProfile isClassifiedsAlreadyLoaded />
          </Specimen>
          <Specimen name="Latest ads, for a visitor">
            <AdsList proProfileId={proProfileId} ownerId={ownerId} />
          </Specimen>
        </>
      ) : (
        <Text>Sign in as a professional, with the flags of boosters and of recent activity.</Text>
      )}
    </GalleryPage>
  );
}
