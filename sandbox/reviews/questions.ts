/*
 * Holds the fixed catalogue of questions for the review of a stay and picks those meant for one
 * side. Each predefined answer takes its id from its own wording through `slugOf`, so rewording an
 * answer also changes the id that clients send back.
 */
import { slugOf } from '@sandbox/kit/slugOf';

export type Role = 'tenant' | 'owner';

const question = (id: string, askedTo: Role, category: string, texts: string[]) => ({
  id,
  askedTo,
  category,
  definedAnswers: texts.map((text) => ({ id: slugOf(text), text })),
});

/** What the review of a stay asks of each side. */
// prettier-ignore
const questions = [
  question('booking_as_tenant_housing_strength', 'tenant', 'booking_house', ['Propreté impeccable', 'Bien équipé', 'Literie confortable', 'Fidèle aux photos', 'Idéal en famille']),
  question('booking_as_tenant_location', 'tenant', 'booking_house', ['Quartier calme', 'Commerces à pied', 'Belle vue', 'Facile d’accès']),
  question('booking_as_tenant_owner_qualities', 'tenant', 'booking_member', ['Accueil chaleureux', 'Réponses rapides', 'De bon conseil', 'Discrétion']),
  question('booking_as_owner_tenant_qualities', 'owner', 'booking_member', ['Logement respecté', 'Ponctualité', 'Échanges agréables', 'Discrétion']),
];

/**
 * Keeps the catalogue's order and hands out the shared question objects themselves, so callers
 * must not alter them.
 */
export const questionsFor = (role: Role) => questions.filter(({ askedTo }) => askedTo === role);
