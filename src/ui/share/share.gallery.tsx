import { useState } from 'react';
import { GalleryPage } from '../gallery/GalleryPage';
import { Specimen } from '../gallery/Specimen';
import { AppInstalledChecker, type SharingApp } from '@/platform/sharing/AppInstalledChecker';
import sharingApps from '@/platform/sharing/sharingApps.json';
import { Button } from '../button/Button';
import { useSheets } from '../sheet/useSheets';
import { BottomSheetShare } from './BottomSheetShare';
import { ShareModal } from './ShareModal';
import { BottomSheetShareT } from './texts';

const AD = { title: 'Vélo de ville', url: 'https://quorvel.test/annonces/velo', price: 120 };
const INVITATION = 'https://quorvel.test/invitation?utm_source=app&origin=camille';

export default function ShareGallery() {
  const sheets = useSheets<'ad' | 'invitation'>();
  const [apps, setApps] = useState({});

  async function open(name: 'ad' | 'invitation') {
    for (const app of Object.keys(sharingApps) as SharingApp[]) {
      const isAvailable = await AppInstalledChecker.isAppInstalled(app);
      setApps((known) => ({ ...known, [app]: { isAvailable } }));
    }
    sheets.open(name);
  }

  return (
    <GalleryPage title="Share">
      <Specimen name="Open" isRow>
        <Button text="ad" size="small" onPress={() => open('ad')} />
        <Button text="invitation" size="small" onPress={() => open('invitation')} />
      </Specimen>
      <ShareModal
        isVisible={sheets.bind('ad').isVisible}
        setVisibility={() => sheets.close('ad')}
        appsAvailabilityItems={apps}
        classified={AD}
      />
      <BottomSheetShare
        isVisible={sheets.bind('invitation').isVisible}
        setModalVisible={() => sheets.close('invitation')}
        appsAvailabilityItems={apps}
        title="Inviter des amis"
        shareOptionObject={{ url: INVITATION, subject: BottomSheetShareT('emailRefereeObject'), message: 'Viens !' }}
        showCopyClipboardOption
        clipboardText="Copier le lien"
      />
    </GalleryPage>
  );
}
