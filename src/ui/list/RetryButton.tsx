import { StyleSheet } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { TrackedTouchableOpacity } from '../touch/TrackedTouchableOpacity';
import { t } from './texts';

export function RetryButton({ onPress }: { onPress(): unknown }) {
  return (
    // Without the event: the handler is often an action creator, which would take it for its payload.
    <TrackedTouchableOpacity label={TOUCH.RETRY} onPress={() => onPress()} hitSlop={8} style={styles.button}>
      <Text size="small" style={styles.text}>
        {t('retry')}
      </Text>
    </TrackedTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    marginVertical: 12,
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderWidth: 0.5,
    borderColor: COLORS.BRAND,
    borderRadius: 4,
    backgroundColor: COLORS.BRAND,
  },
  text: { color: COLORS.WHITE },
});
