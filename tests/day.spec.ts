/*
 * Follows a member through a working day: reading notifications, receiving inquiries while the app
 * is open, and working through tasks. New data comes from the test server while the page is
 * running, and the tests watch whether badges and lists catch up. Failures are queued for a single
 * request, so that trying again succeeds. Lists that load in parts are scrolled repeatedly, and
 * requests are held where the app must manage without an answer.
 */
import type {Page} from '@playwright/test';
import {idOf} from '@/server/storage/ids';
import {accessibilityViolations} from './support/accessibilityViolations';
import {button, expect, hold, picture, signIn, tab, test} from './support/app';
import {drag} from './support/drag';

/**
 * Pulls the list with one finger, which makes the app reload it. The finger has to be lifted, too,
 * as that ends the gesture.
 */
async function pullDown(page: Page) {
  const finger = await drag(page, {x: 195, y: 330});
  await finger.move(160);
  await finger.lift();
}

test('a member reads the notifications, tries again after a failure, and marks all as read', async ({page, server}) => {
  await signIn(page);
  // The count is part of the tab's accessible name. Once the notifications are read, the name no
  // longer ends with 6, so this locator finds nothing and counts as hidden.
  const news = page.getByRole('tab', {name: /^Notifications ?6$/});
  await expect(news).toBeVisible();
  await tab(page, 'Notifications').click();
  const newest = page.getByRole('button', {name: /^A personalized AI reply/});
  await expect(newest).toBeVisible();
  await expect(news).toBeHidden();
  await picture(page, 'notifications');
  expect(await accessibilityViolations(page)).toEqual([]);

  await server.failNext('m/notifications', 503, {query: {page: '2'}}); // not page 1, which may still be loading
  const message = page.getByRole('button', {name: /^Hollis: "The vineyard can open the barn if it rains."/});
  // The wheel scrolls whatever is under the pointer, so the pointer must be over the list first.
  await message.hover();
  // One turn of the wheel may come before the list has grown, so scrolling and looking are
  // repeated together. The short timeout lets the next turn follow quickly.
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(page.getByText('Notifications could not be loaded')).toBeVisible({timeout: 500});
  }).toPass();
  await picture(page, 'notifications-failed');
  await button(page, 'TRY AGAIN').click();
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(page.getByText('2 new opportunities', {exact: false})).toBeVisible({timeout: 500});
  }).toPass();

  await button(page, 'Mark all as read').click();
  await expect(page.getByText('All Juniper Lane Studio notifications marked as read')).toBeVisible();
  await expect(button(page, 'Mark all as read')).toBeDisabled();
});

test('an open app shows new inquiries, also those that arrive while it is in the background', async ({
  page,
  server,
}) => {
  const sendInquiry = (full_name: string) => {
    const inquiry = {full_name, email: `${full_name.split(' ')[0]}@mail.example`, answers: {}};
    return server.post(`/flow/${idOf('lead form Wedding inquiries')}/inquiries`, inquiry);
  };
  const unread = (count: number) => page.getByRole('tab', {name: new RegExp(`^Notifications ?${count}$`)});
  const project = (name: string) => page.getByRole('button', {name: new RegExp(name)});
  await signIn(page);
  await expect(unread(6)).toBeVisible();

  await sendInquiry('Ada Moss');
  await tab(page, 'Tools').click();
  await expect(unread(7)).toBeVisible();
  // Listens before the tap on the tab, so that a quick response isn't missed.
  const caughtUp = page.waitForResponse('**/m/notifications?*');
  await tab(page, 'Projects').click();
  await expect(project('Ada Moss')).toBeVisible();
  await caughtUp; // while this request runs, the app doesn't start another one

  await sendInquiry('Bo Reed');
  // Stands for the return from the background. The page isn't really hidden, but the app gets the
  // event it listens for.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(unread(8)).toBeVisible();
  await expect(project('Bo Reed')).toBeVisible();
  await tab(page, 'Notifications').click();
  await expect(page.getByRole('button', {name: /^Bo Reed/})).toBeVisible();
  await picture(page, 'notifications-caught-up');
});

