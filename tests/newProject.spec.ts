/*
 * Drives the app in a browser through creating projects, a contact and a task, then checks the
 * screen and, in two tests, the requests the server received. Each test signs in first, and the
 * project tests share one route to an empty or restored form. The form leads on to a client step,
 * which can be searched or skipped. Two tests cover trouble on the way: a response that never
 * arrives, and a reload with unsaved text.
 */
import type {Page} from '@playwright/test';
import {accessibilityViolations} from './support/accessibilityViolations';
import {button, expect, field, picture, signIn, test} from './support/app';

async function openNewProject(page: Page) {
  await button(page, 'Create').click();
  await button(page, 'Project').click();
  await expect(field(page, 'Project name*')).toBeFocused();
}

const choice = (page: Page, name: string) => page.getByRole('radio', {name, exact: true});
const next = (page: Page) => button(page, 'Next: add client to project');

test('a member creates a project for an existing contact', async ({page, server}) => {
  await signIn(page);
  await openNewProject(page);
  expect(await accessibilityViolations(page)).toEqual([]);
  await next(page).click();
  // Exactly one message is expected, because the project type starts with a value, Corporate, and
  // only the name is missing.
  await expect(page.getByText('Required')).toHaveCount(1);

  await field(page, 'Project name*').fill('Ada & Lin');
  await button(page, 'Project type*, Corporate').click();
  await choice(page, 'Wedding').click();
  await button(page, 'Start date').click();
  await button(page, 'OK').click();
  // The button's accessible name includes the chosen type, so finding it under the new name proves
  // that the choice was applied.
  await expect(button(page, 'Project type*, Wedding')).toBeVisible();
  await picture(page, 'new-project');

  await next(page).click();
  await field(page, 'Search contacts...').fill('emily');
  await page.getByRole('button', {name: 'Emily Sato'}).click();
  await button(page, "Don't allow").click(); // the request to read the phone's calendar
  await expect(page.getByRole('heading', {name: 'Ada & Lin'})).toBeVisible();
  await expect(page.getByRole('button', {name: /Emily Sato/})).toBeVisible();
  await picture(page, 'new-project-opened');
  expect((await server.requests()).filter(({path}) => path.endsWith('vendor_inquiries'))).toHaveLength(1);
});

test('a member who tries again after a lost response has created only one project', async ({page, server}) => {
  await signIn(page);
  await openNewProject(page);
  await field(page, 'Project name*').fill('Ada & Lin');
  await next(page).click();
  // The request reaches the server through `route.fetch()`, so the project is created, but the app
  // only sees the aborted connection. The 503 has to be set up before the abort, since the app may
  // look for the project as soon as the connection fails.
  await page.route('**/api/v2/events', async route => {
    await route.fetch();
    await server.failNext('workspaces/pipeline', 503, {query: {show_untracked: 'true'}}); // the search for the project
    await route.abort();
  });
  await button(page, 'SKIP').click();
  await page.getByText('Failed creating project').waitFor();
  await button(page, 'RETRY').click();
  await expect(page.getByRole('heading', {name: 'Ada & Lin'})).toBeVisible();
  // The first attempt is counted here although its response was dropped. A retry that posted again
  // would make it two.
  expect(
    (await server.requests()).filter(({method, path}) => method === 'POST' && path.endsWith('/events')),
  ).toHaveLength(1);
});

test('the text typed for a new project is kept after a reload, until the member discards it', async ({page}) => {
  await signIn(page);
  await openNewProject(page);
  await field(page, 'Project name*').fill('Ada & Lin');
  await page.reload();

  await openNewProject(page);
  await expect(field(page, 'Project name*')).toHaveValue('Ada & Lin');
  await button(page, 'Back').click();
  // Goes back in the browser's history while the question from the Back button is still open.
  // `history.back()` returns before the navigation happens, so the listener is added first and the
  // test waits for `popstate`.
  await page.evaluate(
    () =>
      new Promise(resolve => {
        addEventListener('popstate', resolve, {once: true});
        history.back();
      }),
  );
  await button(page, 'Keep editing').click(); // the question was asked only once
  await expect(field(page, 'Project name*')).toHaveValue('Ada & Lin');
  await button(page, 'Back').click();
  await button(page, 'Discard').click();
  await openNewProject(page);
  await expect(field(page, 'Project name*')).toHaveValue('');
});

test('a member creates a contact and a task without a project', async ({page}) => {
  await signIn(page);
  await button(page, 'Create').click();
  await button(page, 'Contact').click();
  await field(page, 'Full name*').fill('Ada Byron');
  await field(page, 'Email*').fill('ada@demo.example');
  await button(page, 'SAVE').click();
  await expect(page.getByRole('heading', {name: 'Ada Byron'})).toBeVisible();
  await button(page, 'Back').click();

  await button(page, 'Create').click();
  await button(page, 'Task').click();
  await field(page, 'Task description').fill('Iron the veil');
  await button(page, 'SAVE').click();
  await expect(page.getByText('Task created')).toBeVisible();
  await button(page, 'VIEW').click();
  await expect(field(page, 'Task description')).toHaveValue('Iron the veil');
});
