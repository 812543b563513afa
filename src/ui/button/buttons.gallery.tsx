import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { GalleryPage } from '../gallery/GalleryPage';
import { Specimen } from '../gallery/Specimen';
import { IconArrowRight, IconHeart, IconPlus } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { TouchableView } from '../touch/TouchableView';
import { TrackedPressable } from '../touch/TrackedPressable';
import { TrackedTouchableOpacity } from '../touch/TrackedTouchableOpacity';
import { Button } from './Button';
import { FullWidthButton } from './FullWidthButton';

const TYPES = ['primary', 'secondary', 'tertiary', 'warning'] as const;
const SIZES = ['small', 'medium', 'big'] as const;
const TOUCHABLES = Object.entries({ TrackedPressable, TrackedTouchableOpacity, TouchableView });

export default function ButtonsGallery() {
  const [presses, setPresses] = useState(0);
  const pressProps = { label: TOUCH.SIGNIN, onPress: () => setPresses(presses + 1) };
  const plus = <IconPlus size={16} color={COLORS.WHITE} />;
  const arrow = <IconArrowRight size={16} color={COLORS.WHITE} />;

  return (
    <GalleryPage title="Buttons">
      <Text>Presses: {presses}</Text>
      {TYPES.map((type) => (
        <Specimen key={type} name={type} isRow>
          <Button {...pressProps} type={type} text="Valider" hasHaptic />
          <Button {...pressProps} type={type} text="Envoi" isLoading />
          <Button {...pressProps} type={type} text="Inactif" isDisabled hasHaptic />
        </Specimen>
      ))}
      <Specimen name="Sizes" isRow>
        {SIZES.map((size) => (
          <Button key={size} size={size} text={size} icon={plus} />
        ))}
      </Specimen>
      <Specimen name="Icons" isRow>
        <Button type="secondary" aria-label="Favori" icon={<IconHeart size={20} />} />
        <Button aria-label="Chargement" isLoading />
        <Button text="Suivant" iconRight={arrow} isLoading />
        <Button type="secondary" text="Retirer" textColor={COLORS.ERROR} textTransform="uppercase" />
      </Specimen>
      <Specimen name="Full width">
        <FullWidthButton text="Déposer une annonce" icon={plus} iconRight={arrow} outwardAlignedIcons />
        <FullWidthButton type="tertiary" text="Un texte si long qu’il ne tient pas sur une ligne de téléphone" />
        <FullWidthButton aria-label="Ajouter" icon={plus} />
      </Specimen>
      <Specimen name="Touchables" isRow>
        {TOUCHABLES.map(([name, Touchable]) => (
          <Touchable key={name} {...pressProps} style={styles.touchable}>
            <Text size="small">{name}</Text>
          </Touchable>
        ))}
      </Specimen>
    </GalleryPage>
  );
}

const styles = StyleSheet.create({
  touchable: { padding: METRICS.SPACING_12, backgroundColor: COLORS.PAPER_4 },
});
