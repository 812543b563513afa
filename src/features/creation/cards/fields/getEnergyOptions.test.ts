import { getEnergyTranslation, NewDpeDate, OldDpeDate } from '@/domain/classified/model/energy/energyClasses';
import { changeLanguage } from '@/i18n/changeLanguage';
import { COLORS } from '@/theme/tokens';
import { getEnergyOptions } from './getEnergyOptions';

beforeEach(() => changeLanguage('en_GB'));

test.each([
  ['dpe', 'D', OldDpeDate, '151 to 230 KWh/m² per year'],
  ['dpe', 'D', NewDpeDate, '181 to 250 KWh/m² per year'],
  ['dpe', 'D', undefined, '181 to 250 KWh/m² per year'],
  ['ges', 'D', OldDpeDate, '21 to 35 kg CO2/m² per year'],
  ['ges', 'H', OldDpeDate, ''],
] as const)('%s %s of %s reads "%s"', (type, value, date, text) => {
  expect(getEnergyTranslation(type, value, date)).toBe(text);
});

test('only letters have a badge, and G has a white one', () => {
  const options = getEnergyOptions('ges', OldDpeDate).map(({ value, label, icon }) => [value, label, icon?.props]);
  expect(options.slice(5)).toEqual([
    ['F', '56 to 80 kg CO2/m² per year', { label: 'F', backgroundColor: '#D246EC', textColor: COLORS.BLACK }],
    ['G', 'more than 80 kg CO2/m² per year', { label: 'G', backgroundColor: '#A531B3', textColor: COLORS.WHITE }],
    ['NA', 'Blank', undefined],
    ['IP', 'In progress', undefined],
  ]);
});
