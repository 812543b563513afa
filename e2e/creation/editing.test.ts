/*
 * Follows one owner, in English, through the edition of a rental that is already online. She first
 * looks and leaves, which must send nothing, then is stopped by a missing date, and at last saves
 * three changes. The sandbox's record of requests proves the first two parts, and the ad read from
 * the server proves the last.
 */
import { findAd } from '@sandbox/ads/ads';
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';
import { creationFlow } from './creationFlow';

const { open, sandbox } = withApp();

test('an owner looks at her rental, then gives the date that is asked for since, another lease and a new rent', async () => {
  const { slug, uuid } = findAd('deux-pieces-meuble-sur-cour')!;
  const app = await open({ pixelRatio: 1 });
  const flow = creationFlow(app, sandbox);
  const { page } = app;
  // Counts what was sent about this ad apart from reads, so an empty list means that nothing was
  // written.
  const changes = async () => (await sandbox.requests(uuid)).filter(({ method }) => method !== 'GET');
  // `openCard` looks for the French labels, so this journey opens its cards itself. Typing goes to
  // whatever has the focus, hence the wait until the app has settled.
  const sheetOf = async (card: string) => {
    await flow
      .card(card)
      .getByRole('button', { name: /^(Add|Edit)$/ })
      .click();
    await flow.sheet.waitFor();
    await app.settles();
  };
  const type = async (card: string, text: string) => {
    await sheetOf(card);
    await page.keyboard.type(text);
    await flow.sheet.getByRole('button', { name: 'Confirm' }).click();
    await flow.sheetGone();
  };
  await flow.signIn('english');
  await flow.flag('TENANT_MATCHING_MVP', true);
  await flow.open(slug);

  await flow.press(/^Edit/);
  await flow.card('Monthly rent').waitFor();
  await app.settles();
  await flow.press('Back');
  await app.standsOn('CLASSIFIED_DETAIL');
  expect(await changes()).toEqual([]);

  await flow.press(/^Edit/);
  await flow.press('Update');
  const date = flow.card('Availability date');
  await date.getByText('This field is required').waitFor();
  // The card must come wholly into view, its top below 0 and its bottom above the viewport's
  // height. Polling leaves time to scroll there.
  await eventually(async () => {
    const { y, height } = (await date.boundingBox())!;
    expect([y > 0, y + height < page.viewportSize()!.height]).toEqual([true, true]);
  });
  expect(await changes()).toEqual([]);

  // Day first: 03 01 2031 is saved as 2031-01-03.
  await type('Availability date', '03012031');
  await type('Monthly rent', '1500');
  await flow.card('Monthly rent').getByText('€1,500').waitFor();
  await sheetOf('Contract type');
  await flow.sheet.getByRole('radio', { name: 'Unfurnished lease' }).click();
  await flow.sheetGone();
  await flow.press('Update');
  await app.standsOn('TENANT_FEE_PAYER_SELECTION_SCREEN');
  // “Update” has already saved by now, so quitting the fee screen without saving takes none of the
  // three changes back.
  await page.keyboard.press('Escape');
  await flow.press('Close');
  await flow.press('Quit without saving');
  await app.standsOn('CLASSIFIED_DETAIL');
  await flow.open(slug);
  await flow.sections.getByText('Unfurnished', { exact: true }).waitFor();
  const saved = { rentalContractType: 'unfurnished_lease', rentalAvailabilityDate: '2031-01-03' };
  expect(await flow.onServer('english', uuid)).toMatchObject({ price: 1500, attributes: saved });
});
