import { useDispatch } from 'react-redux';
import { GalleryPage, type GalleryProps } from '@/ui/gallery/GalleryPage';
import { buildQvlURL } from '@/links/addresses/buildQvlURL';
import { WEBVIEWS } from '@/links/addresses/WEBVIEWS';
import { withQvlRedirect } from '@/links/addresses/withQvlRedirect';
import { navigateToCustomWebviewAction } from '@/links/destinations/webViews';
import { navigateToBabysittingGenericWebviewAction } from '@/navigation/destinations/members';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { useModal } from '@/ui/sheet/useModal';
import { WebviewModal } from './WebviewModal';

export default function WebviewGallery({ openPage }: GalleryProps) {
  const dispatch = useDispatch();
  const { isVisible, open, handleClose } = useModal();
  const links = withQvlRedirect(buildQvlURL('/demo/links'));
  const examples = {
    'A page with links': () => dispatch(navigateToCustomWebviewAction(links, 'Liens du site')),
    'A flow with ends': () => openPage('webPageScreen'),
    'A page in a sheet': open,
    'An embedded service (members only)': () => dispatch(navigateToBabysittingGenericWebviewAction({ path: '/' })),
  };

  return (
    <GalleryPage title="Web views">
      {Object.entries(examples).map(([text, show]) => (
        <FullWidthButton key={text} type="secondary" text={text} onPress={show} />
      ))}
      <WebviewModal
        aria-label="A page in a sheet"
        isVisible={isVisible}
        onVisibilityChange={handleClose}
        initialUrl={WEBVIEWS.VACATION_RENTAL_GUIDE()}
      />
    </GalleryPage>
  );
}
