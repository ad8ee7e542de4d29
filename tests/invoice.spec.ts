/*
 * Edits a seeded invoice as a member and checks that items, discounts, taxes and the payment
 * schedule agree with each other. The invoice is drawn in an iframe, while the sheets for
 * payments, taxes and searches open in the page around it, so the helpers keep the two apart. One
 * test follows successful edits up to a paid payment. The other lets the server refuse a command
 * after a similar one has succeeded, and expects the earlier state to return.
 */
import type {Page} from '@playwright/test';
import {smartFileId} from '@/server/seed/smartFiles';
import {button, expect, field, picture, signIn, tab, test} from './support/app';

const file = (page: Page) => page.frameLocator('iframe[title=Quillnest]').locator('main');
/**
 * Places count from 0, so place 0 is the first payment of the schedule.
 */
const payment = (page: Page, place: number) => page.getByTestId(`flow.builder.invoice.payment.schedule.item.${place}`);

/**
 * The accessible name goes on with the value, as in "Amount, $500", so only its start is matched.
 */
const amount = (page: Page, place: number) => payment(page, place).getByRole('button', {name: /^Amount/});

async function openInvoice(page: Page) {
  await signIn(page);
  await page.getByRole('button', {name: 'Petra & Milo'}).click();
  await tab(page, 'FILES').click();
  await page.getByText('Garden wedding', {exact: true}).locator('visible=true').first().click();
  await page.getByTestId('flow.builder.pages.navigator').click();
  await page.getByRole('dialog', {name: 'Pages'}).getByText('Invoice', {exact: true}).click();
  // This is the total of the untouched seed. Waiting for it also makes sure that the iframe has
  // rendered the invoice before a test edits it.
  await expect(file(page)).toContainText('$3,550.77');
}

/** Opens an amount. Its field gets the focus automatically, and its text is selected. */
async function openAmount(page: Page, place: number, name = 'Amount') {
  await amount(page, place).click();
  // Polls until the selection contains a digit, which shows that the old amount is selected and
  // the field is ready for keys.
  const selected = () => field(page, name).evaluate(input => input.ownerDocument.getSelection()?.toString());
  await expect.poll(selected).toMatch(/\d/);
}

/** Changes an amount. Typed text replaces the old amount, even if the field doesn't have the focus yet. */
async function changeAmount(page: Page, place: number, typed: string) {
  await amount(page, place).click();
  await field(page, 'Amount').click({trial: true}); // waits until the sheet is open
  await page.keyboard.type(typed);
  await button(page, 'DONE').click();
}

