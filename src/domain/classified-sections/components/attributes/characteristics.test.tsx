/*
 * Checks which texts the two sections of characteristics show for an ad, and what a press on them
 * does. The first and last tables compare the whole list of texts in order, so a missing, extra or
 * misplaced line fails. ClassifiedAttributesSection is fed by newClassified and ExtraFieldsSection
 * by classified, and the last table also checks that the extra fields stay away from categories
 * that have attributes of their own.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Classified } from '@/domain/classified/model/records/Classified';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { changeLanguage } from '@/i18n/changeLanguage';
import { systemLinks } from '@/platform/links/systemLinks';
import { renderAdSection, textsOnScreen } from '@test/renderAdSection';
import { ClassifiedAttributesSection } from './ClassifiedAttributesSection';
import { ExtraFieldsSection } from './ExtraFieldsSection';

// Set again before each test, because one of them switches to English and the other texts are
// expected in French.
beforeEach(() => changeLanguage('fr'));

const section = <ClassifiedAttributesSection />;
const NONE = 'Non renseigné';
const NO_DIAGNOSIS = ['Classe énergie', NONE, 'Emission de gaz à effet de serre', NONE];
/**
 * None of these opens the section alone, yet each has its row once a surface is filled in; the
 * table uses them both ways.
 */
const refusals = { category: 'realestate__rent', isFurnished: false, openToRoomates: false, nbPieces: 0 } as const;

// prettier-ignore
test.each<[string, NewClassified | undefined, string[]]>([
  ['no record', undefined, []],
  ['a car', { category: 'vehicles__cars', nbRooms: 2 }, []],
  ['only false and 0', refusals, []],
  ['only an empty list', { category: 'vacations__guest_rooms', equipments: [] }, []],
  ['a job without details', { category: 'job__internship' }, []],
  ['a job', { category: 'job', workingTimeType: 'full_time' }, ['Caractéristiques', 'Type de temps de travail', 'Temps plein']],
  ['a sale', { category: 'realestate__sale', nbPieces: 4, nbSquareMeters: 0 },
    ['Caractéristiques', 'Nombre de pièces', '4', 'Type de bien', NONE, 'Nombre de chambres', NONE, ...NO_DIAGNOSIS]],
  ['a rental whose lease has changed', { category: 'realestate__share', nbRooms: 1, isFurnished: true, rentalContractType: 'unfurnished_lease' },
    ['Caractéristiques', 'Nombre de chambres', '1', 'Type de bien', NONE, 'Nombre de pièces', NONE, 'Aménagement', 'Non meublé', ...NO_DIAGNOSIS]],
  ['false and 0 beside a surface', { ...refusals, nbSquareMeters: 76, dpe: 'NA', ges: 'G' },
    ['Caractéristiques', 'Surface', '76 m²', 'Type de bien', NONE, 'Nombre de pièces', '0 pièce', 'Aménagement', 'Non meublé',
      'Autoriser les colocations', 'Non', 'Classe énergie', 'Vierge', 'Emission de gaz à effet de serre', 'G']],
])('the attributes of %s', (_, newClassified, texts) => {
  renderAdSection(section, { newClassified });
  expect(textsOnScreen()).toEqual(texts);
});

test.each([
  ['fr', '16:00'],
  ['en_GB', '16:00'],
  ['en_US', '4:00 PM'],
])('in %s, guests arrive at %s', async (language, time) => {
  await changeLanguage(language);
  renderAdSection(section, { newClassified: { category: 'vacations__guest_rooms', arrivalTime: '16:00:00' } });
  // The title and the label come first and are cut off. The empty tiles and the other empty rows
  // of a guest room leave no text, so the time stands alone.
  expect(textsOnScreen().slice(2)).toEqual([time]);
});

