/*
 * Builds the seed rows of the members without an account from a compact table of people. Names
 * become vanities first, because both the exceptions and the sponsor links are keyed by them;
 * those whose sponsors are not set by hand then form a ring that sponsors itself. Each row is
 * finally put together with its exceptions last, so these win. Sign-up dates advance three months
 * a row: index 5 asks for month 15 of 2015, which Date.UTC carries over to 2 April 2016.
 */
import { slugOf } from '@sandbox/kit/slugOf';
import { places } from '@sandbox/places/places';
import type { Member } from './Member';
import type { MemberRow } from './memberSeed';

/**
 * A row's position counts as well as its content: the sign-up date here and the id in members.ts
 * both derive from the index, so a row inserted in the middle shifts those of the rows after it.
 * Without a place, the spread adds no address fields.
 */
type Person = [
  firstName: string,
  lastName: string,
  gender: Member['gender'],
  birthdate: string,
  badge: Member['badge'],
  place?: keyof typeof places,
  description?: string,
];

// So many names begin with "Mar" in order that one search fills more than a page.
// prettier-ignore
const people: Person[] = [
  ['Marie', 'Lambert', 'female', '1985-03-18', 'CAPTAIN', 'paris', 'Libraire dans le onzième, je lis tout ce qui passe.'],
  ['Marc', 'Dubois', 'male', '1971-09-02', 'AMBASSADOR', 'lyon', 'Cuisinier le jour, bricoleur le dimanche.'],
  ['Thomas', 'Martin', 'male', '1990-01-27', 'CONFIRMED', 'paris', 'Ingénieur du son, toujours un vélo en réparation.'],
  ['Marion', 'Leroy', 'female', '1993-06-11', 'CONFIRMED', 'nantes', 'Sage-femme, et marin dès que le vent se lève.'],
  ['Claire', 'Marchand', 'female', '1979-12-05', 'CAPTAIN', 'versailles', 'Trois enfants, un labrador et une cave à vider.'],
  ['Étienne', 'Roux', 'male', '1964-04-23', 'CAPTAIN', 'bordeaux', 'Vigneron à la retraite, grand-père à plein temps.'],
  ['Martin', 'Faure', 'male', '1997-08-30', 'PRINCE', 'lille', 'Doctorant en histoire, guitariste à mes heures.'],
  ['Anne', 'Maréchal', 'female', '1958-02-14', 'AMBASSADOR', 'biarritz', 'Je marche sur la côte chaque matin, par tous les temps.'],
  ['Yasmine', 'Benali', 'female', '1989-10-08', 'CONFIRMED', 'lyon', 'Pédiatre, je chine des affiches anciennes.'],
  ['Marine', 'Gauthier', 'female', '1995-05-19', 'PRINCE', 'bordeaux', 'Graphiste indépendante.'],
  ['Julien', 'Marty', 'male', '1983-07-07', 'PRINCE', 'paris', 'Papa de jumeaux : tout ce que je vends va par deux.'],
  ['Marius', 'Blanchard', 'male', '2000-11-21', 'BEGINNER', 'megeve', 'Moniteur de ski l’hiver, charpentier l’été.'],
  ['Awa', 'Diallo', 'female', '1991-03-03', 'CONFIRMED', 'paris', 'Avocate, choriste le jeudi soir.'],
  ['Marguerite', 'Noël', 'female', '1952-09-26', 'CAPTAIN', 'versailles', 'Ancienne institutrice, j’aide encore aux devoirs.'],
  ['Pierre', 'Martel', 'male', '1975-01-15', 'CONFIRMED', 'nantes', 'Architecte naval.'],
  ['Marianne', 'Picard', 'female', '1981-08-12', 'PRINCE', 'lille', 'Fleuriste dans le Vieux-Lille.'],
  ['Samuel', 'Cohen', 'male', '1986-12-29', 'PRINCE', 'paris', 'Kinésithérapeute, coureur du dimanche.'],
  ['Léa', 'Marchal', 'female', '1998-04-04', 'BEGINNER', 'lyon', 'Jeune diplômée, je meuble mon premier appartement.'],
  ['Marceau', 'Guérin', 'male', '1994-02-09', 'BEGINNER', 'biarritz', 'Surfeur avant le bureau.'],
  ['Élise', 'Fournier', 'female', '1987-06-24', 'CONFIRMED', 'nantes', 'Traductrice, je voyage avec deux enfants et peu de valises.'],
  ['Diego', 'Martinez', 'male', '1980-10-17', 'PRINCE', 'bordeaux', 'Professeur d’espagnol au lycée.'],
  ['Marlène', 'Robin', 'female', '1966-05-31', 'CONFIRMED', 'megeve', 'Je tiens une chambre d’hôtes face au massif.'],
  ['Linh', 'Nguyen', 'female', '1992-09-13', 'PRINCE', 'paris', 'Céramiste, mon atelier est ouvert le samedi.'],
  ['Guillaume', 'Marin', 'male', '1977-03-22', 'CONFIRMED', 'versailles', 'Pilote de ligne, collectionneur de vinyles.'],
  ['Martial', 'Lemoine', 'male', '1960-07-19', 'PRINCE', 'lille', 'Je répare les horloges dont plus personne ne veut.'],
  ['Charlotte', 'Marquet', 'female', '1984-11-06', 'CONFIRMED', 'paris', 'Journaliste, en quête d’une maison pour l’été.'],
  ['Mehdi', 'Amrani', 'male', '1988-01-10', 'PRINCE', 'lyon', 'Développeur, entraîneur de basket le mercredi.'],
  ['Margot', 'Chevalier', 'female', '1999-06-02', 'BEGINNER', 'bordeaux', 'Étudiante en œnologie, baby-sitter le soir.'],
  ['Benoît', 'Marais', 'male', '1973-08-25', 'CONFIRMED', 'nantes', 'Paysagiste.'],
  ['Marcel', 'Dupuis', 'male', '1949-12-12', 'CAPTAIN', 'biarritz', 'Pêcheur, bouliste, et fier de mes tomates.'],
  ['Pauline', 'Masson', 'female', '1990-04-16', 'PRINCE', 'lille', 'Orthophoniste.'],
  ['Lucie', 'Marot', 'female', '1996-10-28', 'BEGINNER', 'paris', 'Costumière pour le théâtre.'],
  ['Arthur', 'Garnier', 'male', '1985-02-20', 'CONFIRMED', 'versailles', 'Je soutiens le réseau depuis ses débuts.'],
  ['Maryse', 'Colin', 'female', '1963-03-09', 'PRINCE', 'lyon', 'Pharmacienne, randonneuse.'],
  ['Xavier', 'Prévost', 'male', '1970-06-15', 'CONFIRMED', 'bordeaux', 'Nous construisons des résidences à taille humaine.'],
  ['Simon', 'Marteau', 'male', '1982-09-18', 'BEGINNER'],
  ['Emma', 'Barbier', 'female', '2002-01-07', 'APPLICANT', 'paris', 'J’arrive à Paris pour mes études.'],
  ['Théo', 'Rolland', 'male', '1998-07-26', 'APPLICANT', 'nantes', 'Infirmier, tout juste installé à Nantes.'],
  ['Salomé', 'Weber', 'female', '1994-12-15', 'APPLICANT', 'lyon', 'Une amie m’a parlé du réseau.'],
  ['Adrien', 'Lacroix', 'male', '1991-05-05', 'APPLICANT', 'lille'],
];

