import { screen } from '@testing-library/react-native';
import { press, renderSearch, route } from '@test/searchScreens';
import { TutorialSlice, TutorialTypes } from '../store/TutorialSlice';

beforeEach(() => jest.useFakeTimers());

test.each(['J’ai compris', /Que recherchez-vous/])('%s closes the tutorial, and searches nothing', async (name) => {
  await renderSearch([TutorialSlice.actions.toggleTutorial({ type: TutorialTypes.SAVED_SEARCH })]);
  await press(name);
  expect([screen.queryByText('Tout commence ici'), route()?.name]).toEqual([null, 'HELP']);
});
