// The library tells the end of a stack's transition, but not of one that closes a screen at once, nor of a change of
// tab or flow. Without the fallback, a push repeated after a quick system back would stay blocked as a double tap.
const FALLBACK_MS = 400;

let runningTransition: { timer: ReturnType<typeof setTimeout>; onEnd(): void } | undefined;

/** Tells once when the transition under way has ended. */
export const transitionWatch = {
  start(onEnd: () => void) {
    transitionWatch.cancel();
    runningTransition = { timer: setTimeout(transitionWatch.end, FALLBACK_MS), onEnd };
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
