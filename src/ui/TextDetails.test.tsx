/*
 * Checks that a long press on a translated text shows its key as a toast, and that this needs both
 * the internal flavour and the flag. Each case installs the feature, renders a translated text and
 * presses it; colour and dispatched actions tell whether it was active.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { attachStore } from '@/core/storeAccess';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { FeatureFlagService } from '@/flags/FeatureFlagService';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { ts18n } from '@/i18n/ts18n';
import { buildSettings } from '@/platform/settings/buildSettings';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';
import { installTextDetails } from './installTextDetails';

/**
 * The placeholder makes text and key differ clearly: the screen shows "Bonjour Léa", the toast
 * `header.hello`.
 */
const t = ts18n.useTranslations('home', { fr: { header: { hello: 'Bonjour {name}' } }, en: {} });

// An installation can't be undone: the public build comes first.
test.each([
  { flavour: 'public', isFlagOn: true, isShown: false },
  { flavour: 'internal', isFlagOn: true, isShown: true },
  { flavour: 'internal', isFlagOn: false, isShown: false },
])('a long press tells the key: %j', ({ flavour, isFlagOn, isShown }) => {
  // A bare `dispatch` is enough of a store here: the toast is read from its calls.
  const dispatch = jest.fn();
  attachStore({ dispatch, getState: jest.fn() });
  buildSettings.APP_FLAVOR = flavour;
  jest
    .spyOn(FeatureFlagService, 'isFeatureFlagUsed')
    .mockImplementation((id) => isFlagOn && id === NewFeaturesEnum.TRANSLATION_KEY);
  // The third case runs with the installation of the second still in place, so the flag must count
  // after installing too.
  installTextDetails();

  render(
    <Text size="h1" fontWeight={700} style={{ color: COLORS.BLACK }}>
      {t('header.hello', { name: 'Léa' })}
    </Text>,
  );
  const text = screen.getByText('Bonjour Léa');
  fireEvent(text, 'longPress');

  // The size and font of the caller survive, while the info colour wins over the caller's black.
  expect(text).toHaveStyle({ fontSize: 36, fontFamily: 'Satoshi-Bold', color: isShown ? COLORS.INFO : COLORS.BLACK });
  const toast = ToastSlice.actions.pushInfo({ message: { text: 'header.hello' } });
  expect(dispatch.mock.calls).toEqual(isShown ? [[toast]] : []);
});
