import { screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { ClassifiedCalendarDaysSlice } from '@/domain/classified/store/details/ClassifiedCalendarDaysSlice';
import { changeLanguage } from '@/i18n/changeLanguage';
import { pressButton, wait } from '@test/gestures';
import { renderScreen } from '@test/renderScreen';
import { useSplittedRlxCalendar } from './useSplittedRlxCalendar';

const { classifiedCalendarDaysLastUpdatedSuccess } = ClassifiedCalendarDaysSlice.actions;
const window = Dimensions.get('window');
afterEach(() => Dimensions.set({ window }));

function Page() {
  const { Components } = useSplittedRlxCalendar({ classifiedId: 'ad', isSubmitting: false, onConfirm() {} });
  return (
    <>
      {Components.CalendarModal}
      {Components.Footer}
    </>
  );
}

test.each([
  [667, 1.5, false],
  [667, 1, true],
  [844, 1.5, true],
])(
  'in a window %d high with letters at %d, the last line stays under the open calendar: %s',
  async (height, fontScale, stays) => {
    jest.useFakeTimers();
    await changeLanguage('fr');
    Dimensions.set({ window: { ...window, height, fontScale } });
    await renderScreen('HELP', {
      rows: { screens: { HELP: () => ({ default: Page }) } },
      given: [classifiedCalendarDaysLastUpdatedSuccess({ uuid: 'ad', lastUpdated: new Date().toISOString() })],
    });
    const isThere = () => !!screen.queryByText(/^Disponibilités confirmées/);
    expect(isThere()).toBe(true);
    await pressButton('Vérifier la disponibilité');
    await wait();
    expect([!!screen.queryByText('Sélectionnez les dates'), isThere()]).toEqual([true, stays]);
  },
);
