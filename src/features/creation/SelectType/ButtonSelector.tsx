import { StyleSheet, View } from 'react-native';
import { translate, type GlobalKey } from '@/i18n/translate';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import type { TouchLabel } from '@/tracking/TOUCH';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { SHADOWS } from '@/ui/layout/SHADOWS';

interface Props<Value> {
  options: readonly { value: Value; i18nKey: GlobalKey; label: TouchLabel }[];
  value: Value;
  onChange(value: Value): void;
  /** Takes the place of the highlight. */
  errorText?: string | false;
  highlightText?: string | false;
}

/** One choice among a few wide buttons. */
export function ButtonSelector<Value extends string>(props: Props<Value>) {
  const { options, onChange, errorText, highlightText } = props;
  const message = errorText || highlightText;

  return (
    <View style={styles.selector}>
      {options.map(({ value, i18nKey, label }) => {
        const isChosen = value === props.value;
        return (
          <FullWidthButton
            key={value}
            type="tertiary"
            text={translate(i18nKey)}
            label={label}
            accessibilityState={{ selected: isChosen }}
            aria-pressed={isChosen}
            onPress={() => onChange(value)}
            textColor={isChosen ? COLORS.BRAND : COLORS.BLACK}
            style={isChosen && styles.raised}
            buttonStyle={!isChosen && styles.plain}
          />
        );
      })}
      {!!message && (
        <Text size="small" style={[styles.message, { color: errorText ? COLORS.ERROR : COLORS.BRAND }]}>
          {message}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  selector: { gap: METRICS.SPACING_12, marginBottom: METRICS.SPACING_32 },
  raised: { borderRadius: 8, backgroundColor: COLORS.WHITE, boxShadow: SHADOWS.soft },
  plain: { borderColor: COLORS.GREY_1 },
  message: { lineHeight: 20 },
});
