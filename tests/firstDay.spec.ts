/*
 * Takes one new account from sign-up to a paid invoice in a single test, with a helper for each
 * stage. Two pages take part: the member's app, and a client's page that opens the links the
 * member sends. The order matters, because each stage uses what the one before has left: the
 * project holds the file, the file yields the link, and the client signs and pays through it
 * before the member countersigns and looks up the payment. The file itself is shown in an iframe,
 * while its sheets and menus are reached from the page around it.
 */
import type {Page} from '@playwright/test';
import {button, expect, field, picture, tab, test} from './support/app';
import {answerQuestions, createAccount, FOUNDER, fillAccount, sendTestFile} from './support/signUp';

const CLIENT = 'Ines van der Westhuizen-Montgomery';

/**
 * Text locators of the page don't look into iframes, so content of the file has to be found
 * through this one.
 */
const hosted = (page: Page) => page.frameLocator('iframe[title=Quillnest]').locator('main');
/**
 * The same text can exist several times, for example in a hidden screen. This taps the last copy
 * that is visible.
 */
const tap = (page: Page, text: string) => page.getByText(text, {exact: true}).locator('visible=true').last().click();

/** Taps SKIP until the next step is shown: a step ignores taps right after it has opened. */
async function skip(page: Page, step: string, next: string) {
  const heading = (name: string) => page.getByRole('heading', {name});
  // If a tap worked but the next step opens slowly, the following round finds the old heading gone
  // and only waits. SKIP is therefore not tapped again by mistake, which could skip the next step
  // as well.
  await expect(async () => {
    if (await heading(step).isVisible()) await button(page, 'SKIP').click();
    await expect(heading(next)).toBeVisible({timeout: 1000});
  }).toPass();
}

async function signUp(page: Page) {
  await answerQuestions(page);
  await fillAccount(page);
  await createAccount(page);
  await skip(page, 'Brand your contract', 'Show your logo');
  await skip(page, 'Show your logo', 'Add services');
  await skip(page, 'Add services', 'Your contract is ready');
  await sendTestFile(page);
}

async function createProject(page: Page) {
  await button(page, 'Create').click();
  await button(page, 'Project').click();
  await field(page, 'Project name*').fill('Autumn wedding');
  await button(page, 'Next: add client to project').click();
  await button(page, 'Add a new contact').click();
  await field(page, 'Full name*').fill(CLIENT);
  await field(page, 'Email*').fill('ines@vale.example');
  await button(page, 'SAVE').click();
}

/**
 * The "Add block" control belongs to the file in the iframe, but the list of blocks opens outside
 * it.
 */
async function addBlock(page: Page, name: string) {
  await hosted(page).getByText('Add block').click();
  await button(page, name).click();
}

/** Taps "Done" in the named sheet. The previous sheet may still be closing, and has the same button. */
const finish = (page: Page, sheet: string) =>
  page
    .getByRole('dialog')
    .filter({hasText: sheet})
    .getByRole('button', {name: /^done$/i})
    .click();

async function fillFile(page: Page) {
  await addBlock(page, 'Text');
  // Typed keys go to whatever has the focus, so the paragraph is clicked first. The contract text
  // below needs the same.
  await hosted(page).locator('.text_block p').click();
  await page.keyboard.type('Hello Ines');
  await button(page, 'Done').click();
  await addBlock(page, 'Layouts');
  // A layout leads through two sheets, one after the other. Naming each sheet keeps the second tap
  // from hitting the first one while it closes.
  await finish(page, 'Select layout');
  await finish(page, 'Columns');
  await addBlock(page, 'Image');
  await button(page, 'Done').click();
  await addBlock(page, 'Divider');
  await finish(page, 'Show line');

  await addBlock(page, 'Contract');
  await button(page, 'Start from blank').click();
  await hosted(page).locator('.contract-text').click();
  await page.keyboard.type('I bring the flowers.');
  await button(page, 'Done').click();

  await addBlock(page, 'Invoice & Pay');
  await button(page, 'Create page & add').click();
  await button(page, 'Start from blank').click();
  await finish(page, 'Invoice settings');
  await hosted(page).getByText('Add item or package').click();
  // The search finds no item of this name in the new account and offers to create it from the
  // typed text.
  await field(page, 'Type to search').fill('Bouquet');
  await button(page, 'Create Bouquet').click();
  await hosted(page).getByRole('textbox', {name: 'Price'}).fill('250');
  // Waiting for all four amounts also makes sure that the price has reached the sums before the
  // file is shared.
  await expect(hosted(page).getByText('$250.00')).toHaveCount(4); // in the item, in both sums and in the payment
}

