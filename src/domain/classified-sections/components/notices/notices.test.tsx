import { fireEvent, screen } from '@testing-library/react-native';
import type { User } from '@/core/member/User';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { changeLanguage } from '@/i18n/changeLanguage';
import { navigateToClassifiedsWebview } from '@/links/destinations/webViews';
import { navigateToContactClassifiedWebviewAction } from '@/navigation/destinations/messaging';
import { linesOnScreen, renderAdSection } from '@test/renderAdSection';
import {
  ClassifiedAgencyNotOkSection,
  ClassifiedDiscussionSection,
  ClassifiedGuestRoomAskAvailabilitySection,
} from './noticeSections';

jest.useFakeTimers();
beforeEach(() => changeLanguage('fr'));

const REFUSAL = 'Ce membre ne souhaite pas être contacté par des professionnels';
const [ASK, DISCUSS] = ['Demander la disponibilité et le tarif', 'Voir la discussion'];

function showSections(ad: NewClassified, isMyClassified: boolean, agencyOK?: boolean) {
  const sections = (
    <>
      <ClassifiedAgencyNotOkSection />
      <ClassifiedGuestRoomAskAvailabilitySection />
      <ClassifiedDiscussionSection />
    </>
  );
  const classified = { category: ad.category, agencyOK, user: { firstName: 'Marc' } as User };
  const newClassified = { slug: 'a', title: 'Titre', ...ad };
  return renderAdSection(sections, { classified, newClassified, isMyClassified }, { member: {} });
}

test.each<[NewClassified, boolean, boolean | undefined, string[]]>([
  [{ category: 'vacations__guest_rooms' }, false, undefined, [REFUSAL, ASK]],
  [{ category: 'vacations__guest_rooms' }, true, false, [REFUSAL]],
  [{ category: 'realestate' }, false, false, [REFUSAL]],
  [{ category: 'realestate__sale' }, false, true, []],
  [{ category: 'vacations__rentals' }, false, false, []],
  [{ category: 'animals', type: 'question' }, true, false, ['Discussion entre QVL', DISCUSS]],
])('the sections of %j (own: %s, agencies: %s)', (ad, isMyClassified, agencyOK, lines) => {
  showSections(ad, isMyClassified, agencyOK);
  expect(linesOnScreen()).toEqual(lines);
});

test.each([
  [ASK, () => navigateToContactClassifiedWebviewAction({ slug: 'a', firstName: 'Marc' })],
  [DISCUSS, () => navigateToClassifiedsWebview('a', 'Titre')],
])('"%s" opens its page', (text, destination) => {
  const { actions } = showSections({ category: 'vacations__guest_rooms', type: 'question' }, false);
  fireEvent.press(screen.getByText(text));
  expect(actions[0]).toEqual(destination());
});
