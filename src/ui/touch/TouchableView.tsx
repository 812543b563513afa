import { TouchableHighlight, type TouchableOpacityProps } from 'react-native';
import { COLORS } from '@/theme/tokens';
import { reportLabel, type TrackingLabelProps } from './reportLabel';
import { roleProps } from './roleProps';
import { TouchableOpacity } from './TouchableOpacity';

export interface TouchableViewProps extends Omit<TouchableOpacityProps, 'onPress'>, TrackingLabelProps {
  onPress?(): unknown;
  /** Shows a press by a white underlay; it then takes exactly one child. */
  highlight?: boolean;
  disableTracking?: boolean;
}

/** Reports its label once the handler has succeeded. */
export function TouchableView({ onPress, label, highlight, disableTracking, role, ...rest }: TouchableViewProps) {
  async function press() {
    await onPress?.();
    if (!disableTracking) reportLabel({ label });
  }

  return highlight ? (
    <TouchableHighlight {...roleProps(role)} {...rest} underlayColor={COLORS.WHITE} onPress={press} />
  ) : (
    <TouchableOpacity role={role} {...rest} onPress={press} />
  );
}
