import { createContext, use, useCallback, useRef, type ReactNode } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { contentViewOf } from '@/ui/layout/contentViewOf';
import { Row } from '@/ui/layout/Row';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';

/** How often the footer's button has refused to move on. */
export const RefusalsContext = createContext(0);

const RevealContext = createContext((_field: View | null) => {});

export function useOnRefusal(act: () => void) {
  useUpdate(() => void act(), [use(RefusalsContext)]);
}

export const OptionalTag = () => (
  <View>
    <Tag isSmall tagTheme={TAG_THEMES.OPTIONAL} />
  </View>
);

/** The body of a step. When the step is held, it scrolls to the first field in error. */
export function StepPage({ title, tag, children }: { title: string; tag?: ReactNode; children: ReactNode }) {
  const page = useRef<ScrollView>(null);
  const isRevealing = useRef(false);

  const reveal = useCallback((field: View | null) => {
    if (isRevealing.current) return;
    isRevealing.current = true;
    // The field may lie in a section that is only unfolding.
    setTimeout(() => {
      isRevealing.current = false;
      const content = contentViewOf(page.current);
      if (content) field?.measureLayout(content, (_, y) => page.current?.scrollTo({ y: y - 2 * METRICS.SPACING_64 }));
    }, METRICS.ANIMATE_MEDIUM);
  }, []);

  return (
    <ScreenScrollView ref={page} contentContainerStyle={styles.page}>
      <Row align="center" gap={METRICS.SPACING_12}>
        <Text role="heading" size="h2" fontWeight={700} style={styles.title}>
          {title}
        </Text>
        {tag}
      </Row>
      <RevealContext value={reveal}>{children}</RevealContext>
    </ScreenScrollView>
  );
}

interface LabelledProps {
  label: string;
  /** After the label. */
  aside?: ReactNode;
  hasError?: boolean;
  children: ReactNode;
}

/** A field under a label that has room for a tag or a hint. The field names itself to screen readers. */
export function Labelled({ label, aside, hasError, children }: LabelledProps) {
  const view = useRef<View>(null);
  const reveal = use(RevealContext);
  useOnRefusal(() => hasError && reveal(view.current));

  return (
    <View ref={view} collapsable={false}>
      <Row align="center" gap={METRICS.SPACING_8}>
        <Text aria-hidden size="small" fontWeight={600} style={styles.title}>
          {label}
        </Text>
        {aside}
      </Row>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: METRICS.SPACING_24 },
  title: { flexShrink: 1, color: COLORS.BLACK },
});
