/*
 * Checks sharing and configuring a file, whose content is shown in an iframe while the controls
 * belong to the page around it. Each test starts with `openFile`, which signs in and ends when the
 * content is there. The tests then disturb the usual course: requests fail, lose their response or
 * arrive in an awkward order, and the app has to end in the right state. Routes and failures are
 * set up right before the action that they are meant for.
 */
import type {Page} from '@playwright/test';
import {smartFileId} from '@/server/seed/smartFiles';
import {button, expect, hold, picture, signIn, tab, test} from './support/app';

/**
 * Expects a signed-out page and the exact title of a file. The title can occur more than once,
 * also in hidden elements, so the first visible one is clicked. Waiting for `main` in the frame
 * keeps the tests from acting before the file is shown.
 */
async function openFile(page: Page, project: string, title: string) {
  await signIn(page);
  await page.getByRole('button', {name: project}).click();
  await tab(page, 'FILES').click();
  await page.getByText(title, {exact: true}).locator('visible=true').first().click();
  await page.frameLocator('iframe[title=Quillnest]').locator('main').waitFor();
}

test('a member creates the link of a draft, which then counts as sent, also after a failed request', async ({
  page,
  server,
}) => {
  await openFile(page, 'Petra & Milo', 'Garden wedding');
  await button(page, 'SHARE').click();
  await page.getByText('Create Link').click();
  const create = page.getByRole('button', {name: 'Create & change to “sent”'});
  // Fails the first command, so the draft stays unsent and the same button is used again.
  await server.failNext(`/app/api/flow/${smartFileId('Garden wedding')}/commands`);
  await create.click();
  await expect(page.getByText('Out of order')).toBeVisible();

  const linkSources = /\/m\/(flow|workspaces)\//; // the app can also get the link from the project
  await page.route(linkSources, route => route.fulfill({status: 503, body: '{}'}));
  // This time the commands go through, but the link can't be read from either source. "Try again"
  // then needs to load the link only, without creating it a second time.
  await create.click();
  await expect(page.getByText('The link could not be loaded')).toBeVisible();

  await page.unroute(linkSources);
  await button(page, 'Try again').click();
  await expect(button(page, 'Copy the link')).toContainText('/flow/');
  await button(page, 'Petra Novak, Milo Hart').click();
  await expect(page.getByTestId('Hint')).toHaveText('Petra Novak, Milo Hart');
  await picture(page, 'file-link');
  await button(page, 'Hide all names').click({position: {x: 20, y: 20}}); // outside the list of names
  await expect(page.getByTestId('Hint')).toBeHidden();

  await button(page, 'Client authentication is off').click();
  // The server handles the change, but the response is lost, so the app has to find out by itself
  // that the switch is on.
  await server.dropNext('flow/*/configuration', {drop: 'afterwards'});
  await page.getByRole('switch').click();
  await button(page, 'OK').click();
  await expect(button(page, 'Client authentication is on')).toBeVisible();
  await expect(page.getByText('Security settings')).toBeHidden(); // the change was saved, so the app must not ask again
  await page.keyboard.press('Escape');
  await expect(page.getByText('SENT', {exact: true}).locator('visible=true').first()).toBeVisible();
});

test('a member creates the link of a draft, and sees the responses although the project is loaded again before the draft is published', async ({
  page,
}) => {
  await openFile(page, 'Petra & Milo', 'Garden wedding');
  // The sheet with the link covers the title.
  const title = page
    .getByRole('button', {includeHidden: true})
    .filter({hasText: /^Garden wedding(DRAFT|SENT)Petra & Milo$/});
  // The filter allows both states, so the same locator finds the title as DRAFT here and as SENT
  // in the route below.
  await expect(title).toContainText('DRAFT');
  await button(page, 'SHARE').click();
  await page.getByText('Create Link').click();
  const create = page.getByRole('button', {name: 'Create & change to “sent”'});
  await create.waitFor();
  // From here on, loading the project waits until the route below releases it.
  const loadProject = await hold(page, 'm/workspaces/*');
  // Forces an order that would otherwise depend on chance. The server handles the publishing
  // first, then the project loads and shows SENT, and only then does the app get the response to
  // its command. Other commands are passed on without waiting.
  await page.route(/\/app\/api\/flow\/.*\/commands/, async route => {
    const response = await route.fetch();
    if (route.request().postData()?.includes('publish')) {
      loadProject();
      await title.filter({hasText: 'SENT'}).waitFor();
    }
    await route.fulfill({response});
  });
  await create.click();
  await expect(button(page, 'Copy the link')).toContainText('/flow/');
  await button(page, 'Close')
    .last()
    .click({position: {x: 20, y: 20}}); // outside the sheet
  await expect(button(page, 'Edit file')).toBeVisible();
  await expect(page.getByText('Inform project participants')).toBeHidden();
});

