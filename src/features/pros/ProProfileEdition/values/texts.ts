/*
 * Holds the French and English wording of the company values: the block on the form, the sheet it
 * opens, and a title and description for each value. Both components of this folder read it
 * through `t`, with dotted keys such as `modal.title` for nested texts.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('proProfileValues', {
  fr: {
    title: 'Les valeurs de votre entreprise',
    description_1:
      'Valorisez vos annonces d’emploi\u00a0: mettez en avant vos valeurs dans votre profil et attirez des candidats qui partagent votre vision.',
    description_2:
      "Un badge <b>PRO engagé</b> sera ajouté à vos annonces d’emploi. <a id='knowMore'>En savoir plus</a>",
    add: 'Ajouter une valeur',
    modal: {
      title: 'Sélectionnez une valeur',
      description: 'Affichez vos valeurs pour attirer des talents en accord avec celles de votre entreprise.',
    },
    locale_implication: { title: 'Implication locale', description: 'Engagement auprès de la communauté locale' },
    ethic_habits: {
      title: 'Pratiques éthiques',
      description: 'Respect de normes morales élevées, gage d’honnêteté et d’intégrité',
    },
    coworker_wellbeing: {
      title: 'Bien-être des salariés',
      description: 'Priorité à la santé, au confort et à l’équilibre des salariés',
    },
    sustainable_development: {
      title: 'Développement durable',
      description: 'Respect de l’environnement par des pratiques écoresponsables',
    },
    inclusiveness: { title: 'Inclusion', description: 'Un environnement inclusif, respectueux et accueillant' },
  },
  en: {
    title: "Your company's values",
    description_1:
      'Add value to your job ads: highlight your values in your profile and attract candidates who share your vision.',
    description_2: "An <b>ENGAGED PRO</b> tag will be added to your job ads. <a id='knowMore'>Learn more</a>",
    add: 'Add a value',
    modal: {
      title: 'Select a value',
      description: "Display your values to attract talent aligned with your company's values.",
    },
    locale_implication: { title: 'Local involvement', description: 'Commitment to the local community' },
    ethic_habits: {
      title: 'Ethical practices',
      description: 'Adherence to high moral standards, ensuring honesty and integrity',
    },
    coworker_wellbeing: {
      title: 'Employee well-being',
      description: 'Priority given to employee health, comfort, and balance',
    },
    sustainable_development: {
      title: 'Sustainable development',
      description: 'Respect for the environment through eco-responsible practices',
    },
    inclusiveness: {
      title: 'Inclusiveness',
      description: 'Creating an inclusive, respectful, and welcoming environment',
    },
  },
});
