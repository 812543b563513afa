/*
 * Checks that each readiness leads to exactly one of the three ways to approve a booking, from the
 * service's text through the normalizer to the predicates.
 */
import {
  isDirectAcceptance,
  isIbanModalRequired,
  isOldWorkflowRequired,
  normalizeStripeAccountStatusResponseEnum,
} from './payoutReadiness';

const ROADS = [isDirectAcceptance, isIbanModalRequired, isOldWorkflowRequired];

test.each([
  ['account_required', isIbanModalRequired],
  ['account_incomplete', isIbanModalRequired],
  ['account_ready', isDirectAcceptance],
  ['account_missing_iban', isDirectAcceptance],
  ['account_incompatible', isOldWorkflowRequired],
  ['unknown', isOldWorkflowRequired],
  ['', isOldWorkflowRequired],
])('an approval takes one road when the service says "%s"', (wire, road) => {
  // Comparing the whole filtered list catches two roads that overlap as well as a status that has
  // none.
  expect(ROADS.filter((holds) => holds(normalizeStripeAccountStatusResponseEnum(wire)))).toEqual([road]);
});

test('none is taken before the readiness is known', () => {
  expect(ROADS.filter((holds) => holds(undefined))).toEqual([]);
});
