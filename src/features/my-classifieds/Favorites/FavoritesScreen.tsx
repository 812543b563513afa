import { useDispatch } from 'react-redux';
import { navigateToUserSettingsAction } from '@/navigation/destinations/application';
import { TopTabs } from '@/navigation/tabs/TopTabs';
import { BackButton } from '@/ui/header/BackButton';
import { Header } from '@/ui/header/Header';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { favoritesT as t } from './texts';

/** Bookmarked ads and professionals. Its arrow leads to the Profile tab, wherever the member came from. */
export default function FavoritesScreen() {
  const dispatch = useDispatch();
  return (
    <ScreenFrame>
      <Header title={t('title')} left={<BackButton onBackAction={() => dispatch(navigateToUserSettingsAction())} />} />
      <TopTabs
        look="equal"
        tabs={[
          { route: 'FAVORITES_CLASSIFIEDS', label: t('ads') },
          { route: 'PRO_PROFILE_BOOKMARKS_SCREEN', label: t('pro') },
        ]}
      />
    </ScreenFrame>
  );
}
