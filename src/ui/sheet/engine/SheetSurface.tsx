import LibrarySheet, {
  type BottomSheetBackgroundProps,
  type BottomSheetProps as LibraryProps,
} from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Easing } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { dialogs } from '@/platform/dialogs/dialogs';
import { COLORS, METRICS } from '@/theme/tokens';
import { CustomBottomSheetBackdrop } from '../CustomBottomSheetBackdrop';
import { CloseSheetContext } from './CloseSheetContext';
import { LibrarySheetFixes } from './LibrarySheetFixes';
import { SheetScrollView, type ScrollSettings } from './SheetScrollView';

export const SLIDE_MS = METRICS.ANIMATE_MEDIUM;
const SLIDE_TIMING = { duration: SLIDE_MS, easing: Easing.out(Easing.cubic) };
const FULL_HEIGHT = ['100%'];
const MAX_WIDTH = 560;

export interface SurfaceProps extends Omit<LibraryProps, 'children' | 'backdropComponent' | 'onClose'>, ScrollSettings {
  children?: ReactNode;
  /** With null the sheet is no dialog but a part of its screen, which stays usable. */
  backdropComponent?: LibraryProps['backdropComponent'] | null;
  closeOnOverlayTap?: boolean;
  containerShadow?: boolean;
  cornerRadius?: number;
}

interface Props extends SurfaceProps {
  close(): void;
  onRise(): void;
  onSlidAway(): void;
  ref: Ref<LibrarySheet>;
}

const Handle = () => (
  <View style={styles.handle}>
    <View style={styles.indicator} />
  </View>
);

const NoHandle = () => <View style={styles.handle} />;

// The library's own announces itself to screen readers, in English.
const Background = ({ style }: BottomSheetBackgroundProps) => <View style={[style, styles.background]} />;

/** The library's sheet in our looks. */
export function SheetSurface(props: Props) {
  const { children, close, onRise, onSlidAway, closeOnOverlayTap, containerShadow, ...surfaceProps } = props;
  const { isScrollEnabled, showsScrollIndicator, header, footer, ...rest } = surfaceProps;
  const { cornerRadius = 8, backdropComponent = CustomBottomSheetBackdrop, ...settings } = rest;
  const { enableDynamicSizing, snapPoints, detached } = settings;
  const insets = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const sideMargin = Math.max(0, (width - MAX_WIDTH) / 2);
  const fitsContent = !!enableDynamicSizing && !snapPoints;
  const cornerStyle = detached
    ? { borderRadius: cornerRadius }
    : { borderTopLeftRadius: cornerRadius, borderTopRightRadius: cornerRadius };

  return (
    <CloseSheetContext value={closeOnOverlayTap ? close : undefined}>
      <LibrarySheet
        // One accessible element would hide all its content from screen readers.
        accessible={false}
        accessibilityRole={null}
        accessibilityLabel={null}
        animationConfigs={SLIDE_TIMING}
        topInset={insets.top}
        keyboardBlurBehavior="restore"
        handleComponent={fitsContent && !settings.enablePanDownToClose ? NoHandle : Handle}
        backgroundComponent={Background}
        {...settings}
        enableDynamicSizing={fitsContent}
        snapPoints={fitsContent ? undefined : (snapPoints ?? FULL_HEIGHT)}
        backdropComponent={backdropComponent ?? undefined}
        containerStyle={[!detached && dialogs.clippingStyle, backdropComponent && { marginHorizontal: sideMargin }]}
        backgroundStyle={[cornerStyle, containerShadow && styles.shadow, settings.backgroundStyle]}
        onAnimate={(from, to, ...positions) => {
          if (to < 0) close();
          else onRise();
          settings.onAnimate?.(from, to, ...positions);
        }}
        onClose={() => {
          close();
          onSlidAway();
        }}
      >
        <LibrarySheetFixes onDraggedAway={close} />
        {/* Until the library has measured itself the content has no height: a list would find room for all its rows. */}
        <View style={[styles.content, cornerStyle, !enableDynamicSizing && { maxHeight: height }]}>
          {enableDynamicSizing ? (
            <SheetScrollView
              {...{ isScrollEnabled, showsScrollIndicator, header, footer }}
              bottomInset={detached ? 0 : insets.bottom}
            >
              {children}
            </SheetScrollView>
          ) : (
            children
          )}
        </View>
      </LibrarySheet>
    </CloseSheetContext>
  );
}

const styles = StyleSheet.create({
  handle: { height: METRICS.GRID_24, alignItems: 'center', justifyContent: 'center' },
  indicator: { width: METRICS.GRID_48, height: METRICS.GRID_4, borderRadius: 2, backgroundColor: COLORS.WHITE },
  background: { top: METRICS.SPACING_24, backgroundColor: COLORS.WHITE, pointerEvents: 'none' },
  shadow: { boxShadow: '0 12px 32px rgba(0, 0, 0, 0.75)' },
  content: { flex: 1, overflow: 'hidden' },
});
