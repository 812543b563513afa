/*
 * Builds pictures of a phone's settings page that show which entry to choose for access to the
 * contacts. A language's words go into two page templates, one with switches and one with radio
 * buttons, and `phone` wraps the result with the styles and the pointing mascot. The drawing is
 * made once, when the module loads, and is the same in all the pictures.
 */
import { arm } from '../parts/limbs';
import { mascot } from '../parts/mascot';
import { GREEN, INK, SAGE, WHITE } from '../parts/palette';
import { type Picture, svgOf } from './Picture';

// The phones' own words, as their settings have them.
const WORDS = {
  fr: {
    settings: 'Réglages',
    access: 'Autoriser Quorvel à accéder à',
    location: 'Position',
    camera: 'Appareil photo',
    permission: 'Autorisation\u00a0: Contacts',
    appAccess: 'Accès aux contacts pour cette appli',
    allow: 'Autoriser',
    deny: 'Ne pas autoriser',
  },
  en: {
    settings: 'Settings',
    access: 'Allow Quorvel to access',
    location: 'Location',
    camera: 'Camera',
    permission: 'Contacts permission',
    appAccess: 'Contacts access for this app',
    allow: 'Allow',
    deny: 'Don’t allow',
  },
};
/**
 * The French entry sets the keys. A language that lacks one of them no longer fits the parameter
 * of the page functions.
 */
type Words = typeof WORDS.fr;

/**
 * The phone runs from 4 to 334, past the picture's height of 300, so its lower end is out of the
 * frame. `.wanted` marks the row to choose: negative side margins widen it, and the outline takes
 * up no room in the layout. The switches are gradients, with the knob 10px from the left when off
 * and at 24px, as far from the right edge of 34px, when on.
 */
const STYLE = `<style>
  .phone { position:absolute; left:72px; top:4px; width:216px; height:330px; box-sizing:border-box; padding:10px 12px;
    border:3.5px solid ${INK}; border-radius:32px; background:#F2F2F2; font:12px Medium }
  .notch { height:10px; margin:0 auto 16px; border-radius:5px; background:${INK} }
  .caption { margin:22px 8px 8px; color:#545D5B; font-size:9.5px }
  .row { display:flex; align-items:center; gap:10px; height:38px; margin-top:3px; padding:0 10px; border-radius:9px;
    background:${WHITE}; color:#808080 }
  .row.wanted { margin:7px -3px; outline:2.5px solid ${GREEN}; color:${INK}; font:13.5px Bold }
  .switch { width:34px; height:20px; margin-left:auto; border-radius:10px;
    background:radial-gradient(circle at 10px, ${WHITE} 7.5px, #D4D9E2 8px) }
  .wanted .switch { background:radial-gradient(circle at 24px, ${WHITE} 7.5px, #34C759 8px) }
  .radio { width:13px; height:13px; border:2px solid; border-radius:50% }
  .wanted .radio { background:radial-gradient(circle, ${INK} 3.5px, transparent 4px) }
</style>`;

/**
 * The one class `wanted` highlights the row and also turns on the switch or radio button inside
 * it.
 */
const row = (content: string, isWanted = false) => `<div class="row ${isWanted ? 'wanted' : ''}">${content}</div>`;
/**
 * The automatic left margin pushes the switch to the far end of the row.
 */
const toggle = (name: string, isWanted?: boolean) => row(`${name}<i class="switch"></i>`, isWanted);
/**
 * The ring has no colour of its own: it takes the row's text colour, and so darkens with it when
 * wanted.
 */
const choice = (name: string, isWanted?: boolean) => row(`<i class="radio"></i>${name}`, isWanted);

/**
 * The link back is positioned absolutely, so it takes no height and the title stays centred beside
 * it. Contacts and Photos are written out here because they read the same in both languages.
 */
const iosPage = ({ settings, access, location, camera }: Words) => `
  <div class="notch" style="width:52px"></div>
  <div style="position:absolute;margin-top:2px;color:#0275C8;font-size:10.5px">‹ ${settings}</div>
  <div style="text-align:center;font:13px Bold">Quorvel</div>
  <div class="caption" style="margin-top:32px">${access}</div>
  ${toggle(location)}${toggle('Contacts', true)}${toggle('Photos')}${toggle(camera)}`;

/**
 * A choice of one from two, so allowing is the wanted row and refusing stays grey.
 */
const androidPage = ({ permission, appAccess, allow, deny }: Words) => `
  <div class="notch" style="width:10px"></div>
  <div style="text-align:center;font:14px Bold">${permission}</div>
  <div style="width:34px;margin:10px auto 2px;border-radius:50%;background:${SAGE};text-align:center;font:19px/34px Display">Q</div>
  <div style="text-align:center">Quorvel</div>
  <div class="caption" style="margin-top:10px">${appAccess}</div>
  ${choice(allow, true)}${choice(deny)}`;

/**
 * The arm is drawn before the mascot, so that the opaque heart covers the end that starts inside
 * it. At 72px wide from -2px, the drawing ends at 70px, just short of the phone's left edge at
 * 72px.
 */
const POINTING = svgOf(
  {
    box: [84, 84],
    marks: [arm('M20 6 Q40 4 44 -14', 'open', 'left', 1.15), mascot(0, 0, { turn: -5, free: 'rest', look: [4, -2] })],
  },
  'left:-2px;top:160px;width:72px;height:72px',
);

const phone = (page: string): Picture => ({
  size: [360, 300],
  html: `${STYLE}<div class="phone">${page}</div>${POINTING}`,
});

/**
 * Two entries for each language, with the language as the first part of the key, as in
 * `fr/contacts-permission.ios`. A further language needs just its words above.
 */
export const contactsPermission = Object.fromEntries(
  Object.entries(WORDS).flatMap(([language, words]) => [
    [`${language}/contacts-permission.ios`, phone(iosPage(words))],
    [`${language}/contacts-permission`, phone(androidPage(words))],
  ]),
);
