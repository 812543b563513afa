import { DevConfigSlice } from '@/core/environment/DevConfigSlice';
import { i18n } from '@/i18n/i18n';
import { device } from '@/platform/device/device';
import { startStore } from '@test/startStore';
import { navigateToDeleteClassifiedWebviewAction, navigateToLegalNotice } from '../destinations/webViews';
import { becomeMember } from '@test/becomeMember';
import { addWebviewsParamsToUrl } from './addWebviewsParamsToUrl';
import { buildEmailLink, buildSmsLink } from './contactLinks';
import { isClassifiedUrl } from './isClassifiedUrl';
import { removeWebviewsParamsToUrl } from './removeWebviewsParamsToUrl';
import { URLS } from './URLS';
import { WEBVIEWS } from './WEBVIEWS';
import { withQvlRedirect } from './withQvlRedirect';

const SITE = 'https://review.site.com';
const IN_APP = `webview=true&appversion=1.2.3&origin=${device.system}`;
const wrapped = (path: string, query = '') =>
  `${SITE}/webview-redirect?redirect=${encodeURIComponent(`${path}?${IN_APP}${query}`)}`;

function startOn(platformUrl: string) {
  const { store } = startStore();
  store.dispatch(DevConfigSlice.actions.setPlatform({ envName: 'prod', platformUrl, logout: false }));
  return store;
}

beforeEach(async () => {
  startOn(`${SITE}/`);
  await i18n.changeLanguage('fr');
});

test.each<[() => string, string]>([
  [() => WEBVIEWS.DONATE, wrapped('/fr/faire-un-don')],
  [() => WEBVIEWS.DELETE_CLASSIFIED('a&b'), wrapped('/fr/annonce/a%26b/delete', '&on=')],
  [() => WEBVIEWS.CONTACT_MEMBER('v', 'p'), wrapped('/fr/m/v/contact')],
  [() => WEBVIEWS.CONTACT_MEMBER('v', 'p', 'c', 'b'), wrapped('/fr/m/v/contact', '&profileId=p&activityCategory=c')],
  [
    () => WEBVIEWS.CONTACT_MEMBER_CLASSIFIED({ slug: 's', bookingUuid: 'b', from: 'f' }),
    wrapped('/fr/annonce/s/contact'),
  ],
  [
    () => WEBVIEWS.CONTACT_MEMBER_CLASSIFIED({ slug: 's', bookingUuid: 'b', landlordVanity: 'v' }),
    wrapped('/fr/m/v/contact', '&booking_uuid=b'),
  ],
  [() => WEBVIEWS.RENTAL_CALENDAR('u', undefined, 0), wrapped('/rental-calendar/u', '&startDate=&discountAmount=0')],
  [
    () => WEBVIEWS.REVIEW_MEMBER({ memberToId: 1, queryParams: { memberToId: 2, text: 'a b' } }),
    wrapped('/ui/reviews/member/create', '&memberToId=1&text=a%20b'),
  ],
  [() => withQvlRedirect(`${SITE}/a?b=c#d`), `${SITE}/webview-redirect?redirect=%2Fa%3Fb%3Dc#d`],
  [() => withQvlRedirect(`${SITE}//evil.com/a`), `${SITE}/webview-redirect?redirect=%2Fevil.com%2Fa`],
  [() => withQvlRedirect('https://evil.com/a'), 'https://evil.com/a'],
  [
    () => addWebviewsParamsToUrl(`${SITE}/?webview=false&a=1&a=2#f`, { origin: 'x' }),
    `${SITE}/?webview=true&a=1&a=2&appversion=1.2.3&origin=x#f`,
  ],
  [() => removeWebviewsParamsToUrl(`${SITE}/a?${IN_APP}#f`), `${SITE}/a#f`],
  [() => removeWebviewsParamsToUrl(`${SITE}/a?a=b+c&webview=true&myorigin=1&origin=ios`), `${SITE}/a?a=b+c&myorigin=1`],
  [() => buildEmailLink('a@b.fr?bcc=x', 'Un mot', '1&2'), 'mailto:a@b.fr%3Fbcc=x?subject=Un%20mot&body=1%262'],
  [() => buildSmsLink('+336'), 'sms:+336'],
  [() => buildSmsLink('+336', 'a b'), `sms:+336${device.system === 'ios' ? '&' : '?'}body=a%20b`],
])('address %#', (build, address) => expect(build()).toBe(address));

test('what leaves the application carries no credentials of the base address', () => {
  startOn('https://staff:secret@review.site.com');
  expect(URLS.INVITATION('camille', 'sms')).toBe(
    `${SITE}/r/camille?utm_source=other&utm_campaign=share.invitation&origin=app&utm_medium=sms`,
  );
  expect(WEBVIEWS.TERMS_OF_VACATIONS_RENTAL_URL).toBe(`${SITE}/files/terms-of-vacations-rentals`);
});

test.each([
  ['/us/post/velo', true],
  ['/annonce/frigo', true],
  [`${SITE}/fr/annonce/ukulele?a=b`, true],
  ['/fr/annonce/velo/options', false],
  ['/france/annonce/velo', false],
])('%s is an ad page: %s', (url, isAd) => expect(isClassifiedUrl(url)).toBe(isAd));

test('a destination takes the language and the member of the moment', async () => {
  expect(navigateToDeleteClassifiedWebviewAction('velo')).toMatchObject({ routeName: 'AUTHENTICATION_LANDING' });

  becomeMember(startOn(SITE));
  await i18n.changeLanguage('en-GB');
  expect(navigateToLegalNotice()).toMatchObject({ params: { title: 'Legal Notices' } });
  expect(navigateToDeleteClassifiedWebviewAction('velo')).toMatchObject({
    routeName: 'DELETE_CLASSIFIED_WEBVIEW',
    params: { webviewUrl: wrapped('/uk/post/velo/delete', '&on='), title: '', slug: 'velo' },
  });
});
