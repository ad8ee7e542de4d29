/*
 * Completes two steps of the older guide, from 25% to 75%, and checks that the invoice is really
 * in the outbox. The group and the platform have to be set before signing in, because the page
 * reads its settings when it loads.
 */
import {button, expect, picture, signIn, tab, test} from './support/app';

test('a member completes the first steps of the older setup guide, and sends themselves an invoice', async ({
  page,
  server,
}) => {
  await server.chooseGroup('mobile_new_setup_guide', {variant: 'default'});
  await page.addInitScript(() => Object.assign(globalThis, {quillnestSettings: {platform: 'ios'}}));
  await signIn(page, 'member');
  await tab(page, 'Settings').click();
  await page.getByText('Setup status').click();
  await expect(page.getByLabel('25% done')).toBeVisible();

  await button(page, 'Add profile details').click();
  await expect(page.getByRole('heading', {name: 'Account details'})).toBeVisible();
  await button(page, 'Close').last().click();
  // Opening the details and closing them is enough to complete this step; nothing is saved.
  await expect(page.getByLabel('50% done')).toBeVisible();
  await picture(page, 'setup-status');

  const step = button(page, 'Create & send your first invoice');
  const send = page.getByRole('button', {name: /^Send (test invoice|invoice to myself)$/});
  // The first try fails and closes the dialog, so the step has to be opened again before the
  // second.
  await server.failNext('workspace_files/*', 503, {method: 'POST'});
  await step.click();
  await send.click();
  await expect(page.getByText('An error occurred, please try again later.')).toBeVisible();
  await expect(send).toHaveCount(0);

  await step.click();
  await send.click();
  await expect(page.getByText('Your invoice is on the way')).toBeVisible();
  await picture(page, 'invoice-sent');
  await button(page, 'OK').click();
  await expect(page.getByLabel('75% done')).toBeVisible();
  expect(await server.outbox()).toContainEqual(
    expect.objectContaining({to: 'member@demo.example', subject: 'Invoice for a session'}),
  );
});
