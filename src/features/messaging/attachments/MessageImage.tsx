import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { ImageMetadata } from '@/domain/messaging/model/Message';
import { COLORS, METRICS } from '@/theme/tokens';
import { AppImage } from '@/ui/image/AppImage';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { SendFailure } from './SendFailure';
import { t } from './texts';

interface Props {
  /** Absent until the file has reached the service. */
  url?: string;
  metadata: ImageMetadata;
  hasUploadFailed?: boolean;
  onPressImage(url: string): void;
}

export function MessageImage({ url, metadata: { width, height, blurHash }, hasUploadFailed, onPressImage }: Props) {
  const [isLoading, setLoading] = useState(true);
  const stop = () => setLoading(false);

  return (
    <View>
      <RipplePressable
        aria-label={t('picture')}
        disabled={!url}
        activeOpacity={0.8}
        android_ripple={{ foreground: true }}
        onPress={() => url && onPressImage(url)}
        style={[styles.frame, { aspectRatio: width > 0 && height > 0 ? width / height : 1 }]}
      >
        <AppImage
          source={url ? { uri: url } : undefined}
          placeholder={{ blurhash: blurHash }}
          transition={250}
          onLoad={stop}
          onError={stop}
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
