import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { getCategoryIdFromSeoFriendlyId, getSeoFriendlyId } from '@/domain/classified/model/categories/categorySlugs';
import { getClassifiedTypeInfos } from '@/domain/classified/model/categories/ClassifiedsTypes';
import { changeLanguage } from '@/i18n/changeLanguage';
import { translate } from '@/i18n/translate';
import { AllCategoriesById, getCategoryPath, getTranslationFromCategories } from './categoryLookups';

afterEach(() => changeLanguage('fr'));

test('every category but new-build lies under its parent, with an icon above it and a slug that leads back to it', () => {
  for (const id of Object.values(CategoryEnum).filter((value) => value !== 'realestate__sale__new')) {
    const [parent] = id.split('__');
    expect(getCategoryPath(id)).toBe(parent === id ? id : `${parent}/${id}`);
    expect(AllCategoriesById[parent]?.iconName).toBeTruthy();
    expect(getCategoryIdFromSeoFriendlyId(getSeoFriendlyId(id))).toBe(id);
  }
});

test.each(['realestate__sale__new', 'job-onetime', 'constructor', '__proto__'])('%s is found nowhere', (id) => {
  for (const found of [AllCategoriesById[id], getCategoryPath(id), getSeoFriendlyId(id), getClassifiedTypeInfos(id)]) {
    expect(found).toBeUndefined();
  }
  expect(getTranslationFromCategories(id)).toBe('');
});

test('no category means all of them, and slugs are French only', () => {
  expect([getCategoryPath(), getCategoryPath(''), getCategoryIdFromSeoFriendlyId('toutes-categories')]).toEqual([
    'all',
    'all',
    'all',
  ]);
  expect(getTranslationFromCategories()).toBe('Toutes les catégories');
  expect(getCategoryIdFromSeoFriendlyId('immobilier', 'en')).toBeUndefined();
  expect(getCategoryIdFromSeoFriendlyId()).toBeUndefined();
});

test('a category and the types it offers are worded in the language of the moment', async () => {
  const read = () => [
    getTranslationFromCategories('realestate__rent'),
    ...AllCategoriesById.realestate__rent.adTypes!.map(({ value, label }) => `${value}: ${translate(label)}`),
  ];
  expect(read()).toEqual([
    'Locations immobilières',
    'offering: Je loue',
    'looking_for: Je recherche',
    'lending: Je prête',
    'exchange: J’échange',
  ]);
  await changeLanguage('en_GB');
  expect(read().slice(0, 2)).toEqual(['Real Estate Rentals', 'offering: For Rent']);
});
