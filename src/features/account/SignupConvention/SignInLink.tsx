import { StyleSheet } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { t } from './texts';

/** The way out of the sign-up for one who has an account. */
export function SignInLink({ label, onPress }: { label?: string; onPress(): void }) {
  return (
    <TrackedTouchableOpacity label={label} onPress={onPress}>
      <Text style={styles.alreadyMember}>
        {t('alreadymember')}{' '}
        <Text fontWeight={600} style={styles.signIn}>
          {t('connexionlink')}
        </Text>
      </Text>
    </TrackedTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  alreadyMember: { paddingVertical: METRICS.SPACING_8, textAlign: 'center', color: COLORS.NEUTRAL_DARK_GRAY },
  signIn: { color: COLORS.BLACK },
});
