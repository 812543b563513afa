import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import type { ButtonProps } from '@/ui/button/Button';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { BottomSheetBody } from '@/ui/sheet/BottomSheetBody';

interface Props extends Pick<ButtonProps, 'text' | 'label' | 'isDisabled'> {
  onConfirm(): void;
  children?: ReactNode;
}

/** The content of an edit sheet above its confirm button. With `label={undefined}` the button reports nothing. */
export function SheetForm({ onConfirm, children, ...button }: Props) {
  return (
    <BottomSheetBody style={styles.body}>
      {children}
      <FullWidthButton
        text={translate('adcreation:card.validate')}
        label={TOUCH.AD_CREATION_VALIDATE_MODAL_INPUT}
        {...button}
        onPress={() => onConfirm()}
      />
    </BottomSheetBody>
  );
}

const styles = StyleSheet.create({ body: { gap: METRICS.SPACING_16, paddingTop: METRICS.SPACING_12 } });
