const DAY = 86_400_000;

/** Whether a prompt may show: it was never closed, or longer ago than `everyDays`. Times are in milliseconds. */
export const isPromptDue = (closedAt: number | null | undefined, everyDays = Infinity, now = Date.now()) =>
  !closedAt || now - closedAt > everyDays * DAY;
