import { webPageOf } from '../harness/webPageOf';
import type { App } from '../harness/withApp';

/** From the sheet that boosts an ad, when the stock is too low for it, up to the payment. */
export async function buyFiveBoosters(app: App) {
  const sheet = app.page.getByRole('dialog').last();
  await sheet.getByRole('button', { name: 'Acheter des Boosters' }).click();
  await app.settles();
  await sheet.getByRole('radio').first().click();
  await sheet.getByRole('button', { name: /Commander 5 pour 25/ }).click();
  await webPageOf(app).press('Payer');
}
