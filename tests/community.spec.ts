import {button, expect, field, picture, signIn, tab, test} from './support/app';
import {breaches} from './support/breaches';

test('a planner finds a photographer nearby and asks to connect', async ({page, service}) => {
  await signIn(page);
  await tab(page, 'Tools').click();
  await button(page, 'Directory').click();
  await expect(page.getByRole('heading', {name: 'Top Photographers Nearby'})).toBeVisible();
  await expect(page.getByRole('button', {name: /Wren Halloran/}).first()).toBeVisible();
  await picture(page, 'directory');
  expect(await breaches(page)).toEqual([]);

  await button(page, 'Search 50k Creatives').click();
  await expect(page.getByText('Recent')).toBeVisible();
  await picture(page, 'member-search-recent');

  await button(page, 'FILTER').click();
  await field(page, 'Enter a city').fill('San F');
  await button(page, 'San Francisco, CA, USA').click();
  await page.getByRole('checkbox', {name: 'Photographer'}).click();
  await picture(page, 'member-filter');
  await button(page, 'Apply 2 filters').click();
  await expect(page.getByText(/^\d+ Results$/)).toBeVisible();
  await picture(page, 'member-search');

  await service.failNext('network/connections');
  await button(page, 'CONNECT').first().click();
  await expect(page.getByText('PENDING')).toBeHidden();
  await button(page, 'CONNECT').first().click();
  await expect(page.getByText('PENDING')).toBeVisible();
});

test('on an iPhone the feed leads to its settings, and they are kept', async ({page}) => {
  await page.addInitScript(() => Object.assign(globalThis, {quillnestSettings: {platform: 'ios'}}));
  await signIn(page);
  await tab(page, 'Tools').click();
  await button(page, 'Opportunities').click();
  await button(page, 'GOT IT!').click();
  await expect(page.frameLocator('iframe').getByText('Styled shoot by the sea')).toBeVisible();
  await picture(page, 'opportunities');
});
