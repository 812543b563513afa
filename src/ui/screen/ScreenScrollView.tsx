import { createContext, useImperativeHandle, useRef } from 'react';
import { StyleSheet, type ScrollView } from 'react-native';
import { METRICS } from '@/theme/tokens';
import {
  AnimatedTextHeaderAwareScrollView,
  type AwareScrollViewProps,
} from '../header/AnimatedTextHeaderAwareScrollView';
import { PAGE_COLUMN } from '../layout/PAGE_COLUMN';
import { useFieldInView } from './useFieldInView';

/** The side margin of the page around the caller, for what must reach across it. */
export const PageMarginContext = createContext(0);

/**
 * The body of a `Screen`: the page's margins, and the focused field kept in sight.
 * For a ref, a refresh control or other margins, write it yourself in `<Screen scrolls={false}>`.
 */
export function ScreenScrollView({ ref, contentContainerStyle, children, ...props }: AwareScrollViewProps) {
  const view = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => view.current!, []);
  const fieldWatchProps = useFieldInView(view, props);
  const contentStyle = StyleSheet.flatten([styles.content, contentContainerStyle]);

  return (
    <AnimatedTextHeaderAwareScrollView
      keyboardShouldPersistTaps="handled"
      {...props}
      {...fieldWatchProps}
      ref={view}
      contentContainerStyle={contentStyle}
    >
      <PageMarginContext value={Number(contentStyle.paddingHorizontal)}>{children}</PageMarginContext>
    </AnimatedTextHeaderAwareScrollView>
  );
}

const styles = StyleSheet.create({
  content: {
    ...PAGE_COLUMN,
    flexGrow: 1,
    paddingHorizontal: METRICS.SPACING_24,
    paddingVertical: METRICS.SPACING_24,
  },
});
