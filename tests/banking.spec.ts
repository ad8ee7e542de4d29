/*
 * Drives the app's finance screens in a browser, from opening the bank account with a code to
 * filing expenses and payments under projects. Expenses arrive as pushes through `deliverPush`,
 * built from the shared `expense` object plus an authorization id, while payments are opened from
 * the transaction list. `pickProject` does the choosing in both cases. Bank failures and late
 * answers are produced by intercepting GraphQL requests, which are told apart by the query text in
 * their body. Routes and response waiters have to be set up before the step that triggers the
 * request.
 */
import type {Page} from '@playwright/test';
import {idOf} from '@/server/storage/ids';
import {accessibilityViolations} from './support/accessibilityViolations';
import {button, expect, picture, signIn, tab, test} from './support/app';
import {deliverPush, playPhone} from './support/phone';

/**
 * Each push spreads this object and adds its own `authorizationId`. Fields given after the spread
 * win, which is how the first test replaces the amount with an empty one.
 */
const expense = {
  _id: idOf('message about an expense'),
  notification_type: 'finance_app_expense',
  date: new Date().toISOString(),
  amount: '4375',
  currency: '$',
  cardLast4Digits: '4417',
  vendor: 'The Long Table',
  category: 'Meals',
};

async function pickProject(page: Page, name: string) {
  await page.getByRole('textbox', {name: 'Search projects...'}).fill(name);
  // Wait for the search results. In the list of all projects, the project would move while it is being tapped.
  await expect(page.getByRole('button', {name: /^Whitaker & Cole Wedding/})).toBeHidden();
  // The name goes into the pattern unescaped, so it must not contain characters that are special
  // in a regular expression. It has to be followed by one word and a comma.
  await page.getByRole('button', {name: new RegExp(`^${name} \\w+, `)}).click(); // the name contains the date, too
}

test('a member opens their bank account with a code, and adds a new expense to a project', async ({page, server}) => {
  await playPhone(page);
  await signIn(page);
  await tab(page, 'Tools').click();
  await page.getByRole('button', {name: /^Dashboard/}).click();
  await expect(page.getByRole('heading', {name: 'Phone verification'})).toBeVisible();
  const code = page.getByRole('textbox', {name: 'Verification code'});
  await code.fill('000000');
  await expect(page.getByText('Check the code you entered or get another one.')).toBeVisible();
  await picture(page, 'bank-code');
  // Takes the first six digits in a row from the newest message, so no other message may be sent
  // after the code. Without a match the field is filled with an empty string, and the wait for the
  // balance fails.
  await code.fill((await server.outbox()).at(-1)?.body.match(/\d{6}/)?.[0] ?? '');
  await expect(page.getByText('Available balance')).toBeVisible();
  await expect(page.getByText('City Parking 12').first()).toBeVisible();
  await picture(page, 'finance-dashboard');
  await button(page, 'Back').click();
  await expect(page.getByText('Available balance')).toBeHidden();

  // `authorizationId` identifies the payment, and the push further down reuses the same one with
  // an empty amount.
  await deliverPush(page, 'opened', {...expense, authorizationId: idOf('pending payment 0')});
  await expect(page.getByRole('heading', {name: 'New expense'})).toBeVisible();
  await expect(button(page, 'Add to project')).toBeDisabled();
  await picture(page, 'new-expense');
  expect(await accessibilityViolations(page)).toEqual([]);
  await button(page, 'Select a project').click();
  await pickProject(page, 'Sato Wedding');
  await picture(page, 'new-expense-project');
  await button(page, 'Add to project').click();
  await expect(page.getByText('Expense was added to: Sato Wedding.')).toBeVisible();
  await picture(page, 'new-expense-added');

  await deliverPush(page, 'opened', {...expense, amount: '', authorizationId: idOf('pending payment 0')});
  await expect(page.getByText('Merchant: The Long Table')).toBeVisible();
  // A missing amount must not be shown as zero. The merchant is awaited first, since this check
  // would also pass on a screen that hasn't loaded yet.
  await expect(page.getByText('$0.00')).toHaveCount(0);
});

