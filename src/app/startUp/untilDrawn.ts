const MAX_WAIT_MS = 1000;

/** Until nothing is left to draw, or a second if that has no end. Not every browser can tell. */
export const untilDrawn = () =>
  new Promise<void>((resolve) => {
    if (typeof requestIdleCallback === 'undefined') resolve();
    else requestIdleCallback(() => resolve(), { timeout: MAX_WAIT_MS });
  });
