import { useReducer, useState } from 'react';
import { StyleSheet } from 'react-native';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { Specimen } from '@/ui/gallery/Specimen';
import type { PickedImage } from '@/platform/pictures/imagePicker';
import { playedPhone } from '@/platform/playedPhone';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { ImageBackground } from '@/ui/image/ImageBackground';
import { Chips } from '@/ui/toggle/Chips';
import { FileUploadInput } from '../upload/FileUploadInput';
import { withCameraCapability } from './withCameraCapability';

const PickButton = withCameraCapability(Button);
const SEVERAL = { multiple: true, maxFiles: 2, compressImageMaxWidth: 256, compressImageMaxHeight: 256 };
const STATUSES = ['granted', 'limited', 'denied', 'blocked', 'unavailable'] as const;
const PLAYED = [
  { name: 'In a browser: the permissions', field: 'permissions', values: STATUSES },
  { name: 'In a browser: the answer to a prompt', field: 'promptAnswers', values: [...STATUSES, 'never'] },
] as const;

const describe = ({ filename, mime, width, height, data }: PickedImage) =>
  `${filename} ${mime} ${width}×${height}${data ? ' with data' : ''}`;

export default function CameraGallery() {
  const [images, setImages] = useState<PickedImage[]>([]);
  const [logo, setLogo] = useState<string>();
  const [, redraw] = useReducer((count) => count + 1, 0);
  const show = (picked: PickedImage | PickedImage[]) => setImages([picked].flat());

  function play(field: string, value: string) {
    Object.assign(playedPhone(), { [field]: { camera: value, photos: value } });
    redraw();
  }

  return (
    <GalleryPage title="Camera">
      <Specimen name="withCameraCapability" isRow>
        <PickButton text="square" size="small" onImageSelected={show} />
        <PickButton text="several" size="small" imageParams={SEVERAL} onImageSelected={show} />
      </Specimen>
      {images.map((image) => (
        <Specimen key={image.path} name="Picked" isRow>
          <ImageBackground source={{ uri: image.path }} style={styles.picture} />
          <Text size="tiny" style={styles.text}>
            {describe(image)}
          </Text>
        </Specimen>
      ))}
      <Specimen name="FileUploadInput">
        <FileUploadInput
          label="Logo"
          title="Ajoutez le logo de votre société"
          helpText="Au format JPEG ou PNG"
          actionText="Choisir une image"
          value={logo}
          onChange={setLogo}
        />
      </Specimen>
      {PLAYED.map(({ name, field, values }) => (
        <Specimen key={field} name={name} isRow>
          {values.map((value) => (
            <Chips
              key={value}
              text={value}
              isSelected={(playedPhone()[field]?.photos ?? 'granted') === value}
              onPress={() => play(field, value)}
            />
          ))}
        </Specimen>
      ))}
    </GalleryPage>
  );
}

const styles = StyleSheet.create({
  picture: { width: METRICS.GRID_64, height: METRICS.GRID_64 },
  text: { color: COLORS.BLACK },
});
