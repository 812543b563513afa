import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { hasLargeLetters } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';
import { ImageBackground } from '@/ui/image/ImageBackground';

const RESIZE = { resizeMax: 500 };
const SHADE = [COLORS.TRANSPARENT, '#000000CC'] as const;
// Large letters reach higher.
const STOPS = hasLargeLetters() ? ([0, 0.7] as const) : ([0.4, 1] as const);
// The sign for a missing picture stands above the texts.
const MISSING_PICTURE_POSITION = { top: '70%', left: '50%' } as const;

interface Props {
  uri?: string;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A rental's picture, darkened towards its foot so that white texts can stand there. */
export function ShadedPicture({ uri, style, children }: Props) {
  return (
    <ImageBackground
      source={uri ? { uri } : undefined}
      contentPosition={uri ? 'center' : MISSING_PICTURE_POSITION}
      transform={RESIZE}
      style={[styles.picture, style]}
    >
      <LinearGradient colors={SHADE} locations={STOPS} style={styles.shade}>
        {children}
      </LinearGradient>
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  picture: { overflow: 'hidden', backgroundColor: COLORS.GREY_1 },
  shade: { flex: 1, justifyContent: 'flex-end' },
});
