/*
 * Checks the list of projects: its filter by stage, its order, a failed load and a refresh by
 * pulling. The tests wait for a known project first, so that they act on a loaded list.
 */
import type {Page} from '@playwright/test';
import {expect, picture, signIn, test} from './support/app';
import {drag} from './support/drag';

const first = (page: Page) => page.getByRole('button', {name: /^Whitaker & Cole Wedding/});

test('a member filters the projects by stage, and changes their order', async ({page}) => {
  await signIn(page);
  await expect(first(page)).toBeVisible();
  await expect(page.getByRole('radio', {name: /^ACTIVE PROJECTS/})).toBeInViewport({ratio: 1});
  // The name of a stage includes its number of projects. The 0 makes sure that this one is empty.
  await page.getByRole('radio', {name: /^FOLLOW UP, 0/}).click();
  await expect(first(page)).toBeHidden();
  await picture(page, 'pipeline-empty-stage');
  await page.getByRole('radio', {name: /^INQUIRY/}).click();
  await expect(page.getByRole('button', {name: /^Nadia & Owen/})).toBeVisible();

  await page.getByRole('radio', {name: /^ACTIVE PROJECTS/}).click();
  await page.getByText('RECENT ACTIVITY').click();
  await page.getByRole('radio', {name: 'A - Z'}).click();
  await expect(page.getByRole('button', {name: /^Abara/}).first()).toBeVisible();
  // Opens the choices again, now by the name of the new order, to see that it is marked as chosen.
  await page.getByText('A - Z').click();
  await expect(page.getByRole('radio', {name: 'A - Z', checked: true})).toBeVisible();
});

test('a stage whose projects fail to load is not shown as empty', async ({page, server}) => {
  await signIn(page);
  await expect(first(page)).toBeVisible();
  // Set before the click, since it applies to the next matching request.
  await server.failNext('workspaces/pipeline', 503, {query: {page: '1'}}); // only the list fails
  await page.getByRole('radio', {name: /^INQUIRY/}).click();
  await expect(page.getByText('Projects could not be loaded')).toBeVisible();
  await picture(page, 'pipeline-failed');
  await page.getByRole('button', {name: 'Try again'}).click();
  await expect(page.getByRole('button', {name: /^Nadia & Owen/})).toBeVisible();
});

test('a member who pulls the list down sees a new project at its top', async ({page, server}) => {
  await signIn(page);
  await expect(first(page)).toBeVisible();
  // Creates the project in a session of its own, so the page has not made this change itself and
  // has to fetch it.
  await (await server.signIn()).post('events', {event_name: 'Ferry Cabin Supper'});

  const finger = await drag(page, {x: 150, y: 300});
  await finger.move(200);
  await finger.lift();
  await expect(page.getByText('Ferry Cabin Supper')).toBeInViewport();
});
