/*
 * Drives the app in a browser through the life of smart files: creating, renaming and deleting a
 * draft, listing recent files, previewing and signing, and starting from a template. The app's own
 * controls are found on the page itself, while a file's content is read inside an embedded frame.
 * Several tests therefore act in the outer page and then check the frame's text to learn which
 * file or view it shows.
 */
import type {Page} from '@playwright/test';
import {smartFileId} from '@/server/seed/smartFiles';
import {button, expect, field, focusedDialog, hold, picture, signIn, tab, test} from './support/app';

const file = (page: Page) => page.frameLocator('iframe[title=Quillnest]').locator('main');
/**
 * The same text can also be in the page where it is hidden, so only visible matches count, and the
 * first of them is clicked. Exact matching keeps "Wedding contract" from finding "Wedding contract
 * 2".
 */
const tap = (page: Page, text: string) => page.getByText(text, {exact: true}).locator('visible=true').first().click();

async function openProject(page: Page, name: string) {
  await signIn(page);
  await page.getByRole('button', {name}).click();
}

test('a member creates a draft from a template with three taps, and renames it', async ({page}) => {
  await openProject(page, 'Petra & Milo');
  await button(page, 'Create...').click();
  await tap(page, 'Weddings');
  await tap(page, 'Wedding contract');
  await expect(file(page)).toContainText('We are glad to photograph your wedding.');
  await expect(button(page, 'SHARE')).toBeVisible();

  await page.getByRole('button', {name: /^Wedding contract DRAFT/}).click(); // not the template's row
  await expect(focusedDialog(page, 'Rename')).toBeVisible();
  // The keys go to whatever has the focus, so the dialog must be focused first. The text is added
  // to the existing name: "Wedding contract" becomes "Wedding contract 2".
  await page.keyboard.type(' 2');
  await expect(field(page, 'File name')).toHaveValue('Wedding contract 2');
  await button(page, 'Save').click();
  await expect(page.getByText('Wedding contract 2', {exact: true}).locator('visible=true').first()).toBeVisible();
  await picture(page, 'new-smart-file');

  // The handle refers to the live array in the page, so `jsonValue()` later reads what was added
  // in the meantime; a plain `evaluate` would return an empty copy now. The observer must be
  // running before the deletion to catch a message that appears only briefly.
  const excuses = await page.evaluateHandle(() => {
    const seen: string[] = [];
    const look = () => document.body.textContent?.includes('It’s not you') && seen.push('an excuse');
    new MutationObserver(look).observe(document.body, {childList: true, subtree: true});
    return seen;
  });
  await button(page, 'More').click();
  await button(page, 'Delete file').click();
  await page.getByRole('button', {name: 'Yes, delete'}).click();
  await expect(button(page, 'SHARE')).toHaveCount(0);
  expect(await excuses.jsonValue()).toEqual([]);
});

test('a member can reload a list of files that fails to load, and can start from a blank file', async ({page}) => {
  await page.route('**/flows/recently_sent*', route => route.fulfill({status: 503, body: '{}'}));
  await openProject(page, 'Petra & Milo');
  await button(page, 'Create...').click();
  await tab(page, 'RECENT').click();
  await expect(page.getByText('Files could not be loaded').locator('visible=true')).toBeVisible();

  // The failing route is removed before the retry. The new request is then held until the progress
  // bar and the tab have been checked, because a quick response could hide the loading state.
  await page.unroute('**/flows/recently_sent*');
  const letGo = await hold(page, 'flows/recently_sent*');
  await button(page, 'TRY AGAIN').click();
  await expect(page.getByRole('progressbar').locator('visible=true')).toBeVisible();
  await expect(tab(page, 'RECENT')).toBeVisible();
  letGo();
  await expect(page.getByText('9 recently sent smart files')).toBeVisible();

  await button(page, 'Start from blank smart file').click();
  await expect(button(page, 'SHARE')).toBeVisible();
});

test('the preview and the contract use the web page of the open file, which looks the same afterwards', async ({
  page,
  server,
}) => {
  await openProject(page, 'Hollis & June');
  await tab(page, 'FILES').click();
  await tap(page, 'Wedding collection');
  await expect(file(page)).toContainText('Planning call');
  // Looks the frame up anew at each call, and gives undefined when the page has no such frame.
  const hosted = () => page.frames().find(frame => frame.url().endsWith('/app/native'));
  const timesOpened = async () => {
    const log = await hosted()?.evaluate(() =>
      JSON.stringify((window as unknown as {quillnestLog: unknown}).quillnestLog),
    );
    // Splitting gives one part more than there are matches, so two openings count as 3. This
    // doesn't matter, as the number is only compared with an earlier one.
    return log?.split('go_to_flow').length;
  };
  const before = await timesOpened();

  await server.failNext(`/app/api/flow/${smartFileId('Wedding collection')}`, 503, {query: {active: 'true'}});
  await button(page, 'More').click();
  await tap(page, 'View published file');
  await expect(page.getByText('Out of order')).toBeVisible();

  await button(page, 'More').click();
  await tap(page, 'View published file');
  await expect(file(page)).toContainText('Here is everything for your day.');
  await tap(page, 'DESKTOP');
  await expect(page.getByRole('tab', {name: 'DESKTOP'})).toHaveAttribute('aria-selected', 'true');
  await page.goBack();
  await expect(file(page)).toContainText('Planning call');

  await file(page).getByText('Sign contract').click();
  await expect(file(page)).toContainText('This contract is made between us.');
  await page.goBack();
  await expect(file(page)).toContainText('Planning call');
  await expect(button(page, 'Edit file')).toBeVisible();
  // An equal count means that the preview, the contract and both ways back added no further
  // `go_to_flow` to the log.
  expect(await timesOpened()).toBe(before);

  await button(page, 'More').click();
  await tap(page, 'View published file');
  await expect(file(page)).toContainText('Here is everything for your day.');
  // Starts listening before the reload, since the navigation could otherwise be over before the
  // test waits for it. After it the old document is gone, so the text expected next must have been
  // loaded again.
  const isReloaded = page.waitForEvent('framenavigated');
  await hosted()?.evaluate(() => location.reload()); // phones reload web pages when memory is low
  await isReloaded;
  await expect(file(page)).toContainText('Here is everything for your day.');
});

test('a member previews a template before using it for a new project', async ({page}) => {
  await signIn(page);
  await tab(page, 'Tools').click();
  await tap(page, 'My templates');
  await tab(page, 'FOLDERS').click();
  await tap(page, 'All Smart templates');
  await tap(page, 'Wedding contract');
  await expect(file(page)).toContainText('We are glad to photograph your wedding.');
  await picture(page, 'template-preview');
  await button(page, 'USE').click();
  await expect(page.getByText('What project is this for?')).toBeVisible();

  await page.getByText('Create a new project').click();
  await expect(focusedDialog(page, 'Choose Name')).toBeVisible();
  await page.keyboard.type('Emma & Jake');
  await expect(field(page, 'Project name')).toHaveValue('Emma & Jake');
});
