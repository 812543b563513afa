import { useEffect, useRef } from 'react';
import { ScrollView, type ViewStyle } from 'react-native';
import type * as phone from './SnapScrollView';

const SNAP_STYLE = { scrollSnapType: 'x mandatory' } as ViewStyle;
const SNAP_POINT_STYLE = { position: 'absolute', width: 1, height: 1, scrollSnapAlign: 'start' } as const;

// A browser knows neither offsets nor momentum: it snaps to elements, and says when a scroll has ended.
export function SnapScrollView({ snapToOffsets, onRest, style, children, ...props }: phone.SnapScrollViewProps) {
  const scrollView = useRef<ScrollView>(null);

  useEffect(() => {
    const node: HTMLElement = scrollView.current?.getScrollableNode();
    const onScrollEnd = () => onRest(node.scrollLeft);
    node.addEventListener('scrollend', onScrollEnd);
    return () => node.removeEventListener('scrollend', onScrollEnd);
  }, [onRest]);

  return (
    <ScrollView {...props} ref={scrollView} horizontal style={[style, SNAP_STYLE]}>
      {children}
      {[...new Set(snapToOffsets)].map((left) => (
        <div key={left} style={{ ...SNAP_POINT_STYLE, left }} />
      ))}
      <div style={{ ...SNAP_POINT_STYLE, right: 0 }} />
    </ScrollView>
  );
}
