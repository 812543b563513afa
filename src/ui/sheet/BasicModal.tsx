import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS, scale } from '@/theme/tokens';
import { FullWidthButton } from '../button/FullWidthButton';
import { BottomSheet } from './BottomSheet';

interface Props {
  isVisible?: boolean;
  /** Called with false once the sheet has gone. */
  setModalVisible(isVisible: boolean): void;
  icon?: ReactNode;
  title?: string;
  desc?: string;
  /** The text of the button; `label` is what a press on it reports. */
  button?: string;
  label?: string;
  onSubmit?(): void;
}

export function BasicModal({ isVisible, setModalVisible, icon, title, desc, button, label, onSubmit }: Props) {
  return (
    <BottomSheet
      enableDynamicSizing
      cornerRadius={10}
      aria-label={title}
      isVisible={isVisible}
      onClose={() => setModalVisible(false)}
    >
      <View style={styles.wrapper}>
        {!!icon && <View style={styles.icon}>{icon}</View>}
        {!!title && (
          <Text role="heading" size="h6" fontWeight={600} style={styles.title}>
            {title}
          </Text>
        )}
        {!!desc && <Text style={styles.desc}>{desc}</Text>}
        {!!button && <FullWidthButton text={button} label={label} onPress={() => onSubmit?.()} style={styles.button} />}
      </View>
    </BottomSheet>
  );
}

const { SPACING_16, SPACING_24, SPACING_32 } = METRICS.SCALED;

const styles = StyleSheet.create({
  wrapper: { alignItems: 'center', padding: SPACING_24, paddingBottom: SPACING_32 },
  icon: { marginTop: SPACING_16 },
  title: { marginTop: SPACING_24, marginBottom: 26, lineHeight: 24, textAlign: 'center', color: COLORS.BLACK },
  desc: { width: scale(327), maxWidth: '100%', lineHeight: 24, textAlign: 'center', color: COLORS.GREY_3 },
  button: { marginTop: SPACING_24 },
});
