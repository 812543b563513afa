import { useDispatch, useStore } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { RootState } from '@/core/storeAccess';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { requestAllOwnAds } from '@/domain/classified/store/lists/UserClassifiedsSlice';
import { isClassifiedUrl } from '@/links/addresses/isClassifiedUrl';
import { NavigationActions } from '@/navigation/actions';
import { useNavigation } from '@/navigation/useNavigation';
import { WebPageScreen } from '@/webview/WebPageScreen';

const RELOAD_DELAY_MS = 1000;

/** The site's page that deletes an ad. It ends on the member's pages once done, and on the ad's if they give up. */
export default function DeleteClassifiedWebViewScreen() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const { webviewUrl, title, slug = '' } = useNavigation<'DELETE_CLASSIFIED_WEBVIEW'>().state.params ?? {};

  const goBack = () => dispatch(NavigationActions.back());

  function leaveAndReload() {
    goBack();
    dispatch(ClassifiedDetailsSlice.actions.remove({ slug }));
    // Outlives the screen, so it asks who is signed in by then.
    setTimeout(() => {
      const vanity = CurrentUserSelectors.userVanity(store.getState());
      if (vanity) dispatch(requestAllOwnAds(vanity));
    }, RELOAD_DELAY_MS);
  }

  return (
    <WebPageScreen
      url={webviewUrl}
      title={title}
      ends={[
        { on: ['qox_app_member_show', 'qox_app_ad_myads'], blocksPage: true, act: leaveAndReload },
        { on: isClassifiedUrl, blocksPage: true, act: goBack },
      ]}
    />
  );
}
