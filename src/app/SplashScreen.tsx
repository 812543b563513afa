import { useRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { getLongAppVersion, isAndroid, isInternalFlavor } from '@/core/flavour';
import { setRootBackgroundColor } from '@/platform/drawing/setRootBackgroundColor';
import { IconLogo } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';

/** Shown from the first frame until start-up navigates away. */
export function SplashScreen() {
  const wasLaidOut = useRef(false);

  // The system's view has the brand colour for the launch; from now on it would only show through.
  function onLayout() {
    if (isAndroid() && !wasLaidOut.current) setRootBackgroundColor('white').catch(() => {});
    wasLaidOut.current = true;
  }

  return (
    <View testID="splash" onLayout={onLayout} style={styles.wrapper}>
      <View style={styles.logo}>
        <IconLogo size={74} color={COLORS.WHITE} />
      </View>
      <View style={styles.zone}>
        <ActivityIndicator size="small" color={COLORS.WHITE} />
      </View>
      <View style={styles.zone}>{isInternalFlavor() && <Text style={styles.version}>{getLongAppVersion()}</Text>}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: { flex: 1, alignItems: 'center', backgroundColor: COLORS.BRAND },
  logo: { flex: 1, justifyContent: 'flex-end' },
  zone: { flex: 1, justifyContent: 'center' },
  version: { color: COLORS.WHITE, textAlign: 'center' },
});
