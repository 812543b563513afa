import { withApp } from '../harness/withApp';

const { openGallery } = withApp();

// A field inside a button; a state that only a tab or an option may have.
const FAULTY = ':is(button, [role=button]) :is(input, textarea), :is(button, [role=button])[aria-selected]';

test.each(['inputs', 'toggles', 'form'])('a screen reader can make sense of the buttons of "%s"', async (name) => {
  const { page } = await openGallery(name);
  expect(await page.getByRole('button').count()).toBeGreaterThan(2);
  expect(await page.locator(FAULTY).count()).toBe(0);
});
