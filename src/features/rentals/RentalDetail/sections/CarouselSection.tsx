import { useWindowDimensions } from 'react-native';
import { carouselHeightOf } from '@/domain/classified-sections/components/ImagesCarousel';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { Bone, Skeleton } from '@/ui/skeleton/Skeleton';
import { RentalPhotos } from '../../ad/RentalPhotos';
import { useOpenedCard, useRental } from '../useRental';

const PHOTO_EVENTS = {
  board: 'vacation booking - photo galery viewed',
  viewer: 'vacation booking - photo carousel viewed',
} as const;

export function CarouselSection() {
  const { rental } = useRental();
  const card = useOpenedCard();
  const height = carouselHeightOf(useWindowDimensions());
  // It keeps the photos' room, or the page would start under the header and then jump.
  if (!rental && !card?.coverPhoto) {
    return (
      <Skeleton>
        <Bone height={height} radius={0} />
      </Skeleton>
    );
  }

  return (
    <RentalPhotos
      images={rental?.photos.map((uri) => ({ uri })) ?? []}
      cover={(rental ?? card)?.coverPhoto}
      onOpen={(screen) => trackQvlEvent(PHOTO_EVENTS[screen])}
    />
  );
}
