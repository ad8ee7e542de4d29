/*
 * Plays the payment flows from start to end in a browser: a member opens a push message about a
 * payment and has it paid out, a client pays while a member is signed in, and a member sets up a
 * bank account. The two helpers are the entry points: one delivers a message and opens it, the
 * other pays as a client on a page given by the test. Server failures and changed records are
 * prepared before the click or reload that has to meet them. Values read through the API, such as
 * a payment's invoice, tie the pushed message to the seeded file.
 */
import type {Page} from '@playwright/test';
import {personId} from '@/server/seed/contacts';
import {DEMO_PASSWORD} from '@/server/seed/demoSignIn';
import {ids, projectId} from '@/server/seed/ids';
import {smartFileId} from '@/server/seed/smartFiles';
import {accessibilityViolations} from './support/accessibilityViolations';
import {button, expect, field, fillLogin, loginButton, openLogin, picture, signIn, tab, test} from './support/app';
import {deliverPush, playPhone} from './support/phone';

/** Sends a push message about a payment that can be paid out at once, and opens it. */
async function receivePayment(page: Page, payment_invoice: string) {
  // Only the invoice varies, so it must belong to the seeded "Print order" file that the other
  // values describe. The amount travels as the text 800 and has to come out as $800.00.
  await deliverPush(page, 'foreground', {
    notification_type: 'flow_payment_received',
    flow_id: smartFileId('Print order'),
    workspace_id: projectId('Whitaker & Cole Wedding'),
    client_name: 'Hollis Grant',
    amount: '800',
    payment_invoice,
  });
  await expect(page.getByText('$800.00 received from Hollis Grant')).toBeVisible();
  await button(page, 'VIEW').click();
}

test('a member opens the message about a payment, and has the money paid out at once', async ({page, server}) => {
  const owner = await server.signIn();
  const {body} = await owner.get(`m/flow/${smartFileId('Print order')}`);
  // The app loads the payment by its invoice but asks for the payout by its _id, so the test needs
  // both.
  const {_id, invoice} = body.variables[0].value;
  const claim = `flows/${smartFileId('Print order')}/payments/${_id}/instant_payout`;
  await playPhone(page);
  await signIn(page);
  const sheet = page.getByRole('dialog', {name: 'Payment received'});

  // Prepared before the message is opened, because opening it sends the request at once. Just one
  // request fails, so the same message works when it is delivered again below.
  await server.failNext(`flows/${smartFileId('Print order')}/payments/${invoice}`, 503);
  await receivePayment(page, invoice);
  await expect(page.getByText('Something went wrong, please try again')).toBeVisible();

  await receivePayment(page, invoice);
  await expect(sheet.getByRole('heading', {name: '$800'})).toBeVisible();
  await picture(page, 'payment-received');
  // This failure hits the payout, not the loading: the sheet has to stay open so that the same
  // button can be used again.
  await server.failNext(claim, 503);
  await button(page, 'Deposit now').click();
  await expect(page.getByText('Something went wrong, please try again')).toBeVisible();
  // A count of 0 is also true before the response arrives. The check means something only after
  // the error text has been seen.
  await expect(sheet.getByText('was deleted')).toHaveCount(0);

  await button(page, 'Deposit now').click();
  await expect(sheet.getByText('Instant Deposit initiated')).toBeVisible();
  // The sheet shows what arrives at the bank: $764.55 of the $800, so $35.45 less than the client
  // paid.
  await expect(sheet.getByText('Total deposit amount: $764.55')).toBeVisible();
  await picture(page, 'payment-paid-out');
  expect(await accessibilityViolations(page)).toEqual([]);

  await button(page, 'Whitaker & Cole Wedding').click();
  await button(page, 'No thanks').click(); // the app asks for a rating after the payment was shown
  await expect(page.getByRole('tab', {name: 'Details'})).toBeVisible();
  await expect(sheet).toBeHidden();
});

/**
 * Starts from the file's address each time, so a test can call it repeatedly. Each call adds one
 * more payment of $80.00.
 */
async function payForAlbum(client: Page) {
  await client.goto(`/flow/${smartFileId('Album payments')}?to=${personId('Hollis Grant')}`);
  await button(client, 'Pay now').click();
  await button(client, 'Pay $80.00').click();
}

test('a client pays, and the member who signed in after a colleague sees a banner and the new number of notifications', async ({
  page,
  browser,
  server,
}) => {
  await openLogin(page);
  // The member turns notifications on and logs out before the owner logs in on the same page. The
  // messages that follow have to be those of the owner.
  await fillLogin(page, 'member');
  await button(page, 'Notify me 🎈').click();
  await button(page, 'Allow').click();
  await tab(page, 'Settings').click();
  await button(page, 'Log out').click();
  await button(page, 'Log Out').click();
  await button(page, 'Log in').click();
  // The wait is set up before the login that triggers the request, or a fast response could be
  // missed. It is awaited before the client pays, so that the page is already listening when the
  // payment comes in.
  const isListening = page.waitForResponse('**/m/device/messages?*');
  await fillLogin(page, 'owner');
  await expect(tab(page, 'Notifications')).toContainText('6');
  await isListening;

  // A page opened from the browser has its own context, so the client doesn't share the member's
  // cookies. With the baseURL, payForAlbum can use a path without a host.
  const client = await browser.newPage({baseURL: server.url});
  await payForAlbum(client);
  const banner = page.getByText('$80.00 received from Hollis Grant');
  await expect(banner).toBeVisible();
  await expect(tab(page, 'Notifications')).toContainText('8'); // 2 new: file opened, payment received
  await picture(page, 'payment-banner');
  // Nothing closes the banner here. It has to disappear by itself before the expectation times
  // out.
  await expect(banner).toBeHidden();

  await page.getByRole('button', {name: 'Hollis & June'}).click();
  const activity = page.getByText(/^Hollis Grant paid \$80/);
  await expect(activity).toHaveCount(1);
  await payForAlbum(client);
  await expect(activity).toHaveCount(2); // the open project is loaded again
  await button(page, 'Back').click();

  await button(page, 'Create').click();
  // Paid while the sheet for creating things is open, to check that the banner is shown above a
  // sheet too.
  await payForAlbum(client);
  await expect(banner).toBeInViewport();
  expect((await banner.boundingBox())?.y).toBeLessThan(100); // the banner must not cover the sheet's last rows
  await button(page, 'VIEW').click();
  await expect(page.getByRole('dialog', {name: 'Payment received'})).toBeVisible();
  await client.close();
});

