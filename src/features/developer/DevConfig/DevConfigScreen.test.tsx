/*
 * Drives the whole page through the rendered app: each test opens it with `openPage`, works the
 * controls by their French labels, then checks the recorded actions, the route or the store.
 * `openPage` empties the record once the page is up, so `saved` reports only what the test itself
 * caused. The flags start in different states, with one forced off and two without an override,
 * which lets the tests follow the three-state cycle from more than one point.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { DevConfigSelectors, DevConfigSlice } from '@/core/environment/DevConfigSlice';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { features } from '@/flags/features';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { navigateToDevConfig } from '@/navigation/destinations/application';
import { navigationRef } from '@/navigation/navigationRef';
import { Alert } from '@/platform/dialogs/Alert';
import { pressText } from '@test/gestures';
import { renderScreen } from '@test/renderScreen';
import { testSettings } from '@test/testSettings';

// Keeps timers, such as those behind animations and delays, from running in real time.
beforeEach(() => jest.useFakeTimers());

const { setPlatform, setPseudoLocaleUsage } = DevConfigSlice.actions;
const { setLocalFeatureFlag, requestFeatureFlagSuccess } = FeatureFlagSlice.actions;
const { TOUCH_ID, USER_TEST_BETA, PRO_PROFILE_OFFERS } = NewFeaturesEnum;
const [TOUCH, BETA, OFFERS] = ['Touch id', 'User beta test', 'Offres Profil Pro'];
const URL_FIELD = 'Url de votre platforme';

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const search = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Feature flag ID or name'), text);
const toggle = (label: string) => fireEvent.press(screen.getByLabelText(label));
/**
 * Labels of the flag rows in the order they are drawn. An empty list is a valid answer, for a
 * search that finds nothing.
 */
const flags = () => screen.queryAllByRole('checkbox').map(({ props }) => props.accessibilityLabel);
/**
 * The cancel link is drawn only while the form differs from its defaults, so its presence stands
 * for `hasChanges`.
 */
const isChanged = () => !!screen.queryByText('Annuler');

async function choose(env: string) {
  await pressText('Env');
  await pressText(env);
}

/** The page as a visitor opens it, on staging, with three flags known to the server and one forced off. */
async function openPage() {
  // The server has the touch flag off and the other two on.
  const remote = features
    .filter(({ id }) => [TOUCH_ID, USER_TEST_BETA, PRO_PROFILE_OFFERS].some((known) => known === id))
    .map((entry) => ({ ...entry, isUsed: entry.id !== TOUCH_ID }));
  const app = await renderScreen('AUTHENTICATION_LANDING', {
    given: [
      setPlatform({ envName: 'staging', logout: false }),
      requestFeatureFlagSuccess({ featureFlags: remote, lastSuccessTimestamp: 1 }),
      setLocalFeatureFlag({ featureId: USER_TEST_BETA, value: false }),
    ],
  });
  await app.dispatch(navigateToDevConfig());
  // Emptied in place, because `saved` and the returned object go on reading this same array.
  app.actions.length = 0;
  // Keeps just the kinds of action a save sends; a platform change counts only when it signs the
  // member out.
  const saved = () =>
    app.actions.filter(
      (action) =>
        (setPlatform.match(action) && action.payload.logout) ||
        setLocalFeatureFlag.match(action) ||
        setPseudoLocaleUsage.match(action),
    );
  return { ...app, saved };
}

