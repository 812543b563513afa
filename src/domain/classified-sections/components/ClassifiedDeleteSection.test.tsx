/*
 * Checks which flow the removal button opens for an ad, and for which ads there is no button. Each
 * case lays its changes over one published flat share, sets two feature flags, renders the section
 * and, where a button is expected, finds it by its French text and presses it. The dispatched
 * actions are then compared in order, because the ad has to be in the store before the next screen
 * opens.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { ClassifiedRemoveSlice } from '@/domain/classified/store/ClassifiedRemoveSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { changeLanguage } from '@/i18n/changeLanguage';
import { navigateToUnpublishClassifiedWebviewAction } from '@/links/destinations/webViews';
import {
  navigateToDeleteClassifiedAction as toDeletion,
  navigateToUnpublishClassifiedAction as toGenericFlow,
} from '@/navigation/destinations/classifiedManagement';
import { navigateToUnpublishRentalClassifiedAction as toRentalFlow } from '@/navigation/destinations/longTermRentals';
import { renderAdSection } from '@test/renderAdSection';
import { ClassifiedDeleteSection } from './ClassifiedDeleteSection';

// The buttons are looked up by their French texts, so the language is set before each test.
beforeEach(() => changeLanguage('fr'));

const { setLocalFeatureFlag } = FeatureFlagSlice.actions;
const FLAT_SHARE: NewClassified = {
  slug: 'chambre',
  title: 'Chambre',
  category: 'realestate__share',
  type: 'offering',
  ownerType: 'INDIVIDUAL',
  publicationStatus: 'published',
};

/**
 * By default the member owns the ad and both flags are on, so a case names only what differs.
 * `held` is the action that should store this same merged ad; the tests compare it with what the
 * press dispatched.
 */
function show(changes: NewClassified, { isMyClassified = true, ownScreens = true, rentalFlow = true } = {}) {
  const newClassified = { ...FLAT_SHARE, ...changes };
  const given = [
    setLocalFeatureFlag({ featureId: NewFeaturesEnum.REMOVE_AD, value: ownScreens }),
    setLocalFeatureFlag({ featureId: NewFeaturesEnum.TENANT_PROFILE_UNPUBLISHED_AD_REVAMP, value: rentalFlow }),
  ];
  const { actions } = renderAdSection(<ClassifiedDeleteSection />, { newClassified, isMyClassified }, { given });
  return { actions, held: ClassifiedRemoveSlice.actions.setClassified({ classified: newClassified }) };
}

const ARCHIVE = 'Mettre l’annonce hors ligne';

// Rent and share reach the rental flow; a flag that is off, a professional owner, a wanted ad or a
// sale each lead to the generic one. The last row shows that deletion does not depend on
// `ownScreens`.
test.each<[NewClassified, object, string, () => object]>([
  [{}, {}, ARCHIVE, toRentalFlow],
  [{ category: 'realestate__rent' }, {}, ARCHIVE, toRentalFlow],
  [{}, { rentalFlow: false }, ARCHIVE, toGenericFlow],
  [{ ownerType: 'PRO' }, {}, ARCHIVE, toGenericFlow],
  [{ type: 'looking_for' }, {}, ARCHIVE, toGenericFlow],
  [{ category: 'realestate__sale' }, {}, ARCHIVE, toGenericFlow],
  [{ publicationStatus: 'unpublished' }, { ownScreens: false }, 'Supprimer l’annonce', toDeletion],
])('%j with %j: the ad is held, then "%s" opens its flow', (changes, flags, text, destination) => {
  const { actions, held } = show(changes, flags);
  fireEvent.press(screen.getByText(text));
  // The order counts here: first the ad is stored, then the navigation starts.
  expect(actions.slice(0, 2)).toEqual([held, destination()]);
});

// The web page gets the slug and title in its own action, so the navigation comes first and no ad
// is held before it.
test('without screens of its own, the application opens the web page', () => {
  const { actions } = show({}, { ownScreens: false });
  fireEvent.press(screen.getByText(ARCHIVE));
  expect(actions[0]).toEqual(navigateToUnpublishClassifiedWebviewAction('chambre', 'Chambre'));
});

// The first row fails on ownership, the next two on who handles the ad, the last two on its
// status.
test.each<[NewClassified, boolean]>([
  [{}, false],
  [{ handledBy: 'pro' }, true],
  [{ handledBy: 'pro', publicationStatus: 'unpublished' }, true],
  [{ publicationStatus: 'draft' }, true],
  [{ publicationStatus: 'pending' }, true],
])('%j (own: %s) has no button', (changes, isMyClassified) => {
  show(changes, { isMyClassified });
  expect(screen.queryByRole('button')).toBeNull();
});
