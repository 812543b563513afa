/*
 * Checks pages that open scrolled to their reviews: a rental, an ordinary ad and a member's
 * profile. Each one has to bring the section into place, leave the member alone once they scroll
 * away, even when the layout changes, and return to the same place when the opening action is
 * dispatched again. Positions are measured from the section's bounding box.
 */
import { ReviewsSlice } from '@/domain/reviews/store/ReviewsSlice';
import { navigateToClassifiedDetail, navigateToRLXClassifiedDetail } from '@/navigation/destinations/classifiedDetail';
import { navigateToUserProfileAction } from '@/navigation/destinations/members';
import { findAd } from '@sandbox/ads/ads';
import { memberOf } from '@sandbox/members/members';
import { HOUSE } from '@sandbox/reviews/stays';
import { keysOfAd } from '@test/keysOfAd';
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';

const { open } = withApp();

const onReviews = { shouldScrollToReviews: true };
const MINDING = 'garde-a-mon-domicile-le-mercredi';

test('a page opened on its reviews lets go of a member who reads on, and shows them again when asked', async () => {
  const app = await open();
  const { page } = app;
  await app.signIn('member');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');

  const unfold = () => page.getByText('Lire la suite').filter({ visible: true }).first().click();
  const { uuid, owner } = findAd(MINDING)!;
  // The list is away while it loads.
  const reload = () => app.dispatch(ReviewsSlice.actions.requestAdReviews({ adId: uuid, adOwnerId: owner.uuid }));

  // Each row holds the section's test id, the action that opens the page, and a way to change the
  // layout while the member reads.
  for (const [section, opening, changeLayout] of [
    ['rental-reviews', navigateToRLXClassifiedDetail({ ...keysOfAd(HOUSE), ...onReviews }), unfold],
    ['ad-reviews', navigateToClassifiedDetail({ slug: MINDING }, onReviews), reload],
    ['profile_reviews', navigateToUserProfileAction({ vanity: memberOf('host').vanity }, onReviews), unfold],
  ] as const) {
    const top = async () => (await page.getByTestId(section).filter({ visible: true }).last().boundingBox())?.y;
    const showsReviews = async () => {
      // Accepts a top edge between 60 and 300 pixels, which is 180 give or take 120.
      await eventually(async () => expect(Math.abs((await top())! - 180)).toBeLessThan(120));
      await app.settles();
    };
    await app.dispatch(opening);
    await showsReviews();
    const shown = (await top())!;

    // The wheel acts where the pointer is, so the pointer is first moved over the page. Scrolling
    // up by 250 pushes the section down by as much; a precision of -1 allows less than 5 pixels of
    // difference.
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, -250);
    await eventually(async () => expect(await top()).toBeCloseTo(shown + 250, -1));
    await changeLayout();
    // The press itself may have scrolled to its button.
    const read = (await top())!;
    // Nothing should happen here, so there is no event to wait for: the pause gives an unwanted
    // scroll time to show itself.
    await page.waitForTimeout(1500);
    // The section's name is compared with itself so that a failure tells which row broke.
    expect([section, await top()]).toEqual([section, expect.closeTo(read, -1)]);

    await app.dispatch(opening);
    await showsReviews();
    expect([section, await top()]).toEqual([section, expect.closeTo(shown, -1)]);
  }
});
