import { useDispatch } from 'react-redux';
import { ImagesViewerScreen } from '@/ui/viewer/ImagesViewerScreen';
import { NavigationActions } from '../actions';
import { useNavigationParam } from '../useNavigationParam';

export default function ImagesViewerRoute() {
  const dispatch = useDispatch();
  return (
    <ImagesViewerScreen
      images={useNavigationParam('IMAGES_VIEWER_SCREEN', 'images')}
      initialIndex={useNavigationParam('IMAGES_VIEWER_SCREEN', 'initialIndex')}
      onClose={() => dispatch(NavigationActions.back())}
    />
  );
}
