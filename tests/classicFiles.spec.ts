/*
 * Tests contracts, invoices and payments whose pages appear in an iframe, while buttons such as
 * Send and Edit belong to the app around it. A test therefore switches between `page` and
 * `hosted(page)`, depending on where an element lives. Several tests first prepare the data
 * through the owner's session, for example by starting a draft or removing a client, and only then
 * open the app. Failures are queued on the server just before the tap that runs into them, and the
 * same step is then repeated with success.
 */
import type {Page, Route} from '@playwright/test';
import {classicFileId} from '@/server/seed/classicFiles';
import {personId} from '@/server/seed/contacts';
import {projectId} from '@/server/seed/projects';
import {button, expect, field, hold, picture, signIn, tab, test} from './support/app';

/**
 * Locators of `page` don't look into iframes. This one finds the frame anew each time it is used,
 * so it keeps working after the frame reloads.
 */
const hosted = (page: Page) => page.frameLocator('iframe[title=Quillnest]');

async function openFile(page: Page, name: RegExp) {
  await page.getByRole('button', {name: 'Hollis & June'}).click();
  await tab(page, 'FILES').click();
  // The wheel scrolls whatever lies under the pointer, so the pointer has to be over the list
  // first.
  await page.mouse.move(195, 600);
  const file = page.getByRole('button', {name});
  // `isVisible` answers at once without waiting, so each round scrolls by 400 pixels if needed and
  // checks again. A failed check starts the next round after 100 ms.
  await expect(async () => {
    if (!(await file.isVisible())) await page.mouse.wheel(0, 400);
    expect(await file.isVisible()).toBe(true);
  }).toPass({intervals: [100]});
  await file.click();
}

test('a member prints a signed contract, and can send a new version once its fields are filled in', async ({
  page,
  server,
}) => {
  const id = classicFileId('Wedding contract');
  await signIn(page);
  await openFile(page, /^Wedding contract/);
  await expect(hosted(page).getByText(/version 1$/)).toBeVisible();
  await expect(hosted(page).locator('.words.open')).toBeHidden(); // the fields of a sent contract can't be edited

  await page.evaluate(() => {
    // The replacement works once: it returns null, as a blocked window does, and puts the
    // browser's own function back. 'Open' in the dialog can then open a real page.
    const openWindow = window.open;
    window.open = () => {
      window.open = openWindow; // some browsers block the first window, as the tap was too long ago
      return null;
    };
  });
  await hosted(page).getByRole('button', {name: 'Print'}).click();
  const dialog = page.getByRole('alertdialog', {name: 'Open this page?'});
  await dialog.waitFor();
  await picture(page, 'page-held-back');
  // The wait starts before the tap, since the new page could otherwise open before anyone listens
  // for it.
  const opening = page.context().waitForEvent('page');
  await button(page, 'Open').click();
  const printed = await opening;
  await expect(printed.getByText(/^Signed on /)).toBeVisible();
  await printed.close();
  await expect(dialog).toHaveCount(0);

  // The first tap on Edit fails and must leave the button usable, because the second tap starts
  // version 2.
  await server.failNext(`workspace_files/${id}/draft`);
  const newVersion = button(page, 'Edit');
  await newVersion.click();
  await expect(page.getByText('An error occurred, please try again later.')).toBeVisible();
  await newVersion.click();
  await expect(page.getByText('V2 DRAFT')).toBeVisible();
  await expect(hosted(page).getByText(/version 2$/)).toBeVisible();

  // A contract can't be sent before the member has filled in the empty fields.
  const open = hosted(page).locator('.incomplete [data-field-key]:empty');
  // Removes the names of the empty fields from the server's messages. The page then has to fall
  // back on its general text. Once the route is gone, the same tap names the field: "Project
  // Location".
  const withoutNames = async (route: Route) => {
    const response = await route.fetch();
    const body = await response.json();
    for (const {eventData} of body.messages) delete eventData.missing;
    await route.fulfill({response, json: body});
  };
  const commands = /api.file.*commands/;
  await page.route(commands, withoutNames);
  await button(page, 'Send').click();
  await expect(page.getByText('Please complete the contract’s empty fields')).toBeVisible();
  await page.unroute(commands);
  await button(page, 'Send').click();
  await expect(page.getByText('Please fill in: Project Location')).toBeVisible();
  await expect(open).toBeVisible();
  // `open` matches only fields that are still empty, so this can run again after a failed save but
  // finds nothing once the value has arrived.
  const fillIn = async () => {
    await open.click();
    await field(page, 'Field value').fill('the boat house');
    await button(page, 'SAVE').click();
  };
  // The first save fails, so the field has to stay empty and open for a second try.
  await server.failNext(`/app/api/file/${id}/commands`);
  await fillIn();
  await expect(page.getByText('Out of order')).toBeVisible();
  await fillIn();
  await expect(hosted(page).getByText('the boat house')).toBeVisible();
  await picture(page, 'contract');

  await button(page, 'Send').click();
  await expect(page.getByText('Wedding contract').last()).toBeVisible();
  await expect(field(page, 'Subject')).toBeVisible();
});

