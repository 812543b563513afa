import { StyleSheet } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Button, type ButtonProps } from '@/ui/button/Button';
import { TouchableOpacity } from '@/ui/touch/TouchableOpacity';
import { conversationWidgetT as t } from './texts';

export type WidgetAction = Pick<ButtonProps, 'text' | 'onPress' | 'icon' | 'isLoading' | 'isDisabled'>;

export const PrimaryWidgetButton = (action: WidgetAction) => <Button size="small" {...action} />;

interface LinkProps {
  text: string;
  onPress(): void;
  isUnderlined?: boolean;
}

export function SecondaryWidgetButton({ text, onPress, isUnderlined }: LinkProps) {
  return (
    <TouchableOpacity hitSlop={METRICS.SPACING_16} onPress={() => onPress()}>
      <Text size="small" fontWeight={600} style={[styles.link, isUnderlined && styles.underlined]}>
        {text}
      </Text>
    </TouchableOpacity>
  );
}

/** What most widgets offer: one action, and a way to fold the card. */
export function DefaultActionComponent({ action, onMinimize }: { action?: WidgetAction; onMinimize(): void }) {
  if (!action) return <PrimaryWidgetButton text={t('hide')} onPress={() => onMinimize()} />;
  return (
    <>
      <PrimaryWidgetButton {...action} />
      <SecondaryWidgetButton text={t('hide')} onPress={onMinimize} />
    </>
  );
}

const styles = StyleSheet.create({
  link: { lineHeight: 20, color: COLORS.BRAND },
  underlined: { textDecorationLine: 'underline' },
});
