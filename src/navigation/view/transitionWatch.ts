// The library tells the end of a stack's transition, but not of one that closes a screen at once, nor of a change of
// tab or flow. Without the fallback, a push repeated after a quick system back would stay blocked as a double tap.
const FALLBACK_MS = 400;

let running: { timer: ReturnType<typeof setTimeout>; onEnd(): void } | undefined;

/** Tells once when the transition under way has ended. */
export const transitionWatch = {
  start(onEnd: () => void) {
    transitionWatch.cancel();
    running = { timer: setTimeout(transitionWatch.end, FALLBACK_MS), onEnd };
  },
  end() {
    const onEnd = running?.onEnd;
    transitionWatch.cancel();
    onEnd?.();
  },
  cancel() {
    clearTimeout(running?.timer);
    running = undefined;
  },
};
