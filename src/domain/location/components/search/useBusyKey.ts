import { useState } from 'react';

/** What the member pressed last, for as long as its work goes on. Pressing the same again meanwhile does nothing. */
export function useBusyKey<Key>() {
  const [busyKey, setBusyKey] = useState<Key>();

  async function runOnce(key: Key, work: () => Promise<unknown>) {
    if (key === busyKey) return;
    setBusyKey(key);
    await work();
    setBusyKey((latest) => (latest === key ? undefined : latest));
  }

  return [busyKey, runOnce] as const;
}
