import { memo } from 'react';
import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { isCategoryIn } from '@/domain/classified/model/categories/categoryGroups';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { ImagesCarousel } from '@/domain/classified-sections/components/ImagesCarousel';
import { useLanguage } from '@/i18n/useLanguage';
import {
  navigateToImagesBoardScreenAction,
  navigateToImagesViewerScreenAction,
} from '@/navigation/destinations/pictures';

const MAX_WITHOUT_BOARD = 5;
const HOME_CATEGORIES = [
  CategoryEnum.VACATIONS_RENTALS,
  CategoryEnum.VACATIONS_GUEST_ROOM,
  CategoryEnum.REALESTATE_RENT,
  CategoryEnum.REALESTATE_BUY,
  CategoryEnum.REALESTATE_BUY_NEW,
  CategoryEnum.REALESTATE_FLATSHARE,
];

/** The card's thumbnail at once, then the photos. Those of a home open on a board when they are many. */
export const AdPictures = memo(function AdPictures() {
  useLanguage();
  const dispatch = useDispatch();
  const { classified: { nbImages, thumbnail } = {}, newClassified: ad } = useClassifiedContext();
  const images = ad?.photos?.slice(0, ad.nbPhotosToDisplay ?? undefined) ?? [];

  return (
    <ImagesCarousel
      images={images}
      defaultImage={nbImages && thumbnail ? { uri: thumbnail } : undefined}
      hasBoard={images.length > MAX_WITHOUT_BOARD && isCategoryIn(HOME_CATEGORIES, ad?.category)}
      onNavigateToImagesBoard={() => dispatch(navigateToImagesBoardScreenAction({ images }))}
      onNavigateToImagesViewer={(_, initialIndex) =>
        dispatch(navigateToImagesViewerScreenAction({ images, initialIndex }))
      }
    />
  );
});
