import type {Page} from '@playwright/test';
import {smartFileId} from '@/service/seed/smartFiles';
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

test('a payment is marked as paid at the price that clients were asked for, not at that of the draft', async ({
  page,
  service,
}) => {
  const path = `/app/api/flow/${smartFileId('Wedding collection')}`;
  const colleague = await service.signIn('member');
  const {blocks} = (await colleague.get(path)).body;
  const {children} = blocks.find(({type}: {type: string}) => type === 'payment_schedule_block');
  const blockData = {amount_calc_type: 'fixed', fixed_amount: 700};
  const eventData = {blockId: children[1], blockData};
  await colleague.post(`${path}/commands`, {eventName: 'update_payment_block', eventData});

  await openFiles(page);
  await open(page, 'Wedding collection');
  await expect(file(page).getByText('$1,200.00')).toHaveCount(3);
  await button(page, 'Edit file').click();
  await page.getByTestId('flow.builder.pages.navigator').click();
  await page.getByRole('dialog', {name: 'Pages'}).getByText('Invoice', {exact: true}).click();
  await file(page).getByText('3 payments').click();
  const payment = page.getByTestId('flow.builder.invoice.payment.schedule.item.1');
  await expect(payment.getByRole('button', {name: /^Amount/})).toHaveAccessibleName('Amount, $700');
  await payment.getByRole('button', {name: /^Options/}).click();
  await page.getByText('Mark as paid: $1200 USD').click();
  await button(page, 'Mark as paid: $1200').click();
  await expect(payment).not.toContainText('UNPAID');
  await expect(payment).toContainText('PAID');
});
