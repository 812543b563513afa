/*
 * Holds the catalogue of professions and activity categories behind the profiles. Each row becomes
 * a trade whose id is made from its label by slugOf, so rewording a label changes the id that
 * profiles, seeds and directory links refer to. Lookups go through findTrade, and toJob builds on
 * it to give clients an id with its label. A seeded profile takes its category, title and services
 * from its first trade, whereas a sent one must state its own category and title.
 */
import { slugOf } from '@sandbox/kit/slugOf';

/**
 * The keys are what profiles store and what readProfile accepts; the values are French labels.
 * Renaming a key also touches code that compares it: the options route lists scouting only for
 * real_estate.
 */
export const activityCategories = {
  real_estate: 'Immobilier',
  construction__work: 'Bâtiment et travaux',
  crafts__design: 'Artisanat et création',
  legal__accounting__finance: 'Droit, comptabilité et finance',
  lesson__tutoring: 'Cours et soutien scolaire',
  health_care_provider: 'Santé et bien-être',
  computer_repair: 'Informatique',
  moving_house: 'Déménagement',
  tourism__leisure_activities: 'Tourisme et loisirs',
  other: 'Autre',
};

/**
 * Derived from the object, so a new category is added in one place and a misspelt one in a row
 * fails the type check.
 */
export type ActivityCategory = keyof typeof activityCategories;

// prettier-ignore
const rows: [label: string, category: ActivityCategory, title: string, services: string][] = [
  ['Agent immobilier', 'real_estate', 'Achat, vente et estimation', 'J’estime votre bien, j’organise les visites et je vous accompagne jusqu’à la signature.'],
  ['Architecte', 'construction__work', 'Extensions et rénovations', 'Des plans au suivi du chantier, pour les maisons comme pour les appartements.'],
  ['Architecte d’intérieur', 'crafts__design', 'Aménagement des petits espaces', 'Je repense la distribution, la lumière et les rangements, à la mesure de votre budget.'],
  ['Avocat', 'legal__accounting__finance', 'Droit de la famille et successions', 'Un premier rendez-vous pour y voir clair, puis des honoraires convenus d’avance.'],
  ['Coach sportif', 'health_care_provider', 'Remise en forme à domicile', 'Des séances d’une heure, chez vous ou au parc, quel que soit votre point de départ.'],
  ['Conseiller en patrimoine', 'legal__accounting__finance', 'Épargne, retraite et transmission', 'Un bilan complet de votre situation, et des conseils en toute indépendance.'],
  ['Déménageur', 'moving_house', 'Déménagements soignés', 'Du studio à la maison de famille, cartons et monte-meubles compris.'],
  ['Dépanneur informatique', 'computer_repair', 'Dépannage et conseil à domicile', 'Ordinateur lent, réseau capricieux, photos à sauver : je viens et j’explique.'],
  ['Électricien', 'construction__work', 'Installation et mise aux normes', 'Tableaux, éclairages et bornes de recharge. Le devis est gratuit.'],
  ['Expert-comptable', 'legal__accounting__finance', 'Comptabilité des indépendants', 'Création d’entreprise, déclarations et bilan, avec un seul interlocuteur.'],
  ['Guide conférencier', 'tourism__leisure_activities', 'Visites privées de la ville', 'Deux heures de promenade hors des sentiers battus, en famille ou entre amis.'],
  ['Jardinier', 'construction__work', 'Jardins, terrasses et balcons', 'Création, taille et entretien à l’année, sans produit chimique.'],
  ['Menuisier', 'crafts__design', 'Meubles et agencements sur mesure', 'Bibliothèques, dressings et escaliers en bois massif, fabriqués à l’atelier.'],
  ['Ostéopathe', 'health_care_provider', 'Ostéopathie pour toute la famille', 'Je reçois nourrissons, sportifs et seniors, au cabinet ou à domicile.'],
  ['Peintre en bâtiment', 'construction__work', 'Peinture et papier peint', 'Des murs bien préparés, un chantier propre et des délais tenus.'],
  ['Photographe', 'crafts__design', 'Portraits et mariages', 'Des images naturelles, livrées en deux semaines dans une galerie privée.'],
  ['Plombier', 'construction__work', 'Plomberie et chauffage', 'Fuites, chauffe-eau et salles de bains. J’interviens dans la journée en cas d’urgence.'],
  ['Professeur de piano', 'lesson__tutoring', 'Le piano à tout âge', 'Classique ou jazz, avec ou sans solfège. Le premier cours est offert.'],
  ['Professeur de yoga', 'lesson__tutoring', 'Yoga à domicile ou en petit groupe', 'Une pratique douce et régulière, adaptée à votre dos et à votre emploi du temps.'],
  ['Traiteur', 'tourism__leisure_activities', 'Buffets et repas de fête', 'Une cuisine de saison pour dix à cent convives, vaisselle comprise.'],
];

/** The professions. The id is also the slug of links to the directory; `title` and `services` serve the seed. */
export const trades = rows.map(([label, category, title, services]) => ({
  id: slugOf(label),
  label,
  category,
  title,
  services,
}));

/**
 * The match is exact: traiteur finds a trade, Traiteur does not. Taking unknown and returning the
 * trade or undefined lets it serve directly as the test in ids.every(findTrade). The seed
 * destructures the result without a check, so an unknown first job there throws.
 */
export const findTrade = (id: unknown) => trades.find((trade) => trade.id === id);

/**
 * Profiles keep only ids, and the label is looked up each time. An unknown id does not throw: its
 * label is undefined and drops out of the JSON.
 */
export const toJob = (id: string) => ({ id, label: findTrade(id)?.label });