test('a member works through the tasks of all projects while the timer is running', async ({page, server}) => {
  await signIn(page);
  await tab(page, 'Tools').click();
  await page.getByRole('button', {name: /^Time tracker/}).click();
  await button(page, 'Start').click();
  // The button changes to "Pause" when the timer runs. Escape then closes the tracker, and the
  // timer goes on during the rest of the test.
  await button(page, 'Pause').waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('button', {name: /^Tasks/}).click();
  await expect(page.getByRole('button', {name: /^Today's tasks/})).toBeVisible();
  const tasks = page.getByRole('checkbox');
  await tasks.first().waitFor();
  await picture(page, 'tasks');
  expect(await accessibilityViolations(page)).toEqual([]);

  await page.getByText('Answer Nadia').click();
  await expect(page.getByText('Connected to Nadia & Owen')).toBeVisible();
  await expect(button(page, 'New task')).toBeHidden();
  await button(page, 'Back').click();

  await button(page, 'New task').click();
  await page.getByRole('textbox', {name: 'Task description'}).fill('Iron the veil');
  await button(page, 'SAVE').click();
  const veil = page.getByRole('checkbox', {name: 'Iron the veil'});
  await expect(veil).toBeVisible();
  await veil.click();
  // The task is shown as checked for a moment before it leaves today's list, so both states are
  // expected in this order.
  await expect(veil).toBeChecked();
  await expect(veil).toBeHidden();

  await page.getByRole('button', {name: /^Today's tasks/}).click();
  await page.getByRole('radio', {name: /^Completed/}).click();
  await expect(page.getByRole('button', {name: /^Completed tasks/})).toBeVisible();
  await expect(veil).toBeChecked();
  await picture(page, 'tasks-completed');

  // All tasks are loaded, so changing the order needs no request.
  const first = (await tasks.first().getAttribute('aria-label')) ?? '';
  // While requests for tasks are held, a new order that needed the server couldn't appear before
  // letGo().
  const letGo = await hold(page, 'tasks*');
  await button(page, 'Ascending').click();
  await expect(tasks.first()).not.toHaveAccessibleName(first);
  letGo();

  // A new task stays in the list until the list reloads. The order stays the same when the filter changes.
  await button(page, 'New task').click();
  await page.getByRole('textbox', {name: 'Task description'}).fill('Press the suit');
  await button(page, 'SAVE').click();
  const suit = page.getByRole('checkbox', {name: 'Press the suit'});
  await expect(suit).toBeVisible();
  await expect(tasks.first()).toHaveAccessibleName('Press the suit');
  // The button's label changes with each tap: "Ascending" becomes "Descending" and the other way
  // round. Seeing "Descending" at the end of the test thus means that the last chosen order has
  // outlived the change of the filter.
  await button(page, 'Descending').click();
  await expect(tasks.first()).not.toHaveAccessibleName('Press the suit');
  await expect(suit).toBeVisible();
  await button(page, 'Ascending').click();
  // Limited to GET, so that the failure hits the reload of the list.
  await server.failNext('tasks', 503, {method: 'GET'});
  await pullDown(page);
  await expect(page.getByText('Tasks could not be loaded')).toBeVisible();
  // A failed reload must leave the old list in place. The unfinished task goes when the retry
  // brings the real list of completed tasks.
  await expect(suit).toBeVisible();
  await button(page, 'RETRY').click();
  await expect(suit).toBeHidden();
  await page.getByRole('button', {name: /^Completed tasks/}).click();
  await page.getByRole('radio', {name: /^Today/}).click();
  await expect(page.getByRole('button', {name: /^Today's tasks/})).toBeVisible();
  await expect(button(page, 'Descending')).toBeVisible();
});
