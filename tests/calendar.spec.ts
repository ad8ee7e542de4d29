/*
 * Drives the member's calendar in a browser through loading, booking, changing and cancelling
 * meetings, a turn of the day, keyboard input, and windows that are zoomed, resized or turned.
 * Each test signs in and opens the Calendar tab, where 'Pack the bags' shows that the month has
 * arrived. The first test also changes meetings behind the page's back, through sessions of the
 * owner and of a colleague, and then checks what the page makes of it. Its steps build on each
 * other, as the page's clock and visibility carry over from one to the next.
 */
import {dayKey} from '@/core/date/dayKeys';
import {ids} from '@/server/seed/ids';
import {button, expect, field, signIn, tab, tabTo, test} from './support/app';
import {deliverPush, playPhone} from './support/phone';

test('a month that fails to load says so, and a member creates, changes and cancels a meeting', async ({
  page,
  server,
}) => {
  await signIn(page);
  // The failure has to be queued before the tab is opened, because opening it sends the request.
  // It is used up by that one request, so TRY AGAIN succeeds.
  await server.failNext(`users/${ids.owner}/calendar_items`);
  await tab(page, 'Calendar').click();
  await page.getByText('This month could not be loaded').waitFor();
  await button(page, 'TRY AGAIN').click();
  await page.getByText('Pack the bags').waitFor();
  const month = new Date().toLocaleDateString('en-US', {month: 'long'});
  // The `$` after the year matches only days without meetings: a busy day's label goes on with ",
  // has events". `first()` takes the earliest free day of this month.
  const free = page.getByRole('button', {name: new RegExp(`${month} \\d+, \\d+$`)}).first();
  // The label is kept because the test looks for the same day twice more: with ", has events" once
  // the meeting exists, and without it after the meeting is deleted.
  const day = (await free.getAttribute('aria-label')) ?? '';
  await free.click();

  await button(page, 'Create meeting').click();
  await field(page, 'Title*').fill('Cake tasting');
  // SAVE is tapped only after the page has noticed that it is offline. The form has to survive the
  // failed attempt, since the next SAVE continues with the same title.
  await page.context().setOffline(true);
  await expect(page.getByText('No internet connection')).toBeVisible();
  await button(page, 'SAVE').click();
  await expect(page.getByText(/^This could not be opened/)).toBeVisible();
  await page.context().setOffline(false);
  await button(page, 'SAVE').click();
  await page.getByRole('dialog').getByRole('button', {name: 'Connect to a project'}).click();
  await page.getByRole('button', {name: /Hollis & June/}).click();
  await page.getByText('Connected to').waitFor();
  const saveAndNotify = async () => {
    await button(page, 'SAVE').click();
    await button(page, 'Notify via email').click();
  };
  // The handler fetches from the server but doesn't pass the response on, so the meeting exists
  // while the page still waits. `times: 1` lets the second save through untouched. The route has
  // to be set up before the save.
  const isMade = new Promise<void>(resolve => {
    page.route('**/calendar_item', route => route.fetch().then(() => resolve()), {times: 1});
  });
  await saveAndNotify();
  await isMade;
  await page.reload(); // the meeting is saved, but the response hasn't arrived
  await tab(page, 'Calendar').click();
  await button(page, `${day}, has events`).click();
  await button(page, 'Create meeting').click();
  // The unfinished form comes back after the reload, because the page never learned that its save
  // had worked. Saving again must not create a second meeting, which the check for exactly one
  // 'Cake tasting' below confirms.
  await expect(field(page, 'Title*')).toHaveValue('Cake tasting');
  await saveAndNotify();
  await page.getByText('Meeting created and email sent').waitFor();

  await page.getByRole('button', {name: /Cake tasting/}).click();
  await button(page, 'Edit meeting').click();
  await field(page, 'Title*').fill('Cake and coffee');
  // A colleague moves the meeting while its form is open here, so this page holds an outdated
  // start time when it saves the new title.
  const colleague = await server.signIn('member');
  const {calendar_items} = (await colleague.get(`users/${colleague.id}/calendar_items`)).body;
  const tastings = calendar_items.filter(({title}: {title: string}) => title === 'Cake tasting');
  expect(tastings).toHaveLength(1);
  const [{_id, date_time_end}] = tastings;
  const meeting = `users/${colleague.id}/calendar_items/${_id}`;
  // The meeting moves to start at its old end and lasts 15 minutes (900,000 ms): 10:00 to 11:00
  // becomes 11:00 to 11:15.
  const moved = {date_time_start: date_time_end, date_time_end: new Date(Date.parse(date_time_end) + 900_000)};
  await colleague.put(meeting, moved);
  await button(page, 'SAVE').click();
  await button(page, 'Reschedule without notifying').click();
  await expect(page.getByRole('heading', {name: 'Cake and coffee'})).toBeVisible();
  // Both changes have to survive: the title from the page and the start time from the colleague.
  // If the form sent back its unchanged times too, the meeting would return to its old place.
  expect((await colleague.get(meeting)).body).toMatchObject({title: 'Cake and coffee', date_time_start: date_time_end});

  await button(page, 'Delete meeting').click();
  await button(page, 'Yes, delete').click();
  await button(page, 'Cancel without notifying').click();
  await expect(page.getByText('Cake and coffee')).toHaveCount(0);
  await expect(button(page, day)).toBeVisible();
  await button(page, 'Today').click();
  await expect(page.getByText('Pack the bags')).toBeVisible();

  const owner = await server.signIn();
  const items = `users/${ids.owner}/calendar_item`;
  // Both ends get the key of the same date, so the booking covers a single day. The result is
  // returned for its `_id`, which is needed to delete it later.
  const book = async (title: string, date: Date) =>
    (await owner.post(items, {title, all_day: true, date_start: dayKey(date), date_end: dayKey(date)})).body;
  await tab(page, 'Projects').click();
  // This is booked while another tab is showing, so the calendar has to fetch it when the member
  // returns.
  await book('Booked by Nora', new Date());
  await tab(page, 'Calendar').click();
  await expect(page.getByText('Booked by Nora')).toBeVisible();

  const midnight = new Date();
  // Hour 24 rolls over to 0:00 of the next day, also at the end of a month or a year.
  midnight.setHours(24, 0, 0, 0);
  const morning = new Date(midnight.getTime() + 8 * 3_600_000);
  const booked = await book('Booked overnight', morning);
  // Imitates leaving the app and coming back. `configurable: true` is needed because the property
  // is defined again on each call, which would otherwise throw an error.
  const turnTo = (state: string) =>
    page.evaluate(value => {
      Object.defineProperty(document, 'visibilityState', {value, configurable: true});
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  // Only the page's clock moves to 23:59. `new Date()` in the test itself still gives the real
  // time, so the next booking falls on the real today.
  await page.clock.setSystemTime(midnight.getTime() - 60_000);
  await turnTo('hidden');
  await book('Booked by Theo', new Date());
  await turnTo('visible');
  await expect(page.getByText('Booked by Theo')).toBeVisible();
  // The page stays visible here, so no return to the app can trigger an update. Passing midnight
  // alone has to replace yesterday's meetings.
  await page.clock.fastForward(60_000);
  await expect(page.getByText('Pack the bags')).toBeHidden();

  await turnTo('hidden');
  // The night passes while the page is hidden. On return it has to show the new day by itself, as
  // the test opens the overnight booking without selecting a day first.
  await page.clock.setSystemTime(morning);
  await turnTo('visible');
  await page.getByText('Booked overnight').click();
  await expect(button(page, 'Edit meeting')).toBeVisible();

  await turnTo('hidden');
  // One item is created under `calendar_item` but deleted under `calendar_items/<id>`, hence the
  // added "s".
  await owner.delete(`${items}s/${booked._id}`);
  await page.clock.setSystemTime(morning.getTime() + 3_600_000);
  await turnTo('visible');
  // A meeting that is deleted elsewhere while it is open stays on the screen with a notice, so the
  // member can still see which one it was.
  await expect(page.getByText('MEETING CANCELLED')).toBeVisible();
  await expect(page.getByRole('heading', {name: 'Booked overnight'})).toBeVisible();
});

test('a meeting that is open when a push message switches to another business is not shown in that calendar', async ({
  page,
}) => {
  await playPhone(page);
  await signIn(page);
  await tab(page, 'Calendar').click();
  await page.getByText('Pack the bags').click();
  await button(page, 'Edit meeting').waitFor();
  // The message belongs to another business than the one that is open, so the member has to agree
  // to the switch first.
  await deliverPush(page, 'opened', {notification_type: 'general_task', company_id: ids.paper});
  await button(page, 'Switch company').click();
  await button(page, "Today's tasks").waitFor();
  await button(page, 'Back').click();
  // Going back leads to the calendar of the new business. The meeting that was open before the
  // switch must not come back with it.
  await expect(page.getByText('Nothing planned')).toBeVisible();
});

test('a member sets the date and time of a meeting with only the keyboard', async ({page}) => {
  await signIn(page);
  await tab(page, 'Calendar').click();
  await page.getByText('Pack the bags').waitFor();
  // Reaches the button with the Tab key instead of clicking it, so a button that can't get the
  // focus makes the test fail.
  const press = async (name: string, key = 'Enter') => {
    await tabTo(page, button(page, name));
    await page.keyboard.press(key);
  };
  await press('Create meeting');
  // Browsers scroll to an element that gets the focus, so tabbing through the calendar could have
  // shifted the months.
  expect(await page.getByTestId('calendar.months').evaluate(({scrollTop}) => scrollTop)).toBe(0);

  const start = page.getByRole('button', {name: /^Start date/});
  const before = await start.getAttribute('aria-label');
  await tabTo(page, start);
  await page.keyboard.press('Enter');
  await press('Next month');
  // The button has to keep the focus when the month changes, because the next Tab starts from it.
  await expect(button(page, 'Next month')).toBeFocused();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');

  const title = page.getByRole('dialog', {name: 'Start date'}).locator('[aria-expanded]');
  await tabTo(page, title);
  await page.keyboard.press('Enter');
  await press('Next year');
  // While the dialog lists months, its title starts with the year, so the first word is enough.
  // Once a month is chosen, the title starts with the month instead.
  const [year] = (await title.innerText()).split(' ');
  await press(`October ${year}`);
  await expect(title).toHaveText(`October ${year} ▾`);
  await page.keyboard.press('Enter'); // the first day has the focus
  await press('OK');
  await expect(page.getByRole('dialog', {name: 'Start time'})).toBeVisible();
  await press('OK');
  // Closing the last dialog returns the focus to the button that opened the first one. Otherwise a
  // keyboard user would have to start again from the top.
  await expect(start).toBeFocused();
  await expect(start).not.toHaveAttribute('aria-label', String(before));

  const isAllDay = page.getByRole('switch', {name: 'All day'});
  await tabTo(page, isAllDay);
  await page.keyboard.press('Space');
  await expect(isAllDay).toBeChecked();
});

test('at a zoom of 200 %, a member can open the events of a day, and a meeting shows its whole time', async ({
  page,
}) => {
  await page.setViewportSize({width: 390, height: 328}); // the size of the frame that shows the app on a laptop
  await signIn(page);
  await tab(page, 'Calendar').click();
  await page.getByRole('button', {name: /Pack the bags/}).click();
  await expect(page.getByRole('heading', {name: 'Pack the bags'})).toBeVisible();

  await page.setViewportSize({width: 195, height: 422}); // a phone with a zoom of 200 %
  await button(page, 'Edit meeting').click();
  const time = page.getByRole('button', {name: /^Start time/});
  await expect(time).toBeVisible();
  // More than 90 of the 195 pixels must remain for the time, or it would be cut off. A button
  // without a box gives `undefined`, which fails as well.
  expect((await time.boundingBox())?.width).toBeGreaterThan(90);
});

test('the Saturdays of a month stay visible when the window changes its width', async ({page}) => {
  await signIn(page);
  await tab(page, 'Calendar').click();
  await page.getByText('Pack the bags').waitFor();
  const today = new Date();
  const saturday = new Date(today.getFullYear(), today.getMonth(), 14);
  // Steps back from the 14th to a Saturday. `(getDay() + 1) % 7` is the number of days since the
  // last one: 0 on a Saturday, which keeps the 14th, 1 on a Sunday, which gives the 13th, and 6 on
  // a Friday, which gives the 8th. The result lies between the 8th and the 14th, so it exists in
  // any month.
  saturday.setDate(14 - ((saturday.getDay() + 1) % 7));
  const name = saturday.toLocaleDateString('en-US', {weekday: 'long', month: 'long', day: 'numeric', year: 'numeric'});
  // The pattern is open at its end, so it also finds the day when ", has events" follows the date.
  const day = page.getByRole('button', {name: new RegExp(`^${name}`)});

  await page.setViewportSize({width: 280, height: 653});
  await expect(day).toBeInViewport({ratio: 1});
  // The second change of width happens while the calendar is out of sight, so it has to adapt when
  // it is shown again.
  await tab(page, 'Projects').click();
  await page.setViewportSize({width: 600, height: 844});
  await tab(page, 'Calendar').click();
  await expect(day).toBeInViewport({ratio: 1});
});

test('a member who turns the phone right after a swipe stays in the same month', async ({page}) => {
  await signIn(page);
  await tab(page, 'Calendar').click();
  await page.getByText('Pack the bags').waitFor();
  const head = page.getByRole('heading', {name: /^\w+ \d{4}$/});
  const month = await head.innerText();
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 60_000); // delays the end of the scrolling until the phone is turned
  // Scrolls by exactly one width of the container, like a swipe to the next month.
  await page.getByTestId('calendar.months').evaluate(months => months.scrollBy({left: months.clientWidth}));
  await expect(head).not.toHaveText(month);
  const next = await head.innerText();

  await page.setViewportSize({width: 844, height: 390});
  await button(page, 'Next week').waitFor();
  // The timers left over from the swipe run only now, when the calendar already shows weeks. They
  // must not lead it to another month.
  await page.clock.runFor(1000);
  await page.setViewportSize({width: 390, height: 844});
  await button(page, 'Next month').waitFor();
  await expect(head).toHaveText(next);
});
