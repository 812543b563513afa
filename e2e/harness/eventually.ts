import { setTimeout as wait } from 'node:timers/promises';

/** Tries the expectations again until they hold, for what no screen shows: a request, a stored value. */
export async function eventually(expectations: () => Promise<void>, deadline = Date.now() + 30_000): Promise<void> {
  try {
    await expectations();
  } catch (error) {
    if (Date.now() > deadline) throw error;
    await wait(50);
    return eventually(expectations, deadline);
  }
}
