import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';

/** By then the next screen has slid over this one. */
const SLIDE_MS = 1000;

type Screen = NavigationProp<ParamListBase>;

/** The screen that holds all others of its flow. Only pop-ups lie over it, and they leave it in sight. */
function flowAround(screen: Screen): Screen {
  const host = screen.getParent();
  return host?.getParent() ? flowAround(host) : screen;
}

/** Whether another screen has covered the one around the caller, be it in a stack further out. */
export function useIsCovered() {
  const screen = use(NavigationContext);
  const [isCovered, setIsCovered] = useState(false);

  useEffect(() => {
    if (!screen) return;
    const flow = flowAround(screen);
    let timeout: ReturnType<typeof setTimeout>;
    function update() {
      clearTimeout(timeout);
      if (screen!.isFocused()) setIsCovered(false);
      else if (flow.isFocused()) timeout = setTimeout(() => setIsCovered(true), SLIDE_MS);
    }
    const stops = [
      screen.addListener('focus', update),
      screen.addListener('blur', update),
      // A pop-up may have opened the next screen, while this one had lost the focus already.
      flow.addListener('focus', update),
    ];
    return () => {
      stops.forEach((stop) => stop());
      clearTimeout(timeout);
    };
  }, [screen]);

  return isCovered;
}
