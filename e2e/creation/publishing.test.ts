import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import type { GooglePlace } from '@/domain/location/model/Google';
import { redirectToMainStackFlow } from '@/navigation/destinations/application';
import { navigateToRLXOwnerClassifiedDetail } from '@/navigation/destinations/classifiedDetail';
import type { AccountName } from '@sandbox/accounts';
import { gazetteer } from '@sandbox/places/gazetteer';
import { keysOfAd } from '@test/keysOfAd';
import { googlePlace } from '@test/places';
import { eventually } from '../harness/eventually';
import { webPageOf } from '../harness/webPageOf';
import { withApp } from '../harness/withApp';
import { creationFlow } from './creationFlow';
import { photo, picturesPage } from './picturesPage';

const { open, sandbox } = withApp();
const creation = ClassifiedCreationSlice.actions;

const DETAILS = 'Décrivez votre annonce';
const MORE = 'Dites-nous en plus';
const VISIBILITY = 'Gérez la visibilité';
const CONTACT = 'Précisez vos coordonnées';
const SUMMARY = 'Récapitulatif';
const PUBLISH = 'Publier l’annonce';
const TEXT = 'En très bon état, à voir sur place le soir ou le week-end.';

const house = gazetteer.find(({ kind, city }) => kind === 'house' && city === 'Lyon')!;
const location = googlePlace(house.name, { place_id: house.googleId } as GooglePlace);

async function as(account: AccountName) {
  const app = await open({ pixelRatio: 1 });
  const flow = creationFlow(app, sandbox);
  await flow.signIn(account);
  return { app, flow, page: app.page };
}

test('a member publishes a sofa, gives up one edition of it and keeps another', async () => {
  const { app, flow, page } = await as('member');
  await flow.begin('Canapé en velours vert', 'Mobilier & Déco');
  await flow.chooseType('Je vends');
  await sandbox.fault({ path: '/api/v2/ads', method: 'POST', status: 500, times: 1 });
  await flow.press('Commencer votre annonce');
  await app.sees('Une erreur est survenue lors de la création de votre annonce');
  await flow.press('Commencer votre annonce');
  await flow.isOn(DETAILS);
  await flow.recorded('ad creation - type and category filled', { ad_category: 'home__furniture', suggestion: '1' });

  await page.keyboard.press('Escape');
  await flow.type('Description', TEXT);
  await flow.type('Prix', '60000000');
  await flow.card('Prix').getByRole('alert').waitFor();
  await flow.isBlocked('Suivant');
  await flow.type('Prix', '300');

  const pictures = picturesPage(app, sandbox);
  const uploads = await pictures.holdUploads();
  await pictures.openSheet();
  await pictures.pick([await photo('green')]);
  await eventually(async () => expect(uploads).toHaveLength(1));
  expect(await page.getByRole('button', { name: 'Suivant', includeHidden: true }).isDisabled()).toBe(true);
  await uploads[0]();
  await pictures.press('Valider');
  await flow.next(VISIBILITY);
  await flow.next(CONTACT);
  await flow.next(SUMMARY);

  await flow.type('Prix', '280');
  for (const title of [CONTACT, VISIBILITY, DETAILS]) {
    await flow.press('Retour');
    await flow.isOn(title);
  }
  await flow.card('Prix').getByText(/280/).waitFor();
  for (const title of [VISIBILITY, CONTACT, SUMMARY]) await flow.next(title);
  await flow.press('Aperçu');
  await page.getByTestId('ad-preview').getByText(TEXT).waitFor();
  await flow.press(PUBLISH);
  await app.sees('Augmentez la visibilité de votre annonce\u00a0!');
  for (const step of ['title photos description', 'location and visibility', 'phone number']) {
    for (const phase of ['viewed', 'filled']) await flow.recorded(`ad creation - ${step} ${phase}`);
  }
  await flow.recorded('ad creation - confirmation viewed', { type_edition: 'creation' });
  await flow.press('Voir l’annonce');
  await flow.sections.getByText(TEXT).waitFor();
  await flow.sections.getByText(/^280/).waitFor();
  await page.getByTestId('images-carousel').waitFor();

  // Slow, so that the ad is put back only after its page is in front again.
  await flow.press(/^Modifier/);
  await flow.type('Titre', 'Canapé à ne pas garder');
  await sandbox.fault({ path: '/api/v2/ads/', method: 'PUT', delay: 1000, times: 1 });
  await flow.press('Fermer');
  await flow.press('Quitter sans sauvegarder');
  await app.standsOn('CLASSIFIED_DETAIL');
  await flow.sections.getByText('Canapé en velours vert').waitFor();

  await flow.press(/^Modifier/);
  await flow.type('Prix', '250');
  await flow.press('Mettre à jour');
  await flow.press('Voir l’annonce');
  await flow.sections.getByText(/^250/).waitFor();
  await flow.recorded('ad creation - summary filled', { type_edition: 'update', n_photos: 1 });
});

