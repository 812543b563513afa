import type { Action } from '@reduxjs/toolkit';
import { act } from '@testing-library/react-native';
import { useState } from 'react';
import { NavigationActions } from '@/navigation/actions';
import { addScreenshotListener } from '@/platform/sharing/addScreenshotListener';
import { BackHandler } from '@/platform/input/BackHandler';
import { renderScreen } from '@test/renderScreen';
import { useAndroidBackButton } from './useAndroidBackButton';
import { useFocusEffectNavigation } from './useFocusEffectNavigation';
import { useScreenShotDetector } from './useScreenShotDetector';
import { useWhileFocus } from './useWhileFocus';

jest.mock('@/platform/sharing/addScreenshotListener', () => ({ addScreenshotListener: jest.fn() }));
jest.useFakeTimers();

/** Opens a screen that calls `useHooks`, and gives the ways to cover it and to go back. */
async function open(useHooks: () => void) {
  function Hooked() {
    useHooks();
    return null;
  }
  const screens = { HELP: () => ({ default: Hooked }), ALL_SPONSORS: () => ({ default: () => null }) };
  const { dispatch } = await renderScreen('HELP', { rows: { screens } });
  async function go(...actions: Action[]) {
    await dispatch(...actions);
    await act(() => jest.advanceTimersByTimeAsync(2000));
  }
  await go();
  return {
    cover: () => go(NavigationActions.navigate({ routeName: 'ALL_SPONSORS' })),
    back: () => go(NavigationActions.back()),
  };
}

test('focus and blur follow the screen, and a return by back can be left out', async () => {
  const heard: string[] = [];
  const { cover, back } = await open(() => {
    useWhileFocus(
      () => heard.push('focus'),
      () => heard.push('blur'),
    );
    useFocusEffectNavigation(() => heard.push('not by back'), { excludesBackNavigation: true });
    useFocusEffectNavigation(() => heard.push('not by pop'), { excludesPopNavigation: true });
  });
  expect(heard.splice(0).sort()).toEqual(['focus', 'not by back', 'not by pop']);
  await cover();
  expect(heard.splice(0)).toEqual(['blur']);
  await back();
  expect(heard.sort()).toEqual(['focus', 'not by pop']);
});

test('the back button and screenshots reach the latest callback once, and only with the focus', async () => {
  const listeners: (() => unknown)[] = [];
  function listen(listener: () => unknown) {
    listeners.push(listener);
    return { remove: () => void listeners.splice(listeners.indexOf(listener), 1) };
  }
  jest.mocked(addScreenshotListener).mockImplementation(listen);
  const heard: string[] = [];
  const { cover, back } = await open(() => {
    const [round, setRound] = useState(1);
    useAndroidBackButton(() => (heard.push(`back ${round}`), setRound(round + 1), true));
    useScreenShotDetector(() => heard.push(`screenshot ${round}`));
    useState(() => jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => listen(handler)));
  });
  const fire = () => act(() => listeners.forEach((listener) => listener()));

  fire();
  await cover();
  fire();
  await back();
  fire();
  expect(heard).toEqual(['back 1', 'screenshot 1', 'back 2', 'screenshot 2']);
});
