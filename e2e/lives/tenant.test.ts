/*
 * Follows a rental from the offer to the tenant's payment, with three signed-in people acting in
 * one world. While the owner publishes the flat, the tenant builds a file and gets it recommended
 * by the third person. The two strands then meet: the tenant finds the ad and writes, the owner
 * reads the file and names the tenant when withdrawing the ad, and a mail takes the tenant to the
 * payment. The constants are typed by one person and looked for on the screen of another, which
 * shows that the data has passed between them.
 */
import { withApp } from '../harness/withApp';
import { publish, signedIn, type Person } from './steps';

const world = withApp();

const TITLE = 'Deux-pièces à louer près du funiculaire';
const PRAISE = 'Camille a loué ma maison trois étés, et l’a toujours rendue impeccable.';
const MESSAGE = 'Bonjour, pourrais-je visiter samedi matin ?';
/**
 * The income is typed as 2900 and shown with a space between the thousands. \s also accepts a
 * no-break space, and the anchors refuse a longer text.
 */
const INCOME = /^2\s900\s€$/;

async function offerFlat(owner: Person) {
  const { ad } = owner;
  await publish(owner, {
    title: TITLE,
    category: 'Locations immobilières',
    type: 'Je loue',
    details: () => ad.type('Loyer mensuel', '900'),
    async more() {
      await ad.choose('Type de bien', 'Appartement');
      await ad.choose('Type de contrat', 'Bail meublé');
      await ad.openCard('Date de disponibilité du logement');
      await owner.tap(ad.sheet.getByLabel('jour'));
      // The typing starts in the day's field and runs on through month and year: in 2030 it would
      // be 01092031. Taking next year keeps the date in the future whenever the test runs.
      await owner.page.keyboard.type(`0109${new Date().getFullYear() + 1}`);
      await owner.press('Valider');
      await ad.sheetGone();
      await ad.type('Nombre de pièces', '2');
      await ad.type('Surface', '42');
      await ad.choose('Date de réalisation du DPE', /^Avant/);
      await ad.choose('Classe énergie', /^C /);
      await ad.choose('Emission de gaz à effet de serre', /^B /);
    },
    place: () => ad.pickPlace('Localisation', '27 rue des Tilleuls', /^27 Rue des Tilleuls Lyon/i),
  });
  // A fifth of the rent of 900 €. The tenant's payment at the end starts from this amount: 180 −
  // 29 = 151.
  await owner.reads(/^180\s€$/);
  await owner.press('Confirmer mon choix');
  await owner.press('Voir l’annonce');
  await owner.backToTabs();
}

/** With the priority pack, whose payment leads to the file's steps. The first of them asks for recommendations. */
async function buildFile(tenant: Person) {
  await tenant.menu('Aide et contact');
  await tenant.press(/^Comment devenir locataire prioritaire/);
  await tenant.site.press('Souscrire');
  await tenant.site.press('Payer');
  await tenant.press('Demander une recommandation à Antoine Girard');
  await tenant.press('Envoyer');
  await tenant.sees('Demande envoyée');
  await tenant.press('Suivant');
  await tenant.sees('1 locataire');
  await tenant.press('Suivant');
  await tenant.choose('Situation professionnelle', 'CDD');
  await tenant.field('Revenus mensuels nets').fill('2900');
  await tenant.press('Suivant');
  await tenant.sees('Garant n°1');
  await tenant.press('Valider');
  await tenant.press('Accéder à mon dossier');
  await tenant.reads(INCOME);
  await tenant.backToTabs();
}

test('Paul offers a flat; Camille builds her file, is recommended and writes; he reads it, lets to her, and she pays', async () => {
  const [paul, camille, antoine] = await Promise.all([
    signedIn(world, 'empty'),
    signedIn(world, 'member'),
    signedIn(world, 'host'),
  ]);

  async function getRecommended() {
    await buildFile(camille);
    // opensMail looks once and throws if there is no mail, so buildFile must already have sent the
    // request.
    await antoine.opensMail(antoine.email);
    await antoine.field('Votre recommandation').fill(PRAISE);
    await antoine.press('Envoyer');
    await antoine.sees('Merci pour votre recommandation');
    await antoine.page.close();
    await camille.menu(/^Votre Dossier Locataire/);
    await camille.sees(PRAISE);
    await camille.backToTabs();
  }
  // The two strands don't need each other, but both must be over before the next steps: the search
  // needs the ad, and the owner later expects the recommendation in the file.
  await Promise.all([offerFlat(paul), getRecommended()]);

  await camille.tab('Explorer');
  await camille.search('funiculaire');
  await camille.tap(camille.result(TITLE).getByText(TITLE));
  await camille.press('Contacter');
  await camille.field('Message').fill(MESSAGE);
  await camille.press('Envoyer');
  await camille.standsOn('CLASSIFIED_TENANT_FEE_CONTACT_SUCCESS_SCREEN');

  await paul.inbox.openList();
  await paul.tap(paul.page.getByTestId(/^conversation-/).filter({ hasText: MESSAGE }));
  await paul.press(/dossier/i);
  await paul.standsOn('TENANT_FILE_SCREEN');
  await paul.sees(PRAISE);
  await paul.reads(INCOME);

  await paul.backToTabs();
  await paul.menu('Vos annonces');
  await paul.press('Options de l’annonce');
  await paul.press('Mettre l’annonce hors ligne');
  await paul.choose('Raison du retrait', 'J’ai loué mon bien à un membre Quorvel');
  // `..` selects the parent element, so the tap is aimed at what surrounds the button.
  await paul.tap(paul.button(/^Locataire sélectionné/).locator('..'));
  await paul.press('Camille Durand');
  await paul.press('Retirer votre annonce');
  await paul.press('Retour à mes annonces');
  await paul.sees('Vos archives (1)');

  // The withdrawal above must come first, as the link opened here leads to the tenant's
  // confirmation.
  await camille.opensMail(camille.email);
  await camille.sees('Votre propriétaire');
  await camille.press('Confirmer et régler les frais de service');
  // A fifth of the rent, less 29 € for the pack that she bought.
  await camille.site.frame.getByText(/151(,00)?\s€/).waitFor();
  await camille.site.press('Payer');
  await camille.press('Accéder à la messagerie');
  await camille.inbox.message(MESSAGE).waitFor();
});
