import { StyleSheet } from 'react-native';
import { IconInformation } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';
import { BottomSheetBody } from '@/ui/sheet/BottomSheetBody';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import { useModal } from '@/ui/sheet/useModal';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';

/** An information icon that opens a sentence in a sheet. `label` is spoken. */
export function Hint({ label, text }: { label: string; text: string }) {
  const { isVisible, open, handleClose } = useModal();
  return (
    <>
      <TrackedTouchableOpacity aria-label={label} hitSlop={14} onPress={open}>
        <IconInformation size={16} color={COLORS.GREY_3} />
      </TrackedTouchableOpacity>
      <BottomSheetModal aria-label={label} isVisible={isVisible} onClose={handleClose}>
        <BottomSheetBody>
          <Text style={styles.text}>{text}</Text>
        </BottomSheetBody>
      </BottomSheetModal>
    </>
  );
}

const styles = StyleSheet.create({ text: { lineHeight: 24, textAlign: 'center', color: COLORS.BLACK } });
