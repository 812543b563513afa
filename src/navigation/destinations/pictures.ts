import type { Picture } from '@/ui/viewer/boardRows';
import { NavigationActions } from '../actions';
import { TRANSITION_TYPE } from '../TRANSITION_TYPE';

type Board = { images?: readonly Picture[] };
type Viewer = Board & { initialIndex?: number };

declare module '../RouteParams' {
  interface RouteParams {
    IMAGES_BOARD_SCREEN: Board;
    IMAGES_VIEWER_SCREEN: Viewer;
  }
}

const transition = TRANSITION_TYPE.FADE;

export const navigateToImagesBoardScreenAction = ({ images }: Board = {}) =>
  NavigationActions.navigate({ routeName: 'IMAGES_BOARD_SCREEN', params: { images, transition } });

export const navigateToImagesViewerScreenAction = ({ images, initialIndex }: Viewer) =>
  NavigationActions.navigate({ routeName: 'IMAGES_VIEWER_SCREEN', params: { images, initialIndex, transition } });
