/*
 * Browser tests of the directory search, the opportunity feed and the community profile. Several
 * steps make the server fail or delay the next matching request, then repeat the action or reopen
 * the screen to see that input survives and nothing is doubled. Each such fault is set up just
 * before the action it is meant for, because an earlier matching request would use it up.
 */
import {ids} from '@/server/seed/ids';
import {accessibilityViolations} from './support/accessibilityViolations';
import {button, expect, field, picture, signIn, tab, test} from './support/app';

test('a planner finds a photographer nearby and asks to connect', async ({page, server}) => {
  await signIn(page);
  await tab(page, 'Tools').click();
  await button(page, 'Directory').click();
  await expect(page.getByRole('heading', {name: 'Top Photographers Nearby'})).toBeVisible();
  await expect(page.getByRole('button', {name: /Wren Halloran/}).first()).toBeVisible();
  await picture(page, 'directory');
  expect(await accessibilityViolations(page)).toEqual([]);

  await button(page, 'Search 50k Creatives').click();
  await expect(page.getByText('Recent', {exact: true})).toBeVisible();
  await button(page, 'FILTER').click();
  const photographer = page.getByRole('checkbox', {name: 'Photographer'});
  await photographer.click();
  await field(page, 'Enter a city').fill('400 Orchard');
  await expect(page.getByText('No cities match that search')).toBeVisible();
  // Going back drops the half-typed city but keeps the ticked type. The later "Apply 2 filters"
  // therefore counts Photographer and Sausalito, and nothing from "400 Orchard".
  await button(page, 'Back').last().click();
  await expect(photographer).toBeChecked();
  await expect(field(page, 'Enter a city')).toHaveValue('');
  await field(page, 'Enter a city').fill('Saus');
  await button(page, 'Sausalito, CA, USA').click();
  await button(page, 'Apply 2 filters').click();
  await expect(page.getByText('5 Results')).toBeVisible();
  await picture(page, 'member-search');

  const connect = button(page, 'CONNECT');
  // The count is taken before the failing click. With 4 buttons, for example, 4 must remain after
  // the failure, and the second click is the one that leads to PENDING.
  const before = await connect.count();
  await server.failNext('network/connections');
  await connect.first().click();
  await expect(connect).toHaveCount(before);
  await connect.first().click();
  await expect(page.getByText('PENDING')).toBeVisible();
});

test('a member who returns from a profile sees all results of their first search again', async ({page}) => {
  // An empty search history makes this the member's first search, whatever was searched before.
  // The route is set before signing in so that no early request slips past it.
  await page.route('**/network/search/history?*', route => route.fulfill({json: []}));
  await signIn(page);
  await tab(page, 'Tools').click();
  await button(page, 'Directory').click();
  await button(page, 'Search 50k Creatives').click();
  await expect(page.getByText('25 Results')).toBeVisible();
  await page
    .getByRole('button', {name: /^Saoirse Quill/})
    .last()
    .click();
  // The wait for the popup starts before the click, or a quickly opened window could be missed.
  // The profile stays open in the original page, where Back is pressed next.
  await Promise.all([page.waitForEvent('popup'), page.getByRole('link', {name: /^Wild Stem/}).click()]);
  await button(page, 'Back').last().click();
  await expect(page.getByText('25 Results')).toBeVisible();
});