test('a host publishes a holiday rental through the charter and the payment, and brings back an offline one', async () => {
  const { app, flow, page } = await as('host');
  await flow.begin('Gîte au bord du lac', /vacances/i);
  await app.sees('Abonnement location de vacances');
  await flow.press('Commencer votre annonce');
  await flow.type('Prix à la nuit par défaut', '120');
  await flow.type('Nombre de nuits minimum par défaut', '4');
  await flow.type('Description', TEXT);
  const { uuid } = await flow.held();
  const rest = { nbBedrooms: 2, nbSleepingPlaces: 4, equipments: ['freeWifi'], location } as NewClassified;
  await app.dispatch(creation.setFields(rest));
  await flow.next(MORE);
  await flow.choose('Type de résidence');
  await flow.choose('Type de bien');
  for (const title of [VISIBILITY, CONTACT, SUMMARY]) await flow.next(title);
  await page.getByText('conditions particulières').waitFor();
  await flow.press(PUBLISH);
  await page.getByRole('dialog').getByRole('button', { name: 'Suivant' }).click();
  await flow.press('J’ai compris');
  await webPageOf(app).press('Payer');
  await page
    .getByText(/^\d\d\/\d\d\/\d{4}$/)
    .filter({ visible: true })
    .waitFor();
  const sent = await sandbox.requests(`${uuid}/calendar`);
  expect(Object.assign({}, ...sent.map(({ body }) => body))).toEqual({
    defaultPriceNight100: 12000,
    defaultMinNights: 4,
  });
  await flow.press('Configurer votre calendrier');
  await app.standsOn('EDIT_CLASSIFIED_CALENDAR_WEBVIEW');

  const offline = keysOfAd('mazot-renove-face-aux-alpages');
  await app.dispatch(navigateToRLXOwnerClassifiedDetail(offline));
  await flow.press('Republier l’annonce');
  await app.sees('Vous allez profiter de la réservation en ligne\u00a0!');
  await flow.press('J’ai compris');
  await flow.sheetGone();
  await flow.press('Fermer');
  await flow.press('Sauvegarder');
  await app.standsOn('RLX_OWNER_CLASSIFIED_DETAIL');
  await flow.button('Republier l’annonce').waitFor();
  await eventually(async () => expect((await flow.onServer('host', offline.uuid)).secureBookingActivated).toBe(true));
});

test('a member sets up a recruiting space for a job offer, then deletes the draft', async () => {
  const { app, flow } = await as('member');
  await flow.flag('PRO_PROFILE__JOBS_INDIVIDUALS_MANDATORY', true);
  await flow.flag('PRO_PROFILE__JOB_AD_SHADOW', true);
  await flow.begin('Poste de libraire en CDI', /CDI|emploi/i);
  await flow.chooseType('Je propose un poste');
  await flow.press('Commencer votre annonce');
  await flow.type('Nom de la structure', 'Librairie des Quais');
  await flow.choose('Secteur d’activité');
  await flow.type('Votre rôle', 'Chef');
  await flow.card('Votre rôle').getByText('Votre rôle doit contenir 5 caractères minimum.').waitFor();
  await flow.isBlocked('Suivant');
  await flow.type('Votre rôle', 'Gérante');

  await sandbox.fault({ path: '/api/v2/ads', method: 'POST', status: 500, times: 1 });
  await flow.press('Suivant');
  await app.sees('Une erreur est survenue lors de la création de votre annonce');
  await flow.next(DETAILS);
  const profiles = (await sandbox.requests('/v2/profiles')).filter(({ method }) => method === 'POST');
  expect(profiles).toMatchObject([{ body: { title: 'Gérante', creationSource: 'classified_funnel:job' } }]);

  const { uuid, ownerType } = await flow.held();
  expect(ownerType).toBe('PRO');
  await flow.press('Fermer');
  await flow.press('Supprimer le brouillon');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  await eventually(async () => expect((await sandbox.requests(uuid)).map(({ method }) => method)).toContain('DELETE'));
});

