/*
 * Follows visitors who send a lead form or book a session, and checks what the member then finds.
 * Both tests lose the response to a request that the server has already handled, reload the page
 * and send again. The number of results or bookings at the end tells whether the repetition was
 * recognized.
 */
import {idOf} from '@/server/storage/ids';
import {accessibilityViolations} from './support/accessibilityViolations';
import {button, expect, field, picture, rest, signIn, tab, test} from './support/app';

test('a visitor fills in a lead form, and the member finds the inquiry by searching, and turns the form off', async ({
  page,
  server,
}) => {
  const form = `/flow/${idOf('lead form Wedding inquiries')}`;
  await page.goto(form);
  await field(page, 'Your name').fill('Ada Moss');
  // Sent without an email address at first, to see the message about the missing field.
  await button(page, 'Send').click();
  await expect(page.getByRole('alert')).toHaveText('Please enter your email address.');
  await field(page, 'Email').fill('ada@mail.example');
  await field(page, 'What date do you have in mind?').fill('Next summer');
  await picture(page, 'lead-form-visitor');
  // The server handles the inquiry and only its answer gets lost. After the reload the visitor
  // sends again without typing anything, so the page has to keep the entries.
  await server.dropNext(`${form}/inquiries`, {drop: 'afterwards'});
  await button(page, 'Send').click();
  await expect(page.getByRole('alert')).toBeVisible();
  await page.reload(); // the response was lost
  await button(page, 'Send').click();
  await expect(page.getByText('Thank you!')).toBeVisible();

  await signIn(page);
  // Four failures in a row leave the app without search data, so that it offers to load them
  // again.
  await server.failNext('search_all/*', 503, {times: 4});
  await button(page, 'Search').click();
  await button(page, 'Reload data').click();
  await expect(page.getByText('Searching...')).toBeHidden();
  await field(page, 'Type to search').fill('ada moss');
  await expect(page.getByText('2 results for "ada moss"')).toBeVisible();
  await picture(page, 'search');
  expect(await accessibilityViolations(page)).toEqual([]);
  await page.getByRole('button', {name: /^Ada Moss Inquiry/}).click();
  await expect(page.getByText('New inquiry from Ada Moss.')).toBeVisible();
  await button(page, 'Back').click();
  await button(page, 'Back').click();

  await tab(page, 'Tools').click();
  await button(page, 'Lead Forms').click();
  await button(page, 'Options for Wedding inquiries').click();
  await picture(page, 'lead-form-sheet');
  await page.getByRole('switch', {name: 'Live form'}).click();
  await button(page, 'Turn off').waitFor();
  await rest(page); // a tap can miss the button while the sheet is moving
  await button(page, 'Turn off').click();
  await expect(page.getByText('INACTIVE')).toHaveCount(2);
  // Opens the same address as the visitor did at the start, now that the form is off.
  await page.goto(form);
  await expect(page.getByRole('heading', {name: 'This page is not available'})).toBeVisible();
});

test('a visitor who gets no response to a booking and tries again after a reload has booked only once', async ({
  page,
  server,
}) => {
  const session = `/schedule/${idOf('session Intro call')}`;
  const time = page.locator('.time').first();
  // Goes through the whole booking from a fresh page load, so a second call stands for a new
  // booking, not a repeated one.
  const book = async () => {
    await page.goto(session);
    await field(page, 'Your name').fill('Ada Moss');
    await field(page, 'Email').fill('ada@mail.example');
    await time.click();
    await button(page, 'Book').click();
  };
  await server.dropNext(`${session}/inquiries`, {drop: 'afterwards'});
  await book();
  await expect(page.getByRole('alert')).toBeVisible();
  await page.reload();
  await expect(time).toHaveAttribute('aria-pressed', 'true'); // the visitor's own booking is selected
  await button(page, 'Book').click();
  await expect(page.getByText('See you soon!')).toBeVisible();

  await book(); // the visitor wants a second booking
  await expect(page.getByText('See you soon!')).toBeVisible();
  const owner = await server.signIn();
  // One day has 86,400,000 ms, so the calendar is read from now to 60 days ahead.
  const day = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();
  const {body} = await owner.get(`users/${owner.id}/calendar_items`, {from_date: day(0), to_date: day(60)});
  const booked = body.calendar_items.filter(({title}: {title: string}) => title === 'Intro call with Ada Moss');
  // Two calls of book should give two entries, although the first was sent twice. A third entry
  // would mean that the retry had booked again.
  expect(booked).toHaveLength(2);
});
