import type { AccountName } from '../accounts';
import type { places } from '@sandbox/places/places';
import type { Options, Profile } from './Profile';

export interface ProfileRow extends Partial<Omit<Profile, 'location' | 'options'>> {
  /** An account, or the vanity of a member who has none. */
  owner: string;
  /** The first gives the category, and the title and the services unless the row has its own. */
  jobIds: string[];
  place?: keyof typeof places;
  /** Of the area of operation, in kilometres. */
  radius?: number;
  options?: Partial<Options>;
}

export const profileSeed: (ProfileRow & { owner: AccountName })[] = [
  {
    // Her dashboard has two tasks left: the phone number and the company's name.
    owner: 'professional',
    title: 'Votre agence de quartier à Lyon',
    jobIds: ['agent-immobilier', 'conseiller-en-patrimoine'],
    activityDescription:
      'Depuis quinze ans, j’aide les familles à vendre, acheter et louer entre le parc de la Tête d’Or et la Croix-Rousse.\n\nL’estimation est offerte et remise par écrit. Je fais moi-même chaque visite, je vérifie le financement des acquéreurs avant toute offre, et je reste à vos côtés jusqu’à la remise des clés.',
    companyDescription: 'Une agence indépendante de trois personnes, installée cours Vitton depuis 2009.',
    legalName: 'Lefèvre Immobilier SARL',
    siren: '000000018',
    website: 'https://lefevre-immobilier.example.com',
    phoneNumber: undefined,
    place: 'lyon',
    radius: 20,
    options: { booster: 2, real_estate_scouting: 5, unit_job_ad: 2 },
  },
  { owner: 'proLight', jobIds: ['professeur-de-yoga'], visibilityProSearch: 'hidden', place: 'paris' },
  { owner: 'proDenied', jobIds: ['conseiller-en-patrimoine'], visibilityProSearch: 'denied', place: 'lille' },
  { owner: 'proUnpublished', jobIds: ['photographe'], status: 'unpublished', place: 'nantes', radius: 50 },
  {
    owner: 'proUnsubscribed',
    title: 'Maisons de Bordeaux et du bassin',
    jobIds: ['agent-immobilier'],
    companyName: 'Brunet Immobilier',
    place: 'bordeaux',
    radius: 50,
  },
  {
    owner: 'proCustomPlan',
    title: 'L’immobilier de la rive gauche',
    jobIds: ['agent-immobilier'],
    companyName: 'Charrier & Associés',
    companyDescription: 'Trois agences et douze négociateurs, du Luxembourg aux Invalides.',
    legalName: 'Charrier et Associés SAS',
    siren: '000000026',
    website: 'https://charrier-associes.example.com',
    place: 'paris',
    options: { booster: 12 },
  },
  { owner: 'proNew', jobIds: ['menuisier'], activityDescription: undefined, phoneNumber: undefined },
];
