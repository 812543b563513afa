/*
 * Holds the labels of the support topics in French and English. The keys are the values of
 * TEXT_KEYS, not the topics themselves: the topic 'classified-vacations-rental' is read here as
 * vacationsRental. A key renamed here must be renamed there and in both languages; other also
 * serves as the label of an unknown topic.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('supportMessage', {
  fr: {
    connection: 'Connexion',
    account: 'Mon compte',
    sponsorship: 'Mes parrainages',
    classified: 'Mon annonce (hors location de vacances)',
    vacationsRental: 'Mon annonce de locations de vacances',
    proProfile: 'Mon profil pro',
    memberReporting: 'Un signalement de membre',
    conversationNoReply: 'Pas reçu de réponse',
    suspectScam: 'Suspicion arnaque',
    stripeAccount: 'Location de vacances - Modification du compte Stripe',
    reviewReport: 'Signalement d’un avis',
    other: 'Autre',
  },
  en: {
    connection: 'Connection',
    account: 'My account',
    sponsorship: 'My Sponsors',
    classified: 'My ad (except vacation rentals)',
    vacationsRental: 'My vacation rental ad',
    proProfile: 'My Pro Profile',
    memberReporting: 'Report a member',
    conversationNoReply: 'No response received',
    suspectScam: 'Suspected spam',
    stripeAccount: 'Vacation Rentals - Stripe Account Modification',
    reviewReport: 'Report a review',
    other: 'Other',
  },
});
