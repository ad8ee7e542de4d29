/*
 * Takes a new member through the sign-up, from the questions to the account and on to a test file,
 * and lets requests fail on the way. The steps are helpers that take the page from one screen to
 * the next, so their order matters. Some of them accept a callback and call it with the name of
 * the screen they have reached; the first test uses it for pictures and accessibility checks, the
 * second to turn the phone.
 */
import {accessibilityViolations} from './support/accessibilityViolations';
import {button, expect, field, picture, tab, test} from './support/app';
import {answerQuestions, createAccount, FOUNDER, fillAccount, getStarted, sendTestFile} from './support/signUp';

/**
 * Names of screens as the helpers report them. Other screens are checked for accessibility
 * directly in the test.
 */
const CHECKED = ['sign-up-intent', 'test-file-ready'];

test('a new member signs up and emails themselves a test file, although some requests fail at first', async ({
  page,
  server,
}) => {
  const look = async (screen: string) => {
    await picture(page, screen);
    if (CHECKED.includes(screen)) expect(await accessibilityViolations(page)).toEqual([]);
  };
  await answerQuestions(page, look);

  await fillAccount(page);
  // Interrupts the sign-up with a filled form. Email and name must come back, but the password
  // must not, so the form has to be filled in again.
  await page.reload();
  await getStarted(page);
  await expect(field(page, 'Business email')).toHaveValue(FOUNDER.email);
  await expect(field(page, 'Full name')).toHaveValue(FOUNDER.name);
  await expect(page.getByLabel('Password', {exact: true})).toHaveValue('');
  await fillAccount(page);
  await picture(page, 'sign-up-account');
  expect(await accessibilityViolations(page)).toEqual([]);
  // Each failure is meant for one request. The form stays filled in behind the message, so the
  // next attempt is a single tap.
  await server.failNext('users', 500);
  await button(page, 'Create account').click();
  await expect(page.getByText('Sign-up issue')).toBeVisible();
  await button(page, 'GOT IT').click();
  await server.failNext('users', 409);
  await button(page, 'Create account').click();
  await expect(page.getByText('That email address is already registered')).toBeVisible();
  await button(page, 'GOT IT').click();
  await page.route('**/import_onboarding_flow_template', route => route.fulfill({status: 503}), {times: 1});
  await createAccount(page, look);

  await picture(page, 'test-file-color');
  expect(await accessibilityViolations(page)).toEqual([]);
  await button(page, 'Edit color').click();
  await field(page, 'Hex code').fill('#2F6F5E');
  await button(page, 'DONE').click();
  await expect(page.getByText('Show your logo')).toBeVisible();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Upload logo').click();
  await (await chooser).setFiles('src/assets/icon.png');
  await button(page, 'Done').click();
  await expect(page.getByText('Add services that’ll be')).toBeVisible();
  await picture(page, 'test-file-services');
  await button(page, 'SKIP').click();
  await sendTestFile(page, look);
  expect(await server.outbox()).toMatchObject([{to: FOUNDER.email, attached_file: {title: 'Contract'}}]);
  await expect(tab(page, 'Projects')).toBeVisible();
  await picture(page, 'sign-up-in');
});

test('a new member who turns the phone between the questions sees only the current one', async ({page}) => {
  const first = page.getByText('Where do you want to start?');
  const second = page.getByText('What do you do?');
  await answerQuestions(page, async screen => {
    if (screen === 'sign-up-industry') {
      // Turning changes the width of the screen. If the position were kept in pixels, a part of
      // another question would come into view; a ratio of 1 demands that the whole text is
      // visible.
      await page.setViewportSize({width: 844, height: 390});
      await expect(second).toBeInViewport({ratio: 1});
      await expect(first).not.toBeInViewport();
    }
    if (screen === 'sign-up-heard') {
      await page.setViewportSize({width: 600, height: 844});
      await expect(second).not.toBeInViewport();
    }
  });
  await expect(field(page, 'Business email')).toBeInViewport({ratio: 1});
});