test('a member adds their own signature to a contract', async ({page, server}) => {
  await signIn(page);
  await openFile(page, /^Wedding contract/);
  await hosted(page).getByRole('button', {name: 'Add signature'}).click();
  await page.getByRole('button', {name: /^Mara Lind/}).click();
  // `exact` is needed because names match in part and regardless of case: 'Sign' would also find
  // 'Add signature'.
  await hosted(page).getByRole('button', {name: 'Sign', exact: true}).click();
  await hosted(page).getByRole('textbox', {name: 'Your signature'}).fill('Mara Lind');
  await picture(page, 'countersign');
  await button(page, 'DONE').first().click();
  // Two signatures are expected: the one that was there before, and the member's own.
  await expect(hosted(page).getByText(/^Signed /)).toHaveCount(2);

  // Events arrive in batches, so these are joined into one list before the filter keeps the names
  // that contain "sign" and belong to an agreement. The list is polled, as events can arrive after
  // the page has moved on, and their order counts as well.
  const counted = async () =>
    (await server.outside('analytics'))
      .flatMap(({batch}) => batch)
      .filter(({event, properties}) => /sign/.test(event) && properties.file_type === 'agreement')
      .map(({event}) => event);
  await expect.poll(counted).toEqual(['tap:add_signature', 'load:counter_sign', 'success:countersign']);
});

test('a member can start a new invoice although the recently sent files fail to load', async ({page, server}) => {
  await signIn(page);
  await button(page, 'Create').click();
  await page.getByRole('button', {name: /^Smart file/}).click();
  await tab(page, 'LEGACY FILES').click();
  // The `*` stands for the user's id. Only the list of recent files fails, and starting from a
  // blank invoice has to remain possible.
  await server.failNext('users/*/recent_sent_files');
  await button(page, 'Invoice').click();
  await button(page, 'Start from blank').click();
  await page.getByRole('button', {name: /^Hollis & June/}).click();
  await expect(page.getByText('Add items')).toBeVisible();
  // The invoice has no items yet, so there is nothing to attach.
  await expect(button(page, 'Attach')).toBeDisabled();
  await picture(page, 'new-invoice');

  await page.goBack();
  await expect(button(page, 'Start from blank')).toBeVisible(); // the choice of a project would create a second invoice
});

