/*
 * Renders the price table for one ad after another and compares all the text on screen, in order.
 * Each case names only what differs from a rent of 800 with charges of 60 in euros, and the
 * amounts it expects; no amounts means an empty screen.
 */
import type { Classified } from '@/domain/classified/model/records/Classified';
import { changeLanguage } from '@/i18n/changeLanguage';
import { linesOnScreen, renderAdSection } from '@test/renderAdSection';
import { ClassifiedPriceTableSection } from './ClassifiedPriceTableSection';

jest.useFakeTimers();
beforeEach(() => changeLanguage('en_GB'));

const member = { locale: 'en_GB' } as const;

test.each<[Partial<Classified>, string[]]>([
  [{}, ['€800', '€60', '€860']],
  [{ category: 'realestate__share', rentalCharge: 0, currency: 'GBP' }, ['£800', '£0', '£800']],
  [{ currency: 'euros' }, ['euros', 'euros', 'euros']],
  [{ rentalCharge: undefined }, []],
  [{ price: 0 }, []],
  [{ category: 'realestate__sale' }, []],
])('the table of %j', (changes, amounts) => {
  // The changes are spread last, so an explicit undefined really removes the charges of 60 instead
  // of leaving them in place.
  const classified = {
    category: 'realestate__rent',
    price: 800,
    rentalCharge: 60,
    currency: 'EUR',
    ...changes,
  } as const;
  renderAdSection(<ClassifiedPriceTableSection />, { classified }, { member });
  // Pairs each amount with the label at its position: 800, 60 and 860 become Rent, €800, Amount of
  // charges, €60, Total per month, €860.
  const rows = amounts.flatMap((amount, row) => [['Rent', 'Amount of charges', 'Total per month'][row], amount]);
  expect(linesOnScreen()).toEqual(rows.length ? ['Price', ...rows] : []);
});
