import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import { COLORS } from '@/theme/tokens';
import { useFieldInView } from '../../screen/useFieldInView';
import { useScrollAnswers } from './useScrollAnswers';

/** Of a sheet that is sized to its content. */
export interface ScrollSettings {
  isScrollEnabled?: boolean;
  showsScrollIndicator?: boolean;
  /** These two stay in place while the content scrolls between them. */
  header?: ReactNode;
  footer?: ReactNode;
}

interface Props extends ScrollSettings {
  bottomInset: number;
  children: ReactNode;
}

const FIRST_CHILD = [0];

/** Tells the sheet the height of its content, and scrolls what doesn't fit. */
export function SheetScrollView(props: Props) {
  const { isScrollEnabled, showsScrollIndicator, header, footer, bottomInset, children } = props;
  const view = useRef<ScrollView>(null);
  // The sheet measures only what scrolls: the footer lies over room that is kept for it there.
  const [footerHeight, setFooterHeight] = useState(0);
  const fieldWatchProps = useFieldInView(view, {}, footer ? footerHeight : 0);
  return (
    <>
      <BottomSheetScrollView
        {...fieldWatchProps}
        ref={view}
        scrollEventsHandlersHook={useScrollAnswers}
        keyboardShouldPersistTaps="always"
        scrollEnabled={isScrollEnabled}
        showsVerticalScrollIndicator={showsScrollIndicator}
        stickyHeaderIndices={header ? FIRST_CHILD : undefined}
        contentContainerStyle={{ paddingBottom: footer ? 0 : bottomInset }}
      >
        {!!header && <View style={styles.opaque}>{header}</View>}
        {children}
        {/* Not a padding, whose change a browser doesn't report as a new height. */}
        {!!footer && <View style={{ height: footerHeight }} />}
      </BottomSheetScrollView>
      {!!footer && (
        <View
          onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
          style={[styles.opaque, styles.footer, { paddingBottom: bottomInset }]}
        >
          {footer}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  opaque: { backgroundColor: COLORS.WHITE },
  footer: { position: 'absolute', left: 0, right: 0, bottom: 0, borderTopWidth: 1, borderTopColor: COLORS.GREY_1 },
});
