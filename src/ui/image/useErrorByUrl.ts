import { useState } from 'react';

/** Whether this address failed to load, and how to say so. Another address starts afresh. */
export function useErrorByUrl(url: string | number | undefined | null) {
  const [failed, setFailed] = useState<{ url: typeof url }>();
  if (failed && failed.url !== url) setFailed(undefined);
  return [!!failed && failed.url === url, () => setFailed({ url })] as const;
}
