import type { ComponentType, ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconProps } from '@/theme/icons/icon';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { BottomSheetModal } from './BottomSheetModal';
import type { SheetHandle } from './SheetHandle';

/** What every sheet that is built on `AdCreationModal` takes. */
export interface EditSheetProps {
  title?: string;
  icon?: ComponentType<IconProps>;
  ref: Ref<SheetHandle>;
}

interface Props extends Partial<EditSheetProps> {
  /** For an owner that holds a flag rather than the `ref`. */
  isVisible?: boolean;
  onClose?(): void;
  footer?: ReactNode;
  showsScrollIndicator?: boolean;
  /** Plain views, lists too. They are mounted at each opening: what must outlive a dismissal is the owner's state. */
  children: ReactNode;
}

/** A sheet that its owner opens and closes. Its content scrolls between the title and the footer when it doesn't fit. */
export function AdCreationModal({ title, icon: Icon, isVisible = false, children, ...sheetProps }: Props) {
  const header = !!title && (
    <View style={[styles.header, !Icon && styles.centred]}>
      {Icon && <Icon size={16} color={COLORS.BLACK} style={styles.icon} />}
      <Text role="heading" size="h6" fontWeight={600} style={[styles.title, !Icon && styles.centredTitle]}>
        {title}
      </Text>
    </View>
  );

  return (
    <BottomSheetModal {...sheetProps} isVisible={isVisible} aria-label={title} header={header}>
      {children}
    </BottomSheetModal>
  );
}

const { SPACING_4, SPACING_12, SPACING_24 } = METRICS;

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING_12,
    padding: SPACING_24,
    paddingBottom: SPACING_12,
  },
  centred: { justifyContent: 'center' },
  // Beside the first line of a title that has two.
  icon: { alignSelf: 'flex-start', marginTop: SPACING_4 },
  title: { flexShrink: 1, lineHeight: 24, color: COLORS.BLACK },
  centredTitle: { textAlign: 'center' },
});
