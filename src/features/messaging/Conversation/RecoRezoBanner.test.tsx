/*
 * Runs the banner on a real screen and follows its request sheet through one long scenario. A host
 * component keeps the banner's props in state, so the test can change them without remounting it.
 * The order of steps matters, since each expectation builds on what the sheet did before.
 */
import { act, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { wait } from '@test/gestures';
import { pressBack } from '@test/pressBack';
import { renderScreen } from '@test/renderScreen';
import { RecoRezoBanner } from './RecoRezoBanner';

beforeEach(() => jest.useFakeTimers());

type Props = Parameters<typeof RecoRezoBanner>[0];

test('with its flag the sheet opens by itself, outlives a reload, and stays closed until it is asked for anew', async () => {
  // Starts as a no-op and receives the host's state setter on each render, which lets the test
  // reach it from outside React.
  const host = { set: (_: Props) => {} };
  function Host() {
    const [props, set] = useState<Props>({ shouldOpenRecommendationRequest: true });
    Object.assign(host, { set });
    return <RecoRezoBanner {...props} />;
  }
  // Replaces all the props, so a value from an earlier call is dropped. The opening request stays
  // true unless a call overrides it, so only an explicit false counts as its end.
  const give = (props: Props) => act(async () => host.set({ shouldOpenRecommendationRequest: true, ...props }));
  const isOpen = () => !!screen.queryByPlaceholderText('Rechercher un membre');
  const { dispatch } = await renderScreen('HELP', { rows: { screens: { HELP: () => ({ default: Host }) } } });
  expect(isOpen()).toBe(false);

  const featureId = NewFeaturesEnum.RECO_REZO_TENANT_PACK;
  await dispatch(FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId, value: true }));
  await give({ isLoading: true });
  expect(isOpen()).toBe(true);

  await pressBack();
  await wait(1000);
  await give({ isLoading: false });
  expect(isOpen()).toBe(false);

  await give({ shouldOpenRecommendationRequest: false });
  await give({});
  expect(isOpen()).toBe(true);
});
