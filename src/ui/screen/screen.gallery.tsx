import { useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { useDispatch } from 'react-redux';
import { ToastSlice } from '@/core/toast/ToastSlice';
import type { GalleryProps } from '../gallery/GalleryPage';
import { IconEditOutline, IconShare, IconTrash } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '../button/FullWidthButton';
import { HeaderOptions } from '../header/HeaderOptions';
import { Column } from '../layout/Column';
import { Screen } from './Screen';

const PARAGRAPH =
  'Une question sur une annonce, un parrainage ou une réservation ? Notre équipe vous répond du lundi au vendredi.';

export default function ScreenGallery({ openPage }: GalleryProps) {
  const dispatch = useDispatch();
  const [hasFooter, setHasFooter] = useState(true);
  const toast = (text: string) => dispatch(ToastSlice.actions.pushError({ message: { text } }));
  const options = [
    { text: 'Partager', icon: <IconShare size={20} /> },
    { text: 'Modifier', icon: <IconEditOutline size={20} /> },
    { text: 'Supprimer', icon: <IconTrash size={20} /> },
  ].map((option) => ({ ...option, onPress: () => toast(option.text) }));

  return (
    <Screen
      title="Contactez-nous"
      right={<HeaderOptions options={options} />}
      footer={hasFooter && <FullWidthButton text="Envoyer" onPress={() => toast('Message non envoyé')} />}
    >
      <Column gap={METRICS.SPACING_16}>
        <Text style={styles.text}>{PARAGRAPH}</Text>
        <FullWidthButton type="secondary" text="Toggle the footer" onPress={() => setHasFooter(!hasFooter)} />
        <FullWidthButton type="secondary" text="Next screen" onPress={() => openPage('screenList')} />
        {['Prénom', 'Nom', 'Ville', 'Sujet', 'Message'].map((name) => (
          <TextInput key={name} aria-label={name} placeholder={name} style={styles.field} />
        ))}
        {Array.from({ length: 12 }, (_, index) => (
          <Text key={index} style={styles.text}>
            {PARAGRAPH}
          </Text>
        ))}
      </Column>
    </Screen>
  );
}

const styles = StyleSheet.create({
  text: { color: COLORS.BLACK, lineHeight: 24 },
  field: { padding: METRICS.SPACING_16, borderRadius: METRICS.GRID_8, borderWidth: 1, borderColor: COLORS.GREY_2 },
});
