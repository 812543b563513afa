import { GalleryPage } from './GalleryPage';
import { Specimen } from './Specimen';
import { Text } from '@/theme/Text';
import { FONTS } from '@/theme/tokens';

const SIZES = ['h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'regular', 'small', 'tiny'] as const;
const WEIGHTS = [400, 500, 700] as const;

export default function TextGallery() {
  return (
    <GalleryPage title="Text">
      <Specimen name="Sizes">
        {SIZES.map((size) => (
          <Text key={size} size={size}>
            Parrainage, {size}
          </Text>
        ))}
      </Specimen>
      {[FONTS.SATOSHI, FONTS.QUINCY_CF, FONTS.PATRICK_HAND_SC].map((fontFamily) => (
        <Specimen key={fontFamily} name={fontFamily} isRow>
          {WEIGHTS.map((fontWeight) => (
            <Text key={fontWeight} size="h5" fontFamily={fontFamily} fontWeight={fontWeight}>
              Cœur {fontWeight}
            </Text>
          ))}
        </Specimen>
      ))}
    </GalleryPage>
  );
}
