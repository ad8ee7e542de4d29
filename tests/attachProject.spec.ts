import {button, expect, hold, picture, signIn, test} from './support/app';

test('a task finds its project, on a line that loses and delays answers', async ({page, service}) => {
  await signIn(page);
  await button(page, 'Create').click();
  await button(page, 'Task').click();
  await service.failNext('search_all/events');
  await page.getByText('Connect to a project').click();
  const search = page.getByRole('textbox', {name: 'Search projects...'});
  const found = page.getByRole('button', {name: /^Hollis & June/}).and(page.locator(':not([aria-hidden=true] *)'));
  await button(page, 'Try again').click();
  await expect(found).toHaveCount(1);

  // A further page gets lost, too: what is there stays.
  await service.failNext('search_all/events');
  await page.mouse.move(195, 600);
  await expect(async () => {
    await page.mouse.wheel(0, 3000); // more rows may have come since the last turn
    await expect(button(page, 'TRY AGAIN')).toBeVisible({timeout: 1000});
  }).toPass();
  await button(page, 'TRY AGAIN').click();
  await expect(button(page, 'TRY AGAIN')).toBeHidden();
  await page.mouse.wheel(0, -5000);

  // The answer to the letter comes when the field is empty again.
  const letGo = await hold(page, 'search/events*');
  const [question] = await Promise.all([page.waitForRequest(/search\/events/), search.fill('h')]);
  await search.fill('');
  letGo();
  await question.response();
  await expect(found).toHaveCount(1);

  await search.fill('hollis');
  await picture(page, 'attach-project');
  await found.click();
  await expect(page.getByText('Connected to')).toContainText('Hollis & June');
});
