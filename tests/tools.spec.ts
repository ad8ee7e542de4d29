import type {Page} from '@playwright/test';
import {ids} from '@/server/seed/ids';
import {accessibilityViolations} from './support/accessibilityViolations';
import {button, expect, field, picture, signIn, tab, test} from './support/app';

/** Its name tells the count, too. */
const tool = (page: Page, name: string) => page.getByRole('button', {name: new RegExp(`^${name}`)});
const company = (page: Page, name: string) => page.getByRole('radio', {name});

test('a member finds the tools, opens one at the second try and comes back', async ({page, service}) => {
  await signIn(page);
  await tab(page, 'Tools').click();
  await expect(tool(page, 'Tasks 14')).toBeVisible();
  await expect(page.getByText('LEAD CAPTURE')).toBeVisible();
  await picture(page, 'tools');
  const SECTION_TITLE = '#868a98'; // a given colour
  expect((await accessibilityViolations(page)).filter(breach => !breach.includes(SECTION_TITLE))).toEqual([]);

  await service.set('company', ids.studio, {flow_accent_color: '#FFD60A'});
  await service.failNext('/app/api/tool/payments');
  await tool(page, 'Payments').click();
  await expect(page.getByRole('heading', {name: 'Payments'})).toBeVisible();
  const report = page.frameLocator('iframe[title=Quillnest]');
  await report.getByRole('button', {name: 'Try again'}).click();
  await expect(report.getByText('Hollis & June').first()).toBeVisible();

  // A file that does not open leaves the others in reach.
  const scripts = '**/_expo/static/js/web/*.js';
  const cover = page.getByRole('progressbar');
  let lose = () => {};
  const isLost = new Promise<void>(resolve => {
    lose = resolve;
  });
  await page.route(scripts, async route => {
    await isLost;
    await route.abort();
  });
  await report.getByRole('button', {name: /Retainer invoice/}).click();
  await expect(cover).toBeVisible();
  lose();
  await expect(cover).toBeHidden();
  await page.unroute(scripts);

  // It is late, and belongs to no invoice.
  await report.getByRole('button', {name: /Spring prints/}).click();
  await report.getByRole('button', {name: 'Options for payment 1'}).click();
  await page.getByText('Send payment reminder').click();
  await expect
    .poll(async () => (await service.outbox()).map(({subject}) => subject))
    .toContain('Payment reminder: Spring prints');
  await expect(page.getByText('Send payment reminder')).toHaveCount(0);
  await button(page, 'Close').click();
  // The file that was open has dark words on the light colour of its business.
  await expect(report.getByRole('button', {name: 'New invoice'})).toHaveCSS('color', 'rgb(255, 255, 255)');

  // From far down the list a file opens at its top, and the way back leads to the same place.
  const farDown = report.getByRole('button', {name: /Remaining payments.*partly refunded/});
  await farDown.click();
  await expect(report.getByText('Edit a copy')).toBeInViewport();
  await expect(report.getByText('DISPUTE IN PROCESS')).toBeVisible();
  await button(page, 'Close').click();
  await expect(farDown).toBeInViewport();
  await button(page, 'Back').click();
  await expect(tool(page, 'Payments')).toBeVisible();
});

test('a business that has just begun has its tools, and is told what comes where nothing is yet', async ({
  page,
  service,
}) => {
  const {id, put} = await service.signIn('new');
  await put(`users/${id}/accept_terms_of_service`); // else they would soon cover the tools
  // Some servers leave out lists that are empty.
  await page.route('**/api/v2/**', async route => {
    const response = await route.fetch();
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
  await page.clock.pauseAt(Date.now() + 60_000); // the choice is quicker than the focus, which the field takes by itself
  await button(page, 'Directory').click();
  await field(page, 'Enter a city').fill('Austin');
  await page.clock.runFor(200);
  await button(page, 'Austin, TX, USA').click();
  await expect(button(page, 'Done')).toBeEnabled();
  await page.clock.runFor(2000);
  await page.clock.resume();
  await button(page, 'Done').click();
  await expect(page.getByText('Nobody near you yet')).toHaveCount(2);
  await expect(page.getByText('No projects near you yet')).toBeVisible();
  await picture(page, 'community-new');
});

test.describe('a member of two businesses', () => {
  test('goes over to the other one, which shows nothing of the first', async ({page}) => {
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
    await expect(page.getByText('Switching to')).toBeHidden();
    await expect(button(page, 'Harbor Paper')).toBeVisible();
    await tab(page, 'Tools').click();
    await expect(button(page, 'Tasks')).toBeVisible();

    await page.reload();
    await tab(page, 'Settings').click();
    await expect(page.getByText('Signed into: Harbor Paper')).toBeVisible();
  });

  test('stays where they are when the other one cannot be loaded', async ({page}) => {
    await signIn(page);
    await tab(page, 'Tools').click();
    await expect(tool(page, 'Tasks 14')).toBeVisible();
    await tab(page, 'Notifications').click();
    await button(page, 'Juniper Lane Studio').click();
    await company(page, 'Harbor Paper').waitFor();
    await page.context().setOffline(true);
    await company(page, 'Harbor Paper').click();
    await expect(page.getByText('failed to switch company')).toBeVisible();
    await button(page, 'OK').click();
    await expect(button(page, 'Juniper Lane Studio')).toBeVisible();

    await tab(page, 'Projects').click();
    await expect(page.getByText('Projects could not be loaded')).toBeVisible();
    await page.context().setOffline(false);
    await button(page, 'Try again').click();
    await expect(page.getByRole('button', {name: /^Hollis & June/})).toBeVisible();
    await tab(page, 'Tools').click();
    await expect(tool(page, 'Tasks 14')).toBeVisible();
  });
});
