import {smartFileId} from '@/service/seed/smartFiles';
import {button, expect, picture, signIn, test} from './support/app';

test('a client chooses, signs and pays on a phone, and the member reads it in the project', async ({page, service}) => {
  const flow_id = smartFileId('Choose your day');
  await (await service.signIn()).runTask('publish_flow', {flow_id});

  await page.goto(`/flow/${flow_id}`);
  await page.getByRole('button', {name: /^Half a day/}).click();
  await button(page, 'Choose').click();
  await page.getByRole('textbox', {name: 'Your signature'}).fill('Petra Novak');
  await picture(page, 'client-contract');
  await button(page, 'Sign contract').click();
  await button(page, 'Continue').click();

  await page.getByRole('button', {name: /^Declined card/}).click();
  await button(page, 'Pay $1,200.00').click();
  await expect(page.getByRole('alert')).toContainText('declined');
  await page.getByRole('button', {name: /^Card/}).click();
  await picture(page, 'client-pay');
  await button(page, 'Pay $1,200.00').click();
  await expect(page.getByRole('status')).toContainText('Thank you!');

  await signIn(page);
  await page.getByText('Petra & Milo').click();
  await expect(page.getByText('Petra Novak paid $1200')).toBeVisible();
});
