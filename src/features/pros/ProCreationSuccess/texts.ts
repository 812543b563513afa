/*
 * Gives the success page its words in French and English through `t`. In each language the
 * sentence about the ads found is written once and also opens the longer text about the SEPA
 * mandate, so a change to it reaches both.
 */
import { ts18n } from '@/i18n/ts18n';

/**
 * The plural branches reach into the next sentence because its pronoun has to agree: 1 ad gives
 * "Vous la retrouverez", 3 give "Vous les retrouverez". The verb follows the closing brace, so
 * each branch must end on the pronoun.
 */
const FOUND_FR =
  'Nous avons trouvé {count, plural, =0 {# annonce Pro déjà existante sur votre profil.\n\nVous la} one {# annonce Pro déjà existante sur votre profil.\n\nVous la} other {# annonces Pro déjà existantes sur votre profil.\n\nVous les}} retrouverez dans votre section «\u00a0annonces Pro\u00a0».';
/**
 * There is no `=0` branch here, so a count of zero would take `other`.
 */
const FOUND_EN =
  'We found {count, plural, one {# existing Pro ad on your profile.\n\nYou will find it} other {# existing Pro ads on your profile.\n\nYou will find them}} in your “Pro ads” section.';

/**
 * `noAdsDescription` must contain `createAd` word for word in each language, as the invitation
 * splits the sentence there; change the two together. `text` and `textSEPA` both need a `count`.
 */
export const t = ts18n.useTranslations('proProfileCreationSuccessScreen', {
  fr: {
    headerTitle: 'Import des annonces Pro',
    pageTitle: 'Profil Pro activé',
    subTitle: 'Félicitations\u00a0! Votre Profil Pro QVL est maintenant actif.',
    text: FOUND_FR,
    textSEPA: `${FOUND_FR} Pour les rendre visibles de tous, il vous suffit de <b>renseigner votre mandat SEPA</b> afin de valider la souscription à l’abonnement Immo.`,
    noAds:
      'Nous n’avons pas trouvé d’annonce Pro existante.\n\nVous pouvez dès à présent en créer une depuis votre Profil Pro QVL afin d’apparaître dans les résultats de recherche.',
    noAdsTitle: 'Aucune annonce Pro existante',
    noAdsDescription: 'Créez une annonce pour que les membres de QVL puissent vous trouver via la recherche.',
    createAd: 'Créez une annonce',
    buttonText: 'Voir votre Profil Pro',
    skip: 'Passer',
    sepa: 'Renseigner SEPA',
  },
  en: {
    headerTitle: 'Import of Pro ads',
    pageTitle: 'Pro Profile activated',
    subTitle: 'Congratulations! Your QVL Pro Profile is now active.',
    text: FOUND_EN,
    textSEPA: `${FOUND_EN} For everyone to see your ads, just <b>fill in your SEPA mandate</b> to confirm your real estate subscription.`,
    noAds:
      'We didn’t find any existing Pro ad.\n\nYou can create one right now from your QVL Pro Profile, so that you appear in search results.',
    noAdsTitle: 'No existing Pro ad',
    noAdsDescription: 'Create an ad so that QVL members can find you when they search.',
    createAd: 'Create an ad',
    buttonText: 'See your Pro Profile',
    skip: 'Skip',
    sepa: 'Fill in SEPA',
  },
});
