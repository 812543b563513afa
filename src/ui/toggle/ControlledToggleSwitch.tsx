import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pressOnSpace } from '@/platform/input/pressOnSpace';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { useUpdate } from '../hooks/useUpdate';
import { Tag } from '../tag/Tag';
import { TAG_THEMES } from '../tag/TAG_THEMES';
import { TrackedTouchableOpacity } from '../touch/TrackedTouchableOpacity';
import { SwitchTrack } from './SwitchTrack';

const SLIDE_MS = 200;
const HIT_SLOP = { top: 14, bottom: 14, left: 6, right: 6 };

export interface ToggleSwitchRowProps {
  /** The caption, and what a press reports. */
  label?: string;
  desc?: string;
  value?: boolean;
  onToggle(value: boolean): void;
  disabled?: boolean;
  tagTheme?: keyof typeof TAG_THEMES;
}

export function ControlledToggleSwitch(props: ToggleSwitchRowProps) {
  const { label, desc, value = false, onToggle, disabled = false, tagTheme } = props;
  // The knob slides in answer to a press; a value that comes from elsewhere is simply shown.
  const [wasPressed, setPressed] = useState(false);
  useUpdate(() => setPressed(false), [value]);

  function toggle() {
    setPressed(true);
    onToggle(!value);
  }

  return (
    <View style={styles.wrapper}>
      <View style={styles.row}>
        <Text style={styles.label}>{label}</Text>
        {tagTheme && <Tag tagTheme={TAG_THEMES[tagTheme]} isSmall style={styles.tag} />}
        <TrackedTouchableOpacity
          {...pressOnSpace}
          role="switch"
          aria-label={label}
          aria-checked={value}
          label={label}
          disabled={disabled}
          activeOpacity={1}
          hitSlop={HIT_SLOP}
          onPress={toggle}
          style={styles.switch}
        >
          <SwitchTrack value={value} slideMs={wasPressed ? SLIDE_MS : 0} fadeMs={0} />
        </TrackedTouchableOpacity>
      </View>
      {!!desc && (
        <Text size="small" style={styles.description}>
          {desc}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: { marginBottom: METRICS.SPACING_24 },
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1, lineHeight: 20, color: COLORS.BLACK },
  tag: { marginLeft: METRICS.SPACING_4 },
  switch: { marginLeft: METRICS.SPACING_12, borderRadius: 12 },
  description: { marginTop: METRICS.SPACING_4, color: COLORS.GREY_3 },
});
