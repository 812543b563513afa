import { addYears } from 'date-fns/addYears';
import { differenceInYears } from 'date-fns/differenceInYears';

/** The first is the plan that the application sells, and whose price it quotes. */
export const PLANS_ENUM = {
  PROFESSIONAL_PROFILE__REALESTATE__2021_11_MONTHLY_5880: 'professional-profile__realestate--2021-11-monthly-5880',
  PROFESSIONAL_PROFILE__REALESTATE__2022_10_MONTHLY_11880: 'professional-profile__realestate--2022-10-monthly-11880',
} as const;

/** Its texts are translation keys. */
interface PlanExtraInformations {
  type: string;
  name: string;
  description: string;
  advantages: string[];
  /** How many ads the plan includes, unless that is agreed with each subscriber. */
  adVolume?: number;
  customAdvantages?: string[];
}

const advantageOf = (type: string) => (name: string) => `pro_pack_offer.${type}.advantage.${name}`;

const plan = (type: string, lastAdvantages: string[], more?: Partial<PlanExtraInformations>) => ({
  type,
  name: `pro_pack_offer.${type}.name`,
  description: `pro_pack_offer.${type}.description`,
  advantages: [
    advantageOf(type)('ads_number'),
    ...['ads_duration', 'editing_number'].map(advantageOf('common')),
    ...['bonus', ...lastAdvantages].map(advantageOf(type)),
  ],
  ...more,
});

// prettier-ignore
const PLANS = new Map<unknown, PlanExtraInformations>([
  [PLANS_ENUM.PROFESSIONAL_PROFILE__REALESTATE__2021_11_MONTHLY_5880, plan('essential', ['contact_number'], { adVolume: 10 })],
  [PLANS_ENUM.PROFESSIONAL_PROFILE__REALESTATE__2022_10_MONTHLY_11880, plan('plus_11880', ['contact_number'], { adVolume: 25 })],
  ['professional-profile__realestate--2023-02-monthly-14280', plan('plus_14280', ['contact_number', 'multi_broadcasting'], { adVolume: 30 })],
  ['professional-profile__realestate--2023-03-monthly-23880', plan('custom_23880', ['contact_number', 'multi_broadcasting'])],
  ['professional-profile__realestate--2023-02-custom-pricing', plan('custom', ['multi_broadcasting'], { customAdvantages: [advantageOf('custom')('ads_number_with_volume')] })],
]);

export const getPlanExtraInformations = (planId?: string) => PLANS.get(planId);

/** The first anniversary of a subscription that is still to come. */
export const computeRenewalDate = (startDate: Date) =>
  addYears(startDate, differenceInYears(new Date(), startDate) + 1);
