import { useDispatch } from 'react-redux';
import { WEBVIEWS } from '@/links/addresses/WEBVIEWS';
import { NavigationActions } from '@/navigation/actions';
import type { RouteParams } from '@/navigation/RouteParams';
import { useNavigation } from '@/navigation/useNavigation';
import { WebPageScreen } from '@/webview/WebPageScreen';

/** The contact page of the account that receives reports. Once one is sent, the site goes on to its search. */
export default function ReportUserScreen() {
  const dispatch = useDispatch();
  const reportParams = useNavigation().state.params as RouteParams['REPORT_USER_WEBVIEW'] | undefined;
  return (
    <WebPageScreen
      url={WEBVIEWS.REPORT(reportParams)}
      ends={[{ on: 'qox_react_search', when: 'loaded', act: () => dispatch(NavigationActions.back()) }]}
    />
  );
}
