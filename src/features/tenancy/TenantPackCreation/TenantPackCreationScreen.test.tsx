import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { NavigationActions } from '@/navigation/actions';
import {
  navigateToBuyTenantPackSuccessScreen as toBoughtPack,
  navigateToClassifiedTenantFeeContactAction as toContact,
} from '@/navigation/destinations/longTermRentals';
import { navigationRef } from '@/navigation/navigationRef';
import { wait } from '@test/gestures';
import { openRentalScreen, RENTAL } from '@test/openRentalScreen';
import { answering } from '@test/openTenantScreen';

beforeEach(() => jest.useFakeTimers());

const FILE = { status: 'draft', mainTenant: { firstName: 'Léa', revenues: [] } };

async function open(to: () => Action) {
  const featureId = NewFeaturesEnum.RECO_REZO_TENANT_PACK_V1;
  const { dispatch } = await openRentalScreen(to, {
    rentals: { get: answering(FILE) },
    given: [FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId, value: true })],
  });
  return dispatch;
}

async function press(...names: string[]) {
  for (const name of names) {
    const button = await screen.findByRole('button', { name });
    await act(async () => fireEvent.press(button));
    await wait(1000);
  }
}

test('a message to a landlord waits for whoever mends their file on the way, or buys the pack', async () => {
  const dispatch = await open(() => toContact(RENTAL));
  function seesMessage() {
    expect(navigationRef.getCurrentRoute()?.name).toBe('CLASSIFIED_TENANT_FEE_CONTACT_SCREEN');
    expect(screen.getByLabelText('Message')).toHaveDisplayValue('Bonjour');
  }
  await act(async () => fireEvent.changeText(screen.getByLabelText('Message'), 'Bonjour'));
  await press('Compléter mon Dossier Locataire', 'Éditer, Les garants', 'Valider', 'Retour');
  seesMessage();

  await press('Compléter mon Dossier Locataire');
  await dispatch(toBoughtPack());
  await press('Fermer', 'Retour');
  seesMessage();
});

test('a part is edited over the file, and the steps that lie under that one since a purchase stay whole', async () => {
  const dispatch = await open(toBoughtPack);
  // As the swipe of an iPhone, which passes by every button.
  async function swipeBack() {
    await dispatch(NavigationActions.back());
    await wait(1000);
  }
  await press('Suivant');
  expect(screen.getByText('1 locataire')).toBeOnTheScreen();
  await press('Fermer', 'Éditer, Les garants');
  expect(screen.getByText('Garant n°1')).toBeOnTheScreen();

  await swipeBack();
  expect(screen.getByText('Les locataires')).toBeOnTheScreen();
  await swipeBack();
  expect(screen.getByText('1 locataire')).toBeOnTheScreen();
});
