/*
 * Drives the tools screen and the switch between businesses in a real browser, against a server
 * whose data and failures the tests control. Each test signs in by itself, then follows one member
 * through the screens in order, so a step relies on the screen that the previous one left open.
 * Failures are staged in three ways: by the server, by intercepted requests and by taking the
 * browser offline. After each, the test checks that the app recovers without a new sign-in.
 */
import type {Page} from '@playwright/test';
import {ids} from '@/server/seed/ids';
import {accessibilityViolations} from './support/accessibilityViolations';
import {button, expect, field, picture, signIn, tab, test} from './support/app';

/** Its name can end with a count. */
const tool = (page: Page, name: string) => page.getByRole('button', {name: new RegExp(`^${name}`)});
/**
 * A plain string matches any part of the accessible name, regardless of case, so further text in
 * the radio's label does no harm.
 */
const company = (page: Page, name: string) => page.getByRole('radio', {name});

test('a member opens a tool that fails to load at first, and goes back to the list of tools', async ({
  page,
  server,
}) => {
  await signIn(page);
  await tab(page, 'Tools').click();
  await expect(tool(page, 'Tasks 14')).toBeVisible();
  await expect(page.getByText('LEAD CAPTURE')).toBeVisible();
  await picture(page, 'tools');
  const SECTION_TITLE = '#868a98'; // this color is prescribed
  // Only breaches that mention the prescribed color are dropped; any other one still fails the
  // test.
  expect((await accessibilityViolations(page)).filter(breach => !breach.includes(SECTION_TITLE))).toEqual([]);

  await server.set('company', ids.studio, {flow_accent_color: '#FFD60A'});
  // This must be armed before the click, so that the first load of the tool fails and 'Try again'
  // gets a real answer.
  await server.failNext('/app/api/tool/payments');
  await tool(page, 'Payments').click();
  await expect(page.getByRole('heading', {name: 'Payments'})).toBeVisible();
  const report = page.frameLocator('iframe[title=Quillnest]');
  await report.getByRole('button', {name: 'Try again'}).click();
  await expect(report.getByText('Hollis & June').first()).toBeVisible();

  // If a file can't be opened, the list must stay usable.
  const scripts = '**/_expo/static/js/web/*.js';
  const cover = page.getByRole('progressbar');
  let lose = () => {};
  // The executor runs at once, so `lose` already holds the real resolver when the first request is
  // intercepted.
  const isLost = new Promise<void>(resolve => {
    lose = resolve;
  });
  // Requests for scripts hang until `lose()` is called. Without that pause the failure could come
  // too fast for the progress bar to be seen.
  await page.route(scripts, async route => {
    await isLost;
    await route.abort();
  });
  await report.getByRole('button', {name: /Retainer invoice/}).click();
  await expect(cover).toBeVisible();
  lose();
  await expect(cover).toBeHidden();
  // The promise stays resolved, so with this route still in place the next file's scripts would be
  // aborted at once.
  await page.unroute(scripts);

  // This payment is overdue, and its file has no invoice.
  await report.getByRole('button', {name: /Spring prints/}).click();
  await report.getByRole('button', {name: 'Options for payment 1'}).click();
  await page.getByText('Send payment reminder').click();
  // The click doesn't wait for the mail, so the outbox is read again until the subject turns up.
  await expect
    .poll(async () => (await server.outbox()).map(({subject}) => subject))
    .toContain('Payment reminder: Spring prints');
  await expect(page.getByText('Send payment reminder')).toHaveCount(0);
  await button(page, 'Close').click();
  // The open file had dark text on the light color of its business. The list must have white text again.
  await expect(report.getByRole('button', {name: 'New invoice'})).toHaveCSS('color', 'rgb(255, 255, 255)');

  // A file opens at its top, even if the list was scrolled down. After closing the file, the list is at the same place.
  const farDown = report.getByRole('button', {name: /Remaining payments.*partly refunded/});
  // Playwright scrolls the button into view before clicking, which is what moves the list down.
  await farDown.click();
  await expect(report.getByText('Edit a copy')).toBeInViewport();
  await expect(report.getByText('DISPUTE IN PROCESS')).toBeVisible();
  await button(page, 'Close').click();
  await expect(farDown).toBeInViewport();
  await button(page, 'Back').click();
  await expect(tool(page, 'Payments')).toBeVisible();
});