test('an email with an invoice is not sent when the payments no longer add up to the total', async ({page, server}) => {
  const owner = await server.signIn();
  // Gives an invoice that was already sent a new draft, which leads to the question that 'Keep
  // draft' answers below.
  await owner.post(`workspace_files/${classicFileId('Wedding invoice')}/draft`);
  await signIn(page);
  await page.getByRole('button', {name: 'Hollis & June'}).click();
  await button(page, 'Send email').click();
  await field(page, 'Subject').fill('Your invoice');
  await button(page, 'Attach').click();
  await button(page, 'Smart file').click();
  await tab(page, 'LEGACY FILES').click();
  await button(page, 'Invoice').click();
  await page.getByRole('button', {name: /^Wedding invoice/}).click();
  await expect(button(page, 'Attach')).toBeVisible(); // a sent invoice with a new draft
  await button(page, 'Back').click();
  await button(page, 'Keep draft').click();
  await page.getByRole('button', {name: /^Invoice for a session/}).click();
  await button(page, 'Attach').click();

  await button(page, 'Attachments: 1').click();
  await button(page, 'Invoice for a session').click();
  await button(page, 'Edit payment plan').click();
  // Changes one payment but leaves the others and the total alone, so the sum no longer fits.
  await field(page, '1st payment amount').fill('500');
  // Pages lie on top of each other, each with its own Back button, and `last()` takes the one
  // added last. The check that follows waits until that page is gone, so the next Back can't hit
  // it.
  await button(page, 'Back').last().click();
  await expect(field(page, '1st payment amount')).toHaveCount(0);
  await button(page, 'Back').click();
  await expect(page.getByText('PAYMENT PLAN', {exact: true})).toHaveCount(0);
  await page.goBack();
  await button(page, 'SEND').click();
  await expect(page.getByText(/you don't overcharge/)).toBeVisible();
  await button(page, 'Got it').click();
  // The refused email stays open with its subject, so nothing that the member wrote is lost.
  await expect(field(page, 'Subject')).toHaveValue('Your invoice');
});

test('a member adds a client to an invoice, and the loading overlay closes after success and after failure', async ({
  page,
  server,
}) => {
  const path = `workspaces/${projectId('Sato Wedding')}`;
  const owner = await server.signIn();
  // Without this client, the project has nobody to bill, and the invoice offers 'Bill to Add
  // Client'.
  await owner.delete(`${path}/members/${personId('Emily Sato')}`);
  await signIn(page);
  await button(page, 'Create').click();
  await page.getByRole('button', {name: /^Smart file/}).click();
  await tab(page, 'LEGACY FILES').click();
  await button(page, 'Invoice').click();
  await button(page, 'Start from blank').click();
  await page.getByRole('button', {name: /^Sato Wedding/}).click();

  const addClient = async () => {
    await button(page, 'Bill to Add Client').click();
    await page.getByPlaceholder('Search contacts...').fill('Petra');
    await page.getByRole('button', {name: /^Petra Novak/}).click();
  };
  const cover = page.getByRole('progressbar');
  // The first attempt fails and the second is held back. The overlay is thus checked after a
  // failure, during the wait and after a success.
  await server.failNext(`${path}/members`);
  await addClient();
  await expect(page.getByText('Failed adding participant')).toBeVisible();
  await expect(cover).toHaveCount(0);

  // The request stays pending until `letGo` is called, which gives the test time to look at the
  // overlay. By then the error of the first attempt has to be gone.
  const letGo = await hold(page, `${path}/members`);
  await addClient();
  await expect(cover).toBeVisible();
  await expect(page.getByText('Failed adding participant')).toBeHidden();
  await picture(page, 'adding-client');
  letGo();
  await expect(button(page, 'Bill to Petra Novak')).toBeVisible();
  await expect(cover).toHaveCount(0);
});

test('a long link in a price list breaks into several lines', async ({page, server}) => {
  const path = `workspace_files/${classicFileId('Wedding invoice')}`;
  const owner = await server.signIn();
  await owner.post(`${path}/draft`);
  // The items are read after the draft was started, so that the id fits the state that the next
  // request changes.
  const [item] = (await owner.get(path)).body.vendor_proposal.package_services;
  // Repeats "album" 20 times, which makes 100 characters without a space where a line would
  // normally break.
  const description = `https://photos.example/${'album'.repeat(20)}`;
  await owner.put(`${path}/proposal/services/${item._id}`, {description});

  await signIn(page);
  await openFile(page, /^Wedding invoice/);
  await button(page, 'View as client').click();
  await expect(hosted(page).getByText(description)).toBeVisible();
  // The difference is how far the content reaches beyond the visible width. Zero means that the
  // client never has to scroll sideways.
  expect(
    await hosted(page)
      .locator('main')
      .evaluate(({scrollWidth, clientWidth}) => scrollWidth - clientWidth),
  ).toBe(0);
});

test('a member sees all payments of a project on one page', async ({page}) => {
  await signIn(page);
  // The script takes effect only from the next load on, so signing in still uses the normal app,
  // and the reload opens the gallery with the member signed in.
  await page.addInitScript(() => Object.assign(globalThis, {quillnestSettings: {testPage: 'gallery'}}));
  await page.reload();
  await button(page, 'Payments of a project').click();
  await expect(hosted(page).getByText('Wedding booking')).toBeVisible();
  await picture(page, 'project-payments');
  await page.keyboard.press('Escape');
  await expect(page.locator('iframe')).toBeHidden();
});
