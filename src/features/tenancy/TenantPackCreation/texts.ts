/*
 * Holds the French and English wording of the tenant file screens and exports the one function
 * that looks it up. A caller passes a dotted path through the tree, and values for the
 * placeholders where a text has some. Both languages carry the same tree, so a path that works in
 * one works in the other. The texts follow the steps of the file: the tenants, their finances,
 * then their guarantors, with the accessibility labels kept apart at the end.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('tenantPackCreationScreen', {
  fr: {
    title: 'Votre Dossier Locataire',
    next: 'Suivant',
    valid: 'Valider',
    steps: {
      tenant_list: {
        title: 'Renseignez les locataires',
        tenant_count: '{count, plural, one {# locataire} other {# locataires}}',
        add_tenant: 'Ajouter un locataire',
        relation_title: 'Relation des locataires',
        info_card_text:
          'Ajoutez les autres personnes qui résideraient dans le logement en transparence avec les propriétaires',
        add_tenant_modal: {
          title: 'Ajoutez des locataires depuis votre réseau',
          add: 'Ajouter',
          search_placeholder: 'Rechercher un membre',
          manual_add: 'Ajouter un locataire manuellement',
          already_added: 'Ajouté',
          new_tenant: {
            title: 'Ajouter un nouveau locataire',
            last_name: 'Nom',
            first_name: 'Prénom',
            email: 'Email',
            picture: {
              label: 'Ajouter une photo',
              actionText: 'Ajouter',
              helpText: 'Maximisez vos chances avec une photo de haute qualité',
              modifyText: 'Modifier',
            },
            button: 'Ajouter un locataire',
          },
        },
        tenants_relation: {
          married: {
            label: 'Mariés',
          },
          roommates: {
            label: 'Colocataires',
          },
          partners: {
            label: 'Conjoints',
          },
          civil_partnership: {
            label: 'Pacsés',
          },
          other: {
            label: 'Autre',
          },
        },
        remove_tenant_modal: {
          title: 'Supprimer un locataire',
          description:
            'En supprimant un locataire, vous supprimez de votre dossier toutes les informations qui lui sont liées',
          button: 'Supprimer ce locataire',
          return: 'Retour',
        },
      },
      financial_situation: {
        title: 'Votre situation financière',
        professional_situation: {
          title: 'Situation professionnelle',
          other_title: 'Autres revenus',
          placeholder: 'Sélectionnez une situation',
          add_revenue: 'Ajouter une nouvelle source de revenu',
          revenue: {
            label: 'Revenus mensuels nets',
            delete: 'Supprimer cette source de revenu',
            currency: '€ / mois',
            hint: 'Indiquez votre salaire net avant impôts présent sur votre fiche de paie',
          },
        },
      },
      financial_guarantee: {
        title: 'Vos Garants',
        add_guarantor: 'Ajouter un garant',
        remove_guarantor: 'Supprimer ce garant',
        subtitle: 'Garant n°{index}',
        fields: {
          firstname: {
            label: 'Prénom',
            placeholder: 'Prénom',
          },
          lastname: {
            label: 'Nom',
            placeholder: 'Nom',
          },
          email: {
            label: 'Email',
            placeholder: 'prenom.nom@example.com',
          },
          phone: {
            label: 'Téléphone',
          },
          relationship: {
            label: 'Relation avec le garant',
            placeholder: 'Sélectionner une relation',
          },
        },
      },
    },
    accessibility: {
      add: 'Ajouter {name}',
      remove: 'Supprimer {name}',
      revenue: 'Quel montant indiquer\u00a0?',
    },
  },
  en: {
    title: 'My Tenant File',
    next: 'Next',
    valid: 'Validate',
    steps: {
      tenant_list: {
        title: 'Inform tenants',
        tenant_count: '{count, plural, one {# tenant} other {# tenants}}',
        add_tenant: 'Add a tenant',
        relation_title: 'Tenant relationship',
        info_card_text: 'Add any other people who may be staying at the property for transparency with the owner.',
        add_tenant_modal: {
          title: 'Add tenants from your network',
          add: 'Add',
          search_placeholder: 'Search for a member',
          manual_add: 'Add a tenant manually',
          already_added: 'Added',
          new_tenant: {
            title: 'Add a new tenant',
            last_name: 'Last name',
            first_name: 'First name',
            email: 'Email',
            picture: {
              label: 'Add a photo',
              actionText: 'Add',
              helpText: 'Maximize your chances with a high-quality photo',
              modifyText: 'Modify',
            },
            button: 'Add a tenant',
          },
        },
        tenants_relation: {
          married: {
            label: 'Married',
          },
          roommates: {
            label: 'Housemates',
          },
          partners: {
            label: 'Spouses',
          },
          civil_partnership: {
            label: 'Civil partnership',
          },
          other: {
            label: 'Other',
          },
        },
        remove_tenant_modal: {
          title: 'Delete a tenant',
          description: 'By deleting a tenant, you remove all related information from your file.',
          button: 'Delete tenant',
          return: 'Back',
        },
      },
      financial_situation: {
        title: 'Your financial situation',
        professional_situation: {
          title: 'Professional status',
          other_title: 'Other income',
          placeholder: 'Select a status',
          add_revenue: 'Add a new source of income',
          revenue: {
            label: 'Net monthly income',
            delete: 'Delete this source of income',
            currency: '€ per month',
            hint: 'Indicate your net salary before tax on your pay slip',
          },
        },
      },
      financial_guarantee: {
        title: 'Your guarantors',
        add_guarantor: 'Add a guarantor',
        remove_guarantor: 'Delete this guarantor',
        subtitle: 'Guarantor n° {index}',
        fields: {
          firstname: {
            label: 'First name',
            placeholder: 'First name',
          },
          lastname: {
            label: 'Last name',
            placeholder: 'Last name',
          },
          email: {
            label: 'Email',
            placeholder: 'first.last@example.com',
          },
          phone: {
            label: 'Telephone',
          },
          relationship: {
            label: 'Relationship to the guarantor',
            placeholder: 'Select a relationship',
          },
        },
      },
    },
    accessibility: {
      add: 'Add {name}',
      remove: 'Delete {name}',
      revenue: 'Which amount should I enter?',
    },
  },
});
