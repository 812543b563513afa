import { createAction } from '@reduxjs/toolkit';
import { act, screen } from '@testing-library/react-native';
import { addUpdateListener, checkForUpdate, startUpdate } from 'expo-in-app-updates';
import { Linking } from 'react-native';
import { latest, outlivingLogout, type Clients } from '@/core/bindings';
import { logger } from '@/core/logger';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { navigationRef } from '@/navigation/navigationRef';
import { storeUpdates } from '@/platform/appStore/storeUpdates';
import { device } from '@/platform/device/device';
import { errorReporting } from '@/platform/reporting/errorReporting';
import { buildSettings } from '@/platform/settings/buildSettings';
import { pressButton } from '@test/gestures';
import { renderScreen } from '@test/renderScreen';
import { handleInAppUpdate } from './updateTasks';

const start = createAction('test/start');
const MOCK = 'qvl://mocks/minAppVersion?suggested=9.0.0';
const listeners = new Map<string, () => void>();
const tell = (event: string) => act(async () => listeners.get(event)!());

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.restoreAllMocks());

interface Case {
  running: string;
  isFlagOff?: boolean;
  isConfigDown?: boolean;
  min?: string;
  store?: 'nothing' | 'inProgress' | 'failing';
  link?: string;
  flavour?: string;
}

async function check({ running, isFlagOff, isConfigDown, min = '1.13.0', store, link, flavour }: Case) {
  jest.clearAllMocks();
  listeners.clear();
  jest.replaceProperty(device, 'system', 'android');
  jest.replaceProperty(device, 'appVersion', running);
  Object.assign(buildSettings, { APP_FLAVOR: flavour, DEV_ENV: 'false' });
  jest.spyOn(logger, 'info').mockImplementation();
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(link ?? null);
  jest.mocked(startUpdate).mockResolvedValue(true);
  jest.mocked(checkForUpdate).mockImplementation(async () => {
    if (store === 'failing') throw new Error('No store');
    return { updateAvailable: store !== 'nothing', updateInProgress: store === 'inProgress', storeVersion: '7' };
  });
  jest.mocked(addUpdateListener).mockImplementation((event, listener) => {
    listeners.set(event, listener as () => void);
    return () => void listeners.delete(event);
  });
  const install = jest.spyOn(storeUpdates, 'install').mockResolvedValue();
  const report = jest.spyOn(errorReporting, 'captureException').mockImplementation();

  const data = { android: { version: { min, 'suggested-min': '1.15.0' } }, iOS: { version: { min: '99.0.0' } } };
  const { dispatch } = await renderScreen('ABOUT_SCREEN', {
    clients: {
      platform: {
        getAppConfig: async () => (isConfigDown ? { ok: false, problem: 'SERVER_ERROR' } : { ok: true, data }),
      },
    },
    given: [
      FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId: NewFeaturesEnum.IN_APP_UPDATE, value: !isFlagOff }),
    ],
    rows: {
      bindings: [outlivingLogout(latest(start, (platform) => handleInAppUpdate({ platform } as Clients), 'platform'))],
    },
  });
  await dispatch(start());
  await act(() => jest.advanceTimersByTimeAsync(2000));
  return { install, report };
}

test.each<[Case, string[]]>([
  [{ running: '1.9.0' }, ['locked']],
  [{ running: '1.13.0' }, ['download']],
  [{ running: '1.15.0' }, []],
  [{ running: '1.9.0', min: '' }, ['download']],
  [{ running: '1.9.0', min: 'soon' }, []],
  [{ running: '1.9.0', isFlagOff: true }, []],
  [{ running: '1.9.0', store: 'failing' }, []],
  [{ running: '1.9.0', store: 'nothing' }, ['InAppUpdateMismatchUpdateException']],
  [{ running: '1.15.0', store: 'nothing' }, []],
  [{ running: '1.15.0', store: 'inProgress' }, ['install']],
  [{ running: '1.15.0', link: `${MOCK}&required=8.0.0`, flavour: 'internal' }, ['locked']],
  [{ running: '1.15.0', link: `${MOCK}&required=8.0.0`, flavour: 'internal', isConfigDown: true }, []],
  [{ running: '1.15.0', link: MOCK, flavour: 'internal' }, []],
  [{ running: '1.9.0', link: `${MOCK}&required=1.0.0`, flavour: 'public' }, ['locked']],
])('%j leads to %j', async (given, expected) => {
  const { install, report } = await check(given);
  expect([
    ...(navigationRef.getCurrentRoute()?.name === 'MANDATORY_UPDATE_SCREEN' ? ['locked'] : []),
    ...jest.mocked(startUpdate).mock.calls.map(() => 'download'),
    ...install.mock.calls.map(() => 'install'),
    ...report.mock.calls.map(([error]) => (error as Error).name),
  ]).toEqual(expected);
});

test('an optional update that is put off is not installed', async () => {
  const { install } = await check({ running: '1.14.2' });
  expect(screen.queryByText('Mise à jour')).toBeNull();
  await tell('updateDownloaded');
  await pressButton('Plus tard');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect([screen.queryByText('Mise à jour'), install.mock.calls, listeners.size]).toEqual([null, [], 0]);
});

test('a forced update can be tried again after a refusal of the store, which is told, and of the member', async () => {
  const { install } = await check({ running: '1.9.0' });
  const failure = () => screen.queryByText('Une erreur inconnue est survenue…');
  jest.spyOn(logger, 'error').mockImplementation();
  jest.mocked(startUpdate).mockResolvedValueOnce(false);
  await pressButton('Télécharger');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(failure()).toBeOnTheScreen();

  await pressButton('Télécharger');
  await tell('updateCancelled');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect([failure(), install.mock.calls]).toEqual([null, []]);

  await pressButton('Télécharger');
  await tell('updateDownloaded');
  expect([jest.mocked(startUpdate).mock.lastCall, install.mock.calls.length]).toEqual([[true], 1]);
});
