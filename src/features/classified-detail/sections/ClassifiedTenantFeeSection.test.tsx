import { act } from '@testing-library/react-native';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { TenantFeeSlice } from '@/domain/tenancy/store/TenantFeeSlice';
import { changeLanguage } from '@/i18n/changeLanguage';
import { linesOnScreen, renderAdSection, unanswered } from '@test/renderAdSection';
import { ClassifiedTenantFeeSection } from './ClassifiedTenantFeeSection';

jest.useFakeTimers();
beforeEach(() => changeLanguage('en_GB'));

const member = { locale: 'en_GB' } as const;

const { requestTenantFeeByClassifiedId: request, requestTenantFeeByClassifiedIdSuccess: success } =
  TenantFeeSlice.actions;
const DEPOSIT = 'on this rental. The owner requires a security deposit.';

// prettier-ignore
test.each<[NewClassified, number, boolean, string[]]>([
  [{ tenantFeePayableBy: 'landlord' }, 10_000, true, ['The owner pays the 600 € service charge applied to this rental.']],
  [{ tenantFeePayableBy: 'shared' }, 0, true, [`A service charge of 500 € will be applied ${DEPOSIT}`]],
  [{}, 10_000, true, [`After deducting the price of your Priority Tenant Pack, a service charge of 600 € 500 € will apply ${DEPOSIT}`]],
  [{}, 0, false, []],
  [{ tenantFeePayableBy: undefined }, 0, true, []],
  [{ tenantFeeApplicable: false }, 0, true, []],
])('the fee of %j, with a pack of %i and the flag %s, on a rent in dollars', (changes, tenantPackPrice100, isOn, lines) => {
  const ad = { uuid: 'a', currency: 'USD', tenantFeeApplicable: true, tenantFeePayableBy: 'tenant', ...changes } as const;
  const { store, atMount } = renderAdSection(<ClassifiedTenantFeeSection />, { newClassified: ad }, {
    member,
    flags: { TENANT_MATCHING_MVP: isOn },
    clients: { longTermRentalsOpen: { get: unanswered } },
  });
  expect(atMount).toEqual(ad.tenantFeeApplicable ? [request({ classifiedId: 'a', memberId: 'me' })] : []);
  expect(linesOnScreen()).toEqual([]);

  const tenantFee = { total100: 50_000, subtotal100: 60_000, tenantPackPrice100, classifiedRentPrice100: 1 };
  act(() => void store.dispatch(success({ classifiedId: 'a', tenantFee })));
  expect(linesOnScreen()).toEqual(lines);
});
