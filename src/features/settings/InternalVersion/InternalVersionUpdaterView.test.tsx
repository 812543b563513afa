import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ApiResponse } from '@/core/ApiResponse';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { changeLanguage } from '@/i18n/changeLanguage';
import { systemLinks } from '@/platform/links/systemLinks';
import { buildSettings } from '@/platform/settings/buildSettings';
import type { InternalVersionIndexResponse } from '@/services/builds/internalVersionApi';
import { renderScreen } from '@test/renderScreen';
import { settingsFeature } from '../feature';

beforeEach(() => jest.useFakeTimers());

const banner = () => screen.queryByText('Une nouvelle version interne est disponible');
const indexOf = (commitHash: string) => ({ ok: true as const, data: { result: { commitHash } } });

interface Case {
  flavour?: string;
  isDebug?: boolean;
  commit?: string;
  answer?: ApiResponse<InternalVersionIndexResponse>;
}

async function start({ flavour = 'internal', isDebug = false, commit = 'f00d', answer = indexOf('f00dcafe') }: Case) {
  Object.assign(buildSettings, { APP_FLAVOR: flavour, LATEST_COMMIT_HASH: commit });
  Object.assign(globalThis, { __DEV__: isDebug });
  const requests = settingsFeature.requestsAtStart!();
  Object.assign(globalThis, { __DEV__: true });
  const app = await renderScreen('ABOUT_SCREEN', { clients: { internalVersion: { get: async () => answer } } });
  await app.dispatch(...requests);
  return app;
}

test.each<[Case, boolean]>([
  [{ answer: { ok: true, data: {} } }, true],
  [{ answer: indexOf('f00d') }, false],
  [{ answer: { ok: false, problem: 'NETWORK_ERROR' } }, false],
  [{ commit: '' }, false],
  [{ flavour: 'public' }, false],
  [{ isDebug: true }, false],
])('with %j the banner shows: %s', async (given, isShown) => {
  await start(given);
  expect(!!banner()).toBe(isShown);
});

test('the banner outlives a logout; its text opens the builds page, its cross only hides it', async () => {
  jest.spyOn(systemLinks, 'canOpen').mockResolvedValue(true);
  const open = jest.spyOn(systemLinks, 'open').mockResolvedValue();
  const { dispatch } = await start({});
  await dispatch(CurrentUserSlice.actions.logoutSuccess());
  // A logout returns to the phone's own language.
  await act(async () => changeLanguage('fr'));
  await act(async () => fireEvent.press(banner()!));
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Fermer' })));
  expect(open.mock.calls).toEqual([[expect.stringMatching(/\/files\/internal-app-builds\/website\/index\.html$/)]]);
  expect(banner()).toBeNull();
});
