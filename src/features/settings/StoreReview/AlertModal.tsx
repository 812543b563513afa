import { useEffect } from 'react';
import { Modal, StyleSheet, View, type ModalProps } from 'react-native';
import { BackHandler } from '@/platform/input/BackHandler';
import { COLORS, METRICS } from '@/theme/tokens';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';

interface Props extends ModalProps {
  /** A touch on the backdrop. Not handed to the system's modal, which would also call it after every closing. */
  onDismiss(): void;
}

/** A small panel in the middle of the screen, above everything else. */
export function AlertModal({ onDismiss, children, ...modal }: Props) {
  // A phone's modal keeps the system's back to itself; a browser's would let it through to the screen below.
  useEffect(() => {
    if (modal.visible) return BackHandler.addEventListener('hardwareBackPress', () => true).remove;
  }, [modal.visible]);

  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent animationType="fade" {...modal}>
      <View style={styles.window}>
        <TrackedTouchableOpacity
          testID="alert-backdrop"
          label="BACK_INVITATION_MODAL"
          aria-hidden
          focusable={false}
          activeOpacity={1}
          onPress={onDismiss}
          style={styles.backdrop}
        />
        <View style={styles.panel}>{children}</View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: METRICS.SPACING_24 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: `${COLORS.BLACK}b3` },
  panel: { width: '100%', maxWidth: 400, borderRadius: 8, backgroundColor: COLORS.WHITE },
});
