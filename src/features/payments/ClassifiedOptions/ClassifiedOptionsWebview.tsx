import { useDispatch } from 'react-redux';
import { isClassifiedUrl } from '@/links/addresses/isClassifiedUrl';
import { queryOf, singleValueOf } from '@/links/addresses/query';
import { isQuorvelUrl } from '@/links/isQuorvelUrl';
import { NavigationActions } from '@/navigation/actions';
import { openOptionsModal } from '@/navigation/destinations/payments';
import { useNavigation } from '@/navigation/useNavigation';
import { TrackedBackButton } from '@/ui/header/TrackedBackButton';
import { WebPageScreen } from '@/webview/WebPageScreen';

const isAdPage = (url: string) => isClassifiedUrl(url) && isQuorvelUrl(url);
const saysPaid = (url: string) => singleValueOf(queryOf(url), 'app.transaction.success') === '1';

/** Paid or not, the site ends on the ad's own page. */
export default function ClassifiedOptionsWebview() {
  const dispatch = useDispatch();
  const params = useNavigation<'OPTIONS_CLASSIFIED'>().state.params;
  const close = () => dispatch(NavigationActions.back());

  function confirm() {
    close();
    dispatch(openOptionsModal());
  }

  return (
    <WebPageScreen
      url={params?.webviewUrl}
      title={params?.title}
      left={<TrackedBackButton />}
      ends={[
        { on: (url) => isAdPage(url) && saysPaid(url), act: confirm },
        { on: (url) => isAdPage(url) && !saysPaid(url), blocksPage: true, act: close },
      ]}
    />
  );
}
