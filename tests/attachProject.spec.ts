import {button, expect, picture, signIn, test} from './support/app';

test('a task finds its project, on a line that loses and delays answers', async ({page, service}) => {
  await signIn(page);
  await button(page, 'Create').click();
  await button(page, 'Task').click();
  await service.failNext('search_all/events');
  await page.getByText('Connect to a project').click();
  const search = page.getByRole('textbox', {name: 'Search projects...'});
  const found = page.getByRole('button', {name: /^Hollis & June/}).and(page.locator(':not([aria-hidden=true] *)'));
  await button(page, 'TRY AGAIN').click();
  await expect(found).toHaveCount(1);

  // The answer to the letter comes when the field is empty again.
  await service.delayNext('search/events', 800);
  const lateAnswer = page.waitForResponse(/search\/events/);
  await search.fill('h');
  await search.fill('');
  await lateAnswer;
  await expect(found).toHaveCount(1);

  await search.fill('hollis');
  await picture(page, 'attach-project');
  await found.click();
  await expect(page.getByText('Connected to')).toContainText('Hollis & June');
});
