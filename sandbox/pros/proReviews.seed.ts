/*
 * Fills the sandbox with reviews of professionals and one open review request. Short rows give an
 * author, an age in days, a rating and a text, and reviewsOf expands them into full reviews of one
 * owner's profile. Ids come from uuidOf and the names involved, so a review, its answer, its
 * author and its profile fit together without any lookup between them.
 */
import { daysAgo } from '@sandbox/kit/daysAgo';
import { addRows } from '@sandbox/kit/seeded';
import { uuidOf } from '@sandbox/kit/uuidOf';
import { memberUuid } from '@sandbox/members/members';
import { directoryOwners } from './directory.seed';
import { profileIdOf } from './profiles';
import { type ProReview, proReviews, reviewRequests, type Status } from './proReviews';

/**
 * The age counts back from today. An age of 21 puts the experience 31 days ago, the review 21 days
 * ago and its answer, if any, 19 days ago, so an answered row needs an age of at least 2.
 */
type Row = [author: string, days: number, rating5: number, comment: string, answer?: [comment: string, Status]];

// prettier-ignore
const ofTheProfessional: Row[] = [
  ['host', 6, 5, 'Sophie a vendu l’appartement de ma tante en trois semaines, au prix qu’elle avait annoncé.'],
  ['elise-fournier', 21, 5, 'Nous cherchions depuis un an, à distance et avec deux enfants. Sophie a compris en un appel ce qu’il nous fallait, nous a épargné les visites inutiles et a filmé les autres pièce par pièce, sans rien cacher des défauts. Elle a ensuite relancé le syndic et le notaire jusqu’à la signature. Nous avons emménagé à temps pour la rentrée.', ['Merci Élise ! Je vous souhaite de belles années aux Brotteaux.', 'published']],
  ['mehdi-amrani', 48, 3, 'De bons conseils, mais difficile à joindre pendant le mois d’août.', ['L’agence était fermée, comme indiqué sur la porte.', 'deleted']],
  ['maryse-colin', 80, 5, 'Une estimation sérieuse, chiffres à l’appui, et aucune pression pour signer un mandat.'],
  ['lea-marchal', 115, 4, 'Mon premier achat : elle a pris le temps de tout m’expliquer.'],
  ['marc-dubois', 160, 5, 'Elle connaît chaque immeuble du sixième. Précieux.'],
  ['pierre-martel', 230, 4, 'Un locataire trouvé en dix jours, avec un dossier impeccable.'],
  ['awa-diallo', 300, 5, 'Rigoureuse et franche. Je la recommande à mes propres clients.'],
  ['diego-martinez', 380, 2, 'Le bien que je voulais était déjà sous offre le jour de ma visite.'],
  ['pauline-masson', 470, 5, 'Une vente menée de bout en bout alors que j’habite à Lille.'],
  ['guillaume-marin', 600, 4, 'Ponctuelle, efficace, et de belles photos dans l’annonce.'],
  ['marie-lambert', 750, 5, 'Deuxième transaction avec Sophie, et toujours le même sérieux.'],
];

/**
 * Several profiles share these rows, so the texts must suit any trade and name nobody. Their order
 * matters, because the rows are picked by position below.
 */
const PRAISE: Row[] = [
  ['julien-marty', 12, 5, 'Un travail soigné, dans les délais et au prix convenu.'],
  ['marianne-picard', 45, 4, 'Très bon contact, et de vrais conseils.'],
  ['benoit-marais', 90, 5, 'Je n’hésiterai pas à refaire appel à ses services.'],
  ['lucie-marot', 150, 3, 'Le résultat est là, mais il a fallu patienter.'],
  ['samuel-cohen', 240, 5, 'À l’écoute du début à la fin. Je recommande.'],
];

const reviewsOf = (owner: string, rows: Row[]) =>
  rows.map(([author, days, rating5, comment, answer]): ProReview => {
    // Owner and author alone make the id, so an author may appear once per owner. A second row
    // would repeat the id, and the answer's id with it.
    const id = uuidOf(`review of profile ${owner} by ${author}`);
    return {
      id,
      profileId: profileIdOf(owner),
      memberId: memberUuid(author),
      rating5,
      comment,
      dateOfExperience: daysAgo(days + 10),
      createdAt: daysAgo(days),
      status: 'published',
      answer: answer && {
        id: uuidOf(`answer to ${id}`),
        reviewId: id,
        comment: answer[0],
        status: answer[1],
        createdAt: daysAgo(days - 2),
      },
    };
  });

// For directory owners the start cycles through 0, 1, 2 and the length through 2, 3, 0, 1. Owner 1
// gets three rows from the second on, owner 2 gets none. At least three rows follow any start, so
// no slice runs short.
addRows(proReviews, () => [
  ...reviewsOf('professional', ofTheProfessional),
  ...reviewsOf('proCustomPlan', PRAISE),
  ...reviewsOf('proUnsubscribed', PRAISE.slice(1, 3)),
  // One in four has none.
  ...directoryOwners.flatMap((owner, index) => reviewsOf(owner, PRAISE.slice(index % 3).slice(0, (index + 2) % 4))),
]);

// This member has no review among the professional's rows above, which is why the request can
// still be pending.
addRows(reviewRequests, () => [
  {
    id: uuidOf('review request to thomas-martin'),
    profileId: profileIdOf('professional'),
    memberId: memberUuid('thomas-martin'),
    message: 'Bonjour Thomas, auriez-vous deux minutes pour donner votre avis sur la vente de votre studio ?',
    status: 'pending' as const,
  },
]);
