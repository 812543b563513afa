import type { Picture } from '@/ui/viewer/boardRows';
import { StackActions } from '../actions';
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

// Both push: a conversation may lie over an ad's pictures, and show its own.

export const navigateToImagesBoardScreenAction = ({ images }: Board = {}) =>
  StackActions.push({ routeName: 'IMAGES_BOARD_SCREEN', params: { images, transition } });

export const navigateToImagesViewerScreenAction = ({ images, initialIndex }: Viewer) =>
  StackActions.push({ routeName: 'IMAGES_VIEWER_SCREEN', params: { images, initialIndex, transition } });
