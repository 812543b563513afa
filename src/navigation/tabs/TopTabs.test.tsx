import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from '@/theme/Text';
import { renderScreen } from '@test/renderScreen';
import { NavigationActions } from '../actions';
import { navigateToFavoritesScreen } from '../destinations/classifieds';
import { navigateToProProfileBookmarksScreen } from '../destinations/professionals';
import type { TopTab } from './TopTabButton';
import { TopTabs } from './TopTabs';

const TABS: TopTab[] = [
  { route: 'FAVORITES_CLASSIFIEDS', label: 'Annonces', count: 3 },
  { route: 'PRO_PROFILE_BOOKMARKS_SCREEN', label: 'Pros', count: 0, dot: true },
];

const view = (element: React.ReactNode) => () => ({ default: () => element });
const tab = (name: string) => screen.getByLabelText(name);

test.each([
  ['equal', 'Pros'],
  ['scrolling', 'Pros (0)'],
] as const)(
  '%s: counts are seen but not said, and tabs follow a press, a destination and back',
  async (look, empty) => {
    jest.useFakeTimers();
    const rows = {
      hosts: { FAVORITES_SCREEN: view(<TopTabs look={look} tabs={TABS} />) },
      screens: { HELP: view(<Text>Help</Text>), PRO_PROFILE_BOOKMARKS_SCREEN: view(<Text>Bookmarks</Text>) },
    };
    const { dispatch } = await renderScreen('HELP', { rows });
    await dispatch(navigateToFavoritesScreen());
    expect(tab('Annonces')).toHaveTextContent('Annonces (3)');
    expect(tab('Pros')).toHaveTextContent(empty);
    expect(screen.getAllByTestId('top-tab-dot')).toHaveLength(1);
    expect(screen.queryByText('Bookmarks', { includeHiddenElements: true })).toBeNull();

    await dispatch(navigateToProProfileBookmarksScreen());
    expect(tab('Pros')).toBeSelected();
    expect(screen.getByText('Bookmarks')).toBeOnTheScreen();

    await act(async () => fireEvent.press(tab('Annonces')));
    expect(tab('Annonces')).toBeSelected();

    await dispatch(NavigationActions.back());
    expect(screen.getByText('Help')).toBeOnTheScreen();
  },
);
