/*
 * Fills one member's notification centre with a fixed history, from two minutes to a year old.
 * Each row pairs an age in days with a notification, built from an ad, from a member or by hand.
 * When the seed runs, the rows go through `notify` like live ones, but with their own ids and
 * dates, and the viewing date is then set so that some are still unread.
 */
import { findAd } from '@sandbox/ads/ads';
import { daysAgo } from '@sandbox/kit/daysAgo';
import { origin } from '@sandbox/kit/origin';
import { amendSeed } from '@sandbox/kit/seeded';
import { slugOf } from '@sandbox/kit/slugOf';
import { uuidOf } from '@sandbox/kit/uuidOf';
import { askedMember, findMember, memberOf, memberUuid } from '@sandbox/members/members';
import { aboutMember, notify, viewedDates, worded, type NotificationRow } from './notifications';

/**
 * Ages are counted in days, so an hour is a fraction of one: 25 minutes come to 25 / 1440, about
 * 0.017 day.
 */
const HOUR = 1 / 24;
const MINUTE = HOUR / 60;

/** By their place in the centre, from 0. */
export const seededNotificationId = (place: number) => uuidOf(`notification ${place}`);

/**
 * The asterisks mark what `worded` turns bold, and removes from the plain body. Two of the texts
 * name a fixed person and take no owner.
 */
const AD_TEXTS = {
  'ad_post.added': (owner: string) => `*${owner}* a publié une annonce`,
  'ad_post.shared_to': () => '*Marc* vous recommande une annonce',
  'ad_post.shared_by': () => '*Awa* a partagé votre annonce',
  'ad_search.alert': () => 'Du nouveau pour *votre recherche*',
  'network_ad.alert': (owner: string) => `Dans votre réseau, *${owner}* propose`,
};

/**
 * Each text follows the member's name, which `aboutMember` puts in front. Two of them repeat the
 * words that sponsorships.ts sends for the same categories, so a change of wording concerns both
 * places.
 */
const DEEDS = {
  'referral.invitation': 'a accepté votre invitation.',
  'referral.newcomer': 'vient de rejoindre Quorvel.',
  'referral.one_more_referrer': 'vous parraine.',
  'referral.refer_back': 'vous parraine. Et si vous en faisiez autant\u00a0?',
  'referral.validated': 'a trouvé ses trois parrains.',
  'referral.refer_pending_member': 'vous demande votre parrainage.',
};

function ad(category: keyof typeof AD_TEXTS, title: string): NotificationRow {
  // The title has to lead to an existing ad: if `findAd` gave undefined, taking it apart would
  // throw and stop the seed.
  const { owner, photos, slug } = findAd(slugOf(title))!;
  const { firstName, picture } = askedMember(owner.uuid);
  // For a search alert the text becomes "Du nouveau pour votre recherche", a colon and the title,
  // with "votre recherche" between bold tags in the rich body alone.
  return {
    category,
    ...worded(`${AD_TEXTS[category](firstName)}\u00a0: ${title}`),
    imageUrl: category === 'network_ad.alert' ? picture : photos[0],
    link: `${origin()}/fr/annonce/${slug}`,
  };
}

const member = (category: keyof typeof DEEDS, key: string) =>
  aboutMember(findMember(memberUuid(key)) ?? askedMember(key), category, DEEDS[category]);

// prettier-ignore
const rows = (): [days: number, NotificationRow][] => [
  [2 * MINUTE, ad('ad_search.alert', 'Vélo hollandais trois vitesses')],
  [25 * MINUTE, { category: 'community.news', ...worded('Votre profil a reçu *12 visites* cette semaine.') }],
  [2 * HOUR, member('referral.refer_pending_member', 'salome-weber')],
  [5 * HOUR, { ...ad('ad_post.added', 'Piano droit d’étude'), bodyRich: '<b>Hugo a publié une annonce</i>' }],
  [21 * HOUR, member('referral.refer_back', 'professional')],
  [1, { ...ad('ad_post.shared_by', 'Table de ferme en chêne massif'), bodyRich: undefined }],
  [2, member('referral.refer_pending_member', 'theo-rolland')],
  [2.2, ad('network_ad.alert', 'Taille-haie à prêter')],
  [3, member('referral.newcomer', 'simon-marteau')],
  [4, ad('ad_post.shared_to', 'Chalet au pied des pistes')],
  [5, member('referral.refer_back', 'english')],
  [6, ad('ad_post.added', 'Deux places pour un soir d’opéra')],
  [8, ad('ad_search.alert', 'Studio refait à neuf')],
  [10, member('referral.newcomer', 'emma-barbier')],
  [12, ad('ad_post.added', 'Manteau en laine bleu nuit')],
  [15, ad('ad_post.shared_by', 'Lit à barreaux et son matelas')],
  [18, ad('network_ad.alert', 'Cours d’anglais pour lycéens')],
  [22, member('referral.validated', 'linh-nguyen')],
  [28, member('referral.invitation', 'linh-nguyen')],
  [35, ad('ad_search.alert', 'Deux-pièces meublé sur cour')],
  [42, ad('ad_post.shared_to', 'Break familial, première main')],
  [50, { category: 'community.news', body: 'Bel anniversaire, Camille\u00a0! Toute l’équipe pense à vous.' }],
  [60, member('referral.one_more_referrer', 'host')],
  [75, ad('ad_post.added', 'Appartement traversant près du parc')],
  [90, member('referral.validated', 'samuel-cohen')],
  [105, member('referral.invitation', 'samuel-cohen')],
  [120, ad('ad_post.added', 'Maison de famille à deux pas de l’océan')],
  [140, ad('ad_post.shared_to', 'Chambre dans une colocation de trois')],
  [160, member('referral.newcomer', 'julien-marty')],
  [190, ad('network_ad.alert', 'Assistant ou assistante d’agence')],
  [220, member('referral.validated', 'awa-diallo')],
  [250, member('referral.invitation', 'awa-diallo')],
  [290, member('referral.newcomer', 'charlotte-marquet')],
  [330, member('referral.newcomer', 'marc-dubois')],
  [365, member('referral.newcomer', 'arthur-garnier')],
];

amendSeed(() => {
  const camille = memberOf('member');
  // The id comes from the row's place, so a row inserted in the middle shifts the ids of all that
  // follow. The order of storing doesn't matter to readers, as `notificationsOf` sorts by date.
  rows().forEach(([days, row], place) =>
    notify(camille, { ...row, id: seededNotificationId(place), createdAt: daysAgo(days) }),
  );
  // Three hours ago falls between the rows aged 2 and 5 hours, so the first three are unread and
  // the others viewed.
  viewedDates.set(camille.uuid, daysAgo(3 * HOUR));
});
