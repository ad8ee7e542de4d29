/*
 * Takes a new business through one step of the setup guide and then hides the reminder of it. The
 * reminder is one locator, checked again and again as the progress goes from 0% to 15% and as the
 * tab changes. Hiding it is stored on the server, so the test waits for that request before it
 * reloads the page.
 */
import {accessibilityViolations} from './support/accessibilityViolations';
import {button, expect, field, picture, signIn, tab, test} from './support/app';

test('the owner of a new business completes a step of the setup guide, and hides its reminder for today', async ({
  page,
  server,
}) => {
  const {id, put} = await server.signIn('new');
  await put(`users/${id}/accept_terms_of_service`); // otherwise the new terms would cover the tabs
  await signIn(page, 'new');
  const reminder = page.getByRole('button', {name: /Continue setup/});
  await expect(reminder).toHaveText(/Spice up your file, make it uniquely yours!.*0%/);
  await picture(page, 'setup-reminder');
  await button(page, 'Create').click(); // the reminder must not cover the button
  await expect(button(page, 'Project')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(button(page, 'Project')).toBeHidden();

  await reminder.click();
  await expect(page.getByText('0% done')).toBeVisible();
  await picture(page, 'setup-guide');
  expect(await accessibilityViolations(page)).toEqual([]);
  await button(page, 'Add brand elements').click();
  await field(page, 'Company name').fill('Noor Stories');
  await button(page, 'SAVE').click();
  await expect(page.getByText('15% done')).toBeVisible();
  await expect(button(page, 'Customized services')).toBeVisible();
  await button(page, 'Back').click();

  // Names the next step now, along with the new progress.
  await expect(reminder).toHaveText(/Define your services.*15%/);
  await tab(page, 'Tools').click();
  await button(page, 'Hide setup guide').click();
  await expect(reminder).toBeHidden();
  await tab(page, 'Projects').click();
  // Hidden in "Tools", it must be gone from this tab too.
  await expect(reminder).toBeHidden();

  // The request may arrive some time after the tap, so the list is read repeatedly. The last match
  // counts, and `?.` covers the time when there is none yet.
  await expect
    .poll(async () => (await server.requests()).filter(({path}) => path.endsWith('ui_persistence')).at(-1)?.body)
    .toMatchObject({key: 'setupGuideData', value: {closeMinimizedWidgetTimestamp: expect.any(String)}});
  await page.reload();
  await tab(page, 'Settings').click();
  await expect(reminder).toHaveText(/15%/); // in this tab the reminder stays, so the guide has loaded
  await picture(page, 'setup-settings');
  await tab(page, 'Projects').click();
  await expect(reminder).toBeHidden();
});
