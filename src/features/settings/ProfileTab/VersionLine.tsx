import { useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { DevConfigSelectors, DevConfigSlice } from '@/core/environment/DevConfigSlice';
import { getLongAppVersion, getReadableBuildEnvironment } from '@/core/flavour';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { UserHelper } from '@/core/member/UserHelper';
import { useTypedSelector } from '@/core/useTypedSelector';
import { Alert } from '@/platform/dialogs/Alert';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackUserInteraction } from '@/tracking/trackUserInteraction';

const SILENT_TAPS = 6;
const PAUSE_MS = 1000;

interface Props {
  /** The menu's texts. */
  t(key: 'version' | 'devModeEnabled' | 'devModeAlreadyEnabled', values?: { version: string }): string;
  /** Reported at each tap. */
  label?: string;
}

/** The seventh quick tap on it turns developer mode on: in a build from the stores, for staff only. */
export function VersionLine({ t, label }: Props) {
  const dispatch = useDispatch();
  const isEnabled = useTypedSelector(DevConfigSelectors.enabled);
  const isStaff = useTypedSelector((state) => UserHelper.haveQvlEmail(CurrentUserSelectors.currentUser(state)));
  const taps = useRef({ count: 0, lastAt: 0 });

  function handleVersionTap() {
    if (label) trackUserInteraction(label);
    const now = Date.now();
    const count = now - taps.current.lastAt < PAUSE_MS ? taps.current.count : 0;
    if (count < SILENT_TAPS) {
      taps.current = { count: count + 1, lastAt: now };
    } else if (isStaff || getReadableBuildEnvironment() !== 'production') {
      if (!isEnabled) dispatch(DevConfigSlice.actions.enableDevConfig());
      Alert.alert(t(isEnabled ? 'devModeAlreadyEnabled' : 'devModeEnabled'));
    }
  }

  return (
    <Pressable onPress={handleVersionTap} style={styles.line}>
      <Text size="small" selectable={false} style={styles.version}>
        {t('version', { version: getLongAppVersion() })}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  line: { padding: METRICS.SPACING_24 },
  version: { textAlign: 'center', color: COLORS.GREY_3 },
});
