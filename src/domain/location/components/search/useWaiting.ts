import { useState } from 'react';

/** What the member pressed last, for as long as its work goes on. Pressing the same again meanwhile does nothing. */
export function useWaiting<Key>() {
  const [waiting, setWaiting] = useState<Key>();

  async function run(key: Key, work: () => Promise<unknown>) {
    if (key === waiting) return;
    setWaiting(key);
    await work();
    setWaiting((latest) => (latest === key ? undefined : latest));
  }

  return [waiting, run] as const;
}
