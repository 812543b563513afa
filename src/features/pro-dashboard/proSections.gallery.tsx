/*
 * Shows the dashboard's sections on one gallery page, fed with the signed-in user and their own
 * professional profile. A single `sheet` state names the open sheet: the buttons and the
 * descriptions' map callback set it, and each modal compares it with its own name. All the sheets
 * close through the same `close`.
 */
import { useState } from 'react';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { BottomActionView } from '@/domain/pros/components/profile/BottomActionView';
import { DashboardDescriptions, Pending } from '@/domain/pros/components/profile/DashboardDescriptions';
import { ProProfileMapModal } from '@/domain/pros/components/profile/locationMaps';
import { useCurrentProProfile } from '@/domain/pros/hooks/useCurrentProProfile';
import { Button } from '@/ui/button/Button';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { Specimen } from '@/ui/gallery/Specimen';
import { AdPrompts } from './prompts/AdPrompts';
import { ProProfileOnboardingModal, ProProfileSuccessCreationModal } from './prompts/welcomeSheets';

/** Signed in as a professional, it shows their own profile. */
export default function ProSectionsGallery() {
  const proProfile = useCurrentProProfile();
  const owner = useTypedSelector(CurrentUserSelectors.currentUser);
  // Undefined means that no sheet is open. One name instead of three booleans keeps two sheets
  // from being visible at once.
  const [sheet, setSheet] = useState<'created' | 'welcome' | 'map'>();
  // Ignores its argument, so it serves both as `setModalVisible` and as `onButtonPress`.
  const close = () => setSheet(undefined);
  // While there is no profile, the id falls back to a string and `location` is undefined. The
  // sections still render, and the map modal isn't mounted.
  const { id: proProfileId = '', location } = proProfile ?? {};

  return (
    <GalleryPage title="Pro sections">
      <Specimen name="Sheets">
        <Button type="secondary" text="Profile created" onPress={() => setSheet('created')} />
        <Button type="secondary" text="Welcome" onPress={() => setSheet('welcome')} />
        <ProProfileSuccessCreationModal
          isVisible={sheet === 'created'}
          setModalVisible={close}
          navigateToAdCreationAction={() => {}}
        />
        <ProProfileOnboardingModal isVisible={sheet === 'welcome'} isLoading={false} onButtonPress={close} />
      </Specimen>
      <Specimen name="For a visitor">
        <BottomActionView profile={owner} isMyProfile={false} isProProfilePending={false} proProfileId={proProfileId} />
      </Specimen>
      <Specimen name="Invitations to publish">
        <AdPrompts proProfile={proProfile} hasNoAd />
      </Specimen>
      <Specimen name="Descriptions">
        <DashboardDescriptions proProfileId={proProfileId} setMapModalVisible={() => setSheet('map')} />
        {location && <ProProfileMapModal isVisible={sheet === 'map'} setModalVisible={close} location={location} />}
      </Specimen>
      <Specimen name="Without a profile">
        <Pending />
      </Specimen>
    </GalleryPage>
  );
}
