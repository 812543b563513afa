/*
 * Lists an ad's amenities under one label and folds those beyond the first few behind a link. The
 * folded lines are rendered from the start, so that their full height is measured before anyone
 * presses. A press then runs a shared progress from 0 to 1, which multiplies that height, while
 * React state removes the link and uncovers the lines for screen readers.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { EquipmentOptionsList } from '@/domain/classified/model/attributes/Equipment';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TouchableView } from '@/ui/touch/TouchableView';
import { equipmentsRowT as t } from '../texts';
import { RowAttribute, type RowAttributeProps } from './RowAttribute';

const NB_SHOWN = 3;

interface Props extends Pick<RowAttributeProps, 'icon' | 'label' | 'isFulfilled' | 'style'> {
  value?: readonly string[];
  emptyLabel?: string;
}

/** An ad's amenities, always in the same order. Beyond the first three they unfold, for good. */
export function RowAttributeEquipments({ value, emptyLabel = '', isFulfilled = true, ...row }: Props) {
  if (!value) return null;
  // An emptyLabel is needed for this row to appear, as RowAttribute draws nothing without a value.
  if (!isFulfilled) return <RowAttribute {...row} isFulfilled={false} value={emptyLabel} />;

  // Goes through the known options and not through the ad's values: an unknown value is dropped,
  // and one that comes twice is listed once.
  const labels = EquipmentOptionsList.filter((option) => value.includes(option.value)).map(({ label }) => label);
  const list = (
    <>
      {labels.slice(0, NB_SHOWN).map(renderLine)}
      {labels.length > NB_SHOWN && <Others labels={labels.slice(NB_SHOWN)} />}
    </>
  );
  return <RowAttribute {...row} value={list} />;
}

const renderLine = (label: string) => (
  <Text key={label} style={styles.line}>
    {label}
  </Text>
);

function Others({ labels }: { labels: string[] }) {
  const [isExpanded, setExpanded] = useState(false);
  // Stays 0 until the first layout. A later layout that reports 0 keeps the last measure, so the
  // lines cannot collapse once unfolded.
  const [height, setHeight] = useState(0);
  const progress = useSharedValue(0);
  // With 112 points of folded lines, the box takes up 56 points of the page at half way and is
  // drawn at half scale from its top edge.
  const heightStyle = useAnimatedStyle(() => ({
    height: progress.get() * height,
    transform: [{ scaleY: progress.get() }],
  }));

  // The state changes at once and the height follows; nothing sets either back.
  function expand() {
    setExpanded(true);
    progress.set(withTiming(1, { duration: METRICS.ANIMATE_SHORT, easing: Easing.linear }));
  }

  return (
    // The first line takes the place of the link, so that the page below only ever moves down.
    <View style={styles.others}>
      <Animated.View aria-hidden={!isExpanded} style={[styles.box, heightStyle]}>
        <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height || height)} style={styles.folded}>
          {labels.map(renderLine)}
        </View>
      </Animated.View>
      {!isExpanded && (
        <TouchableView hitSlop={METRICS.SPACING_8} onPress={expand} style={styles.link}>
          <Text size={16} fontWeight={600} style={[styles.line, styles.linkText]}>
            {t('more', { count: labels.length })}
          </Text>
        </TouchableView>
      )}
    </View>
  );
}

/**
 * Shared by the lines and by the minimum height of their container, so that the link has one full
 * line while the box has no height.
 */
const LINE_HEIGHT = 28;

const styles = StyleSheet.create({
  line: { lineHeight: LINE_HEIGHT, color: COLORS.BLACK },
  others: { minHeight: LINE_HEIGHT },
  box: { overflow: 'hidden', transformOrigin: 'top' },
  // Out of the flow, it has its own height even while the box has none.
  folded: { position: 'absolute', width: '100%' },
  link: { alignSelf: 'flex-start' },
  linkText: { color: COLORS.BRAND },
});
