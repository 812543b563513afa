import { useEffect, useRef, useState } from 'react';
import { DevConfigSelectors } from '@/core/environment/DevConfigSlice';
import { QvlDeviceInfo } from '@/core/environment/QvlDeviceInfo';
import { getReadableVersion } from '@/core/flavour';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { isQuorvelUrl } from '@/links/isQuorvelUrl';
import type { LoadRequest } from '@/platform/web/WebViewProps';

/**
 * The first request of a web view, and the care that its secrets need: left alone, a phone's web view takes the headers
 * along when it is redirected, and gives the basic credentials to whoever asks.
 */
export function useMemberRequest(initialUrl: string) {
  const isOwn = isQuorvelUrl(initialUrl);
  const sessionToken = useTypedSelector((state) => isOwn && CurrentUserSelectors.sessionToken(state));
  const username = useTypedSelector(DevConfigSelectors.user);
  const password = useTypedSelector(DevConfigSelectors.password);

  const [detour, setDetour] = useState<{ from: string; uri: string }>();
  const [isAway, setIsAway] = useState(false);
  const hasArrived = useRef(false);
  useEffect(() => {
    hasArrived.current = false;
  }, [initialUrl, sessionToken]);

  const isDetoured = detour?.from === initialUrl;
  const headers = {
    'app-version': getReadableVersion(),
    'X-Qvl-Unique-Device-Id': QvlDeviceInfo.getUniqueDeviceId(),
    ...(sessionToken && { 'X-Session-Token': sessionToken }),
  };
  const noteAddress = (url: string) => setIsAway(!isQuorvelUrl(url));

  return {
    source: isDetoured ? { uri: detour.uri } : { uri: initialUrl, headers },
    basicAuthCredential: isOwn && !isAway && username && password ? { username, password } : undefined,
    isOnOwnPage: isOwn && !isAway,
    noteAddress,
    setHasArrived: (value: boolean) => void (hasArrived.current = value),
    /** False for a redirect that would take the session to another host: that address is then loaded afresh. */
    mayFollow({ url, isTopFrame, navigationType = 'other' }: LoadRequest) {
      if (isTopFrame === false) return true;
      noteAddress(url);
      const mayBeRedirect = !hasArrived.current && !isDetoured && ['other', 'reload'].includes(navigationType);
      if (!sessionToken || !mayBeRedirect || isQuorvelUrl(url)) return true;
      setDetour({ from: initialUrl, uri: url });
      return false;
    },
  };
}
