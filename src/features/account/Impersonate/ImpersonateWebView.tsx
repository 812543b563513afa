import { useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { QvlDeviceInfo } from '@/core/environment/QvlDeviceInfo';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { LoginSlice } from '@/domain/account/store/LoginSlice';
import { STATUS_TYPE } from '@/domain/members/store/ProfileEntry';
import { UserProfileSelectors, UserProfileSlice } from '@/domain/members/store/UserProfileSlice';
import { WEBVIEWS } from '@/links/addresses/WEBVIEWS';
import { NavigationActions } from '@/navigation/actions';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import type { PageMessageEvent } from '@/platform/web/WebViewProps';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { Screen } from '@/ui/screen/Screen';
import { CustomWebview } from '@/webview/CustomWebview';
import { t } from './texts';
import { appTokenIn, POST_USER_INFO } from './userInfo';

const { clearUserProfile, requestUserProfile } = UserProfileSlice.actions;

// A web view takes its headers along when it is redirected: no page of another site is loaded.
const ignoreForeignPage = () => {};

function useAdminPage() {
  const vanity = useTypedSelector(CurrentUserSelectors.userVanity) ?? '';
  const sessionToken = useTypedSelector(CurrentUserSelectors.sessionToken);
  const appToken = useTypedSelector(CurrentUserSelectors.appToken);
  const legacyToken = `vanity=${vanity},token=${appToken},device=${QvlDeviceInfo.getUniqueDeviceId()}`;
  const headers = sessionToken ? { 'X-Session-Token': sessionToken } : { 'qvl-authenticate': legacyToken };
  return { uri: WEBVIEWS.USER(vanity), headers };
}

/** The administrator's own page signs them in to the site. The member's, opened as the member, then gives their token. */
function MemberPages({ vanity }: { vanity: string }) {
  const dispatch = useDispatch();
  const isInFront = useIsInFront();
  const adminPage = useAdminPage();
  const profile = useTypedSelector((state) => UserProfileSelectors.user(state, vanity));
  const [isLoaded, setIsLoaded] = useState(false);
  const [retries, setRetries] = useState(0);
  const isDone = useRef(false);

  useEffect(() => {
    dispatch(requestUserProfile({ vanity }));
    return () => void dispatch(clearUserProfile({ vanity }));
  }, [dispatch, vanity, retries]);

  function onMessage({ nativeEvent }: PageMessageEvent) {
    const appToken = appTokenIn(nativeEvent.data, vanity);
    if (!appToken || isDone.current || !isInFront) return;
    isDone.current = true;
    dispatch(NavigationActions.back());
    // The page names no device: the vanity takes its place.
    dispatch(LoginSlice.actions.requestImpersonateLogin({ vanity, appToken, uniqueDeviceId: vanity }));
  }

  const id = profile?.item?.id;
  if (!id && profile?.statusType === STATUS_TYPE.ERROR) {
    return <LoadFailure text={profile.statusText} onRetry={() => setRetries(retries + 1)} />;
  }

  return (
    <CustomWebview
      initialUrl=""
      source={isLoaded ? { uri: id ? WEBVIEWS.IMPERSONATE_USER(vanity, String(id)) : adminPage.uri } : adminPage}
      injectedJavaScript={POST_USER_INFO}
      onForeignPage={ignoreForeignPage}
      onLoad={() => setIsLoaded(true)}
      onMessage={onMessage}
    />
  );
}

/** Lets an administrator go on in the application as a member. */
export default function ImpersonateWebView() {
  const dispatch = useDispatch();
  const vanity = useNavigationParam('IMPERSONATE_USER', 'userVanity') ?? '';
  // As on opening: the administrator is signed out while this screen is still closing.
  const [isAdmin] = useState(!!useTypedSelector(CurrentUserSelectors.isAdmin));

  useEffect(() => {
    if (!isAdmin) dispatch(NavigationActions.back());
  }, [dispatch, isAdmin]);

  return (
    <Screen header="bar" title={t('title')} scrolls={false}>
      {isAdmin && <MemberPages key={vanity} vanity={vanity} />}
    </Screen>
  );
}
