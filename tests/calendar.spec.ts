import {dayKey} from '@/core/date/dayKeys';
import {ids} from '@/service/seed/ids';
import {button, expect, field, signIn, tab, test} from './support/app';

test('a day that did not load does not look free; a meeting is planned on it, changed and cancelled', async ({
  page,
  service,
}) => {
  await signIn(page);
  await service.failNext(`users/${ids.owner}/calendar_items`);
  await tab(page, 'Calendar').click();
  await page.getByText('This month did not load').waitFor();
  await button(page, 'TRY AGAIN').click();
  await page.getByText('Pack the bags').waitFor();
  const month = new Date().toLocaleDateString('en-US', {month: 'long'});
  const free = page.getByRole('button', {name: new RegExp(`${month} \\d+, \\d+$`)}).first();
  const day = (await free.getAttribute('aria-label')) ?? '';
  await free.click();

  await button(page, 'Create meeting').click();
  await field(page, 'Title*').fill('Cake tasting');
  await page.context().setOffline(true);
  await expect(page.getByText('No internet connection')).toBeVisible();
  await button(page, 'SAVE').click();
  await expect(page.getByText(/^This could not be opened/)).toBeVisible();
  await page.context().setOffline(false);
  await button(page, 'SAVE').click();
  await page.getByRole('dialog').getByRole('button', {name: 'Connect to a project'}).click();
  await page.getByRole('button', {name: /Hollis & June/}).click();
  await page.getByText('Connected to').waitFor();
  await button(page, 'SAVE').click();
  await button(page, 'Notify via email').click();
  await page.getByText('Meeting created and email sent').waitFor();
  await expect(button(page, `${day}, has entries`)).toBeVisible();

  await page.getByRole('button', {name: /Cake tasting/}).click();
  await button(page, 'Edit meeting').click();
  await field(page, 'Title*').fill('Cake and coffee');
  const colleague = await service.signIn('member');
  const {calendar_items} = (await colleague.get(`users/${colleague.id}/calendar_items`)).body;
  const {_id, date_time_end} = calendar_items.find(({title}: {title: string}) => title === 'Cake tasting');
  const meeting = `users/${colleague.id}/calendar_items/${_id}`;
  const moved = {date_time_start: date_time_end, date_time_end: new Date(Date.parse(date_time_end) + 900_000)};
  await colleague.put(meeting, moved);
  await button(page, 'SAVE').click();
  await button(page, 'Reschedule without notifying').click();
  await expect(page.getByRole('heading', {name: 'Cake and coffee'})).toBeVisible();
  expect((await colleague.get(meeting)).body).toMatchObject({title: 'Cake and coffee', date_time_start: date_time_end});

  await button(page, 'Delete meeting').click();
  await button(page, 'Yes, delete').click();
  await button(page, 'Cancel without notifying').click();
  await expect(page.getByText('Cake and coffee')).toHaveCount(0);
  await expect(button(page, day)).toBeVisible();
  await button(page, 'Today').click();
  await expect(page.getByText('Pack the bags')).toBeVisible();

  const morning = new Date();
  morning.setDate(morning.getDate() + 1);
  const today = {all_day: true, date_start: dayKey(morning), date_end: dayKey(morning)};
  await (await service.signIn()).post(`users/${ids.owner}/calendar_item`, {title: 'Booked overnight', ...today});
  await page.clock.setSystemTime(morning);
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(page.getByText('Booked overnight')).toBeVisible();
});
