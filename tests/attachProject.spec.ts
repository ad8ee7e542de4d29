import {button, expect, hold, picture, signIn, test} from './support/app';

test('a member connects a task to a project although some responses are lost or late', async ({page, server}) => {
  await signIn(page);
  await button(page, 'Create').click();
  await button(page, 'Task').click();
  await server.failNext('search_all/events');
  await page.getByText('Connect to a project').click();
  const search = page.getByRole('textbox', {name: 'Search projects...'});
  const found = page.getByRole('button', {name: /^Hollis & June/}).and(page.locator(':not([aria-hidden=true] *)'));
  await button(page, 'Try again').click();
  await expect(found).toHaveCount(1);

  // The request for the next page fails, too. The projects that are already listed must stay.
  await server.failNext('search_all/events');
  await page.mouse.move(195, 600);
  await expect(async () => {
    await page.mouse.wheel(0, 3000); // the list may have grown since the last scroll
    await expect(button(page, 'TRY AGAIN')).toBeVisible({timeout: 1000});
  }).toPass();
  await button(page, 'TRY AGAIN').click();
  await expect(button(page, 'TRY AGAIN')).toBeHidden();
  await page.mouse.wheel(0, -5000);

  // The response to the search for "h" arrives when the field is empty again.
  const letGo = await hold(page, 'search/events*');
  const [question] = await Promise.all([page.waitForRequest(/search\/events/), search.fill('h')]);
  await search.fill('');
  letGo();
  await question.response();
  await expect(found).toHaveCount(1);

  // When a search fails, the list must not show the earlier results.
  await server.failNext('search/events');
  await search.fill('hollis');
  await expect(button(page, 'Try again')).toBeVisible();
  await expect(found).toHaveCount(0);
  await button(page, 'Try again').click();
  await picture(page, 'attach-project');
  await found.click();
  await expect(page.getByText('Connected to')).toContainText('Hollis & June');
});

test('search results never mix with a late page of the list of all projects', async ({page, server}) => {
  const {post} = await server.signIn();
  const secondPage = {term: 'a', offset: 20, page_size: 20, hide_archived_workspaces: true};
  const {body} = await post('search/events', secondPage);
  const {event_name} = body.at(-1).properties;

  await signIn(page);
  await button(page, 'Create').click();
  await button(page, 'Task').click();
  const letGo = await hold(page, 'search_all/events*offset=20*');
  const asked = page.waitForRequest(/search_all.*offset=20/);
  await page.getByText('Connect to a project').click();
  const list = page.getByRole('button', {name: /^Hollis & June/}).last();
  await list.hover();
  await page.mouse.wheel(0, 3000);
  const late = await asked;
  await Promise.all([
    page.waitForResponse(/search\/events/),
    page.getByRole('textbox', {name: 'Search projects...'}).fill('a'),
  ]);
  letGo();
  await (await late.response())?.finished();

  // The third page never loads, so the list ends with the project of the second page.
  await page.route('**/api/v2/search/events', async route => {
    if (route.request().postDataJSON().offset < 40) await route.continue();
  });
  const onSecondPage = page.getByRole('button', {name: event_name}).and(page.locator(':not([aria-hidden=true] *)'));
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(onSecondPage).toBeVisible({timeout: 1000});
  }).toPass();
});
