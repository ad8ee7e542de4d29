/*
 * Changes the prices and payments of one proposal and checks what is kept, restored or shown as a
 * total. The helpers sign in and open the proposal, and `openItems` then opens its price list.
 * Routes on the page make saving fail or hold an upload back, so that the tests can leave the list
 * at the awkward moment.
 */
import type {Page, Route} from '@playwright/test';
import {button, expect, field, picture, signIn, tab, test} from './support/app';

async function openProposal(page: Page) {
  await signIn(page);
  await findProposal(page);
}

/**
 * Stands apart from the sign-in because a second tab of the same context is signed in already.
 */
async function findProposal(page: Page) {
  await page.getByRole('button', {name: /^Lindqvist Engagement Session/}).click();
  await tab(page, 'FILES').click();
  await page.getByText('Engagement proposal', {exact: true}).locator('visible=true').first().click();
}

const openItems = (page: Page) => page.getByRole('button', {name: /^1 Item/}).click();

/**
 * Enter finishes the entry of a value, which `fill` alone does not do.
 */
async function type(page: Page, name: string, text: string) {
  await field(page, name).fill(text);
  await field(page, name).press('Enter');
}

test('a price list stays open until the changed price is saved, and a restart restores the price', async ({page}) => {
  await openProposal(page);
  await openItems(page);
  // Stays in force until `unroute`, so repeated attempts to save fail as well.
  await page.route('**/proposal/services/*', route => route.fulfill({status: 503, body: '{}'}));
  await field(page, 'Price').fill('1,250.5');
  await page.goBack();
  await expect(page.getByText('Your last change was not saved')).toBeVisible();
  await picture(page, 'price-not-saved');

  // A second tab shows what the app restores after a restart. A reload would send the price again.
  await page.waitForFunction(() => Object.keys(localStorage).some(key => key.includes('prices.')));
  // Tabs of one context share `localStorage`, so this one finds the unsaved price that the first
  // has stored.
  const restarted = await page.context().newPage();
  await restarted.goto('/');
  await findProposal(restarted);
  await openItems(restarted);
  await expect(restarted.getByText('Your unsaved changes were restored')).toBeVisible();
  // The field drops the separator of the typed '1,250.5', while the totals show it.
  await expect(field(restarted, 'Price')).toHaveValue('1250.5');
  await expect(restarted.getByRole('button', {name: /^Grand Total/}).last()).toContainText('$1,250.5');
  await picture(restarted, 'price-restored');

  await page.unroute('**/proposal/services/*');
  await button(page, 'Try again').click();
  // The list was asked to close before, and it does so once the price is saved, without another
  // step back.
  await expect(field(page, 'Price')).toBeHidden();
  await expect(page.getByRole('button', {name: /^1 Item/})).toContainText('$1,250.5');
});

test('a member can close a price list while the image of an item is uploading', async ({page}) => {
  await openProposal(page);
  await openItems(page);
  // Holds the request of the image, which goes on only when the test calls `continue`.
  let upload: Route | undefined;
  await page.route('**/v1_1/quillnest/upload', route => {
    upload = route;
  });
  await button(page, 'Add an image').click();
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByText('Select from device photos').click(),
  ]);
  await chooser.setFiles({name: 'arch.png', mimeType: 'image/png', buffer: await page.screenshot()});
  await button(page, 'Done').click();
  // Going back earlier could close the list before the upload has begun, and the test would miss
  // its case.
  await expect.poll(() => upload).toBeDefined();
  await page.goBack();
  await expect(field(page, 'Price')).toBeHidden();
  await upload?.continue();
  await openItems(page);
  // The image must reach the item although the list was closed when the upload ended.
  await expect(page.getByRole('button', {name: /^Image of/})).toBeVisible();
});

test('a member adds a package to a proposal, adapts the payment plan, and expires the proposal', async ({page}) => {
  await openProposal(page);
  await openItems(page);
  await button(page, 'Add an item').click();
  await page.getByText('Small wedding').click();
  await expect(page.getByRole('heading', {name: '1 Package, 3 Items'})).toBeVisible();
  await expect(page.getByRole('button', {name: /^Grand Total/}).last()).toContainText('$3,010');
  await picture(page, 'price-list');
  await page.goBack();

  await button(page, 'Edit payment plan').click();
  await type(page, '1st payment amount', '1,000');
  // The plan now comes to $3,010 − $1,785 = $1,225.
  await expect(page.getByText(/^Payment plan is \$1,785 less/)).toBeVisible();
  // $1,000 + $2,010 is exactly the total of $3,010, so the message has to go.
  await type(page, '2nd payment amount', '2010');
  await expect(page.getByText(/^Payment plan is/)).toBeHidden();
  await page.getByRole('button', {name: /^2nd payment due date/}).click();
  await page.getByText('Smart date').click();
  await field(page, 'How many').fill('2');
  await button(page, 'DONE').click();
  // Waits until the dialog is gone, so that the step back leaves the payment plan and not the
  // dialog.
  await expect(button(page, 'DONE')).toBeHidden();
  await page.goBack();
  await expect(page.getByText('2 weeks before project (TBD)').last()).toBeVisible();

  await button(page, 'Options for the 1st payment').click();
  // Marking takes two clicks. This one chooses it from the options, and the next one confirms it.
  await button(page, 'Mark $1,000 as paid').click();
  await button(page, 'MARK $1,000 AS PAID').click();
  await expect(page.getByText('$1000 marked as paid')).toBeVisible();
  await picture(page, 'payment-plan');
  await button(page, 'Back').click();

  await button(page, 'File menu').click();
  await button(page, 'Payment & expiration settings').click();
  await page.getByRole('radio', {name: 'Bank transfer only'}).click();
  await page.getByRole('switch', {name: 'Allow gratuity'}).click();
  await picture(page, 'payment-settings');
  await page.getByRole('button', {name: /^Expire Proposal/}).click();
  await page.getByRole('radio', {name: 'Expire now'}).click();
  await picture(page, 'file-expiration');
  await button(page, 'Save').click();
  // The new state has to show on the button that opened the expiration settings.
  await expect(page.getByRole('button', {name: /^Expire Proposal/})).toContainText('Expired');
});
