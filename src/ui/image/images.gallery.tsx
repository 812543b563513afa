/*
 * A gallery page that shows the picture components in their main states: resized, measured,
 * failed, packaged, local and as a background. The samples differ in source and style, which is
 * what sends them down different paths in `AppImage` and `ImageBackground`. The one piece of state
 * is the room number, which the button raises to change a picture in place.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { GalleryPage } from '../gallery/GalleryPage';
import { missingPicture, samplePicture } from '../gallery/samplePicture';
import { Specimen } from '../gallery/Specimen';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';
import packaged from '../avatar/empty_user_image_woman.webp';
import { Button } from '../button/Button';
import { AppImage } from './AppImage';
import { ImageBackground } from './ImageBackground';

/**
 * A data address is not sent through the image service: `buildImageUrl` returns undefined for it,
 * and the picture is drawn from the address as it stands.
 */
const DOT = 'data:image/gif;base64,R0lGODlhAQABAIAAAGqghgAAACwAAAAAAQABAAACAkQBADs=';

/**
 * Each press gives the same view a new address, which shows how it passes from one picture to the
 * next. Under "Failed", the record without an address gets the fallback at once, as the view would
 * report no error for it. The backgrounds state their `resizeMax` because `ImageBackground` does
 * not derive one from its style.
 */
export default function ImagesGallery() {
  const [room, setRoom] = useState(1);
  return (
    <GalleryPage title="Images">
      <Specimen name="Resized" isRow>
        <AppImage aria-label="Chambre" source={{ uri: samplePicture(`room-${room}`) }} style={styles.square} />
        <Button type="secondary" text="Suivante" onPress={() => setRoom(room + 1)} />
      </Specimen>
      <Specimen name="Measured">
        <AppImage source={{ uri: samplePicture('garden') }} isAutoResizeEnabled style={styles.wide} />
      </Specimen>
      <Specimen name="Failed" isRow>
        <AppImage source={{ uri: missingPicture() }} style={styles.square} />
        <AppImage source={{ uri: undefined }} style={styles.square} />
      </Specimen>
      <Specimen name="Packaged and local" isRow>
        <AppImage source={packaged} style={styles.square} />
        <AppImage source={{ uri: DOT }} style={styles.square} />
      </Specimen>
      <Specimen name="Background" isRow>
        {[{ uri: samplePicture('sea') }, undefined].map((source, index) => (
          <ImageBackground key={index} source={source} transform={{ resizeMax: 200 }} style={styles.square}>
            <Text style={styles.caption}>Biarritz</Text>
          </ImageBackground>
        ))}
      </Specimen>
    </GalleryPage>
  );
}

/**
 * The 120 points of `square` give a size to ask for at the first render, whereas the percentage in
 * `wide` has to be measured, so its picture waits for the layout.
 */
const styles = StyleSheet.create({
  square: { width: 120, height: 120, borderRadius: 8, overflow: 'hidden' },
  wide: { width: '100%', height: 100, borderRadius: 8 },
  caption: { padding: 8, color: COLORS.BLACK },
});
