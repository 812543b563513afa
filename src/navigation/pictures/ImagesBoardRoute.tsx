import { useDispatch } from 'react-redux';
import { ImagesBoardScreen } from '@/ui/viewer/ImagesBoardScreen';
import { NavigationActions } from '../actions';
import { navigateToImagesViewerScreenAction } from '../destinations/pictures';
import { useNavigationParam } from '../useNavigationParam';

export default function ImagesBoardRoute() {
  const dispatch = useDispatch();
  const images = useNavigationParam('IMAGES_BOARD_SCREEN', 'images');

  // The viewer takes the board's place, so closing it leads back to where the board was opened.
  function openViewer(initialIndex: number) {
    dispatch(NavigationActions.back());
    dispatch(navigateToImagesViewerScreenAction({ images, initialIndex }));
  }

  return <ImagesBoardScreen images={images} onImagePress={openViewer} />;
}