test('a member adds an item and a discount to an invoice, and its payments match the new total', async ({
  page,
  server,
}) => {
  test.slow(); // this long test needs more time when other work slows the machine down
  await openInvoice(page);
  const price = file(page).getByRole('textbox', {name: 'Price'}).first();
  // Starts listening before the click and is awaited after it. The listener sits on the document,
  // so handlers on the field itself have already run when it reads defaultPrevented.
  const keepsMark = price.evaluate(
    ({ownerDocument}) =>
      new Promise(tell =>
        ownerDocument.addEventListener('mouseup', event => tell(event.defaultPrevented), {once: true}),
      ),
  );
  await price.click();
  expect(await keepsMark).toBe(true); // otherwise Safari removes the selection
  await page.keyboard.type('300'); // replaces 200
  // The price rises by 100, and the 10% discount takes 10 of that: 3,550.77 + 90 = 3,640.77.
  await expect(file(page)).toContainText('$3,640.77');
  await expect(price).toBeFocused();
  const quantity = file(page).getByRole('textbox', {name: 'Quantity'}).first();
  await quantity.click();
  await page.keyboard.type('1'); // replaces the old number, also after the page has rendered again
  await expect(quantity).toHaveValue('1');

  const name = file(page).getByRole('textbox', {name: 'Name'}).first();
  // The line break has to become a space, and Enter has to leave the field instead of adding a
  // line.
  await name.fill('Garden wedding, from the first guest\nto the last dance');
  await name.press('Enter');
  await expect(name).not.toBeFocused();
  await expect(name).toHaveValue('Garden wedding, from the first guest to the last dance');
  expect(await name.evaluate(field => field.scrollHeight > field.clientHeight)).toBe(false); // all of it is visible

  // A first load that fails is reported in a dialog. The same failure during a search, further
  // down, has to appear in place of the results.
  await server.failNext('search/*/items');
  await file(page).getByText('Add item or package').click();
  const alert = page.getByRole('alertdialog', {name: 'Oops...'});
  await alert.getByText('Try again').click();
  const album = page.getByText('Linen album').first();
  await album.waitFor();
  await server.failNext('search/*/items');
  await field(page, 'Type to search').fill('album');
  await button(page, 'Try again').waitFor(); // shown instead of the earlier results
  await expect(alert).toBeHidden(); // it would interrupt the typing
  await button(page, 'Try again').click();
  await album.click();
  await file(page).getByText('Discount, 10%').click();
  // The comma is read as a decimal separator here, so 12,500 becomes 12.5% and not twelve
  // thousand.
  await field(page, 'Percent').fill('12,500');
  await button(page, 'Save').click();
  await expect(file(page)).toContainText('Discount, 12.5%');
  // Takes the total from the rendered text and drops its comma, as the schedule shows it without
  // one: "3,640.77" becomes "3640.77". Without a match the value is undefined, and the next
  // expectation fails.
  const total = (await file(page).innerText()).match(/Total\n\$([\d,.]+)/)?.[1].replace(',', '');

  await file(page).getByText('5 payments').click();
  await expect(page.getByText(`$${total}`, {exact: true})).toBeVisible();
  await changeAmount(page, 0, '750,5');
  await expect(amount(page, 0)).toHaveAccessibleName('Amount, $750.5');
  await picture(page, 'payment-schedule');

  await payment(page, 0)
    .getByRole('button', {name: /^Options/})
    .click();
  await page.getByText(/^Mark as paid: \$750.5/).click();
  await tab(page, 'Other').click();
  await button(page, 'Mark as paid: $750.5').click();
  await button(page, 'Mark as paid').click(); // the app asks, as the payment also books the session
  await expect(page.getByText('For your records, note the client’s payment method.')).toBeVisible();
  await field(page, 'Note for your records').fill('A cheque in the garden');
  // The first confirmation led to the request for a note instead of marking the payment, so both
  // clicks are needed again.
  await button(page, 'Mark as paid: $750.5').click();
  await button(page, 'Mark as paid').click();
  await expect(payment(page, 0)).toContainText('PAID');

  await page.getByText('Reuse a payment schedule from a template').click();
  await expect(page.getByText('not available for paid invoices')).toBeVisible();
});

test('a change to an invoice that the server refuses is undone, and the member is told', async ({page, server}) => {
  // Each call refuses one command only. It has to come right before the change it is meant for, or
  // an earlier change would use it up.
  const refuseNext = () => server.failNext(`/app/api/flow/${smartFileId('Garden wedding')}/commands`);
  await openInvoice(page);

  await file(page).getByText('No taxes').first().click();
  const cityTax = page.getByRole('switch', {name: 'City tax'});
  await cityTax.click();
  await expect(file(page)).not.toContainText('$3,550.77');
  await refuseNext();
  // The first click turned the tax on and was accepted. This one would turn it off, so after the
  // refusal the switch must be on again.
  await cityTax.click();
  await expect(page.getByText('Out of order')).toBeVisible();
  await expect(cityTax).toBeChecked();
  await page.keyboard.press('Escape');

  await file(page).getByText('Reorder', {exact: true}).click();
  const album = page.getByRole('slider', {name: 'Move Linen album'});
  await album.press('ArrowUp');
  await expect(file(page).locator('.item').first()).toContainText('$480.00');
  await refuseNext();
  // The album was moved to the top and that was saved. The refused move down has to leave it at
  // place 1 of 3.
  await album.press('ArrowDown');
  await expect(album).toHaveAttribute('aria-valuetext', '1 of 3');
  await page.getByText('DONE', {exact: true}).click();

  await file(page).getByText('5 payments').click();
  await openAmount(page, 1, 'Percentage');
  // End drops the selection, Backspace removes the 0 of 20, and the 5 makes it 25. The percent
  // sign stays in place.
  for (const key of ['End', 'Backspace', '5']) await page.keyboard.press(key);
  await expect(field(page, 'Percentage')).toHaveValue('25%'); // before: 20%
  await button(page, 'DONE').click();
  await expect(field(page, 'Percentage')).toBeHidden();
  await refuseNext();
  await changeAmount(page, 0, '750');
  await expect(page.getByRole('alertdialog')).toContainText('An error occurred');
  await button(page, 'OK').click();
  // Opens the schedule and checks the amount again until both succeed. The short timeout inside
  // ends a failed attempt early enough for another one. $500 is the amount from before the refused
  // change.
  await expect(async () => {
    await file(page).getByText('5 payments').click(); // the page may be rendering the file again
    await expect(amount(page, 0)).toHaveAccessibleName('Amount, $500', {timeout: 3000});
  }).toPass();
});