/**
 * Shares the file and returns the address that the client opens. It is read from the button's text
 * before the sheet closes, because the button disappears with it.
 */
async function shareFile(page: Page) {
  await button(page, 'SHARE').click();
  await page.getByText('Create Link').click();
  await page.getByRole('button', {name: 'Create & change to “sent”'}).click();
  const link = await button(page, 'Copy the link').innerText();
  await button(page, 'Close')
    .last()
    .click({position: {x: 20, y: 20}}); // outside the sheet
  await expect(button(page, 'Copy the link')).toHaveCount(0);
  return link;
}

/** If a sent file is being edited, the first tap ends editing, and only the second tap closes the file. */
async function closeFile(page: Page) {
  await expect(async () => {
    await button(page, 'Close').click();
    // The wait is long so that a slow closing isn't taken for the mere end of editing. Another
    // round would then look for a Close button that is already gone.
    await expect(tab(page, 'FILES')).toBeVisible({timeout: 10_000});
  }).toPass();
}

async function signAndPay(client: Page) {
  // Only white space may stand between the two texts, so the layout, image and divider in between
  // must not add words of their own.
  await expect(client.locator('main')).toContainText(/^Hello Ines\s*I bring the flowers\./);
  await expect(client.getByRole('banner')).toContainText(/^Autumn wedding\s*1 of 3/);
  await field(client, 'Your signature').fill(CLIENT);
  await button(client, 'Sign contract').click();
  await button(client, 'Continue').click();
  await button(client, 'Pay $250.00').click();
  await expect(client.getByRole('status')).toContainText('Paid $250.00');
}

/**
 * Must run after the client has signed: the file then shows two lines such as "Signed Jun 3", one
 * for each party.
 */
async function countersign(page: Page) {
  await hosted(page).getByText('Sign contract').click();
  await hosted(page).getByRole('button', {name: 'Sign'}).click();
  await field(page, 'Your signature').fill(FOUNDER.name);
  await page.getByRole('checkbox').click();
  await button(page, 'Accept and sign').click();
  const signed = hosted(page).getByText(/^Signed [A-Z][a-z]{2} \d/);
  await expect(signed).toHaveCount(2);
  expect((await signed.first().boundingBox())?.height).toBeLessThan(20); // one line, despite the long name
}

test('a new member tries a test file, sends a file of their own, and is paid', async ({page, browser, server}) => {
  test.slow(); // this long test needs more time when other work slows the machine down
  await signUp(page);
  // A page made by the browser gets a context of its own and shares no cookies with the member, so
  // the client isn't signed in.
  const client = await browser.newPage();
  // signUp has ended by sending the test file, so the first email in the outbox carries its link.
  const [{attached_file}] = await server.outbox();
  await client.goto(attached_file?.url ?? '');
  await expect(client.locator('main')).toContainText('This contract is between Fern & Thread and ');
  await expect(button(client, 'Continue')).toHaveCSS('background-color', 'rgb(94, 48, 227)'); // the default color
  await picture(client, 'first-day-test-file');

  await createProject(page);
  await button(page, 'Create...').click();
  await button(page, 'Start from blank smart file').click();
  await fillFile(page);
  await client.goto(await shareFile(page));
  await signAndPay(client);

  await closeFile(page);
  await tab(page, 'FILES').click();
  await tap(page, 'Autumn wedding');
  await countersign(page);
  await page.goto('/');
  await tab(page, 'Tools').click();
  await button(page, 'Payments').click();
  // The "s" flag lets the dots match line breaks, so state, project and amount may stand on
  // separate lines but must come in this order.
  await expect(hosted(page)).toContainText(/Paid.*Autumn wedding.*\$250\.00/s);
  await picture(page, 'first-day-payments');
});
