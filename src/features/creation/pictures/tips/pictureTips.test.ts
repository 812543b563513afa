/*
 * Checks which ads get the tips card, and which examples and last button each set of steps ends up
 * with.
 */
import { startStore } from '@test/startStore';
import { getSteps, shouldDisplayTipsCard } from './pictureTips';

// Covers a missing type, parent categories, a category outside the three groups and a missing
// category, all of which give no card.
test.each([
  ['home__diy', 'offering', true],
  ['vacations__guest_rooms', 'looking_for', true],
  ['realestate__sale__new', 'offering', true],
  ['realestate__rent', undefined, false],
  ['home', 'offering', false],
  ['realestate', 'offering', false],
  ['vehicles__cars', 'offering', false],
  [undefined, 'offering', false],
])('%s, %s has tips: %s', (category, type, hasTips) => expect(shouldDisplayTipsCard(category, type)).toBe(hasTips));

// Each string stands for one step, with + for a good example and - for a bad one, in display
// order.
test.each([
  ['vacations__rentals', 'rlx/step4-4.jpg', ['+++--', '++++', '+-+-+-', '++++'], 'Ajouter des photos'],
  ['realestate__share', 'realEstate/step4-3.jpg', ['+++--', '++++', '+-+-+-', '+++'], 'Ajouter des photos'],
  ['home__furniture', 'home/step3-4.jpg', ['++++', '+-+-', '+-+-'], 'Suivant'],
])('the examples of %s end with %s', (category, lastFile, verdicts, lastButton) => {
  startStore();
  const steps = getSteps(category);
  expect(steps.map(({ pictures }) => pictures.map(({ type }) => (type === 'good' ? '+' : '-')).join(''))).toEqual(
    verdicts,
  );
  // Compares only the path, so the host that the URL builder puts before it does not matter.
  expect(steps.at(-1)?.pictures.at(-1)?.source).toContain(`/images/adCreation/picturesTips/${lastFile}`);
  expect(steps.at(-1)?.nextCta).toBe(lastButton);
});
