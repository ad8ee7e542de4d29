import {idOf} from '@/service/storage/ids';
import {button, expect, field, picture, signIn, tab, test} from './support/app';
import {breaches} from './support/breaches';

test('a lead fills in a form, the member finds them while typing, and closes the form', async ({page, service}) => {
  const form = `/flow/${idOf('lead form Wedding inquiries')}`;
  await page.goto(form);
  await field(page, 'Your name').fill('Ada Moss');
  await field(page, 'E-mail').fill('ada@mail.example');
  await field(page, 'When is it?').fill('Next summer');
  await picture(page, 'lead-form-visitor');
  await button(page, 'Send').click();
  await expect(page.getByText('Thank you!')).toBeVisible();

  await signIn(page);
  await service.failNext('search_all/*', 503, {times: 4});
  await button(page, 'Search').click();
  await button(page, 'Reload data').click();
  await expect(page.getByText('Searching...')).toBeHidden();
  await field(page, 'Type to search').fill('ada moss');
  await expect(page.getByText('2 results for "ada moss"')).toBeVisible();
  await picture(page, 'search');
  expect(await breaches(page)).toEqual([]);
  await page.getByRole('button', {name: /^Ada Moss Inquiry/}).click();
  await expect(page.getByText('New inquiry from Ada Moss.')).toBeVisible();
  await button(page, 'Back').click();
  await button(page, 'Back').click();

  await tab(page, 'Tools').click();
  await button(page, 'Lead Forms').click();
  await button(page, 'More about Wedding inquiries').click();
  await picture(page, 'lead-form-sheet');
  await page.getByRole('switch', {name: 'Live form'}).click();
  await button(page, 'Turn off').click();
  await expect(page.getByText('INACTIVE')).toHaveCount(2);
  await page.goto(form);
  await expect(page.getByRole('heading', {name: 'This page is not available'})).toBeVisible();
});
