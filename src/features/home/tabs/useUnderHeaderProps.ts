import { useMemo, useState } from 'react';
import { useAnimatedReaction, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useDidFocus } from '@/ui/hooks/useDidFocus';
import { useWhileFocus } from '@/ui/hooks/useWhileFocus';
import { HomeSwitchAwareScrollView, useHomeSwitch } from '../HomeSwitchHost';
import { APPROXIMATIVE_HEADER_HEIGHT_VALUE, HOME_COLUMN } from './homeLayout';

/** How far below the window rows are drawn: the library's own measure. */
const DRAW_DISTANCE = 250;

function useIsFocusedSharedValue() {
  const isFocused = useSharedValue(false);
  useWhileFocus(
    () => isFocused.set(true),
    () => isFocused.set(false),
  );
  return isFocused;
}

/** The props of a tab's list: it starts below the home's header, and moves it while the tab is in front. */
export function useUnderHeaderProps() {
  const { headerScrollAnimatedValue: headerScroll, headerHeightAnimatedValue: measuredHeight } = useHomeSwitch() ?? {};

  const [height, setHeight] = useState(() =>
    measuredHeight ? measuredHeight.get() || APPROXIMATIVE_HEADER_HEIGHT_VALUE : 0,
  );
  useAnimatedReaction(
    () => measuredHeight?.get(),
    (measured) => {
      if (measured) scheduleOnRN(setHeight, measured);
    },
  );

  const isFocused = useIsFocusedSharedValue();
  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    offset.set(contentOffset.y);
    if (isFocused.get()) headerScroll?.set(contentOffset.y);
  });
  // A tab may come to the front without a scroll: the header must not stay where the other one left it.
  useDidFocus(() => headerScroll?.set(offset.get()));

  // At its top a list draws as far ahead as its header is high anyway: any more would only cost the member's start.
  const [hasMoved, setHasMoved] = useState(false);
  useAnimatedReaction(
    () => offset.get() > 0,
    (isMoved) => {
      if (isMoved) scheduleOnRN(setHasMoved, true);
    },
  );

  return {
    onScroll,
    drawDistance: hasMoved ? DRAW_DISTANCE : 0,
    progressViewOffset: height,
    contentContainerStyle: useMemo(() => ({ paddingTop: height }), [height]),
    renderScrollComponent: HomeSwitchAwareScrollView,
    style: HOME_COLUMN,
  };
}
