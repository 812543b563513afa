import { SOCIAL } from '@/theme/icons/SOCIAL';
import { HeartBox, HeartBoxOpening, HighFiveAnimation } from '@/theme/illustrations/animations';
import { contactsPermission, homeBanners, profilePicHowTo } from '@/theme/illustrations/pictures';
import { AppImage } from '../image/AppImage';
import { GalleryPage } from './GalleryPage';
import { Specimen } from './Specimen';

const SETS = [
  ['homeBanners', Object.values(homeBanners), 327, 175],
  ['profilePicHowTo', Object.values(profilePicHowTo), 150, 150],
  ['contactsPermission', Object.values(contactsPermission).flatMap(({ ios, android }) => [ios, android]), 327, 272],
] as const;

export default function PicturesGallery() {
  return (
    <GalleryPage title="Pictures and animations">
      <Specimen name="animations" isRow>
        <HeartBox />
        <HeartBoxOpening />
        <HighFiveAnimation />
      </Specimen>
      <Specimen name="SOCIAL" isRow>
        {Object.entries(SOCIAL).map(([name, Icon]) => (
          <Icon key={name} />
        ))}
      </Specimen>
      {SETS.map(([name, sources, width, height]) => (
        <Specimen key={name} name={name} isRow>
          {sources.map((source, index) => (
            <AppImage key={index} source={source} style={{ width, height }} />
          ))}
        </Specimen>
      ))}
    </GalleryPage>
  );
}
