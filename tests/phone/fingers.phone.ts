/*
 * Plays sequences of touches in which timing and place matter: repeated taps, drags, drawing and
 * sheets that move. `start` returns a member on a new phone, and the shared server is reset before
 * each test because the tests change its projects and files. `member.rests` separates steps that
 * must not count as one, while `member.touchAgain` repeats a touch at the same place, whatever is
 * there by then.
 */
import {afterAll, afterEach, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {classicFileId} from '@/server/seed/classicFiles';
import {DEMO_PASSWORD, demoEmail} from '@/server/seed/demoSignIn';
import {smartFileId} from '@/server/seed/smartFiles';
import {startForTests} from '@/server/testing';
import {Member} from './Member';
import {Phone} from './Phone';
import {BARS, WINDOW} from './window/measures';
import {shown} from './window/sight';
import type {View} from './window/View';
import type {Behaviour} from './window/Window';

let server: Awaited<ReturnType<typeof startForTests>>;
let phone: Phone;

beforeAll(async () => {
  server = await startForTests();
});
beforeEach(() => server.reset());
afterEach(() => phone.stop());
afterAll(() => server.close());

/**
 * Settings are spread last, so a test can add some, such as a test page, or replace the server's
 * address.
 */
async function start(settings = {}) {
  phone = new Phone();
  await phone.start({serverUrl: server.url, ...settings});
  return new Member(phone);
}

test('a quick second tap triggers nothing else, and a member draws their signature', async () => {
  // Searches from the end, so that among several matches the one drawn last, on top of the others,
  // is found.
  const drawn = (is: (view: View) => boolean) => [...shown(phone.window.root)].reverse().find(is);
  const member = await start();
  await member.signIn(demoEmail('owner'), DEMO_PASSWORD);
  await member.tap('Hollis & June');

  await member.tap('DETAILS');
  await member.tap('BW, Bea Winter');
  await member.sees('Remove from project');
  await member.rests();
  await member.pull(350);
  await member.pull(-250); // drags the closing sheet back up
  await member.tap('Remove from project');
  await member.sees('Yes, remove');
  await member.rests();
  // Hits the place of "Remove from project" again, which must not answer the question that has
  // opened since.
  member.touchAgain();
  await member.tap("Don't remove");
  await member.rests();
  member.back();
  await member.tap('ACTIVITY');

  await member.tap('Wedding collection');
  await (await member.onPage('text=Sign contract')).click();
  await (await member.onPage('text=/^Sign$/')).click();
  const title = await member.sees('Add your signature');
  await member.until('the dialog to lie below the clock', () => phone.window.placeOf(title).top >= BARS.top);
  await member.type('Your signature', 'Mara Lind');
  member.back(); // closes the keyboard
  await member.rests();
  expect(await member.readField('Your signature')).toBe('Mara Lind');

  const box = await member.until('the box', () => drawn(({props}) => props.accessibilityRole === 'checkbox'));
  await member.tap(/I acknowledge/);
  // Reads the props from the box on each try, because a copy taken earlier would keep the old
  // state.
  await member.until('a tick', () => box.props.accessibilityState.checked);
  member.touchAgain();
  await member.until('no tick', () => !box.props.accessibilityState.checked);

  await member.tap('Draw');
  const pad = await member.until('the pad', () =>
    drawn(({name, props}) => name === 'RNSVGSvgViewAndroid' && props.pointerEvents === 'none'),
  );
  // The line crosses the "Clear" button, leaves the pad and comes back.
  await member.draw(pad, [10, 60], [320, 20], [340, -30], [30, 60]);
  // The line isn't a direct child of the pad: there is one view in between.
  const path = drawn(({name, parent}) => name === 'RNSVGPath' && parent?.parent === pad);
  // The first point appears twice, as the start (M) and as the first line (L). The point at -30,
  // above the pad, is kept as it is.
  await member.until('the line', () => path?.props.d === 'M10 60L10 60L320 20L340 -30L30 60');

  // The contract is completed on the server, and the open builder gets no message about it.
  await server.set('smart_file', smartFileId('Wedding collection'), {title: 'All signed'});
  member.back();
  await member.rests();
  member.back();
  // The new title can only come from the server, so the screen below has loaded the file again.
  await member.sees('All signed');
  expect(phone.faults).toEqual([]);
});

test('a sheet ignores a second tap when its next step opens, keeps typed text when the keyboard closes, and slides out', async () => {
  const member = await start({testPage: 'gallery'});
  await member.tap('Steps');
  await member.tap('Go on');
  await member.rests();
  member.touchAgain(); // "Go back" is at this place now
  await member.rests();
  // Finds its button only if the repeated touch hasn't already gone back.
  await member.tap('Go back');
  await member.sees('Go on');
  await member.rests();
  member.back();

  await member.tap('Page select');
  await member.tap('Options for Welcome');
  await member.tap('Rename page');
  await member.rests(); // until the field has the focus
  await member.type('Page name', 'The day itself');
  await member.rests();
  phone.engine.frameMs = 50; // as on a slow phone, the sheet moves late
  member.back();
  await member.rests();
  expect(await member.readField('Page name')).toBe('The day itself');

  await member.type('Page name', 'The whole day');
  await member.rests();
  // Kept now, because the field loses the focus when the sheet closes.
  const field = phone.window.focused;
  // 0 means that the field is still there, and `until` goes on waiting for it.
  let lastTop = 0;
  // `go` runs when React removes a view, which is the last moment to measure it. Other text fields
  // are ignored.
  vi.spyOn(phone.window.behaviours.AndroidTextInput as Behaviour, 'go').mockImplementation(view => {
    if (view === field) lastTop = phone.window.placeOf(view).top;
  });
  member.submit();
  await member.until('the sheet to go', () => lastTop);
  // A sheet that is removed before it has slid out would leave its field at a place inside the
  // window.
  expect(lastTop).toBeGreaterThan(WINDOW.height);
  expect(phone.faults).toEqual([]);
});

test('a long payment plan opens at the tapped payment', async () => {
  const owner = await server.signIn();
  const proposal = `workspace_files/${classicFileId('Engagement proposal')}`;
  // Adds seven payments, for counts 2 to 8. With the two that the proposal already has, that makes
  // nine.
  for (let count = 2; count < 9; count += 1) await owner.post(`${proposal}/payments`);
  const {payments} = (await owner.get(proposal)).body.payments_container;
  // Gives the last payment an amount of its own, so that "$7 due" identifies it in the list.
  await owner.put(`${proposal}/payments/${payments.at(-1)._id}`, {
    amount_calc_info: {calc_type: 'absolute', value: '7'},
  });

  // The app starts after these changes, so it loads the full plan at once.
  const member = await start();
  await member.signIn(demoEmail('owner'), DEMO_PASSWORD);
  await member.tap(/^Lindqvist Engagement Session/);
  await member.tap('FILES');
  await member.tap('Engagement proposal');
  await member.tap(/^\$7 due/);
  await member.until('the last payment', () => member.texts().includes('Options for the 9th payment'));
});