test('a member sees the account balance, and adds a payment to a project after the bank has refused once', async ({
  page,
  server,
}) => {
  // A locator is looked up again on each use, so this one serves the list before and after the
  // payment gets its project.
  const payment = page.getByRole('button', {name: /^Bright & Sons Camera/});
  let isBankOut = true;
  // The flag is read for each request, so setting it to false ends the outage without removing the
  // route. Other GraphQL queries pass even during the outage.
  await page.route('**/api/graphql', route =>
    isBankOut && route.request().postData()?.includes('query Customer')
      ? route.fulfill({status: 503, body: '{}'})
      : route.continue(),
  );
  await signIn(page);
  await tab(page, 'Tools').click();
  await page.getByRole('button', {name: /^Dashboard/}).click();
  await page.getByRole('textbox', {name: 'Verification code'}).fill('123456');
  await expect(page.getByText('Your account could not be loaded')).toBeVisible();
  await expect(page.getByText('$0.00')).toBeHidden();
  isBankOut = false;
  await button(page, 'Try again').click();
  await expect(page.getByText('$12,846.35')).toBeVisible();
  await expect(page.getByText('Transaction info did not update')).toBeHidden();
  await button(page, 'Show details').click();
  await expect(button(page, 'Hide details')).toBeVisible();
  await picture(page, 'bank-account');

  await button(page, 'Show all').click();
  await expect(payment).toContainText('No project');
  await picture(page, 'transactions');
  await payment.click();
  await button(page, 'Select a project').click();
  // GraphQL reports errors in the body of a response with status 200, so the app can't rely on the
  // status to notice this refusal.
  await server.failNext('/api/graphql', 200, {body: {errors: [{message: 'Not now'}]}});
  await pickProject(page, 'Sato Wedding');
  await expect(page.getByText('Transaction was not added')).toBeVisible();
  await button(page, 'Select a project').click();
  await pickProject(page, 'Hollis & June');
  await expect(page.getByText('Transaction was added to: Hollis & June.')).toBeVisible();
  await picture(page, 'transaction-details');
  expect(await accessibilityViolations(page)).toEqual([]);
  await button(page, 'Back').click();
  await expect(payment).toContainText('Hollis & June');

  await button(page, 'Back').click();
  await button(page, 'Back').click();
  // The waiter is created before the tap, or a quick response could be missed. `finished()` then
  // waits for the whole body, so that the project is checked after the bank's list has arrived
  // again.
  const fromTheBank = page.waitForResponse(response => !!response.request().postData()?.includes('query Transactions'));
  await page.getByRole('button', {name: /^Dashboard/}).click();
  await (await fromTheBank).finished();
  await button(page, 'Show all').click();
  await expect(payment).toContainText('Hollis & June');
});

test('a project that the member picks for an expense is not replaced by the one that the bank sends later', async ({
  page,
}) => {
  await playPhone(page);
  await signIn(page);
  let letGo = () => {};
  // The executor runs at once, so `letGo` already holds the real resolver when the route is set
  // up. Authorization requests wait for it, and other requests continue without delay.
  const isPicked = new Promise<void>(resolve => {
    letGo = resolve;
  });
  await page.route('**/api/graphql', async route => {
    if (route.request().postData()?.includes('GetAuthorization')) await isPicked;
    await route.continue();
  });

  // This expense already has a project.
  await deliverPush(page, 'launch', {...expense, authorizationId: idOf('pending payment 2')});
  await page.goto('/');
  await button(page, 'Select a project').click();
  await pickProject(page, 'Sato Wedding');
  // Created before `letGo()`, because the response may follow immediately. The expense is added
  // once the bank's own project is known, which must not displace Sato Wedding.
  const known = page.waitForResponse(response => !!response.request().postData()?.includes('GetAuthorization'));
  letGo();
  await (await known).finished();
  await button(page, 'Add to project').click();
  await expect(page.getByText('Expense was added to: Sato Wedding.')).toBeVisible();
});
