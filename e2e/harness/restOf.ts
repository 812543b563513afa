import type { Page, Request } from 'playwright-core';

/** Follows the page's requests, and gives the wait for the moment when nothing moves and nothing is on its way. */
export function restOf(page: Page) {
  const underWay = new Map<Request, number>();
  let nbRequests = 0;
  page.on('request', (request) => void (nbRequests++, underWay.set(request, Date.now())));
  page.on('requestfinished', (request) => underWay.delete(request));
  page.on('requestfailed', (request) => underWay.delete(request));

  /** False when a spinner outlasts `patience`. Answers are waited for no longer than `forAnswers`. */
  return async function comesToRest(patience: number, forAnswers = patience) {
    const deadline = Date.now() + forAnswers;
    for (;;) {
      const isIdle = [...underWay.values()].every((start) => start < Date.now() - forAnswers);
      const before = nbRequests;
      const isDone = await page.evaluate(standsStill, patience);
      if (!isDone || (isIdle && before === nbRequests) || Date.now() > deadline) return isDone;
    }
  };
}

/** Runs inside the page, and may use nothing from around it. */
function standsStill(patience: number) {
  const SPINNERS = '[role=progressbar]:not([aria-valuenow])';
  const LONGEST_MOTION = 1500;
  const isSeen = (element: Element) => {
    const { top, bottom, left, right, width } = element.getBoundingClientRect();
    const isInWindow = width > 0 && bottom > 0 && top < innerHeight && right > 0 && left < innerWidth;
    return (
      isInWindow &&
      element.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
      !element.closest('[aria-hidden=true]')
    );
  };
  // An endless one, such as a spinner's, has no end time.
  const isAnimated = () =>
    document
      .getAnimations()
      .some(({ playState, effect }) => playState === 'running' && Number.isFinite(effect?.getComputedTiming().endTime));

  return new Promise<boolean>((resolve) => {
    const start = performance.now();
    let [waitedUntil, movedUntil, stillFrames] = [start, start, 0];
    const onMotion = () => void ([movedUntil, stillFrames] = [performance.now(), 0]);
    const observer = new MutationObserver(onMotion);
    observer.observe(document.body, { subtree: true, childList: true, attributes: true, characterData: true });
    document.addEventListener('scroll', onMotion, true);

    requestAnimationFrame(function look() {
      const now = performance.now();
      const isWaiting = [...document.querySelectorAll(SPINNERS)].some(isSeen);
      if (isWaiting) waitedUntil = now;
      if (isAnimated()) onMotion();
      // Counted in frames too: on a busy machine time passes while nothing gets to run.
      const isStill = ++stillFrames > 3 && now - movedUntil > 60;
      if (isWaiting ? now - start < patience : !isStill && now - waitedUntil < LONGEST_MOTION)
        return void requestAnimationFrame(look);
      observer.disconnect();
      document.removeEventListener('scroll', onMotion, true);
      resolve(!isWaiting);
    });
  });
}
