import {button, expect, field, signIn, test} from './support/app';

test('what a member creates is there after a reload, and colleagues see it', async ({browser, page, service}) => {
  await signIn(page);
  await button(page, 'Create').click();
  await button(page, 'Project').click();
  await field(page, 'Project name*').fill('Ada & Lin');
  await button(page, 'Next: add client to project').click();
  await page.getByRole('button', {name: 'June Abara'}).click();
  await expect(page.getByRole('heading', {name: 'Ada & Lin'})).toBeVisible();
  await page.reload();
  await expect(page.getByRole('button', {name: /^Ada & Lin/})).toHaveCount(1);

  const colleague = await browser.newPage({baseURL: service.url, viewport: {width: 390, height: 844}});
  await signIn(colleague, 'member');
  await colleague.getByRole('button', {name: /^Ada & Lin/}).click();
  await expect(colleague.getByRole('heading', {name: 'Ada & Lin'})).toBeVisible();
  await expect(colleague.getByText('June Abara')).toBeVisible();
  await colleague.close(); // or its calls would come in during the next journey
});
