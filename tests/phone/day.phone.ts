/*
 * Plays one long day of use against a real test server: one member signs in, reads projects, edits
 * a date, sends an email, uploads a photo, deletes a task and logs out. The member acts through
 * the phone, and the checks read what the phone shows or what the server has received. The steps
 * build on each other, since each starts on the screen where the one before ended, so their order
 * matters. Server and phone are started anew before the test and stopped after it.
 */
import path from 'node:path';
import {pathToFileURL} from 'node:url';
import {afterEach, beforeEach, expect, test} from 'vitest';
import {day} from '@/server/days';
import {root} from '@/server/root';
import {DEMO_PASSWORD, demoEmail} from '@/server/seed/demoSignIn';
import {startForTests} from '@/server/testing';
import {Member} from './Member';
import {Phone} from './Phone';
import {WINDOW} from './window/measures';
import type {View} from './window/View';

/**
 * The later check of the cut expects exactly this width and height, so change them together.
 */
const PHOTO = {
  uri: pathToFileURL(path.join(root, 'src/assets/icon.png')).href,
  fileName: 'veil.png',
  mimeType: 'image/png',
  width: 4000,
  height: 3000,
};

const DAY_MS = 24 * 60 * 60 * 1000;
/**
 * Must match the way the app prints an end date, because the test looks for this text on the
 * screen. 5 March 2027 gives "Fri, Mar 5, 2027", in the local time zone.
 */
const printed = (day: Date) =>
  day.toLocaleDateString('en-US', {weekday: 'short', month: 'short', day: 'numeric', year: 'numeric'});

/**
 * The end is midnight at the start of the following day: with 46, the event runs from day 46 to
 * day 47, both at 00:00 UTC.
 */
const wholeDay = (title: string, inDays: number) => ({
  title,
  startDate: `${day(inDays)}T00:00:00.000Z`,
  endDate: `${day(inDays + 1)}T00:00:00.000Z`,
  allDay: true,
});

let server: Awaited<ReturnType<typeof startForTests>>;
let phone: Phone;

// The server comes first, because the phone needs its address to start.
beforeEach(async () => {
  server = await startForTests();
  phone = new Phone();
  await phone.start({serverUrl: server.url});
});

// The reverse order of the start, so the app is stopped while its server still answers.
afterEach(async () => {
  await phone.stop();
  await server.close();
});

test('a member uses the main features of the Android app', async () => {
  const member = new Member(phone);
  await member.signIn(demoEmail('owner'), DEMO_PASSWORD);

  // The web view for smart files is already loaded. It is hidden and must take no space.
  await member.until('the hidden page', () => [...phone.window.all()].find(({name}) => name === 'RNCWebView'));
  // A hidden page that took up space would push this project into the lower half of the window.
  const {top} = phone.window.placeOf(await member.sees('Hollis & June'));
  expect(top).toBeLessThan(WINDOW.height / 2);
  await member.tap('Hollis & June');

  await member.tap('Wedding collection');
  await member.onPage('text=Sign contract');
  // Nothing reopens the page after this, so it has to show its text again by itself.
  await phone.webPages.loseMemory();
  await member.onPage('text=Sign contract');
  member.back();

  // Added before the details open, so the check that its title is absent has an event that could
  // have appeared.
  phone.events.push(wholeDay('The day after', 46));
  await member.tap('DETAILS');
  await member.tap('Grant & Abara Invitations'); // a project of the member's other business
  expect(member.texts()).not.toContain('The day after');
  await member.tap('Open Quillnest calendar');
  await member.sees('Previous month');
  member.back();

  await member.tap('Project menu');
  await member.tap('Edit project details');
  await member.tap('End date');
  const end = new Date(Date.now() + 60 * DAY_MS);
  await member.answer(end);
  await member.tap('SAVE');
  await member.sees(new RegExp(`^To ${printed(end)}`));

  await member.tap('Send email');
  // This text has to outlast the loss of memory below and also reach the outbox at the end.
  await (await member.onPage('role=textbox')).pressSequentially('See you at noon');
  await phone.webPages.loseMemory();
  await member.onPage('text=See you at noon');
  // Waits until the button is there and then reads its state, so a missing button is not taken for
  // a disabled one.
  const isOffered = async (name: string) => !(await member.sees(name)).props.accessibilityState.disabled;
  const email = [...phone.window.all()].find(({name}) => /DomWebView/.test(name)) as View;
  // Links are offered while the email has the focus and withdrawn once the subject has it. The
  // second round shows that this also works after a return to the email, and leaves "The plan" as
  // the subject that is sent.
  for (const subject of ['A plan', 'The plan']) {
    await phone.webPages.tap(email, 100, 40);
    await member.until('links to be offered', () => isOffered('Insert link'));
    await member.type('Subject', subject);
    await member.until('no links', async () => !(await isOffered('Insert link')));
  }
  member.submit();
  expect(phone.window.focused).toBeUndefined(); // the keyboard no longer covers the email
  await member.tap('SEND');
  await member.sees('Message sent');
  const {body: sent} = await server.get('/test/outbox');
  expect(sent.at(-1)).toMatchObject({subject: 'The plan', body: expect.stringContaining('See you at noon')});
  member.back();

  await member.tap('Tools');
  await member.tap('Library');
  await member.tap('Upload to my library');
  // The photo has to be on the phone before the member opens the picker.
  phone.photos.push(PHOTO);
  await member.tap('Existing photo from device');
  await member.tap('Done');
  await member.sees('Image 1');
  // The cut starts in the corner and has the full size of the photo, so nothing is lost from it.
  expect(phone.cuts).toEqual([{x: 0, y: 0, width: 4000, height: 3000}]);
  member.back();

  await member.tap('Tasks');
  await member.rests(); // a row that was swiped open closes again when the list reloads
  await member.swipe('Answer Nadia', -120);
  await member.tap('Delete the task Answer Nadia');
  await member.until('the task to go', () => !member.texts().includes('Answer Nadia'));
  member.back();

  // A redirect to a page without https opens in the browser, not in the app.
  await server.failNext('/product-education', 302, {body: 'http://venue.example'});
  // Taken from the phone's engine instead of an import, so the call reaches the running app.
  const {WebViewScreens} = phone.engine.require('bridge/WebViewScreens.ts');
  await WebViewScreens.startWebModal({requestURL: `${server.url}/product-education`});
  // The address is expected with a final slash, although the redirect names it without one.
  await member.until('the browser', () => phone.opened.includes('http://venue.example/'));

  await member.tap('Settings');
  await member.tap('Log out');
  await member.answer('Log Out');
  await member.sees('Log in');

  // Comes last so that a fault during any earlier step fails the test, even if the screens looked
  // right.
  expect(phone.faults).toEqual([]);
});