test('a save switches the environment, sends what changed, and leaves the sign-in screen in the page’s place', async () => {
  const { saved, actions, dispatch } = await openPage();
  // Was forced off, so one press clears the override: false to undefined.
  toggle(BETA);
  // The search hides the beta row, whose edit must survive a press on another row.
  search('touch');
  toggle(TOUCH);
  search('');
  // Undefined to true, to false, to undefined: three presses end at the start, so no action is
  // expected for this flag.
  for (let presses = 0; presses < 3; presses++) toggle(OFFERS);
  fireEvent.press(screen.getByRole('switch'));
  // Nothing may reach the store before the save button is pressed.
  expect(actions.filter(({ type: name }) => /^(devConfig|featureFlags)\//.test(name))).toEqual([]);

  await pressText('Valider');
  const platformUrl = testSettings.STAGING_QVL_URL;
  // Flag actions follow the list's order, not the order of the presses: beta was pressed first but
  // comes second.
  expect(saved()).toEqual([
    setPlatform({ envName: 'staging', platformUrl, user: 'staff', password: 'pass:word', logout: true }),
    setLocalFeatureFlag({ featureId: TOUCH_ID, value: true }),
    setLocalFeatureFlag({ featureId: USER_TEST_BETA, value: undefined }),
    setPseudoLocaleUsage({ isUsed: true }),
  ]);
  expect(navigationRef.getCurrentRoute()?.name).toBe('LOGIN');
  // Going back from the sign-in screen must skip the options page, which the save has already
  // closed.
  await act(async () => navigationRef.goBack());
  expect(navigationRef.getCurrentRoute()?.name).toBe('AUTHENTICATION_LANDING');
  // The save turned the pseudo-locale on; this turns it off again.
  await dispatch(setPseudoLocaleUsage({ isUsed: false }));
});

test('"Annuler" shows only while something differs, and brings back what the page opened with', async () => {
  const { saved, dispatch } = await openPage();
  // Arrives after the form was read, so the field must still be empty at the end of the test.
  await dispatch(CurrentUserSlice.actions.setAnalyticsId('later'));
  // Each press records the box's state and whether the cancel link shows. The third returns to no
  // override, so the link goes away.
  const states = [1, 2, 3].map(() => {
    toggle(TOUCH);
    return [screen.getByLabelText(TOUCH).props.accessibilityState.checked, isChanged()];
  });
  expect(states).toEqual([
    [true, true],
    [false, true],
    ['mixed', false],
  ]);

  for (const [label, own] of [
    [URL_FIELD, testSettings.STAGING_QVL_URL!],
    ['Utilisateur', 'staff'],
    ['Mot de passe', 'pass:word'],
  ]) {
    // Typing another value and then the original one shows that the comparison is by content, not
    // by whether a field was touched.
    type(label, 'autre');
    expect(isChanged()).toBe(true);
    type(label, own);
    expect(isChanged()).toBe(false);
  }

  toggle(TOUCH);
  fireEvent.press(screen.getByRole('switch'));
  // Choosing prod also removes the credentials section, so cancelling has to bring that back as
  // well.
  await choose('prod');
  await pressText('Annuler');
  expect(screen.getByLabelText(TOUCH)).toBePartiallyChecked();
  expect(screen.getByRole('switch')).not.toBeChecked();
  expect(screen.getByLabelText('Utilisateur')).toHaveDisplayValue('staff');
  expect(screen.getByLabelText('AnalyticsId')).toHaveDisplayValue('');
  expect([isChanged(), saved()]).toEqual([false, []]);
});

test.each(['Utilisateur', 'Mot de passe'])('preprod is refused with an empty "%s"', async (label) => {
  // The spy may already be in place from the previous label's run, so its recorded calls are
  // cleared.
  const alert = jest.spyOn(Alert, 'alert').mockImplementation().mockClear();
  const { saved } = await openPage();
  // Typed before the environment is chosen, to show that the choice replaces the URL.
  type(URL_FIELD, 'http://typed.localhost');
  type(label, '');
  await choose('preprod');
  await pressText('Valider');

  expect(alert.mock.calls).toEqual([[expect.stringContaining('sans entrer d’identifiants')]]);
  expect(screen.getByLabelText(URL_FIELD)).toHaveDisplayValue(testSettings.PREPROD_QVL_URL!);
  // The refused save leaves the page open and dispatches nothing that counts as a save.
  expect([navigationRef.getCurrentRoute()?.name, saved()]).toEqual(['DEV_CONFIG', []]);
});

test('prod hides the credentials, and is saved without them', async () => {
  const { store } = await openPage();
  await choose('prod');
  expect(screen.queryByLabelText('Mot de passe')).toBeNull();
  await pressText('Valider');
  // The form held credentials until the save, so the empty strings come from `savingActions`.
  expect(DevConfigSelectors.devConfig(store.getState())).toMatchObject({ envName: 'prod', user: '', password: '' });
});

test('flags that the server turned on come first, and are found by name or id in any case', async () => {
  await openPage();
  // Beta comes first although it is forced off here: the order follows the server's value, not the
  // override.
  expect(flags().slice(0, 3)).toEqual([BETA, OFFERS, TOUCH]);
  expect(screen.getAllByText(/\(Api flag: activé\)$/)).toHaveLength(2);

  for (const [text, found] of [
    ['OFFRES profil', [OFFERS]],
    [TOUCH_ID.toUpperCase(), [TOUCH]],
    ['rien de tel', []],
  ] as const) {
    search(text);
    expect(flags()).toEqual(found);
    // The field shows the lowercased text, since that is what the section keeps.
    expect(screen.getByDisplayValue(text.toLowerCase())).toBeOnTheScreen();
  }
});
