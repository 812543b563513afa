import { useCallback, useRef, type ReactNode } from 'react';
import { StyleSheet, type ScrollView, type View } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { contentViewOf } from '@/ui/layout/contentViewOf';
import { Row } from '@/ui/layout/Row';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { ScrollToFieldContext } from '../components/Labelled';

/** The body of a step. When the step is held, it scrolls to the first field in error. */
export function StepPage({ title, tag, children }: { title: string; tag?: ReactNode; children: ReactNode }) {
  const scrollView = useRef<ScrollView>(null);
  const isScrolling = useRef(false);

  const scrollToField = useCallback((field: View | null) => {
    if (isScrolling.current) return;
    isScrolling.current = true;
    // The field may lie in a section that is only unfolding.
    setTimeout(() => {
      isScrolling.current = false;
      const content = contentViewOf(scrollView.current);
      if (content)
        field?.measureLayout(content, (_, y) => scrollView.current?.scrollTo({ y: y - 2 * METRICS.SPACING_64 }));
    }, METRICS.ANIMATE_MEDIUM);
  }, []);

  return (
    <ScreenScrollView ref={scrollView} contentContainerStyle={styles.page}>
      <Row align="center" gap={METRICS.SPACING_12}>
        <Text role="heading" size="h2" fontWeight={700} style={styles.title}>
          {title}
        </Text>
        {tag}
      </Row>
      <ScrollToFieldContext value={scrollToField}>{children}</ScrollToFieldContext>
    </ScreenScrollView>
  );
}

const styles = StyleSheet.create({
  // With room for a toast: what each guarantor's says would lie over the button that adds the next one.
  page: { gap: METRICS.SPACING_24, paddingBottom: METRICS.SPACING_24 + METRICS.SPACING_64 },
  title: { flexShrink: 1, color: COLORS.BLACK },
});
