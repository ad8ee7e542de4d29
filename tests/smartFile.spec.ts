import type {Page} from '@playwright/test';
import {button, expect, field, picture, signIn, tab, test} from './support/app';

const file = (page: Page) => page.frameLocator('iframe[title=Quillnest]').locator('main');
const hostedPage = (page: Page) => page.frames().find(frame => frame.url().endsWith('/app/native'));

const open = (page: Page, title: string) =>
  page.getByText(title, {exact: true}).locator('visible=true').first().click();
const close = (page: Page) => page.getByTestId('flow.builder.exit.flow').click();

async function openFiles(page: Page) {
  await signIn(page);
  await page.getByRole('button', {name: 'Hollis & June'}).click();
  await tab(page, 'FILES').click();
}

test('a smart file opens, and the next one in the same page', async ({page}) => {
  await openFiles(page);
  await open(page, 'Wedding collection');
  await expect(file(page)).toContainText('Planning call');
  await picture(page, 'smart-file');
  await hostedPage(page)?.evaluate(() => Object.assign(window, {isSamePage: true}));

  await close(page);
  await open(page, 'See you soon');
  await expect(file(page)).toContainText('nothing to fill in');
  expect(await hostedPage(page)?.evaluate(() => 'isSamePage' in window)).toBe(true);
});

test('a file comes back when its page has died or lost its session', async ({page, context}) => {
  await openFiles(page);
  await open(page, 'Wedding collection');
  await expect(file(page)).toContainText('Planning call');

  await hostedPage(page)?.evaluate(() => {
    Object.assign(window, {isDead: true});
    Reflect.deleteProperty(window, 'ReactNativeWebView');
  });
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  // The frame itself goes with the dead page.
  await expect
    .poll(() =>
      hostedPage(page)
        ?.evaluate(() => 'isDead' in window)
        .catch(() => true),
    )
    .toBe(false);
  await expect(file(page)).toContainText('Planning call');

  await close(page);
  await context.clearCookies({name: 'qn_page'});
  await open(page, 'See you soon');
  await expect(file(page)).toContainText('nothing to fill in');
});

test('a contract that the member signs beside its answers is signed at once', async ({page}) => {
  await openFiles(page);
  await open(page, 'Wedding collection');
  await file(page).getByText('View contract').click();
  await file(page).getByText('Sign', {exact: true}).click();
  await field(page, 'Your signature').fill('Mara Lind');
  await page.goBack();
  await expect(field(page, 'Your signature')).toBeHidden();
  await file(page).getByText('Sign', {exact: true}).click();
  await expect(field(page, 'Your signature')).toHaveValue('Mara Lind');
  await page.getByRole('checkbox').click();
  await button(page, 'Accept and sign').click();
  await expect(file(page).getByText('Signed', {exact: true})).toHaveCount(2);
  await expect(file(page).getByText('Sign', {exact: true})).toHaveCount(0);
});
