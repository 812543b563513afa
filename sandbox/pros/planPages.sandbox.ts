/*
 * Serves the pages where a professional buys a monthly property plan. A table describes the pages,
 * which differ mainly in the plans they offer, and one handler answers them all. It checks that
 * the profile is the visitor's, shows a button for each plan, and applies the purchase when a
 * choice is posted. A purchase changes the subscription, the invoices, the scouting options and
 * the ads, then leads to the page's exit.
 */
import type { Context } from 'hono';
import type { WebRouteId } from '@/links/routes/WebRouteId';
import { ads } from '@sandbox/ads/ads';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { type PageButton, webPage } from '@sandbox/kit/webPage';
import { webRoute } from '@sandbox/kit/webRoute';
import { addInvoice } from '@sandbox/payments/invoices';
import { findPlan, type Plan, plans } from '@sandbox/payments/plans';
import { activeSubscriptionOf, subscribe } from '@sandbox/payments/subscriptions';
import { isProProperty, publish } from '@sandbox/publishing/publish';
import { visitorOf } from '@sandbox/site/visitorOf';
import type { Profile } from './Profile';
import { findProfile } from './profiles';

const SUBSCRIPTION = 'professional-profile__realestate';
const SCOUTINGS_OF_A_PLAN = 5;
const ON_SALE = [plans.essential, plans.plus, plans.premium];

interface PlanPage {
  route: WebRouteId;
  title: string;
  text: string;
  /**
   * Worked out anew at each request. It also limits what can be bought, since a posted choice is
   * looked up in its result.
   */
  offers(c: Context, profile: Profile): Plan[];
  /** Where it ends, paid or not, below the profile's own address. */
  end?: string;
  buttons?: PageButton[];
}

/**
 * Zero without a subscription, so that any plan with a volume then counts as a step up.
 */
const quotaOf = ({ id }: Profile) => activeSubscriptionOf(id)?.adVolume ?? 0;

const pages: PlanPage[] = [
  {
    route: 'next__ui__profiles__profileId__payment',
    title: 'Votre mandat SEPA',
    text: 'L’abonnement Immo est prélevé chaque mois, sans engagement.',
    // A missing or unknown plan in the address offers nothing, which leaves only the button to go
    // away.
    offers: (c) => ON_SALE.filter(({ id }) => id === c.req.query('plan')),
  },
  {
    route: 'next__ui__profiles__profileId__plan__real_estate',
    title: 'Les abonnements Immo',
    text: 'Gardez vos biens en ligne toute l’année.',
    // Compares the objects themselves, so `findPlan` has to return the very ones held in `plans`.
    offers: (_, { id }) => ON_SALE.filter((plan) => plan !== findPlan(activeSubscriptionOf(id)?.planId)),
    buttons: [{ text: 'Publier une annonce', to: '/fr/creer-une-annonce' }],
  },
  {
    route: 'next__ui__profiles__profileId__plan__real_estate_scout',
    title: 'La Pige Mandat',
    text: `Chaque abonnement vous permet d’écrire à ${SCOUTINGS_OF_A_PLAN} propriétaires.`,
    offers: () => ON_SALE,
  },
  {
    route: 'next__ui__profiles__profileId__upgrade-subscription__real_estate',
    title: 'Passez à l’abonnement supérieur',
    text: 'Toutes les annonces de votre abonnement sont déjà en ligne.',
    // Strictly more than the current quota: at 10 ads, a plan of 10 is left out and one of 20
    // stays.
    offers: (_, profile) => ON_SALE.filter(({ adVolume = 0 }) => adVolume > quotaOf(profile)),
    end: '/my-classifieds',
  },
];

/**
 * In cents: 2900 is shown as "29,00". Each plan on sale must have a price of type `vat`.
 */
const amountOf = ({ prices }: Plan) => prices.find(({ type }) => type === 'vat')!.amount;
const offerOf = (plan: Plan) =>
  `Payer ${(amountOf(plan) / 100).toFixed(2).replace('.', ',')} € par mois (${plan.adVolume} annonces)`;

/** The ads that waited for a plan go online, as far as its quota goes. */
function pay(profile: Profile, plan: Plan, upsoldAd?: string) {
  // Subscribing comes first, so that the plan is already active when the ads are published.
  subscribe(profile.id, plan);
  addInvoice(profile.id, SUBSCRIPTION, amountOf(plan));
  profile.options.real_estate_scouting += SCOUTINGS_OF_A_PLAN;
  ads
    .filter((ad) => ad.owner.uuid === profile.memberId && isProProperty(ad))
    .filter(({ status, uuid }) => status === 'waiting_for_payment' || uuid === upsoldAd)
    .forEach(publish);
}

function answer({ title, text, offers, end = '', buttons = [] }: PlanPage, c: Context, profileId: string) {
  const profile = findProfile(profileId);
  if (!profile || profile.memberId !== visitorOf(c)?.uuid) return webPage(c, { title: 'Cet achat n’est pas possible' });
  const offered = offers(c, profile);
  const exit = `/fr/ui/profiles/${profile.id}${end}`;

  // A GET never buys, even with `chosen` in its address. A plan that is no longer offered is not
  // bought either: the page is shown again.
  const chosen = c.req.method === 'POST' && offered.find(({ id }) => id === c.req.query('chosen'));
  if (chosen) {
    pay(profile, chosen, c.req.query('classifiedUuid'));
    // With 303 the browser fetches the exit by GET, so reloading that page does not pay twice.
    return c.redirect(exit, 303);
  }
  // Each button sends the current query back with the plan added, so `classifiedUuid` is still
  // there when the purchase is made.
  const paying = offered.map((plan) => ({
    text: offerOf(plan),
    submit: `?${new URLSearchParams({ ...c.req.query(), chosen: plan.id })}`,
  }));
  return webPage(c, { title, text, buttons: [...paying, ...buttons, { text: 'Plus tard', to: exit }] });
}

export default sandboxModule(({ site }) => {
  for (const page of pages) {
    site.on(
      ['GET', 'POST'],
      '*',
      webRoute(page.route, (c, { profileId }) => answer(page, c, profileId)),
    );
  }

  site.get(
    '*',
    webRoute('next__ui__professional__landing-page', (c) =>
      webPage(c, {
        title: 'Le Profil Pro',
        text: 'Présentez votre activité, recueillez les avis de vos clients et apparaissez dans l’annuaire du réseau.',
        buttons: [{ text: 'Lire la charte des professionnels', to: '/ui/professional/charter' }],
      }),
    ),
  );
});
