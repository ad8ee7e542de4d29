/*
 * Opens choosers on a gallery page and checks what they return: menus, sorting, task filters,
 * archive reasons and a library of files and photos. No test signs in, as the setup before each
 * one goes straight to the gallery. A test opens a chooser by its button, taps inside it and reads
 * the result from the line that starts with "Chosen:". That line stays bare when nothing was
 * chosen.
 */
import type {Page} from '@playwright/test';
import {accessibilityViolations} from './support/accessibilityViolations';
import {button, expect, picture, test} from './support/app';

test.beforeEach(async ({page}) => {
  // The script has to be registered before `goto`, because it runs ahead of the page's own
  // scripts, which then find the setting.
  await page.addInitScript(() => Object.assign(globalThis, {quillnestSettings: {testPage: 'gallery'}}));
  await page.goto('/');
});

const sheet = (page: Page) => page.getByRole('dialog');
const chosen = (page: Page) => page.getByText(/^Chosen:/);

test('a menu that is closed without a choice does nothing', async ({page}) => {
  await button(page, 'Menu').click();
  await expect(sheet(page)).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(sheet(page)).toBeHidden();
  await expect(chosen(page)).toHaveText('Chosen:');
});

test('only the first tapped row of a menu counts', async ({page}) => {
  await button(page, 'Sorting').click();
  await expect(sheet(page).getByRole('radio', {name: 'Recent activity'})).toBeChecked();
  await picture(page, 'choosers-sorting');
  // Matches two rows, 'Project date' and 'Project name'. They are clicked in document order within
  // one script, so the first of them has to win.
  const rows = sheet(page).getByRole('radio', {name: /^Project (date|name)$/});
  // Both taps arrive before the sheet has closed.
  await rows.evaluateAll((both: HTMLElement[]) => {
    for (const row of both) row.click();
  });
  await expect(sheet(page)).toBeHidden();
  await expect(chosen(page)).toHaveText('Chosen: Project date');
});

test('the task filters show their numbers of tasks', async ({page}) => {
  await button(page, 'Task filters').click();
  await expect(sheet(page).getByRole('radio', {name: 'Today 3'})).toBeChecked();
  await picture(page, 'choosers-task-filters');
  expect(await accessibilityViolations(page)).toEqual([]);
  // `exact` makes sure that this filter has no number next to its name. Without it, a name such as
  // "Overdue 2" would match too.
  await sheet(page).getByRole('radio', {name: 'Overdue', exact: true}).click();
  await expect(chosen(page)).toHaveText('Chosen: overdue');
});

test('a member can choose the last reason for archiving a project', async ({page}) => {
  await button(page, 'Archive reasons').click();
  await button(page, 'Other').click();
  await expect(chosen(page)).toHaveText('Chosen: Other');
});

test('a member attaches several files from the library, which are numbered in the order of the taps', async ({
  page,
}) => {
  await button(page, 'Several files').click();
  await expect(button(page, 'Attach')).toBeDisabled();
  for (const name of ['lake', 'Price list.pdf', 'roses']) await page.getByRole('button', {name}).click();
  // Tapping a chosen file again takes it out, and the files after it move up: 'roses' becomes
  // number 2, and two of the three files are left to attach.
  await button(page, 'lake, number 2').click();
  await expect(button(page, 'roses, number 2')).toBeVisible();
  await picture(page, 'choosers-library');
  await button(page, 'Attach 2 files').click();
  // The choice has to survive leaving the chooser, as the result is read only after going back.
  await button(page, 'Back').click();
  await expect(chosen(page)).toHaveText('Chosen: 1 files, 1 images');
});

test('a member crops an image from the library, and the result has the pixels of the full image', async ({page}) => {
  await button(page, 'One photo').click();
  await button(page, 'lake').click();
  await button(page, 'Done').click();
  await expect(chosen(page)).toHaveText('Chosen: lake, 1600 pixels wide');
});
