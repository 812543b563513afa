/*
 * Follows a new member from her sign-up to her logout, then hands her phone to someone else. Each
 * helper plays one scene and leaves its people where the next scene needs them, so the order in
 * the test matters: sponsors before the ad, the ad before the conversation, the conversation
 * before the review. On the way she leaves traces in the store, the storage and the files of the
 * browser. `tracesOn` collects them: first to prove that they are there, then that the logout has
 * removed them, and last that the next person brings none back.
 */
import type { AccountName } from '@sandbox/accounts';
import { memberOf } from '@sandbox/members/members';
import { acceptConvention } from '../account/acceptConvention';
import { photo } from '../creation/picturesPage';
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';
import { homeOf } from '../home/homePage';
import { pdf } from '../messaging/inboxOf';
import { buttonOf } from '../network/centre';
import { addPhotos, publish, signedIn, visitor, type Person } from './steps';

const world = withApp();

const EMAIL = 'zoe.kerbrat@example.com';
/**
 * The first one becomes Camille in the test; the others sponsor and close their page. "english" is
 * why `sponsor` accepts two languages.
 */
const SPONSORS: AccountName[] = ['member', 'seller', 'english'];
const TITLE = 'Le fauteuil en velours de mon aïeule';
const DRAFT = 'Fauteuil pivotant en cuir';
const QUESTION = 'Bonjour Zoé, ce fauteuil est-il encore là ?';
const ANSWER = 'Oui, passez samedi avec un diable.';
const THANKS = 'Merci, et mes amitiés à votre aïeule !';
const REVIEW = 'Ponctuelle et charmante, et le fauteuil est comme sur les photos.';

/** Her name, her ads, her conversation and its document, her search, her two places and her pictures. */
const HERS =
  /bonjour zoé|kerbrat|aïeule|pivotant|un diable|virement\.pdf|samovar|41 rue des|bourges|\/uploads\/files|blob:/gi;

