// Taken before any test fakes them: under fake timers a time-out of seconds passes in an instant, and real HTTP doesn't.
const now = Date.now;
const later = setTimeout;

const TIMEOUT_MS = 30_000;
const environment = globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean };

/** Waits for what a real server brings, until `check` throws no more. A slow machine only takes longer. */
export async function waitByClock<Result>(check: () => Result): Promise<Result> {
  const end = now() + TIMEOUT_MS;
  // Screens are drawn meanwhile, as the answers come.
  const isActing = environment.IS_REACT_ACT_ENVIRONMENT;
  environment.IS_REACT_ACT_ENVIRONMENT = false;
  try {
    while (true) {
      try {
        return check();
      } catch (failure) {
        if (now() > end) throw failure;
        await new Promise((resolve) => later(resolve, 10));
      }
    }
  } finally {
    environment.IS_REACT_ACT_ENVIRONMENT = isActing;
  }
}
