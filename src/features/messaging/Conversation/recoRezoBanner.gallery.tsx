/*
 * Shows the banner in its loading state and with several numbers of recommendations, from made-up
 * members. The banner renders nothing while its flags are off, so the page offers a button that
 * sets one of them locally.
 */
import { useDispatch } from 'react-redux';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { Button } from '@/ui/button/Button';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { samplePicture } from '@/ui/gallery/samplePicture';
import { Specimen } from '@/ui/gallery/Specimen';
import { RecoRezoBanner } from './RecoRezoBanner';

const AUTHORS = ['awa-diallo', '', 'marc-dubois', 'linh-nguyen', 'samuel-cohen'];
/**
 * Either of the banner's two flags is enough to show it, so one is forced here.
 */
const featureId = NewFeaturesEnum.RECO_REZO;

export default function RecoRezoBannerGallery() {
  const dispatch = useDispatch();
  const isOn = useFeatureFlag(featureId)?.isUsed;
  const recommendations = AUTHORS.map((id) => ({
    id,
    content: '',
    memberFrom: { id, pictureUrl: id && samplePicture(`members/${id}`) },
  }));

  // The counts cover the invitation at 0 and the summary below, at and above its limit of two
  // avatars, at 1, 2 and 5. No navigation callback is given, so the summary's button does nothing
  // when pressed.
  return (
    <GalleryPage title="Recommendations banner">
      {!isOn && (
        <Button
          text="Force its flag on"
          onPress={() => dispatch(FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId, value: true }))}
        />
      )}
      <Specimen name="Loading">
        <RecoRezoBanner isLoading />
      </Specimen>
      {[0, 1, 2, 5].map((count) => (
        <Specimen key={count} name={`With ${count}`}>
          <RecoRezoBanner recommendations={recommendations.slice(0, count)} />
        </Specimen>
      ))}
    </GalleryPage>
  );
}
