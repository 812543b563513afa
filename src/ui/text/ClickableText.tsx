import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text, type TextProps } from '@/theme/Text';
import { trackUserInteraction } from '@/tracking/trackUserInteraction';
import { useInnerControls } from '../touch/useInnerControls';

export interface ClickableTextProps extends Omit<TextProps, 'onPress'> {
  /** Reported on a press. */
  label?: string;
  onPress?(): void;
}

/** A link, also inside a sentence. Without `onPress` it is plain text, and leaves touches to what lies around it. */
export function ClickableText({ label, onPress, style, ...rest }: ClickableTextProps) {
  const [isPressed, setIsPressed] = useState(false);
  const { wrap } = useInnerControls({ role: 'link', disabled: !onPress, ...rest }, press);

  function press() {
    if (label) trackUserInteraction(label);
    onPress?.();
  }

  if (!onPress) return <Text {...rest} style={style} />;

  const dim = () => setIsPressed(true);
  const undim = () => setIsPressed(false);
  // A browser's text knows no press-in.
  const pointerHandlers = { onPointerDown: dim, onPointerUp: undim, onPointerLeave: undim, onPointerCancel: undim };

  return wrap(
    <Text
      role="link"
      onPressIn={dim}
      onPressOut={undim}
      {...pointerHandlers}
      {...rest}
      style={[style, isPressed && styles.pressed]}
      onPress={press}
    />,
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.2 } });
