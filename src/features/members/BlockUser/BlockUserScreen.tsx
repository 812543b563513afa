import { useDispatch } from 'react-redux';
import { WEBVIEWS } from '@/links/addresses/WEBVIEWS';
import { NavigationActions } from '@/navigation/actions';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { WebPageScreen } from '@/webview/WebPageScreen';

/** The site's own page for blocking a member. It ends on one of that member's pages. */
export default function BlockUserScreen() {
  const dispatch = useDispatch();
  const vanity = useNavigationParam('BLOCK_USER_WEBVIEW', 'user')?.vanity;
  const act = () => dispatch(NavigationActions.back());
  return (
    <WebPageScreen
      url={vanity && WEBVIEWS.BLOCK_USER(vanity)}
      ends={[
        { on: 'qox_app_member_show', when: 'loaded', act },
        { on: 'qox_app_comment_indexmemberto', act },
      ]}
    />
  );
}
