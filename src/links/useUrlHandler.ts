import { useEffect } from 'react';
import { useEffectEvent } from '@/core/useEffectEvent';
import { onIncomingUrl } from '@/platform/links/incomingUrls';

/** Hands over each address that opens the running application; the one that launched it isn't among them. */
export function useUrlHandler(handler: (link: { initialUrl: string }) => void) {
  const onUrl = useEffectEvent((initialUrl: string) => handler({ initialUrl }));
  useEffect(() => onIncomingUrl((url) => onUrl(url)), []);
}
