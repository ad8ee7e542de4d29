/*
 * Leads a new business through the sign-up, from the first screen to the way back out of the setup
 * guide. `answerQuestions` ends at the account form, `fillAccount` fills it in, and
 * `createAccount` submits it and waits for the branding step. The caller has to get from there to
 * the finished contract before `sendTestFile` can start. A `look` function can be passed to do
 * something on the named screens, such as taking a picture.
 */
import type {Locator, Page} from '@playwright/test';
import {button, expect, field} from './app';

/**
 * `createAccount` expects the greeting "Congrats Robin!", so a change of the name has to be made
 * there too.
 */
export const FOUNDER = {business: 'Fern & Thread', email: 'robin@fern.example', name: 'Robin Field'};

/** Called on each screen of the sign-up, before the next one opens. */
type Look = (screen: string) => Promise<unknown>;
const goOn: Look = async () => {};

/** Taps until the next question is shown: a question ignores taps right after it has opened. */
async function turnPage(page: Page, by: Locator, next: string) {
  const question = page.getByRole('heading', {name: next});
  await expect(async () => {
    // Taps only while the next question is missing, so a repeated attempt doesn't tap again once
    // the page has turned. The short timeout lets a stuck click end and the block start over.
    if (!(await question.isVisible())) await by.click({timeout: 5000});
    await expect(question).toBeVisible({timeout: 5000});
  }).toPass();
  await expect(question).toBeFocused();
}

export const getStarted = (page: Page) => page.getByRole('button', {name: /get started/i}).click();

/** Goes from the first screen to the form that creates the account. */
export async function answerQuestions(page: Page, look = goOn) {
  await page.goto('/');
  await getStarted(page);
  await expect(page.getByText('Where do you want to start?')).toBeVisible();
  await look('sign-up-intent');
  const answer = (name: string) => page.getByRole('radio', {name});
  const [industry, heard] = ['What do you do?', 'How did you hear about Quillnest?'];
  await turnPage(page, answer('Contract'), industry);
  await look('sign-up-industry');
  // Skips the question, goes back and then answers it, so that both ways forward and the way back
  // are used.
  await turnPage(page, button(page, 'SKIP'), heard);
  await turnPage(page, button(page, 'Back'), industry);
  await turnPage(page, answer('Floral design'), heard);
  await look('sign-up-heard');
  await button(page, 'SKIP').click();
  await field(page, 'Business name').fill(FOUNDER.business);
  await look('sign-up-name');
  await button(page, 'Next').click();
}

export async function fillAccount(page: Page) {
  await field(page, 'Business email').fill(FOUNDER.email);
  await field(page, 'Full name').fill(FOUNDER.name);
  await page.getByLabel('Password', {exact: true}).fill('Green!fern4');
}

export async function createAccount(page: Page, look = goOn) {
  await button(page, 'Create account').click();
  await expect(page.getByText('Get notified when your')).toBeVisible();
  await look('sign-up-notifications');
  await button(page, 'No thanks').click();
  await expect(page.getByText('Your account is being set up')).toBeVisible();
  await look('sign-up-waiting');
  await expect(page.getByText('Congrats Robin!')).toBeVisible();
  await look('sign-up-ready');
  await button(page, 'Create your first contract').click();
  await expect(page.getByText('Brand your contract')).toBeVisible();
}

export async function sendTestFile(page: Page, look = goOn) {
  await expect(page.getByRole('heading', {name: 'Your contract is ready'})).toBeVisible();
  await look('test-file-ready');
  await button(page, 'Send myself a test contract').click();
  await expect(page.getByText('Your test file was emailed!')).toBeVisible();
  await look('test-file-sent');
  await button(page, 'Got it').click();
  await expect(page.getByText('Setup guide')).toBeVisible();
  await button(page, 'Back').click();
}
