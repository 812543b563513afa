/*
 * Checks which lines the description section draws and for which categories the text is cut.
 */
import { screen } from '@testing-library/react-native';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { changeLanguage } from '@/i18n/changeLanguage';
import { linesOnScreen, renderAdSection } from '@test/renderAdSection';
import { ClassifiedDescriptionSection } from './ClassifiedDescriptionSection';

jest.useFakeTimers();
beforeEach(() => changeLanguage('fr'));

const realEstateCompany = { name: 'Bâtir', logoUrl: 'http://127.0.0.1/logo.png' };
/**
 * The default text has blanks at both ends and an unclosed tag: the blanks must go, and the tag
 * must show as plain text.
 */
const show = (ad: NewClassified) =>
  renderAdSection(<ClassifiedDescriptionSection />, { newClassified: { description: '\n Un <b>mot ', ...ad } });

// An empty description draws nothing, while one made of blanks still draws the title. The
// builder's line needs a new-build sale, a name and a logo together.
test.each<[NewClassified, string[]]>([
  [{ description: '' }, []],
  [{ description: '  ' }, ['Description', '']],
  [{ category: 'realestate__sale__new', realEstateCompany }, ['Description', 'Bâtir vous propose :', 'Un <b>mot']],
  [{ category: 'realestate__sale__new', realEstateCompany: { name: 'Bâtir' } }, ['Description', 'Un <b>mot']],
  [{ category: 'realestate__sale', realEstateCompany }, ['Description', 'Un <b>mot']],
])('the description of %j', (ad, lines) => {
  show(ad);
  expect(linesOnScreen()).toEqual(lines);
});

test.each([
  ['vacations', true],
  ['realestate__share', true],
  ['vehicles__cars', false],
] as const)('that of %s is cut: %s', (category, isCut) => {
  show({ category });
  // One prop may match several nested elements, so any match counts as a cut.
  expect(screen.UNSAFE_queryAllByProps({ numberOfLines: 8 }).length > 0).toBe(isCut);
});