test('amenities come in their own order, and those beyond three unfold', () => {
  // Bedding comes last in the ad and is expected first on the screen.
  const equipments = ['freeWifi', 'garden', 'towels', 'bedding'] as const;
  renderAdSection(section, { newClassified: { category: 'vacations__guest_rooms', equipments: [...equipments] } });
  const [bedding, wifi, towels, link] = textsOnScreen().slice(2);
  // Patterns are enough here, as the order matters and not the exact wording.
  expect([bedding, wifi, towels]).toEqual(
    [/lit|draps/i, /wi-?fi/i, /serviettes/i].map((word) => expect.stringMatching(word)),
  );
  // Four amenities less the three shown leave 1, hence the singular. The folded line stands before
  // the link in the tree, so the link is fourth only while that line is hidden.
  expect(link).toBe('+1 autre équipement');

  fireEvent.press(screen.getByText(link));
  // The unfolded line has taken the place of the link, which is gone.
  expect(textsOnScreen().slice(2)).toEqual([bedding, wifi, towels, 'Jardin']);
});

test('a class opens its own sheet; a missing or undated one is no button', () => {
  const open = jest.fn();
  const sale = { category: 'realestate__sale', ges: 'B' } as const;
  renderAdSection(section, { newClassified: { ...sale, dpeDate: '>30-06-2021' } }, { modalManager: { open } });
  // getByRole fails on more than one match, so this also proves that the missing energy class is
  // no button.
  fireEvent.press(screen.getByRole('button'));
  expect(open.mock.calls).toEqual([['ges']]);

  // The same class without dpeDate: the manager is there, but the row has nothing to open.
  renderAdSection(section, { newClassified: sale }, { modalManager: { open } });
  expect(screen.queryByRole('button')).toBeNull();
});

test.each([
  ['https://agence.example.com/honoraires', true],
  ['intent://scan#Intent;end', false],
])('the fee schedule %s is opened: %s', async (feeSchedule, isOpened) => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(systemLinks, 'canOpen').mockResolvedValue(true);
  // spyOn returns a spy that is already in place, so the reset clears the calls of an earlier row.
  const open = jest.spyOn(systemLinks, 'open').mockReset().mockResolvedValue();
  const { store } = renderAdSection(section, { newClassified: { category: 'realestate__sale', feeSchedule } });
  fireEvent.press(screen.getByText(feeSchedule));

  // Both results are compared together: a link is either opened once without a message, or not
  // opened and answered by one message.
  const outcome = () => [open.mock.calls, store.getState().Toast.messages.length];
  // The outcome comes after the press has returned, hence the wait.
  await waitFor(() => expect(outcome()).toEqual(isOpened ? [[[feeSchedule]], 0] : [[], 1]));
});

/**
 * The value and its text differ, which shows the source of each layout: "45m²" in a tile, "45
 * mètres carrés" in the table.
 */
const surface = { id: 'nb_square_meters', label: 'Surface', value: 45, valueText: '45 mètres carrés' };
const zero = { id: 'nb_rooms', label: 'Chambres', value: 0, valueText: 'Aucune' };

// In the second row the empty field is dropped and the zero does not count as filled, so nothing
// is shown. Beside a surface, the same zero has a row in the table but no tile.
test.each<[Classified['category'], Classified['extraFields'], string[]]>([
  ['home__furniture', [surface, zero], ['Caractéristiques', 'Surface', '45 mètres carrés', 'Chambres', 'Aucune']],
  ['home__furniture', [zero, {}], []],
  ['home__furniture', undefined, []],
  ['realestate', [surface], ['Caractéristique', 'Surface', '45m²']],
  ['realestate', [surface, zero], ['Caractéristiques', 'Surface', '45m²']],
  ['realestate__sale__new', [surface], []],
  ['realestate__rent', [surface], []],
  ['job', [surface], []],
])('the extra fields of %s, case %#', (category, extraFields, texts) => {
  renderAdSection(<ExtraFieldsSection />, { classified: { category, extraFields } });
  expect(textsOnScreen()).toEqual(texts);
});
