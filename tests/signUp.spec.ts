import type {Page} from '@playwright/test';
import {button, expect, field, picture, tab, test} from './support/app';
import {breaches} from './support/breaches';

/** Right after an answer the next question takes none. */
async function answer(page: Page, name: string, next: string) {
  const question = page.getByRole('heading', {name: next});
  await expect(async () => {
    if (!(await question.isVisible())) await page.getByRole('radio', {name}).click({timeout: 5000});
    await expect(question).toBeVisible({timeout: 5000});
  }).toPass();
}

test('a new member gets from the first question to a file in their own mailbox, also when the first tries fail', async ({
  page,
  service,
}) => {
  await page.goto('/');
  await page.getByRole('button', {name: /get started/i}).click();
  await expect(page.getByText('Where do you want to start?')).toBeVisible();
  await picture(page, 'sign-up-intent');
  expect(await breaches(page)).toEqual([]);
  await answer(page, 'Contract', 'What do you do?');
  await picture(page, 'sign-up-industry');
  await answer(page, 'Floral design', 'How did you hear about Quillnest?');
  await picture(page, 'sign-up-heard');
  await button(page, 'SKIP').click();
  await field(page, 'Business name').fill('Fern & Thread');
  await picture(page, 'sign-up-name');
  await button(page, 'Next').click();

  await field(page, 'Business email').fill('robin@fern.example');
  await field(page, 'Full name').fill('Robin Field');
  await page.getByLabel('Password', {exact: true}).fill('Forgotten!1');
  await page.reload();
  await page.getByRole('button', {name: /get started/i}).click();
  await expect(field(page, 'Business email')).toHaveValue('robin@fern.example');
  await expect(field(page, 'Full name')).toHaveValue('Robin Field');
  await expect(page.getByLabel('Password', {exact: true})).toHaveValue('');
  await page.getByLabel('Password', {exact: true}).fill('Green!fern4');
  await picture(page, 'sign-up-account');
  expect(await breaches(page)).toEqual([]);
  await service.failNext('users', 500);
  await button(page, 'Create account').click();
  await expect(page.getByText('Sign-up issue')).toBeVisible();
  await button(page, 'GOT IT').click();
  await service.failNext('users', 409);
  await button(page, 'Create account').click();
  await expect(page.getByText('That email address is already registered')).toBeVisible();
  await button(page, 'GOT IT').click();
  await button(page, 'Create account').click();
  await expect(page.getByText('Get notified when your')).toBeVisible();
  await picture(page, 'sign-up-notifications');
  await button(page, 'No thanks').click();
  await expect(page.getByText('Your account is being set up')).toBeVisible();
  await picture(page, 'sign-up-waiting');
  await expect(page.getByText('Congrats Robin!')).toBeVisible();
  await picture(page, 'sign-up-ready');
  await page.route('**/import_onboarding_flow_template', route => route.fulfill({status: 503}), {times: 1});
  await button(page, 'Create your first contract').click();

  await expect(page.getByText('Brand your contract')).toBeVisible();
  await picture(page, 'test-file-color');
  expect(await breaches(page)).toEqual([]);
  await button(page, 'Edit color').click();
  await field(page, 'Color code').fill('#2F6F5E');
  await button(page, 'DONE').click();
  await expect(page.getByText('Show your logo')).toBeVisible();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Upload logo').click();
  await (await chooser).setFiles('src/assets/icon.png');
  await button(page, 'Done').click();
  await expect(page.getByText('Add services that’ll be')).toBeVisible();
  await picture(page, 'test-file-services');
  await button(page, 'SKIP').click();
  await expect(page.getByText('Your contract is ready')).toBeVisible();
  await picture(page, 'test-file-ready');
  expect(await breaches(page)).toEqual([]);
  await button(page, 'Send myself a test contract').click();
  await expect(page.getByText('Your test file was emailed!')).toBeVisible();
  await picture(page, 'test-file-sent');
  expect(await service.outbox()).toMatchObject([{to: 'robin@fern.example', attached_file: {title: 'Contract'}}]);

  await button(page, 'Got it').click();
  await expect(page.getByText('Setup guide')).toBeVisible();
  await button(page, 'Back').click();
  await expect(tab(page, 'Projects')).toBeVisible();
  await picture(page, 'sign-up-in');
});
