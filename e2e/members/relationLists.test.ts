/*
 * Follows one member through the long list of those a host sponsors, then through the friends she
 * shares with someone else. Expected names come from the sandbox's own data, while the requests it
 * recorded show which pages the app really asked for. The scenario runs in one app, so each list
 * is reached, left and found again in the order written.
 */
import { UserProfileSlice } from '@/domain/members/store/UserProfileSlice';
import { NavigationActions } from '@/navigation/actions';
import { navigateToAllCommonFriendsAction } from '@/navigation/destinations/members';
import { memberOf } from '@sandbox/members/members';
import { sponseesOf } from '@sandbox/members/network';
import { eventually } from '../harness/eventually';
import { withApp, type App } from '../harness/withApp';

const { sandbox, open } = withApp();
const host = memberOf('host');

/**
 * The wheel acts on whatever lies under the pointer, so the pointer is moved first. Each attempt
 * turns it once more and then looks for the text.
 */
async function scrollTo({ page }: App, text: string, step: number) {
  await page.mouse.move(200, 400);
  await eventually(async () => {
    await page.mouse.wheel(0, step);
    expect(await page.getByText(text, { exact: true }).last().isVisible()).toBe(true);
  });
}

test('a member goes through all those whom a host sponsors, though the server fails on the way', async () => {
  const app = await open();
  const names = sponseesOf(host).map(({ firstName, lastName }) => `${firstName} ${lastName}`);
  const pagesAsked = async () =>
    (await sandbox.requests('/referees')).map(({ query }) => `${query.page}×${query.perPage}`);
  await app.signIn('member');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');

  const params = { vanity: host.vanity, firstName: host.firstName };
  await sandbox.fault({ path: '/referees', status: 403, body: { message: 'Liste indisponible.' }, times: 1 });
  await app.dispatch(NavigationActions.navigate({ routeName: 'ALL_SPONSEES', params }));
  await app.sees('Filleuls de Antoine');
  await app.sees('Liste indisponible.');
  await (await app.sees('Réessayer')).click();
  await app.sees(names[0]);

  const last = names[names.length - 1];
  await scrollTo(app, last, 600);
  // Pages hold ten names: 23 names would give `1×10`, `2×10` and `3×10`. The extra `1×10` in front
  // is the refused request, and the exact match also rules out a page asked for twice in a row.
  const allPages = Array.from({ length: Math.ceil(names.length / 10) }, (_, index) => `${index + 1}×10`);
  expect(await pagesAsked()).toEqual(['1×10', ...allPages]);

  // However many profiles they open and close from there, the list waits for them where it was.
  await (await app.sees(last)).click();
  await app.standsOn('USER_PROFILE');
  for (const vanity of ['a', 'b', 'c', 'd']) await app.dispatch(UserProfileSlice.actions.clearUserProfile({ vanity }));
  await app.dispatch(NavigationActions.back());
  await app.standsOn('ALL_SPONSEES');
  await app.sees(last);

  await app.dispatch(navigateToAllCommonFriendsAction('julien-marty'));
  await app.sees('Amis en commun');
  await app.sees('Antoine Girard');
  await app.settles();
  await app.page.mouse.move(200, 400);
  // Pulls the list down by 200 pixels in ten small moves. The second recorded request is the
  // reload that this must cause, after the one that filled the list.
  await app.page.mouse.down();
  await app.page.mouse.move(200, 600, { steps: 10 });
  await app.page.mouse.up();
  await eventually(async () =>
    expect(await sandbox.requests('/common_friends/camille-durand/julien-marty')).toHaveLength(2),
  );
});
