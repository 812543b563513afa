import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { WEBVIEWS } from '@/links/addresses/WEBVIEWS';
import { isQuorvelUrl } from '@/links/isQuorvelUrl';
import { pathOf } from '@/links/routes/pathOf';
import { NavigationActions } from '@/navigation/actions';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { CloseButton } from '@/ui/header/CloseButton';
import { useEffectOnce } from '@/ui/hooks/useEffectOnce';
import { WebPageScreen } from '@/webview/WebPageScreen';
import { t } from './texts';

const CONFIRM_MESSAGE = 'onPressConfirm';

const CONFIRM_SCRIPT = `(function () {
  var button = document.querySelector('.confirm');
  if (button) button.onclick = function () { window.ReactNativeWebView.postMessage('${CONFIRM_MESSAGE}'); };
})(); true;`;

/** The card's bank may ask for a confirmation on a page of its own. */
function hasLeftDonation(url: string) {
  const path = isQuorvelUrl(url) && pathOf(url);
  return !!path && !/\/(donate|faire-un-don)$/.test(path);
}

/** Takes the place of the screen that deleted or archived an ad. */
export default function DonateScreenWebView() {
  const dispatch = useDispatch();
  const redirectRoute = useNavigationParam('DONATE_WEBVIEW', 'redirectRoute');
  const isInFront = useIsInFront();
  const [isOver, setOver] = useState(false);
  const close = () => setOver(true);

  // One press may both post the message and change the page.
  useEffectOnce(() => {
    if (!isOver || !isInFront) return false;
    // Back in any case: a route that isn't in the stack yet would open over this page, and lead back to it.
    dispatch(NavigationActions.back());
    if (redirectRoute) dispatch(NavigationActions.navigate({ routeName: redirectRoute }));
    return true;
  }, [isOver, isInFront]);

  return (
    <WebPageScreen
      url={WEBVIEWS.DONATE}
      title={t('title')}
      left={null}
      right={<CloseButton onClose={close} />}
      injectedJavaScript={CONFIRM_SCRIPT}
      onMessage={({ nativeEvent }) => nativeEvent.data === CONFIRM_MESSAGE && close()}
      ends={[{ on: hasLeftDonation, act: close }]}
    />
  );
}
