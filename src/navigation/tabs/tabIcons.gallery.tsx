import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { Specimen } from '@/ui/gallery/Specimen';
import { ICON_TYPE, TabBarIcon } from './TabBarIcon';

const STATES = {
  Resting: {},
  Focused: { focused: true },
  'With a dot': { hasDot: true },
  'Focused, with a dot': { focused: true, hasDot: true },
};

export default function TabIconsGallery() {
  return (
    <GalleryPage title="Tab icons">
      {Object.entries(STATES).map(([name, state]) => (
        <Specimen key={name} name={name} isRow>
          {[ICON_TYPE.FRIENDS, ICON_TYPE.ACTIVITY, ICON_TYPE.SETTINGS].map((type) => (
            <TabBarIcon key={type} type={type} {...state} />
          ))}
        </Specimen>
      ))}
    </GalleryPage>
  );
}
