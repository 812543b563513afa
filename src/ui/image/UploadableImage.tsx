/*
 * Shows a picture with its upload state on top, using `ImageBackground` for the loading and the
 * fallback. A running upload brings a veil with a progress bar; an error brings the veil and a
 * tag, and keeps the bar if progress is between the ends. The caller's children come last and so
 * are drawn above both.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, METRICS } from '@/theme/tokens';
import { ProgressBar } from '../progress/ProgressBar';
import { Tag } from '../tag/Tag';
import { TAG_THEMES } from '../tag/TAG_THEMES';
import { ImageBackground } from './ImageBackground';

interface Props extends ComponentProps<typeof ImageBackground> {
  /** From 0 to 100. At either end the picture is plain. */
  progress?: number;
  hasError?: boolean;
}

/** A picture with the state of its upload. Its children lie above the veil. */
export function UploadableImage({ progress = 0, hasError, children, style, ...pictureProps }: Props) {
  // The default of 0 counts as not running, so a picture without `progress` has no bar.
  const isRunning = progress !== 0 && progress !== 100;
  return (
    <ImageBackground {...pictureProps} style={[styles.picture, style]}>
      {(isRunning || hasError) && <View style={styles.veil}>{isRunning && <ProgressBar value={progress} />}</View>}
      {hasError && (
        <View style={styles.tag}>
          <Tag isSmall tagTheme={TAG_THEMES.ERROR} />
        </View>
      )}
      {children}
    </ImageBackground>
  );
}

/**
 * `overflow` clips the veil to the corners when the caller's style rounds them.
 */
const styles = StyleSheet.create({
  picture: { overflow: 'hidden' },
  veil: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', backgroundColor: `${COLORS.WHITE}80` },
  tag: { position: 'absolute', right: METRICS.SPACING_8, bottom: METRICS.SPACING_8 },
});
