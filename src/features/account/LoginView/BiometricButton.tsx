import { StyleSheet } from 'react-native';
import type { BiometricType } from '@/platform/signIn/biometrics';
import { IconFaceId, IconFingerprint } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { t } from './texts';

const ICONS = { facialRecognition: IconFaceId, fingerprint: IconFingerprint, iris: undefined };

export function BiometricButton({ type, onPress }: { type: BiometricType; onPress(): void }) {
  const Icon = ICONS[type];
  return (
    <RipplePressable aria-label={t('biometricButton')} onPress={onPress} style={styles.button}>
      {Icon && <Icon size={24} color={COLORS.BLACK} />}
    </RipplePressable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: METRICS.GRID_52,
    height: METRICS.GRID_52,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: COLORS.BLACK,
    borderRadius: METRICS.GRID_8,
    backgroundColor: COLORS.WHITE,
  },
});
