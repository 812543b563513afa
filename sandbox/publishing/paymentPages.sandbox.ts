/*
 * Stands in for the web pages where an ad's owner pays. For each entry of `pages`, a GET shows the
 * offer with its buttons, and a POST carries out the payment, with no card asked for. A paying
 * button posts the name of an end; the POST checks it, puts a waiting ad online, applies the
 * page's `grant` and redirects to the address that `ends` builds. Both requests go through
 * `ownAd`, so another member gets a 403.
 */
import type { Context } from 'hono';
import type { WebRouteId } from '@/links/routes/WebRouteId';
import type { Ad } from '@sandbox/ads/Ad';
import { subscribeRental } from '@sandbox/ads/paidServices';
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { type PageButton, webPage } from '@sandbox/kit/webPage';
import { webRoute } from '@sandbox/kit/webRoute';
import { findMember } from '@sandbox/members/members';
import { addInvoice } from '@sandbox/payments/invoices';
import { visitorOf } from '@sandbox/site/visitorOf';
import { ownAd } from './ownAd';
import { settle } from './publish';

/**
 * An ad without a professional profile leads to its owner's uuid instead.
 */
const profileOf = ({ profileId, owner }: Ad) => `/ui/profiles/${profileId ?? owner.uuid}`;

/** The pages at which the application closes its web view. */
const ends = {
  published: (ad: Ad) => `/ui/create-classified/${ad.uuid}/publish`,
  ad: (ad: Ad) => `/fr/annonce/${ad.slug}`,
  bought: (ad: Ad) => `/fr/annonce/${ad.slug}?app.transaction.success=1`,
  search: () => '/fr/recherche',
  ownAds: (ad: Ad) => `/fr/m/${findMember(ad.owner.uuid)?.vanity}/posts`,
  profile: profileOf,
  dashboard: (ad: Ad) => `${profileOf(ad)}/dashboard`,
  plan: (ad: Ad) => `${profileOf(ad)}/plan/real_estate`,
  subscribed: (ad: Ad) => `/ui/vacation-rental-subscription/success/${ad.uuid}`,
  calendar: (ad: Ad) => `/rental-calendar/${ad.uuid}`,
};

/**
 * The names double as the values of `?end=` in the paying buttons, so renaming one changes the
 * addresses that are posted to.
 */
type End = keyof typeof ends;

interface PaymentPage {
  route: WebRouteId;
  title: string;
  offer: string;
  /** The texts of the buttons that pay, and of those that don't, by where they lead. */
  paying: Partial<Record<End, string>>;
  leaving: Partial<Record<End, string>>;
  /**
   * What the payment brings besides putting a waiting ad online. It runs before the redirect, on
   * the stored ad.
   */
  grant?: (ad: Ad) => void;
}

/**
 * `Payer` comes first and leads to the success page; `paying` adds further buttons after it.
 */
const subscriptionPage = (route: WebRouteId, title: string, paying?: PaymentPage['paying']): PaymentPage => ({
  route,
  title,
  offer: 'Un an en ligne\u00a0: 144,00\u00a0€.',
  paying: { subscribed: 'Payer', ...paying },
  leaving: { ownAds: 'Plus tard' },
  // Settles whatever the ad's status, while the POST below does so only for a waiting ad. For that
  // one the second call changes nothing, since it is already published and paid.
  grant(ad) {
    subscribeRental(ad.slug);
    settle(ad);
  },
});

/**
 * Amounts are in cents: 4900 stands for the 49,00 € of the offer. An ad without a profile is paid
 * for without an invoice.
 */
const billing = (product: string, amount: number) => (ad: Ad) => {
  if (ad.profileId) addInvoice(ad.profileId, product, amount);
};

const pages: PaymentPage[] = [
  subscriptionPage('next__ui__vacation-rental-subscription__landing-page__classifiedUuid', 'Publiez votre location', {
    calendar: 'Payer et ouvrir mon calendrier',
  }),
  subscriptionPage('qox_app_ad_rentalsubscription', 'Publiez votre chambre d’hôtes'),
  {
    route: 'next__ui__classified-package__classifiedUuid__offers',
    title: 'Publiez votre bien',
    offer: 'Deux mois en ligne\u00a0: 49,00\u00a0€.',
    paying: {
      published: 'Payer',
      ad: 'Payer et voir l’annonce',
      profile: 'Payer et voir mon profil',
      plan: 'Payer et voir les abonnements',
    },
    leaving: { ownAds: 'Plus tard' },
    grant: billing('classified-pro-pack', 4900),
  },
  {
    route: 'next__ui__classified-package__classifiedUuid__offers__job',
    title: 'Publiez votre offre d’emploi',
    offer: 'Deux mois en ligne\u00a0: 79,00\u00a0€.',
    paying: { published: 'Payer', dashboard: 'Payer et voir mon tableau de bord' },
    leaving: { ownAds: 'Plus tard' },
    grant: billing('classified-pro-pack', 7900),
  },
  {
    route: 'qox_app_ad_buyoptions',
    title: 'Mettez votre annonce en avant',
    offer: 'La mention «\u00a0Urgent\u00a0» pendant 7 jours\u00a0: 9,00\u00a0€.',
    paying: { bought: 'Payer' },
    leaving: { ad: 'Continuer sans option', search: 'Parcourir les annonces', ownAds: 'Mes annonces' },
    grant(ad) {
      ad.urgent = true;
      billing('options', 900)(ad);
    },
  },
];

/**
 * A route names its ad by uuid or by slug, and `ownAd` takes either.
 */
const adOf = (c: Context, { classifiedUuid, slug }: Record<string, string>) =>
  ownAd(classifiedUuid ?? slug, visitorOf(c));

/**
 * Buttons that pay submit to the same page with their end, while those that leave are plain links,
 * resolved at once for this ad.
 */
const buttonsOf = ({ paying, leaving }: PaymentPage, ad: Ad): PageButton[] => [
  ...Object.entries(paying).map(([end, text]) => ({ text, submit: `?end=${end}` })),
  ...Object.entries(leaving).map(([end, text]) => ({ text, to: ends[end as End](ad) })),
];

export default sandboxModule(({ site }) => {
  for (const page of pages) {
    site.get(
      '*',
      webRoute(page.route, (c, params) => {
        const ad = adOf(c, params);
        return webPage(c, { title: page.title, text: `${ad.title}. ${page.offer}`, buttons: buttonsOf(page, ad) });
      }),
    );

    site.post(
      '*',
      webRoute(page.route, (c, params) => {
        const ad = adOf(c, params);
        const end = c.req.query('end') ?? '';
        // Refuses an unknown end before anything changes. An end that only leaves, such as
        // `ownAds` here, is refused too, or it would count as a payment.
        if (!Object.hasOwn(page.paying, end)) throw problem(400, 'Cette offre n’existe pas.');
        // An ad that is already online can buy an option without its payment status being touched.
        if (ad.status === 'waiting_for_payment') settle(ad);
        page.grant?.(ad);
        // A 303 has the browser fetch the next page with a GET instead of posting again.
        return c.redirect(ends[end as End](ad), 303);
      }),
    );
  }
});
