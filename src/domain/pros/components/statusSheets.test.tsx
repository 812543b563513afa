/*
 * Presses each button of the two status sheets and checks what the parent hears, in which order,
 * and what is tracked. Closing and acting report to one shared mock, so a single list of calls
 * holds their order.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { renderScreen } from '@test/renderScreen';
import { proTracking } from '../model/proTracking';
import { ProProfileActiveModal, ProProfileDeletedModal } from './statusSheets';

jest.mock('@/tracking/trackQvlEvent');
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

/**
 * Serves as `setModalVisible` and as every action. It outlives a single case, so `clearAllMocks`
 * has to empty it before the next.
 */
const heard = jest.fn();
const sheet = { isVisible: true, setModalVisible: heard };
const trackingData = proTracking({ id: 'p', jobs: [{ id: 'j', label: 'Maçon' }] });
const Active = () => (
  <ProProfileActiveModal {...sheet} disableAction={() => heard('off')} trackingData={trackingData} />
);
const Deleted = () => (
  <ProProfileDeletedModal {...sheet} enableAction={() => heard('on')} onBackHomeButtonPressed={() => heard('home')} />
);
const ASKED = [
  'pro - disable profile page viewed',
  { id_pro: 'p', city_pro: '', postal_code_pro: '', jobs_pro: ['Maçon'] },
];
const TOLD = ['pro - disable profile page confirmation viewed'];

// `false` is the request to close and must come before the action; 'Annuler' closes and does
// nothing more.
test.each([
  ['Désactiver', Active, [false, 'off'], ASKED],
  ['Annuler', Active, [false], ASKED],
  ['Réactiver', Deleted, [false, 'on'], TOLD],
  ['Retour à l’accueil', Deleted, [false, 'home'], TOLD],
])('"%s" closes its sheet before it acts', async (name, Sheet, calls, event) => {
  await renderScreen('HELP', { rows: { screens: { HELP: () => ({ default: Sheet }) } } });
  await act(async () => fireEvent.press(screen.getByRole('button', { name })));
  // Each call has one argument, so [[false], ['off']] flattens to [false, 'off'].
  expect(heard.mock.calls.flat()).toEqual(calls);
  // Compares the whole list of calls, so an event tracked twice, or one more on the press, would
  // fail.
  expect(jest.mocked(trackQvlEvent).mock.calls).toEqual([event]);
});
