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

/** What the first screenful doesn't show. React gets to it once the home stands, and draws the home no second time. */
function Afterwards() {
  const dispatch = useDispatch();
  const isLoggedIn = useTypedSelector(CurrentUserSelectors.isLoggedIn);
  const location = useTypedSelector(selectHomeLocation);
  const isHomeDrawn = useDeferredValue(isLoggedIn, false);

  useEffectOnce(() => {
    if (!isHomeDrawn) return false;
    for (const action of restartProList(location, location ? 0 : randomOffset())) dispatch(action);
    return true;
  }, [isHomeDrawn]);

  return isHomeDrawn && <HomeBottomSheetsView />;
}

/** The latest ads and the professionals, as two tabs under one header. */
export default function HomeScreen() {
  const dispatch = useDispatch();
  const isLoggedIn = useTypedSelector(CurrentUserSelectors.isLoggedIn);

  useEffectOnce(() => {
    if (!isLoggedIn) return false;
    haptics.trigger('notificationSuccess');
    dispatch(wantFirstAds());
    return true;
  }, [isLoggedIn]);

  return (
    <ScreenFrame over={<Afterwards />}>
      <HomeSwitchHost>
        <NestedTopTabs {...TABS_PROPS} />
      </HomeSwitchHost>
    </ScreenFrame>
  );
}
