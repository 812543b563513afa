import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type LayoutRectangle, type ViewProps } from 'react-native';
import { useIsInFront } from '../focus/useIsInFront';
import { useStableId } from '../hooks/useStableId';
import type { PushOptions } from './createLayoutStack';
import { useTargetViewContext } from './TargetViewContext';
import { useMeasureInHost } from './useMeasureInHost';

/** Fills its parent, unseen. While its screen is in front, overlays keep within it. */
export function TargetViewPortal({ useAsDefault, style, onLayout, ...rest }: ViewProps & PushOptions) {
  const [id] = useStableId();
  const view = useRef<View>(null);
  const measure = useMeasureInHost(view);
  const { pushLayout, removeLayout } = useTargetViewContext();
  const isInFront = useIsInFront();
  const [ownLayout, setOwnLayout] = useState<LayoutRectangle>();

  useEffect(() => {
    if (!isInFront || !ownLayout) return;
    let isCurrent = true;
    measure((layout) => isCurrent && pushLayout(id, layout, { useAsDefault }));
    return () => {
      isCurrent = false;
      removeLayout(id);
    };
  }, [isInFront, ownLayout, id, useAsDefault, measure, pushLayout, removeLayout]);

  return (
    <View
      {...rest}
      ref={view}
      collapsable={false}
      onLayout={(event) => {
        setOwnLayout(event.nativeEvent.layout);
        onLayout?.(event);
      }}
      style={[StyleSheet.absoluteFill, style, styles.untouchable]}
    />
  );
}

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
