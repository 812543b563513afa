import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { Specimen } from '@/ui/gallery/Specimen';
import { ShowMoreText } from '@/ui/text/ShowMoreText';
import { LinkedText } from './LinkedText';

const MESSAGE = 'Les photos sont sur https://photos.example/maison?page=2. Écrivez à lea@example.fr <b>vite</b> !';
const DESCRIPTION = `Maison de famille à deux pas de la plage (voir www.plage.example), avec un grand jardin.

Quatre chambres, deux salles de bains, une cuisine ouverte sur la terrasse au sud.

Marché le samedi, vélos à disposition. Le linge de maison est fourni.`;

export default function LinkedTextGallery() {
  return (
    <GalleryPage title="Linked text">
      <Specimen name="A message">
        <LinkedText selectable size="small">
          {MESSAGE}
        </LinkedText>
      </Specimen>
      <Specimen name="Folds again">
        <ShowMoreText numberOfLines={3} canFoldAgain style={{ lineHeight: 24 }}>
          <LinkedText>{DESCRIPTION}</LinkedText>
        </ShowMoreText>
      </Specimen>
    </GalleryPage>
  );
}