/**
 * Must yield the same text as vanityOf in members.ts, which also works from the first and last
 * name. Sponsor links are hashed from these vanities, so a renamed person gets another uuid, and
 * any vanity written by hand below has to follow.
 */
const vanities = people.map(([firstName, lastName]) => slugOf(`${firstName} ${lastName}`));

/**
 * Exceptions by vanity; a key that matches nobody has no effect. An explicit undefined counts: it
 * overrides the default picture that seedMember would give. An empty sponsors list counts too, as
 * it still keeps its owner out of the ring. Sponsors are named by account name or, for neighbours,
 * by vanity.
 */
const particulars: Record<string, Partial<MemberRow>> = {
  'awa-diallo': { sponsors: ['member', 'host', 'english'] },
  'samuel-cohen': { sponsors: ['member', 'host', 'secondFactor'] },
  'linh-nguyen': { sponsors: ['member', 'host', 'leakedPassword'] },
  // Seven friends in common with the member.
  'charlotte-marquet': {
    sponsors: ['host', 'professional', 'english', 'secondFactor', 'leakedPassword', 'awa-diallo', 'samuel-cohen'],
  },
  'arthur-garnier': { isDonor: true },
  'xavier-prevost': { category: 'REALESTATE_DEVELOPER' },
  'simon-marteau': { picture: undefined },
  'emma-barbier': { sponsors: [] },
  'theo-rolland': { sponsors: ['marion-leroy'] },
  'salome-weber': { sponsors: ['marc-dubois', 'yasmine-benali'] },
  'adrien-lacroix': { sponsors: [], picture: undefined },
};

/** Those who sponsor one another. The member's own sponsees stay out, so that common friends are easy to count. */
const circle = vanities.filter((vanity) => !particulars[vanity]?.sponsors);

/**
 * Picks three sponsors by seat in the ring, which now has 32 of the 40 people. No one lands on
 * their own seat, and no two sponsor each other, since two steps add up to at most 24. Shrinking
 * the ring to 24 would make seats twelve apart sponsor each other.
 */
function sponsorsOf(vanity: string) {
  // Gives -1 for someone outside the ring. The result is still well formed, but it is then
  // replaced by the sponsors in their particulars.
  const seat = circle.indexOf(vanity);
  // The remainder wraps past the end: seat 31 gets seats 2, 6 and 11, who are Thomas Martin,
  // Martin Faure and Marius Blanchard.
  const [first, second, third] = [3, 7, 12].map((ahead) => circle[(seat + ahead) % circle.length]);
  // Seats 0 to 21 have the host in place of their first pick, which gives the host 22 sponsees
  // from the ring. Seat 0, Marie Lambert, thus has the host, Anne Maréchal and Marguerite Noël.
  return [seat < 22 ? 'host' : first, second, third];
}

/** Members who have no account: they fill lists, write reviews and own ads. */
export const neighbourSeed = people.map(
  ([firstName, lastName, gender, birthdate, badge, place, description], index): MemberRow => ({
    firstName,
    lastName,
    gender,
    birthdate,
    badge,
    description,
    ...(place && places[place]),
    signedUpAt: new Date(Date.UTC(2015, 3 * index, 1 + ((index * 11) % 27), 12))
      .toISOString()
      .replace('.000Z', '+00:00'),
    sponsors: sponsorsOf(vanities[index]),
    ...particulars[vanities[index]],
  }),
);