test('a member previews, expires and reactivates a file while they are editing it', async ({page}) => {
  const file = page.frameLocator('iframe[title=Quillnest]');
  await openFile(page, 'Hollis & June', 'Wedding collection');
  await button(page, 'Edit file').click();
  // A low window makes the content higher than the view, so that it can be scrolled.
  await page.setViewportSize({width: 390, height: 400});
  const scrolled = () => file.locator('main').evaluate(() => scrollY);
  // The `edit` class makes this wait for the editing mode, since scrolling the earlier view would
  // prove nothing.
  await file.locator('main.edit').evaluate(() => scrollTo(0, 200));
  const before = await scrolled();
  await button(page, 'More').click();
  await page.getByText('Configure file').click();
  await page.getByText('File expiration').click();
  await button(page, 'PREVIEW').click();
  await expect(file.getByText('Continue')).toBeVisible();
  // The first value proves that the page really was scrolled; without it, 0 would mean nothing.
  // The preview starts at the top.
  expect([before > 0, await scrolled()]).toEqual([true, 0]);
  await button(page, 'Back').click();
  await expect(file.locator('main.edit')).toBeAttached();
  // Polled, because the position may be restored some time after the element is attached.
  await expect.poll(scrolled).toBe(before);
  await page.setViewportSize({width: 390, height: 844});
  await button(page, 'Expire now').click();
  // The button that opens the dialog has the same name, so the search is limited to the dialog.
  await page.getByRole('dialog').getByRole('button', {name: 'Expire now'}).click();
  await expect(page.getByTestId('flow.configure.file.expiration.section')).toContainText('EXPIRED');

  await page.getByText('File expiration').click();
  await button(page, 'Reactivate file').click();
  await button(page, 'Yes, reactivate file').click();
  await expect(page.getByText('Wedding collection has been reactivated')).toBeVisible();
  await expect(page.getByText('No expiration set')).toBeVisible();

  await page.getByText('File expiration').click();
  await page.getByRole('switch').click();
  await button(page, 'days').click();
  await page.getByRole('radio', {name: 'weeks'}).click();
  await button(page, 'after file is sent').click();
  await expect(page.getByText(/^Expire file \d+ weeks\.\.\.$/)).toBeVisible();
  await page.getByRole('radio', {name: 'after file has been viewed'}).click();
  // The period starts when the file is viewed, so no date can be given yet.
  await expect(page.getByText('Expires on: TBD')).toBeVisible();
  await button(page, 'Back').click();

  await button(page, 'Back').click();
  // The file is still being edited after the way through the configuration.
  await expect(file.getByText('Add block')).toBeVisible();
  await expect(button(page, 'PUBLISH')).toBeVisible();
});

test('a member cancels the scheduled sending of a file, and can edit the file at once', async ({page, server}) => {
  await openFile(page, 'Hollis & June', 'See you soon');
  // The first removal fails, which must leave the schedule in place, so that the same question
  // comes again below.
  await server.failNext(`/app/api/flow/${smartFileId('See you soon')}/commands`);
  await button(page, 'Edit file').click();
  await button(page, 'Yes, remove scheduled send').click();
  await expect(page.getByText('Failed removing scheduled send of See you soon File')).toBeVisible();

  await button(page, 'Edit file').click();
  await button(page, 'Yes, remove scheduled send').click();
  // The editor opens right after the confirmation, without another tap on "Edit file".
  await expect(page.frameLocator('iframe[title=Quillnest]').getByText('Add block')).toBeVisible();
  await expect(button(page, 'SHARE')).toBeVisible();
});
