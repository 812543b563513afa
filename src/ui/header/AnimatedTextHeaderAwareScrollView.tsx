import { createContext, use, useImperativeHandle, useLayoutEffect, type Ref } from 'react';
import { ScrollView, StyleSheet, type ScrollViewProps } from 'react-native';
import { useAnimatedRef, useScrollOffset } from 'react-native-reanimated';
import { dragDismissal } from '@/platform/scrolling/dragDismissal';
import { PAGE_COLUMN } from '../layout/PAGE_COLUMN';
import { useAnimatedTextHeaderContext, type AnimatedTextHeaderContextValue } from './AnimatedTextHeaderContext';

export interface AwareScrollViewProps extends ScrollViewProps {
  /** Said by a list that turns this view upside down. */
  inverted?: boolean | null;
  /** Leaves a header alone that doesn't say `isScrollable`. */
  needsScrollableHeader?: boolean;
  ref?: Ref<ScrollView>;
}

const IsNestedContext = createContext(false);

/**
 * The scroll view that an animated header follows; any list becomes aware by taking it as `renderScrollComponent`.
 * Outside a header, sideways or within another one, it is a plain scroll view.
 */
export function AnimatedTextHeaderAwareScrollView({
  inverted,
  needsScrollableHeader,
  keyboardDismissMode,
  ...otherProps
}: AwareScrollViewProps) {
  const props = { ...otherProps, ...dragDismissal(keyboardDismissMode) };
  const header = useAnimatedTextHeaderContext();
  const isNested = use(IsNestedContext);
  const isFollowed = header && (header.isScrollable || !needsScrollableHeader);
  if (!isFollowed || isNested || props.horizontal) return <ScrollView keyboardShouldPersistTaps="handled" {...props} />;
  return (
    <IsNestedContext value>
      <FollowedScrollView {...props} inverted={inverted} header={header} />
    </IsNestedContext>
  );
}

type Props = AwareScrollViewProps & { header: AnimatedTextHeaderContextValue };
type ScrollEvent = `on${'ScrollBeginDrag' | 'ScrollEndDrag' | 'MomentumScrollBegin' | 'MomentumScrollEnd'}`;

function FollowedScrollView({ header, inverted, ref, ...props }: Props) {
  const { attachScrollable, scrollableRef, isInverted, pageOffsetY } = header;
  const scrollView = useAnimatedRef<ScrollView>();
  useScrollOffset(scrollView, pageOffsetY);
  useImperativeHandle(ref, () => scrollView.current!, [scrollView]);
  useLayoutEffect(() => {
    scrollableRef(scrollView.current);
    isInverted.set(!!inverted);
    pageOffsetY.set(0);
    return attachScrollable();
  }, [attachScrollable, scrollableRef, isInverted, pageOffsetY, inverted, scrollView]);

  const trackScrolling =
    (name: ScrollEvent, isScrolling: boolean): ScrollViewProps[ScrollEvent] =>
    (event) => {
      header.isScrollableScrolling.set(isScrolling);
      props[name]?.(event);
    };

  const contentStyle = StyleSheet.flatten(props.contentContainerStyle) ?? {};
  const topSide = inverted ? 'paddingBottom' : 'paddingTop';
  const titleSpaceStyle = {
    [topSide]:
      header.titleSpace + Number(contentStyle[topSide] ?? contentStyle.paddingVertical ?? contentStyle.padding ?? 0),
  };

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={1}
      {...props}
      ref={scrollView}
      contentContainerStyle={[PAGE_COLUMN, contentStyle, titleSpaceStyle]}
      onLayout={(event) => {
        header.scrollableHeight.set(event.nativeEvent.layout.height);
        props.onLayout?.(event);
      }}
      onContentSizeChange={(width, height) => {
        header.scrollableContentHeight.set(height);
        header.measureTitle();
        props.onContentSizeChange?.(width, height);
      }}
      onScrollBeginDrag={trackScrolling('onScrollBeginDrag', true)}
      onScrollEndDrag={trackScrolling('onScrollEndDrag', false)}
      onMomentumScrollBegin={trackScrolling('onMomentumScrollBegin', true)}
      onMomentumScrollEnd={trackScrolling('onMomentumScrollEnd', false)}
    />
  );
}
