import { useDispatch } from 'react-redux';
import { ImagesCarousel } from '@/domain/classified-sections/components/ImagesCarousel';
import {
  navigateToImagesBoardScreenAction,
  navigateToImagesViewerScreenAction,
} from '@/navigation/destinations/pictures';
import type { Picture } from '@/ui/viewer/boardRows';

const MAX_PHOTOS_WITHOUT_BOARD = 5;

interface Props {
  images: Picture[];
  cover?: string | null;
  onOpen?(screen: 'board' | 'viewer'): void;
}

/** The top of a rental's page. A tap opens the photo, or all of them on a board when they are many. */
export function RentalPhotos({ images, cover, onOpen }: Props) {
  const dispatch = useDispatch();
  return (
    <ImagesCarousel
      images={images}
      defaultImage={cover ? { uri: cover } : undefined}
      hasBoard={images.length > MAX_PHOTOS_WITHOUT_BOARD}
      onNavigateToImagesBoard={() => {
        onOpen?.('board');
        dispatch(navigateToImagesBoardScreenAction({ images }));
      }}
      onNavigateToImagesViewer={(_, initialIndex) => {
        onOpen?.('viewer');
        dispatch(navigateToImagesViewerScreenAction({ images, initialIndex }));
      }}
    />
  );
}
