import { StyleSheet } from 'react-native';
import { Text, type TextProps } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';
import { useAnnouncement } from '@/ui/hooks/useAnnouncement';

interface Props extends Omit<TextProps, 'children'> {
  text?: string;
}

/** What is wrong with an input, read aloud as it appears. It is nothing without a text. */
export function InputMessage({ text, style, ...rest }: Props) {
  useAnnouncement(text);
  return (
    !!text && (
      <Text role="alert" size="small" {...rest} style={[styles.message, style]}>
        {text}
      </Text>
    )
  );
}

const styles = StyleSheet.create({ message: { lineHeight: 22, color: COLORS.ERROR } });
