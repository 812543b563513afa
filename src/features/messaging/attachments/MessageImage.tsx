import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { ImageMetadata } from '@/domain/messaging/model/Message';
import { COLORS, METRICS } from '@/theme/tokens';
import { AppImage } from '@/ui/image/AppImage';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { SendFailure } from './SendFailure';
import { t } from './texts';

// A tall picture fills one screen at most, or the older messages would be out of reach. The viewer shows it whole.
const TALLEST_RATIO = 9 / 16;
const WIDEST_RATIO = 3;

function ratioOf({ width, height }: ImageMetadata) {
  const ratio = width / height;
  return ratio > 0 ? Math.min(Math.max(ratio, TALLEST_RATIO), WIDEST_RATIO) : 1;
}

interface Props {
  /** Absent until the file has reached the service. */
  url?: string;
  metadata: ImageMetadata;
  hasUploadFailed?: boolean;
  onPressImage(url: string): void;
}

export function MessageImage({ url, metadata, hasUploadFailed, onPressImage }: Props) {
  const [isLoading, setLoading] = useState(true);
  const stopLoading = () => setLoading(false);

  return (
    <View>
      <RipplePressable
        aria-label={t('picture')}
        disabled={!url}
        activeOpacity={0.8}
        android_ripple={{ foreground: true }}
        onPress={() => url && onPressImage(url)}
        style={[styles.frame, { aspectRatio: ratioOf(metadata) }]}
      >
        <AppImage
          source={url ? { uri: url } : undefined}
          placeholder={{ blurhash: metadata.blurHash }}
          transition={250}
          onLoad={stopLoading}
          onError={stopLoading}
          style={StyleSheet.absoluteFill}
        />
        {(isLoading || !url) && !hasUploadFailed && (
          <View style={styles.disc}>
            <ActivityIndicator aria-hidden color={COLORS.WHITE} />
          </View>
        )}
      </RipplePressable>
      {hasUploadFailed && <SendFailure />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: COLORS.GREY_1,
  },
  disc: { padding: METRICS.SPACING_12, borderRadius: METRICS.GRID_24, backgroundColor: `${COLORS.BLACK}66` },
});