test('on an iPhone, a member filters the feed, changes its notification settings and replies to a post', async ({
  page,
  server,
}) => {
  // Init scripts run before a document's own scripts, so this must be registered before signing in
  // loads the app.
  await page.addInitScript(() => Object.assign(globalThis, {quillnestSettings: {platform: 'ios'}}));
  await signIn(page);
  await tab(page, 'Tools').click();
  await button(page, 'Opportunities').click();
  await button(page, 'Got it!').click();
  // The posts live in an iframe and are found through this locator, while the menus, filters and
  // settings belong to the outer page.
  const feed = page.frameLocator('iframe[title=Quillnest]');
  await expect(feed.getByText('Styled shoot by the sea')).toBeVisible();

  await button(page, 'More options').click();
  await button(page, 'Filter Feed').click();
  await button(page, 'Select creative types').click();
  await field(page, 'Search creative types').fill('photog');
  await page.getByRole('checkbox', {name: 'Photographer'}).click();
  await button(page, 'Done').click();
  await button(page, 'Save and close').click();
  await expect(feed.getByText('Styled shoot by the sea')).toBeHidden();
  await expect(feed.getByText('A second photographer for Saturday')).toBeVisible();

  const openSettings = async () => {
    await button(page, 'More options').click();
    await button(page, 'Notification Settings').click();
  };
  const digest = page.getByRole('switch', {name: 'Opportunity Digest Email'});
  await openSettings();
  // With the save held back, the panel is closed and reopened while the old value may still be on
  // the server. The switch must show the new one regardless.
  await server.delayNext('users/*/notification_settings', 700, {method: 'PUT'});
  await digest.click();
  await button(page, 'Close').last().click();
  await openSettings();
  await expect(digest).not.toBeChecked();

  // Simulates leaving and returning to the app by overriding the property and sending the event by
  // hand. Without configurable, the second call would throw, since the property could not be
  // defined again.
  const turnTo = (state: string) =>
    page.evaluate(value => {
      Object.defineProperty(document, 'visibilityState', {value, configurable: true});
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  const responseTo = (method: string) =>
    page.waitForResponse(
      response =>
        response.url().includes('notification_settings') && response.request().method() === method && response.ok(),
    );
  // One save fails with 503. Returning must load the settings again, and the next hiding must send
  // a save that succeeds: responseTo ignores the 503 because it asks for an ok response.
  await server.failNext('users/*/notification_settings', 503, {method: 'PUT'});
  await page.getByRole('switch', {name: 'New Opportunities'}).click();
  await turnTo('hidden');
  await Promise.all([responseTo('GET'), turnTo('visible')]);
  await Promise.all([responseTo('PUT'), turnTo('hidden')]);
  await turnTo('visible');
  await button(page, 'Close').last().click();

  await feed
    .getByRole('button', {name: /^Replies/})
    .first()
    .click();
  const reply = feed.getByRole('textbox', {name: 'Your reply'});
  await reply.click();
  await page.keyboard.type('I am free');
  await server.failNext('/app/api/opportunity/*/reply');
  await page.keyboard.press('Enter');
  await expect(feed.getByText('Out of order')).toBeVisible();
  await expect(reply).toHaveValue('I am free');
  await page.keyboard.press('Enter');
  await expect(reply).toHaveValue('');
  // There is no new click on the field, so typing works only if it keeps the focus after a reply
  // is sent.
  await page.keyboard.type('And I bring a friend');
  await page.keyboard.press('Enter');
  await expect(feed.getByText('And I bring a friend', {exact: true})).toBeVisible();
  // The first reply was submitted twice, once failing, and must appear once. Waiting for the
  // second reply first gives a duplicate time to show up.
  await expect(feed.getByText('I am free', {exact: true})).toHaveCount(1);
});

test('a member changes their community profile, and loses nothing after a reload or when saving fails', async ({
  page,
  server,
}) => {
  const openForm = async () => {
    await tab(page, 'Tools').click();
    await button(page, 'Directory').click();
    await page.getByRole('button', {name: 'Mara Lind'}).first().click();
    await button(page, 'Edit').click();
  };
  await signIn(page);
  await openForm();
  // SAVE is not pressed before the reload, so the text found afterwards can only come from a kept
  // draft.
  await field(page, 'About you').fill('Loud pictures of quiet days.');
  await page.reload();
  await openForm();
  await expect(field(page, 'About you')).toHaveValue('Loud pictures of quiet days.');
  await page.goBack();
  await button(page, 'Keep editing').click();

  await server.failNext(`m/users/${ids.owner}`, 503, {method: 'PUT'});
  await button(page, 'SAVE').click();
  await expect(page.getByText('Oops... failed to save')).toBeVisible();
  await button(page, 'SAVE').click();
  await expect(field(page, 'About you')).toBeHidden();
  await expect(page.getByText('Loud pictures of quiet days.')).toHaveCount(1); // the closed form has the same text
});
