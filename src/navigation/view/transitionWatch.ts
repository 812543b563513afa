// The library tells the end of a stack's transition, but not of one that closes a screen at once, nor of a change of
// tab or flow. Without the fallback, a push repeated after a quick system back would stay blocked as a double tap.
const FALLBACK_MS = 400;

let runningTransition: { timer: ReturnType<typeof setTimeout>; onEnd(): void } | undefined;

/** Tells once when the transition under way has ended. */
export const transitionWatch = {
  start(onEnd: () => void) {
    transitionWatch.cancel();
    // A slow phone may draw a heavy screen for longer than that, and only then gets to a press of meanwhile, after the
    // timers that have run out. So the time counts from when the screen is drawn.
    const transition = { onEnd, timer: setTimeout(countDown) };
    function countDown() {
      transition.timer = setTimeout(transitionWatch.end, FALLBACK_MS);
    }
    runningTransition = transition;
  },
  end() {
    const onEnd = runningTransition?.onEnd;
    transitionWatch.cancel();
    onEnd?.();
  },
  cancel() {
    clearTimeout(runningTransition?.timer);
    runningTransition = undefined;
  },
};