test('a business that has no data yet has all tools, and its empty lists explain what belongs there', async ({
  page,
  server,
}) => {
  const {id, put} = await server.signIn('new');
  await put(`users/${id}/accept_terms_of_service`); // otherwise the new terms would cover the tools
  // Some servers leave out empty lists.
  await page.route('**/api/v2/**', async route => {
    const response = await route.fetch();
    // The comma is part of the match, so the JSON stays valid: `{"cover_images":[],"id":1}`
    // becomes `{"id":1}`. An empty list in last place has no comma after it and is kept.
    const body = (await response.text()).replace(/"(cover_images|company_assets)":\[\],/g, '');
    await route.fulfill({response, body});
  });
  await signIn(page, 'new');
  await tab(page, 'Tools').click();
  await expect(button(page, 'Tasks')).toBeVisible();
  await expect(button(page, 'Profit & Loss')).toBeVisible();
  await picture(page, 'tools-new');

  await button(page, 'My templates').click();
  await expect(page.getByText('0 recently sent smart files')).toBeVisible();
  await button(page, 'Back').click();
  await button(page, 'Library').click();
  await expect(page.getByText(/^Upload your first image/)).toBeVisible();
  await button(page, 'Back').click();
  await page.clock.install();
  // From here on, timers of the page fire only when the test advances the clock.
  await page.clock.pauseAt(Date.now() + 60_000); // the member chooses before the field has got the focus
  await button(page, 'Directory').click();
  await field(page, 'Enter a city').fill('Austin');
  // 200 ms are enough for the suggestions to appear, while later timers are still waiting.
  await page.clock.runFor(200);
  await button(page, 'Austin, TX, USA').click();
  await expect(button(page, 'Done')).toBeEnabled();
  // Now the remaining timers up to two seconds fire, after the choice was made; 'Done' must still
  // work afterwards.
  await page.clock.runFor(2000);
  await page.clock.resume();
  await button(page, 'Done').click();
  await expect(page.getByText('Nobody near you yet')).toHaveCount(2);
  await expect(page.getByText('No projects near you yet')).toBeVisible();
  await picture(page, 'community-new');
});

test.describe('a member of two businesses', () => {
  test('switches to the other one, and sees no data of the first', async ({page}) => {
    await signIn(page);
    await tab(page, 'Tools').click();
    await expect(tool(page, 'Tasks 14')).toBeVisible();

    await tab(page, 'Notifications').click();
    await button(page, 'Juniper Lane Studio').click();
    await expect(company(page, 'Juniper Lane Studio')).toBeChecked();
    await picture(page, 'companies');
    expect(await accessibilityViolations(page)).toEqual([]);
    await company(page, 'Harbor Paper').click();
    await expect(page.getByText('Switching to')).toBeVisible();
    // Being hidden is also true before the message appears, so the check for visibility has to
    // come first.
    await expect(page.getByText('Switching to')).toBeHidden();
    await expect(button(page, 'Harbor Paper')).toBeVisible();
    await tab(page, 'Tools').click();
    await expect(button(page, 'Tasks')).toBeVisible();

    // A reload drops what the page held in memory, so the choice must have been stored to survive
    // it.
    await page.reload();
    await tab(page, 'Settings').click();
    await expect(page.getByText('Signed into: Harbor Paper')).toBeVisible();
  });

  test('stays in the first one if the other one cannot be loaded', async ({page}) => {
    await signIn(page);
    await tab(page, 'Tools').click();
    await expect(tool(page, 'Tasks 14')).toBeVisible();
    await tab(page, 'Notifications').click();
    await button(page, 'Juniper Lane Studio').click();
    // The list must be on screen before the connection is cut, so that only the switch itself
    // fails.
    await company(page, 'Harbor Paper').waitFor();
    await page.context().setOffline(true);
    await company(page, 'Harbor Paper').click();
    await expect(page.getByText('failed to switch company')).toBeVisible();
    await button(page, 'OK').click();
    await expect(button(page, 'Juniper Lane Studio')).toBeVisible();

    // This tab is opened while still offline, so its error and its retry are tested too. The
    // project that then loads belongs to the first business.
    await tab(page, 'Projects').click();
    await expect(page.getByText('Projects could not be loaded')).toBeVisible();
    await page.context().setOffline(false);
    await button(page, 'Try again').click();
    await expect(page.getByRole('button', {name: /^Hollis & June/})).toBeVisible();
    await tab(page, 'Tools').click();
    await expect(tool(page, 'Tasks 14')).toBeVisible();
  });
});