async function signUp(zoe: Person) {
  // `exact` matters for "Prénom" and "Nom de famille", which would otherwise match by part of a
  // text.
  const field = (placeholder: string | RegExp) => zoe.page.getByPlaceholder(placeholder, { exact: true });
  await acceptConvention(zoe.app);
  await field('Votre e-mail').fill(EMAIL);
  await field(/^Mot de passe \(6/).fill('camomille et verveine');
  await zoe.press('Suivant');
  await field('Prénom').fill('Zoé');
  await field('Nom de famille').fill('Kerbrat');
  await zoe.press('Suivant');
  await zoe.tap(field('Jour'));
  // Typed on the keyboard and not filled into one field: the digits go wherever the focus is, so
  // it has to move on by itself after the day.
  await zoe.page.keyboard.type('05021985');
  await zoe.press('Suivant');
  await zoe.sees('Bienvenue Zoé');
  // The address is verified from the mail, and the app must then say so.
  await zoe.opensMail(EMAIL);
  await zoe.reads(`${EMAIL} est maintenant vérifiée`);
}

async function askForSponsors(zoe: Person) {
  await zoe.press('Contacts du téléphone');
  await zoe.standsOn('ONBOARDING_POTENTIAL_SPONSORS_SCREEN');
  for (const { vanity, firstName } of SPONSORS.map(memberOf)) {
    // The vanity name picks the right row, as each result has a button with the same label.
    await zoe.tap(buttonOf(zoe.app, 'Demander le parrainage', `result_${vanity}`));
    await zoe.field('Message (obligatoire)').fill('Nous avons chanté trois ans dans la même chorale.');
    await zoe.press('Envoyer');
    await zoe.reads(`a bien été envoyée à ${firstName}`);
  }
  await zoe.press('Continuer');
  await zoe.standsOn('HOME_CLASSIFIEDS_LIST');
}

/** In either language. */
async function sponsor(member: Person) {
  // The beginning that "Membres" and "Members" share.
  await member.tab('Memb');
  await member.tap(buttonOf(member.app, /^(Parrainer|Sponsor)$/, 'request_zoe-kerbrat'));
  await member.field(/^(Votre lien avec|Your relation)/).fill('Amis de chorale');
  await member.page.keyboard.press('Enter');
  await member.standsOn('USER_PROFILE');
}

async function sellArmchair(zoe: Person) {
  const { ad } = zoe;
  await publish(zoe, {
    title: TITLE,
    category: 'Mobilier & Déco',
    type: 'Je vends',
    async details() {
      // Two photos, which `findAndWrite` later meets as "1/2".
      await addPhotos(zoe, [await photo('green'), await photo('red')]);
      await ad.type('Prix', '120');
    },
    place: () => ad.pickPlace('Localisation', '41 rue des Tilleuls', /^41 Rue des Tilleuls Lyon/i),
  });
  await zoe.press('Voir l’annonce');
  await zoe.backToTabs();
}

async function findAndWrite(camille: Person) {
  await camille.backToTabs();
  await camille.tab('Explorer');
  await camille.search('aïeule');
  // Marked as a favourite in the results, before the ad is opened: the ad must then show it as
  // already added.
  await camille.tap(camille.result(TITLE).getByRole('button', { name: 'Favoris' }));
  await camille.tap(camille.result(TITLE).getByText(TITLE));
  await camille.button('Ajouté\u00a0!').waitFor();
  await camille.sees('1/2');
  await camille.press('Contacter');
  // The form is a web page in a frame, out of reach of the app's own fields.
  await camille.site.frame.getByLabel('Votre message').fill(QUESTION);
  await camille.site.press('Envoyer');
  // Ends in the conversation, where `talk` expects to find Camille.
  await camille.inbox.message(QUESTION).waitFor();
}

async function talk(zoe: Person, camille: Person) {
  await zoe.inbox.openList();
  // She finds the conversation by the text of its last message.
  await zoe.tap(zoe.page.getByTestId(/^conversation-/).filter({ hasText: QUESTION }));
  await zoe.inbox.message(QUESTION).waitFor();
  await zoe.inbox.send(ANSWER);
  await camille.inbox.message(ANSWER).waitFor();
  await camille.inbox.attach('Documents', [pdf('Virement.pdf')]);
  await camille.sees('Virement.pdf');
  await camille.press('Envoyer');
  // Waits until the document's message is no longer busy before it is tapped.
  await zoe.tap(zoe.inbox.messages.locator('[aria-busy="false"]', { hasText: 'Virement.pdf' }));
  // An absent or empty list counts as false, so this waits for the first file handed to the
  // phone's viewer. Opening it also makes the blob that `tracesOn` looks for.
  await zoe.page.waitForFunction('qvlPhone.viewedFiles?.length');
}

async function takeOffline(zoe: Person) {
  await zoe.backToTabs();
  await zoe.menu('Vos annonces');
  await zoe.press('Options de l’annonce');
  await zoe.press('Mettre l’annonce hors ligne');
  await zoe.tap(zoe.page.getByRole('radio', { name: 'Vendu / réservé grâce à QVL' }));
  await zoe.press('Mettre l’annonce hors ligne');
  await zoe.site.press('Non merci');
  await zoe.sees('Vos archives (1)');
}

async function review(camille: Person) {
  // Starts from the conversation, which Camille hasn't left since `talk`.
  await camille.press('Plus d’options');
  await camille.press('Rédiger un avis sur l’annonce');
  await camille.site.frame.getByLabel('Commentaire').fill(REVIEW);
  await camille.site.press('Publier');
  await camille.sees(REVIEW);
}

/** A place for the home, a search and a draft. */
async function leaveTraces(zoe: Person) {
  await zoe.backToTabs();
  await zoe.tab('Explorer');
  await zoe.press('Choisir un lieu');
  await homeOf(zoe.app).pick('Bourges', /^Bourges/);
  await zoe.search('samovar');
  await zoe.backToTabs();
  await zoe.ad.begin(DRAFT, 'Mobilier & Déco');
  await zoe.ad.chooseType('Je vends');
  await zoe.press('Commencer votre annonce');
  await addPhotos(zoe, [await photo('blue')]);
  // Closing asks what to do with the unfinished ad; saving it is what leaves the draft.
  await zoe.press('Fermer');
  await zoe.press('Sauvegarder');
  await zoe.backToTabs();
  await zoe.menu('Vos annonces');
  await zoe.sees(DRAFT);
  await zoe.backToTabs();
}

/** A browser's files are "blob:" addresses, which it doesn't list: those of documents are noted as they are made. */
const NOTE_DOCUMENTS = `{
  const create = URL.createObjectURL;
  globalThis.documents = [];
  URL.createObjectURL = (blob) => {
    const address = create(blob);
    if (blob.type === 'application/pdf') documents.push(address);
    return address;
  };
}`;

/** What of hers each part of the phone holds. The screen includes those that lie behind it. */
async function tracesOn({ app, page }: Person) {
  // The text is lowered first, so "Kerbrat" and "kerbrat" count as one. `match` gives null when
  // nothing is found, and a set made from null is empty, hence `[]`.
  const hersIn = (held: unknown) => [...new Set(JSON.stringify(held).toLowerCase().match(HERS))];
  // For the files, each noted address is fetched: one that has been revoked fails, gives an empty
  // list and vanishes in `flat()`. Cookies are listed by name whatever they hold, so a single one
  // of them is enough to differ from `NONE`.
  return {
    screen: hersIn(await page.evaluate('document.body.innerHTML')),
    store: hersIn(await page.evaluate('JSON.stringify(qvl.store.getState())')),
    storage: hersIn([await app.stored(), await page.evaluate('({ ...sessionStorage })')]),
    cookies: (await page.context().cookies()).map(({ name }) => name),
    files: await page.evaluate<string[]>(
      'Promise.all(documents.map((one) => fetch(one).then(() => one, () => []))).then((held) => held.flat())',
    ),
    nbUnread: (await app.state('Notification')).nbUnreadMessages ?? 0,
  };
}
const NONE = { screen: [], store: [], storage: [], cookies: [], files: [], nbUnread: 0 };

test('Zoé joins, sells an armchair to Camille and is reviewed; after her logout, her phone holds nothing of her', async () => {
  const zoe = await visitor(world);
  // Runs from the next page load on, before the page's own scripts, so their calls go through the
  // wrapper. Each load starts a new, empty list of documents.
  await zoe.page.addInitScript(NOTE_DOCUMENTS);
  await signUp(zoe);
  await askForSponsors(zoe);
  // `Promise.all` keeps the order of `SPONSORS`, so `camille` is "member" however long each
  // sign-in takes.
  const [camille, ...others] = await Promise.all(SPONSORS.map((account) => signedIn(world, account)));
  await Promise.all(others.map((other) => sponsor(other).then(() => other.page.close())));
  await sponsor(camille);

  // Her phone doesn't know yet: the tab leads to her profile, which learns it.
  await zoe.tab('Publier');
  await zoe.sees('Zoé Kerbrat');
  // Her status as an applicant has to go before she can sell.
  await zoe.shown('Postulant').waitFor({ state: 'detached' });
  await zoe.backToTabs();

  await sellArmchair(zoe);
  await findAndWrite(camille);
  await talk(zoe, camille);
  await takeOffline(zoe);
  // It stays unread.
  await camille.inbox.send(THANKS);
  // Waits until it is sent, so that it can reach her phone as unread before the logout.
  await camille.inbox.message(THANKS).getByText('envoyé').waitFor();
  // Each acts on her or his own page, so the two can go on at once.
  await Promise.all([leaveTraces(zoe), review(camille)]);

  // Without this proof, an empty result after the logout could mean that `tracesOn` looks in the
  // wrong places. `arrayContaining` accepts further traces beside those named.
  await eventually(async () => {
    const { storage, store, files, nbUnread } = await tracesOn(zoe);
    expect(storage).toEqual(expect.arrayContaining(['kerbrat', 'samovar', '41 rue des', 'bourges']));
    expect(store).toEqual(expect.arrayContaining(['aïeule', 'pivotant', 'un diable']));
    expect(files).toHaveLength(1);
    expect(nbUnread).toBeGreaterThan(0);
  });
  await zoe.menu('Se déconnecter');
  await zoe.standsOn('LOGIN');
  // Compares all the parts at once, and tries again while the phone is still clearing them.
  await eventually(async () => expect(await tracesOn(zoe)).toEqual(NONE));

  // Paul has nothing of his own, and borrows her phone.
  const paul = zoe;
  await paul.form.submit('empty');
  await paul.sees('Bonjour Paul');
  await paul.button('Choisir un lieu').waitFor();
  await paul.inbox.openList();
  await paul.sees('Vous n’avez pas encore de message');
  await paul.menu('Vos annonces');
  await paul.sees('Pas encore d’annonces');
  await paul.backToTabs();
  // His title shares "velours" with her armchair, but none of the words in `HERS`, so his own
  // draft can't be taken for a trace.
  await paul.ad.begin('Canapé en velours vert', 'Mobilier & Déco');
  await paul.ad.chooseType('Je vends');
  await paul.press('Commencer votre annonce');
  await paul.ad.isOn('Décrivez votre annonce');
  await paul.settles();
  // Checked again after he has opened the messages, the ads and a new draft, the places where
  // something of hers could have come back.
  expect(await tracesOn(paul)).toEqual(NONE);
});