const dwelling = { propertyType: 'apartment', nbPieces: 2, nbSquareMeters: 40, isFurnished: true };
const energy = { dpeDate: '>30-06-2021', dpe: 'C', ges: 'B' };
const flat = { ...dwelling, ...energy };
const stay = { nbBedrooms: 1, nbSleepingPlaces: 2, equipments: ['freeWifi'] };
const eventDate = `${new Date().getFullYear() + 1}-06-15`;
const TENANTS = 'TENANT_MATCHING_MVP';
const JOBS = 'PRO_PROFILE__JOB_CATEGORY_MIGRATION';

// prettier-ignore
const KINDS: [category: string, fields: object, flag?: typeof TENANTS | typeof JOBS][] = [
  ['realestate__sale', flat],
  ['realestate__rent', flat],
  ['realestate__rent', { ...flat, rentalContractType: 'furnished_lease', rentalAvailabilityDate: eventDate }, TENANTS],
  ['realestate__share', flat],
  ['vacations__rentals', { ...stay, type: 'exchange', propertyType: 'home', defaultMinimumNights: 2 }],
  ['vacations__guest_rooms', stay],
  ['job', { contractType: 'permanent_contract' }, JOBS],
  ['service__childcare', { birthday: '2000-03-04' }],
  ['service__teaching', {}],
  ['service__car_sharing', { nbPlaces: 3 }],
  ['service__one_time', {}],
  ['service__events', { nbGuests: 40 }],
  ['vehicles__cars', { nbKilometers: 90_000, yearOfCirculation: 2015 }],
  ['vehicles__boats', { yearOfCirculation: 2015 }],
  ['home__computer', { purchaseYear: 2020 }],
  ['clothing__women', { size: 's' }],
  ['event__travel', { nbTickets: 1, eventDate }],
  ['event__tickets', { nbTickets: 2, eventDate }],
  ['event__private_sales', { eventDate }],
  ['non_profit', { type: 'give', price: undefined }],
];

test('every kind of ad passes its steps and is published from its summary', async () => {
  const { app, flow } = await as('member');
  for (const [category, fields, flag] of KINDS) {
    for (const one of [TENANTS, JOBS] as const) await flow.flag(one, one === flag);
    const price = { price: '30', currency: 'EUR' };
    const common = { ownerType: 'INDIVIDUAL', type: 'offering', title: `Annonce ${category}`, description: TEXT };
    const classified = { ...common, category, price, location, ...fields } as NewClassified;
    await app.dispatch(creation.createClassifiedRequest({ classified }));
    await flow.isOn(DETAILS);
    // No need to wait for the pages to slide.
    const hurry = async (name: string) => {
      await eventually(async () => expect([category, await flow.button(name).isEnabled()]).toEqual([category, true]));
      await flow.button(name).dispatchEvent('click');
    };
    const hasMore = /^(realestate|vacations)/.test(category);
    for (const title of [...(hasMore ? [MORE] : []), VISIBILITY, CONTACT, SUMMARY]) {
      await hurry('Suivant');
      await flow.isOn(title);
    }
    await hurry(PUBLISH);
    await app.standsOn(flag === TENANTS ? 'TENANT_FEE_PAYER_SELECTION_SCREEN' : 'ADD_CREATION_SUCCESS_SCREEN');
    await app.dispatch(redirectToMainStackFlow());
    await app.standsOn('HOME_CLASSIFIEDS_LIST');
  }
});
