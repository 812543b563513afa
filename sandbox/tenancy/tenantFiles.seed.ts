/*
 * Seeds three tenant files and six recommendation records. The file of 'english' is filled in with
 * further persons, while the other two stay as `newTenantFile` makes them. Five recommendations
 * for 'english' are already written, and one request from 'professional' still awaits its author.
 * Ids are derived from names or member uuids, so other code can compute them again.
 */
import { daysAgo } from '@sandbox/kit/daysAgo';
import { pictureUrl } from '@sandbox/kit/pictureUrl';
import { addRows } from '@sandbox/kit/seeded';
import { slugOf } from '@sandbox/kit/slugOf';
import { uuidOf } from '@sandbox/kit/uuidOf';
import { memberOf, memberUuid } from '../members/members';
import { newTenantFile, type Person, recommendationIdOf, recommendations, tenantFiles } from './tenantFiles';

function person(
  firstName: string,
  lastName: string,
  fields: Pick<Person, 'personType' | 'revenues'> & Partial<Person>,
) {
  // The name yields both the id and the address, so two persons of the same name would share them.
  // `fields` is spread last and can replace either.
  const slug = slugOf(`${firstName} ${lastName}`);
  return { personId: uuidOf(`person ${slug}`), firstName, lastName, email: `${slug}@example.com`, ...fields };
}

function completedFile() {
  const file = newTenantFile(memberOf('english'), [
    { type: 'permanent_contract', amount: 3400 },
    { type: 'annuities', amount: 450 },
  ]);
  file.tenantRelationship = 'married';
  // Appended after the main tenant, who must stay first. These rows don't pass through `toPerson`,
  // so nothing here checks that a guarantor has a relationship or that the revenues follow the
  // rules.
  file.persons.push(
    person('Oliver', 'Bennett', {
      personType: 'tenant',
      pictureUrl: pictureUrl('members/bennett'),
      revenues: [{ type: 'freelance', amount: 2800 }],
    }),
    person('Françoise', 'Delmas', {
      personType: 'guarantor',
      relationship: 'parent',
      phoneNumber: '06 39 98 41 27',
      revenues: [
        { type: 'retired', amount: 2600 },
        { type: 'pension', amount: 380 },
      ],
    }),
    person('Baptiste', 'Delmas', {
      personType: 'guarantor',
      relationship: 'sibling',
      revenues: [{ type: 'civil_servant', amount: 2950 }],
    }),
  );
  return file;
}

// The tests count on 'professional' having a file that lacks the persons of 'english': editing one
// of them from there must answer 404.
addRows(tenantFiles, () => [
  completedFile(),
  newTenantFile(memberOf('professional')),
  newTenantFile(memberOf('priorityTenant')),
]);

/**
 * Has the shape that the POST route stores, id included, so asking the same author again through
 * the route answers 409. Without `content`, the record is a request still to be answered.
 */
const request = (tenant: string, author: string, requestMessage: string) => {
  const [tenantUuid, authorUuid] = [memberUuid(tenant), memberUuid(author)];
  return { id: recommendationIdOf(tenantUuid, authorUuid), tenantUuid, authorUuid, requestMessage };
};

// prettier-ignore
const praise = [
  ['host', 'Margaux a loué notre maison trois étés de suite. Elle la rend chaque fois plus nette qu’elle ne l’a trouvée.'],
  ['professional', 'Je connais Margaux depuis douze ans : nous avons d’abord été voisines de palier, puis amies. Je l’ai vue tenir trois appartements avec le même soin, prévenir son propriétaire à la première goutte sous un évier et ne jamais régler un loyer en retard, même pendant son départ pour Londres. Oliver est aussi discret qu’elle, et bon bricoleur. Mon métier me fait rencontrer beaucoup de candidats : je leur confierais mes propres clés sans hésiter une seconde, et je répondrai volontiers à vos questions.'],
  ['secondFactor', 'Deux ans de colocation sans un nuage : Margaux est attentive, ordonnée et de parole.'],
  ['awa-diallo', 'Une personne droite et généreuse, sur qui l’on peut compter en toutes circonstances.'],
  ['leakedPassword', 'Margaux est formidable, et ses fêtes sont restées célèbres dans tout l’immeuble.'],
];

// The recommendation by 'leakedPassword' carries a `hiddenAt` of a day ago and the other four have
// none, so both states of visibility are present. The last record has only its request message,
// which leaves 'member' something to answer.
addRows(recommendations, () => [
  ...praise.map(([author, content]) => ({
    ...request('english', author, 'Nous cherchons une location : accepterais-tu d’écrire quelques mots sur moi ?'),
    content,
    hiddenAt: author === 'leakedPassword' ? daysAgo(1) : undefined,
  })),
  request(
    'professional',
    'member',
    'Bonjour Camille,\n\nJe cherche un appartement plus près de l’agence. Pourrais-tu dire aux propriétaires ce que tu sais de moi ?\n\nMerci d’avance,\nSophie',
  ),
]);