test('a member can report a payment that no longer exists when they want it paid out', async ({page, server}) => {
  const flow = `m/flow/${smartFileId('Print order')}`;
  const {body} = await (await server.signIn()).get(flow);
  await playPhone(page);
  await signIn(page);
  await page.getByText('Whitaker & Cole Wedding').click();
  await tab(page, 'Files').click();
  // Looks only at visible matches, as the same name can also be in a part of the page that is
  // hidden.
  await page.getByText('Print order').filter({visible: true}).click();
  await expect(button(page, 'Share')).toBeVisible();
  await receivePayment(page, body.variables[0].value.invoice);
  await expect(button(page, 'Deposit now')).toBeVisible();

  // The server answers with success, but the file no longer has any variables, and so no payment.
  // The rest of the body is kept, so the file itself still loads normally.
  await server.failNext(flow, 200, {body: {...body, variables: []}});
  const isRead = page.waitForResponse(response => response.url().includes(flow));
  // The app reads the file again when it comes back into view. An own property on the document
  // hides the built-in visibilityState, and it must be configurable because the second round
  // defines it again.
  await page.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', {value, configurable: true});
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
  // A response is reported once its headers are there. Waiting for its end makes sure the body
  // without the payment has arrived before the click.
  await (await isRead).finished();
  await button(page, 'Deposit now').click();
  await expect(page.getByText('An error occurred please report it')).toBeVisible();
  await expect(page.getByRole('dialog', {name: 'Payment received'})).toBeHidden();
  await picture(page, 'payment-gone');
  await button(page, 'Report').click();
  await page.getByPlaceholder('How can we help?').fill('Where is the payment of Hollis?');
  await button(page, 'Send message').click();
  await expect(page.getByText('Message us')).toBeHidden();
});

test('a member without bank details adds a security phone number first, and then the bank details', async ({
  page,
  server,
}) => {
  const {id} = await server.signIn();
  // Both records are changed before signing in: without a bank and without a security phone
  // number, the app has to ask for both.
  await server.set('company', ids.studio, {bank_verification_status: 'no_bank'});
  await server.set('user', id, {phone_number_for_two_factor_auth: ''});
  await signIn(page);
  // Moves the last login back by 60 * 60,000 ms, which is one hour. The reload makes the app read
  // the new value, and the password is then asked for again under "Get started".
  await server.set('user', id, {last_login_time: new Date(Date.now() - 60 * 60_000).toISOString()});
  await page.reload();
  await tab(page, 'Settings').click();
  await page.getByText('Add bank details to get your payments.').click();
  await picture(page, 'bank-account');
  await page.getByText('Online payments FAQ').click();
  await button(page, 'How do I accept payments?').click();
  await picture(page, 'payments-faq');
  await button(page, 'Back').last().click();

  await button(page, 'Get started').click();
  await field(page, 'Password').fill(DEMO_PASSWORD);
  await loginButton(page).click();
  await button(page, 'No thanks').click();
  const code = page.getByRole('textbox', {name: 'Verification code'});
  // One field takes the whole code, so a single fill can enter all six digits.
  await expect(code).toHaveCount(1);
  await code.fill('123456');
  await button(page, 'Verify').click();
  await field(page, 'Mobile phone number').fill('4155550199');
  await button(page, 'Next').click();

  await expect(page.getByText('Soon you’ll be getting')).toBeVisible();
  await picture(page, 'bank-checklist');
  expect(await accessibilityViolations(page)).toEqual([]);
  await page.getByText('Example SS-4 form').click();
  await expect(page.getByText('Legal entity (business) name')).toBeVisible();
  await picture(page, 'example-form');
  await button(page, 'Back').last().click();
  await button(page, 'Next').last().click();

  // The bank form lives in an iframe, while the explanation of the business type opens in the page
  // around it. Going back must close only the explanation and leave the form ready to be saved.
  const bank = page.frameLocator('iframe');
  await bank.getByText('Business type').click();
  await expect(page.getByText('Check your business type')).toBeVisible();
  await picture(page, 'business-type');
  await page.goBack();
  await bank.getByRole('button', {name: 'Save'}).click();
  await expect(bank.getByText('Payouts are set up', {exact: true})).toBeVisible();
  await button(page, 'Back').last().click();
  await button(page, 'Back').last().click();
  // The text in the settings has changed from adding to updating, so the app knows about the new
  // account.
  await expect(page.getByText('Update your bank details.')).toBeVisible();
});
