import { useDeferredValue, type ComponentProps } from 'react';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { NestedTopTabs } from '@/navigation/view/NestedTopTabs';
import { haptics } from '@/platform/input/haptics';
import { COLORS } from '@/theme/tokens';
import { useEffectOnce } from '@/ui/hooks/useEffectOnce';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { HomeSwitchHost } from '../HomeSwitchHost';
import { HomeBottomSheetsView } from '../popUps/HomeBottomSheetsView';
import { randomOffset, restartProList, selectHomeLocation, wantFirstAds } from '../tasks/homeLists';
import { AnimatedHomeSwitch } from './AnimatedHomeSwitch';

const TABS_PROPS: ComponentProps<typeof NestedTopTabs> = {
  screenOptions: { lazy: true, swipeEnabled: false, sceneStyle: { backgroundColor: COLORS.WHITE } },
  // The pager would close the keyboard at each of its layouts, also under the screen in which the member types.
  keyboardDismissMode: 'none',
  tabBar: ({ state }) => <AnimatedHomeSwitch tabIndex={state.index} />,
};

/** React draws them in the background, once the home stands, and the home not a second time for them. */
function PopUps() {
  const isLoggedIn = useTypedSelector(CurrentUserSelectors.isLoggedIn);
  return useDeferredValue(isLoggedIn, false) && <HomeBottomSheetsView />;
}

/** The latest ads and the professionals, as two tabs under one header. */
export default function HomeScreen() {
  const dispatch = useDispatch();
  const isLoggedIn = useTypedSelector(CurrentUserSelectors.isLoggedIn);
  const location = useTypedSelector(selectHomeLocation);

  useEffectOnce(() => {
    if (!isLoggedIn) return false;
    haptics.trigger('notificationSuccess');
    dispatch(wantFirstAds());
    for (const action of restartProList(location, location ? 0 : randomOffset())) dispatch(action);
    return true;
  }, [isLoggedIn]);

  return (
    <ScreenFrame over={<PopUps />}>
      <HomeSwitchHost>
        <NestedTopTabs {...TABS_PROPS} />
      </HomeSwitchHost>
    </ScreenFrame>
  );
}
