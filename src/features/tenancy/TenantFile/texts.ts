import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('tenantFileScreen', {
  fr: {
    file: 'Votre Dossier Locataire',
    file_public: 'Dossier locataire',
    tenants: {
      title: 'Les locataires',
    },
    edit: 'Éditer',
    tenantRevenues: {
      title: 'Situation financière',
    },
    periodicity: {
      monthly: 'mensuel net',
    },
    guarantors: {
      title: 'Les garants',
      relationship: 'Relation',
    },
    title: 'Recommandations QVL',
    recommendations_subtitle: 'Notre petit plus\u00a0: les recommandations entre membres Quorvel',
    recommendations: {
      show: 'Afficher',
      hide: 'Cacher',
    },
    read_more: 'Lire la suite',
    requestRecommendationButton: 'Demander une recommandation',
    emptyState: {
      title: 'Distinguez-vous avec des témoignages de proches',
      description:
        'Exclusif Pack Locataire Avora\u00a0: Demandez à vos parrains QVL qui vous connaissent le mieux de vous aider en ajoutant un petit mot de recommandation pour votre recherche de location.',
      button: 'Demander des recommandations',
      publicTitle: 'Ce membre n’a pas encore de recommandation',
    },
    tenant_pack_banner: {
      headline: 'Accédez en priorité aux annonces 72h avant les autres',
      body: 'Souscrivez au Pack Locataire Prioritaire pour avoir accès en avant première à toutes les annonces.',
      cta: 'Découvrir le Pack Locataire Prioritaire',
    },
    notShared: {
      title: 'Ce dossier ne vous a pas été transmis',
      text: 'Pour le consulter, ouvrez le lien que le locataire vous a envoyé.',
      back: 'Retour',
    },
  },
  en: {
    file: 'My Tenant file',
    file_public: 'Tenant file',
    tenants: {
      title: 'Tenants',
    },
    edit: 'Edit',
    tenantRevenues: {
      title: 'Financial situation',
    },
    periodicity: {
      monthly: 'Monthly net',
    },
    guarantors: {
      title: 'Guarantors',
      relationship: 'Relation',
    },
    title: 'QVL Recommendations',
    recommendations_subtitle: 'Our little extra: recommendations between Quorvel members',
    recommendations: {
      show: 'Show',
      hide: 'Hide',
    },
    read_more: 'Read more',
    requestRecommendationButton: 'Request recommendation',
    emptyState: {
      title: 'Distinguish yourself with testimonials from friends and family',
      description:
        'Exclusive Avora Tenant Pack: Ask your QVL sponsors who know you best to help you by adding a recommendation to your rental search.',
      button: 'Request recommendations',
      publicTitle: 'This member has no recommendations yet',
    },
    tenant_pack_banner: {
      headline: 'Priority access to classifieds 72 hours before others',
      body: 'Subscribe to the Priority Tenant Pack for early access to all the classifieds.',
      cta: 'Discover the Priority Tenant Pack',
    },
    notShared: {
      title: 'This file has not been shared with you',
      text: 'To read it, open the link that the tenant sent you.',
      back: 'Go back',
    },
  },
});

export const successT = ts18n.useTranslations('BottomSheetTenantPackCreationSuccess', {
  fr: {
    title: 'Votre Dossier Locataire est prêt\u00a0!',
    description: 'Il sera partagé avec les propriétaires des logements qui vous intéressent pour gagner en efficacité.',
    button: 'Accéder à mon dossier',
  },
  en: {
    title: 'Your tenant pack is ready!',
    description:
      'It will be shared with the owners of the properties you are interested in to increase your effectiveness.',
    button: 'Access my tenant profile',
  },
});
