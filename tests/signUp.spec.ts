import {button, expect, field, picture, tab, test} from './support/app';
import {breaches} from './support/breaches';

test('a new member answers the questions, makes an account and is let in, also when the first try fails', async ({
  page,
  service,
}) => {
  await page.goto('/');
  await page.getByRole('button', {name: /get started/i}).click();
  await expect(page.getByText('Where do you want to start?')).toBeVisible();
  await picture(page, 'sign-up-intent');
  expect(await breaches(page)).toEqual([]);
  await page.getByRole('radio', {name: 'Contract'}).click();
  await expect(page.getByText('What do you do?')).toBeVisible();
  await picture(page, 'sign-up-industry');
  await page.getByRole('radio', {name: 'Floral design'}).click();
  await expect(page.getByText('How did you hear about')).toBeVisible();
  await picture(page, 'sign-up-heard');
  await button(page, 'SKIP').click();
  await field(page, 'Business name').fill('Fern & Thread');
  await picture(page, 'sign-up-name');
  await button(page, 'Next').click();

  await field(page, 'Business email').fill('robin@fern.example');
  await field(page, 'Full name').fill('Robin Field');
  await page.getByLabel('Password', {exact: true}).fill('Green!fern4');
  await picture(page, 'sign-up-account');
  expect(await breaches(page)).toEqual([]);
  await service.failNext('users', 500);
  await button(page, 'Create account').click();
  await button(page, 'GOT IT').click();
  await button(page, 'Create account').click();
  await expect(page.getByText('Get notified when your')).toBeVisible();
  await picture(page, 'sign-up-notifications');
  await button(page, 'No thanks').click();
  await expect(page.getByText('Your account is being set up')).toBeVisible();
  await picture(page, 'sign-up-waiting');
  await expect(page.getByText('Congrats Robin!')).toBeVisible();
  await picture(page, 'sign-up-ready');
  await button(page, 'Create your first contract').click();
  await expect(tab(page, 'Projects')).toBeVisible();
  await picture(page, 'sign-up-in');
});
