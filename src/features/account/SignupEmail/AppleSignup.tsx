import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { useKeyboard } from '@/ui/hooks/useKeyboard';
import { LogWithButton } from './LogWithButton';
import { t } from './texts';

const ENTERING = ZoomIn.duration(METRICS.ANIMATE_MEDIUM);

/** The other way to an account, in the room under the card while no keyboard takes it. */
export function AppleSignup({ isDisabled }: { isDisabled: boolean }) {
  const [isKeyboardShown, setIsKeyboardShown] = useState(false);
  useKeyboard(
    () => setIsKeyboardShown(true),
    () => setIsKeyboardShown(false),
    { triggerBeforeAnimation: true },
  );
  if (isKeyboardShown) return null;

  return (
    <View style={styles.room}>
      <Animated.View entering={ENTERING} style={styles.offer}>
        <Text size={14} style={styles.text}>
          {t('thirdPartySignup')}
        </Text>
        <LogWithButton
          provider="Apple"
          type="SignUp"
          aria-label={`${t('thirdPartySignup')} Apple`}
          disabled={isDisabled}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  room: { flexGrow: 1, justifyContent: 'center', paddingTop: METRICS.SPACING_24 },
  offer: { alignItems: 'center', gap: METRICS.SPACING_12 },
  text: { color: COLORS.NEUTRAL_DARK_GRAY },
});
