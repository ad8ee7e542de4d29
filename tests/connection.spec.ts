import {button, expect, picture, signIn, tab, test} from './support/app';

test('a lost connection is told for as long as it lasts', async ({page}) => {
  await signIn(page);
  await page.context().setOffline(true);
  await expect(page.getByText('No internet connection')).toBeVisible();
  await picture(page, 'offline');

  await tab(page, 'Settings').click();
  await expect(page.getByText('No internet connection')).toBeVisible();
  await page.context().setOffline(false);
  await expect(page.getByText('No internet connection')).toBeHidden();
});

test('a session that ended while the app was away leads to the login, and from there back in', async ({
  page,
  service,
}) => {
  await signIn(page);
  await service.failNext('m/users/*', 401, {body: {error_type: 'QNUnauthorizedError'}});
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(page.getByText('This session has expired.')).toBeVisible();
  await button(page, 'OK').click();
  await expect(button(page, 'Log in')).toBeVisible();

  await signIn(page);
});
