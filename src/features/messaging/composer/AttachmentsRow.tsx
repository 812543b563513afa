import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { MessageAttachment } from '@/domain/messaging/model/Message';
import { IconCross, IconPdf } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { AppImage } from '@/ui/image/AppImage';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { attachmentT as t } from './texts';

const { SPACING_8, SPACING_24, GRID_24, GRID_48 } = METRICS;

interface Props {
  attachments: MessageAttachment[];
  onRemoveAttachment(attachment: MessageAttachment): void;
}

/** What waits in the composer. */
export function AttachmentsRow({ attachments, onRemoveAttachment }: Props) {
  const maxWidth = 0.75 * useWindowDimensions().width - 2 * SPACING_24;
  if (!attachments.length) return null;

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.row}
    >
      {attachments.map((attachment, index) => (
        // A file that is picked twice may have the same address.
        <View key={`${attachment.url} ${index}`} style={{ maxWidth }}>
          <Preview {...attachment} />
          <RipplePressable
            aria-label={t('remove')}
            hitSlop={SPACING_8}
            onPress={() => onRemoveAttachment(attachment)}
            style={styles.remove}
          >
            <IconCross size={METRICS.GRID_12} />
          </RipplePressable>
        </View>
      ))}
    </ScrollView>
  );
}

function Preview({ type, url, imageMetadata, pdfMetadata }: MessageAttachment) {
  if (type === 'image') {
    return <AppImage source={{ uri: url }} placeholder={{ blurhash: imageMetadata.blurHash }} style={styles.picture} />;
  }
  return (
    <View style={styles.card}>
      <IconPdf size={METRICS.GRID_32} />
      <View style={styles.texts}>
        <Text size="small" fontWeight={600} numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
          {pdfMetadata.name}
        </Text>
        <Text size="tiny" style={styles.kind}>
          PDF
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: SPACING_8, paddingTop: SPACING_8, paddingBottom: METRICS.SPACING_12, paddingHorizontal: SPACING_24 },
  picture: { width: GRID_48, height: GRID_48, borderRadius: 8 },
  card: {
    height: GRID_48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING_8,
    paddingLeft: SPACING_8,
    paddingRight: METRICS.SPACING_20,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.GREY_2,
  },
  texts: { flexShrink: 1 },
  name: { color: COLORS.BLACK },
  kind: { color: COLORS.GREY_3 },
  remove: {
    position: 'absolute',
    top: -SPACING_8,
    right: -SPACING_8,
    width: GRID_24,
    height: GRID_24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: GRID_24 / 2,
    backgroundColor: COLORS.GREY_2,
  },
});
