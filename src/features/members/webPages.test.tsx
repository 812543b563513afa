import { act, screen } from '@testing-library/react-native';
import { buildQvlURL } from '@/links/addresses/buildQvlURL';
import { NavigationActions } from '@/navigation/actions';
import { renderScreen } from '@test/renderScreen';

test.each([
  ['BLOCK_USER_WEBVIEW', '/fr/m/marc', true, false],
  ['BLOCK_USER_WEBVIEW', '/uk/m/marc', false, true],
  ['BLOCK_USER_WEBVIEW', '/fr/m/marc/comments/received', true, true],
  ['REPORT_USER_WEB_VIEW', '/fr/m/marc', false, false],
  ['REPORT_USER_WEB_VIEW', '/fr/recherche', true, false],
  ['REPORT_USER_WEB_VIEW', '/us/search', false, true],
] as const)('%s at %s, loading: %s, closes: %s', async (route, path, loading, closes) => {
  jest.useFakeTimers();
  const { actions } = await renderScreen(route, {
    params: route === 'BLOCK_USER_WEBVIEW' ? { user: { vanity: 'marc' } } : {},
  });
  const { onNavigationStateChange } = (await screen.findByTestId('web-view')).props;
  await act(async () => onNavigationStateChange({ url: buildQvlURL(path), loading }));
  expect(actions.some(({ type }) => type === NavigationActions.back().type)).toBe(closes);
});
