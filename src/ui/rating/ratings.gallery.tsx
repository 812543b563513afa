import { useState } from 'react';
import { Text } from '@/theme/Text';
import { GalleryPage } from '../gallery/GalleryPage';
import { Specimen } from '../gallery/Specimen';
import { Row } from '../layout/Row';
import { ProProfileRatings } from './ProProfileRatings';
import { getProfileRatingLabel } from './ratingWords';
import { ReviewStars } from './ReviewStars';

export default function RatingsGallery() {
  const [rating, setRating] = useState<number>();
  return (
    <GalleryPage title="Ratings">
      <Specimen name="Input">
        <ProProfileRatings isEditable centered textSize={18} value={rating} onChange={setRating} />
      </Specimen>
      <Specimen name="ReviewStars">
        {[0, 0.6, 2.5, 3.2, 4.2, 5].map((mean) => (
          <Row key={mean} align="center">
            <ReviewStars value={mean} />
            <Text size="small">{mean ? `${mean} · ${getProfileRatingLabel(mean)}` : ''}</Text>
          </Row>
        ))}
      </Specimen>
      <Specimen name="A mean">
        <ProProfileRatings value={4.96} nbRatings={12} />
      </Specimen>
      <Specimen name="No review, for a visitor and for the professional">
        <ProProfileRatings />
        <ProProfileRatings isOwnedByCurrentUser />
      </Specimen>
    </GalleryPage>
  );
}
