import {DEMO_PASSWORD} from '@/service/seed/demoSignIn';
import {button, expect, field, fillLogin, openLogin, picture, signIn, submitLogin, tab, test} from './support/app';

const HANDSHAKE = 'm/users/*';

test('a member signs in, stays signed in after a reload, and no secret lies in plain storage', async ({page}) => {
  const answer = page.waitForResponse('**/users/tokens').then(response => response.json());
  await signIn(page);
  for (const name of ['Projects', 'Calendar', 'Tools', 'Notifications', 'Settings']) {
    await expect(tab(page, name)).toBeVisible();
  }
  await picture(page, 'tabs');

  await page.reload();
  await expect(tab(page, 'Projects')).toBeVisible();

  const {authentication_token} = await answer;
  const stored = await page.evaluate(() => JSON.stringify({...localStorage}));
  for (const secret of [authentication_token, DEMO_PASSWORD]) expect(stored.includes(secret)).toBe(false);
});

test('the walkthrough presents three pages, and the login form remembers nobody yet', async ({page}) => {
  await page.goto('/');
  await expect(page.getByText('Send your client an invoice')).toBeVisible();
  await picture(page, 'walkthrough');
  await tab(page, 'Page 3 of 3').click();
  await expect(page.getByText('easy-to-sign contracts')).toBeVisible();

  await button(page, 'Log in').click();
  await expect(field(page, 'Email')).toHaveValue('');
  await picture(page, 'login');
});

test('the form tells what is missing, and follows every keystroke from then on', async ({page}) => {
  await openLogin(page);
  await submitLogin(page);
  await expect(page.getByText('Check you entered the email address correctly and try again.')).toBeVisible();
  await expect(page.getByText('Please fill in your password')).toBeVisible();

  await field(page, 'Email').fill('mara@studio');
  await expect(page.getByText('Invalid email address')).toBeVisible();
  await picture(page, 'login-errors');
  await field(page, 'Email').fill('mara@studio.example');
  await expect(page.getByText('Invalid email address')).toBeHidden();
});

test.describe('a login that fails says why and keeps what was typed', () => {
  test('a wrong password', async ({page}) => {
    await openLogin(page);
    await fillLogin(page, 'owner', 'not-it');
    await expect(page.getByText('Something is wrong with your password')).toBeVisible();
    await button(page, 'OK').click();
    await expect(field(page, 'Email')).toHaveValue('owner@demo.example');
    await expect(field(page, 'Password')).toHaveValue('not-it');

    await fillLogin(page, 'owner');
    await expect(page.getByText('Instant Notifications')).toBeVisible();
  });

  test('a client’s account', async ({page}) => {
    await openLogin(page);
    await fillLogin(page, 'client');
    await expect(page.getByRole('heading', {name: 'Only for businesses'})).toBeVisible();
  });

  test('a service in trouble', async ({page, service}) => {
    await openLogin(page);
    await service.failNext('/api/v2/users/tokens');
    await fillLogin(page, 'owner');
    await expect(page.getByText('An error occurred please try again')).toBeVisible();
  });

  test('data that cannot be fetched after an accepted password', async ({page, service}) => {
    await openLogin(page);
    await service.failNext('companies/*', 503, {times: 20});
    await fillLogin(page, 'owner');
    await expect(page.getByText('Your password is OK')).toBeVisible();
  });
});

test('a service in trouble at the start keeps the member signed in; an ended session does not', async ({
  page,
  service,
}) => {
  await signIn(page);

  await service.failNext(HANDSHAKE, 503, {times: 1});
  await page.reload();
  await expect(tab(page, 'Projects')).toBeVisible({timeout: 15_000});

  await service.failNext(HANDSHAKE, 401, {times: 1});
  await page.reload();
  await expect(page.getByText('This session has expired.')).toBeVisible({timeout: 15_000});
  await button(page, 'OK').click();
  await expect(button(page, 'Log in')).toBeVisible();
});
