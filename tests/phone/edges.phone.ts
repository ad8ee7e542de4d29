/*
 * Runs the app on a simulated phone and checks that buttons stay within reach, and which dialogs
 * and sheets survive a link. One test server serves the whole file and isn't reset in between, so
 * changes by one test are still there for the next. Each test begins with `start`, which makes a
 * new phone and member for the helpers to share. Steps are taken either as the member, through
 * texts on the screen, or by calling modules of the app loaded with `phone.engine.require`.
 */
import {afterAll, afterEach, beforeAll, expect, test} from 'vitest';
import {classicFileId} from '@/server/seed/classicFiles';
import {DEMO_PASSWORD, demoEmail} from '@/server/seed/demoSignIn';
import {eventId} from '@/server/seed/projects';
import {startForTests} from '@/server/testing';
import {Member} from './Member';
import {Phone} from './Phone';
import {BARS, KEYBOARD_HEIGHT, WINDOW} from './window/measures';
import {viewAt} from './window/sight';
import {isWithin, type View} from './window/View';

let server: Awaited<ReturnType<typeof startForTests>>;
let phone: Phone;
let member: Member;

beforeAll(async () => {
  server = await startForTests();
});
afterEach(() => phone.stop());
afterAll(() => server.close());

async function start() {
  // The phone is assigned before anything is awaited, so `afterEach` can stop it even if its start
  // fails.
  phone = new Phone();
  member = new Member(phone);
  await phone.start({serverUrl: server.url});
}

/** Checks that neither the system's bars nor the keyboard cover a view. */
async function expectFree(name: string) {
  const view = await member.sees(name);
  // The place is read after the rest, so that a sheet that is still moving is measured where it
  // ends up.
  await member.rests();
  const {top, height} = phone.window.placeOf(view);
  // A focused view stands for an open keyboard, so the same check can be repeated once the
  // keyboard is closed.
  const isTyping = phone.window.focused !== undefined;
  expect(top, name).toBeGreaterThanOrEqual(BARS.top);
  // The keyboard lies above the bottom bar, so both heights are subtracted. With a window of 800,
  // a bar of 50 and a keyboard of 300, a view may reach down to 450 while typing and to 750
  // otherwise.
  expect(top + height, name).toBeLessThanOrEqual(WINDOW.height - BARS.bottom - (isTyping ? KEYBOARD_HEIGHT : 0));
}

/** Shows the splash screen of a signed-in member whose phone gets no responses from the server. */
async function startWithoutConnection() {
  // The promise never settles, so a request neither fails nor succeeds. This also bypasses the
  // list behind `isQuiet`, so the network counts as quiet meanwhile.
  phone.network.send = () => new Promise(() => {});
  await phone.engine.require('navigation/Navigation.ts').Navigation.setRoot({name: 'splash/Splash'});
  const {AppEventBus} = phone.engine.require('core/AppEventBus.ts');
  const {START_FAILED} = phone.engine.require('constants/START_FAILED.ts');
  // The event is emitted only once, so the splash screen has to be there before it.
  await member.sees('Loading');
  AppEventBus.syncEmit(START_FAILED, {tryAgain: () => {}});
}

/**
 * Accepts undefined only because a view's parent may be missing. A view at left 100 with a width
 * of 80 gives 140.
 */
const middleOf = (view: View | undefined) => {
  const {left, width} = phone.window.placeOf(view as View);
  return left + width / 2;
};

test("buttons at the edges of a screen aren't covered by the system's bars, and react to the first tap", async () => {
  await start();
  await member.signIn(demoEmail('owner'), DEMO_PASSWORD);

  await member.tap('Hollis & June');
  await expectFree('Create...');
  await member.tap('Project menu');
  await expectFree('Delete this workspace');
  member.back();

  await member.tap('Send email');
  await expectFree('Attach');
  member.back(); // closes the keyboard
  await expectFree('Attach');
  member.back();
  await member.sees('Create...');
  member.back();

  await member.tap('Tools');
  await expectFree('Tools');
  const {shareText} = phone.engine.require('platform/share/index.ts');
  expect(await shareText('Hello')).toBeUndefined(); // the system doesn't report whether the member has chosen an app
  await member.tap('Library');
  const offline = phone.engine.require('controllers/App/showOfflineNotice.ts').showOfflineNotice();
  const notice = await member.sees('No internet connection');
  const upload = await member.sees(/^upload to my library$/i);
  // The button moves up only some time after the notice appears, so this waits. Touching edges are
  // enough.
  await member.until('the button to make way', () => {
    const {top, height} = phone.window.placeOf(upload);
    return top + height <= phone.window.placeOf(notice).top;
  });
  const place = phone.window.placeOf(notice);
  // Looks one point inside the notice's corner, where the view that gets the touch must not belong
  // to the notice.
  expect(isWithin(viewAt(phone.window.root, place.left + 1, place.top + 1), notice)).toBe(false); // taps go through
  offline.hide();
  member.back();
  await member.tap('Contacts');
  await member.tap('New contact');
  await member.tap('Business details (optional)');
  await member.tap('Company type');
  await member.type('Search company types', 'flo');
  await member.tap('Floral Design'); // works although the keyboard is open
  await member.sees('Company type, Floral Design');

  const {openInvoiceAddItemPackage} = phone.engine.require('controllers/SmartFiles/invoiceItemScreens.ts');
  void openInvoiceAddItemPackage({blockId: '', type: ''});
  await member.type('Type to search', 'A whole day with a second photographer');
  // The pattern has only the start of the label, so it matches even if the long name is cut off.
  const {left, width} = phone.window.placeOf(await member.sees(/^Create A whole day/));
  expect(left + width).toBeLessThan(WINDOW.width);

  // Comes last, because this phone gets no more responses from here on.
  await startWithoutConnection();
  const label = await member.sees('Try again');
  // A precision of 0 allows a difference of less than half a point: 180.4 and 180 pass, 180.5 and
  // 180 don't.
  expect(middleOf(label)).toBeCloseTo(middleOf(label.parent), 0);
  expect(phone.faults).toEqual([]);
});

test('a new member can reach the buttons while the keyboard is open, and on the page about notifications', async () => {
  await start();
  const {ExpoNotificationPermissionsModule: permission} = phone.engine.globals.expo.modules;
  // Set before the questions are answered, so that the app finds the permission undecided when it
  // gets to the page about notifications. `own` makes the answer an object of the app's context.
  permission.getPermissionsAsync = async () => phone.engine.own({status: 'undetermined', granted: false});
  for (const answer of ['Let’s get started', 'Invoice & payments', 'Photographer', 'Reddit']) {
    await member.tap(answer);
    await member.rests(500, 500); // the app treats faster taps as a double tap
  }
  await expectFree('Next');

  await member.type('Business name', 'Fern & Thread');
  await member.tap('Next');
  await member.type('Business email', 'robin@fern.example');
  await member.type('Full name', 'Robin Field');
  await member.type('Password', 'Green!fern4');
  await member.tap('Create account');
  await expectFree('No thanks');
});

test('new terms and a required update stay open until the member reacts, and a link closes open questions', async () => {
  await start();
  await member.signIn(demoEmail('new'), DEMO_PASSWORD);
  const {Navigation} = phone.engine.require('platform/navigation/index.ts');
  const {openWithFailureNotice} = phone.engine.require('controllers/App/openWithFailureNotice.ts');
  const {askStacked} = phone.engine.require('controllers/Calendar/askStacked.ts');
  const {checkIfNeedToUpdateApp} = phone.engine.require('controllers/App/checkIfNeedToUpdateApp.ts');
  const {showOfflineNotice} = phone.engine.require('controllers/App/showOfflineNotice.ts');
  const {UserController} = phone.engine.require('model/controllers/UserController.ts');
  const terms = /^Our terms of service have changed/;
  const opened: string[] = [];
  // A link is added to `opened` only when the app really lets it through, so the list shows which
  // links were held back.
  const follow = (link: string) => openWithFailureNotice(() => opened.push(link));

  await member.sees(terms);
  await follow('over the terms');
  await Navigation.dismissAllModals();
  void UserController.refreshConnectedUser(true); // the server's next response contains the new terms again
  await member.sees(terms);
  await member.tap('I agree');
  // The next dialog is requested only after this one is gone.
  await member.until('the terms to go', () => !member.texts().includes('I agree'));

  // The config holds each rule as JSON text, hence the string inside the body.
  const rule = JSON.stringify({minVersion: '9.0.0', minVersionStaging: '9.0.0', force: true});
  const demandUpdate = () =>
    server.post('/test/next', {path: '/outside/remote_config', status: 200, body: {android: rule}});
  // Applies to one response only, so it is repeated below before the dialog has to come back.
  await demandUpdate();
  await checkIfNeedToUpdateApp();
  await member.sees('Update required');
  const offline = showOfflineNotice();
  const {top} = phone.window.placeOf(await member.sees('No internet connection'));
  expect(top).toBeLessThan(WINDOW.height / 2); // at the bottom it would cover the dialog's button
  offline.hide();
  await follow('over the update');
  await demandUpdate();
  await Navigation.dismissAllModals();
  await member.sees('Update required');
  await Navigation.dismissAllModals(); // the server no longer requires an update

  const answer = askStacked({
    title: 'Archive it?',
    subtitle: '',
    buttons: ['Yes', 'No'],
    analyticsPage: '',
    source: '',
  });
  await member.sees('Archive it?');
  // Nobody presses a button: the link closes the question, which then resolves to undefined
  // instead of a choice.
  await follow('to another project');
  expect(await answer).toBeUndefined();
  // The exact list also proves that the links over the terms and over the update were not opened.
  expect(opened).toEqual(['to another project']);

  const {ActionSheetPresenter} = phone.engine.require('navigation/ActionSheetPresenter.ts');
  const {LoadingViewController} = phone.engine.require('navigation/LoadingViewController.ts');
  const {PrivateRoutes, PublicRoutes} = phone.engine.require('navigation/RouteNames.ts');
  const isOpen = (route: string) => Navigation.open.overlays.some(({name}: {name: string}) => name === route);
  void ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.BrandColorActionSheet}, {});
  // Gives the sheet an unsaved change, so that a link has to ask before closing it.
  await member.type('Hex code', '#5E30E3');
  // "Keep editing" has to come first, since it leaves the sheet open for the second round.
  for (const choice of ['Keep editing', 'Discard']) {
    // Not awaited yet, because the link waits for the answer that the member gives in the next
    // step.
    const following = follow(choice);
    await member.answer(choice);
    await following;
    expect(isOpen(PrivateRoutes.BrandColorActionSheet), choice).toBe(choice === 'Keep editing');
  }
  expect(opened).toEqual(['to another project', 'Discard']);

  LoadingViewController.showLoading();
  await member.until('the cover', () => isOpen(PublicRoutes.Loading));
  // Unlike a question, the loading cover must survive a link, as the call it belongs to is still
  // running.
  await follow('below the cover of a call');
  expect(isOpen(PublicRoutes.Loading)).toBe(true);
  LoadingViewController.dismissLoading();
  await member.until('the cover to go', () => !isOpen(PublicRoutes.Loading));
  expect(phone.faults).toEqual([]);
});

test('a link that opens while a client is added to an invoice also removes the loading cover over the invoice', async () => {
  await start();
  await member.signIn(demoEmail('owner'), DEMO_PASSWORD);
  const {Navigation} = phone.engine.require('platform/navigation/index.ts');
  const {showFile} = phone.engine.require('controllers/ClassicFiles/showFile.ts');
  const {AppEventBus} = phone.engine.require('core/AppEventBus.ts');
  const {EVENT} = phone.engine.require('constants/AppConstants/EVENT.ts');
  void showFile(classicFileId('Wedding invoice'));
  await member.sees('PAYMENT PLAN');
  void AppEventBus.asyncEmit(EVENT.PAYABLE._ADD_BILL_TO, true);
  await member.hears('Loading');
  await Navigation.dismissAllModals();
  // Reaches the project only if the cover is gone, since a remaining one would lie over it.
  await member.tap('Hollis & June');
  await member.sees('ACTIVITY');
});

test('a question that is asked while the member is in another app is shown when they come back', async () => {
  await start();
  // Makes sure that the app has started before it goes to the background.
  await member.sees('Log in');
  const {showAlert} = phone.engine.require('platform/dialogs/index.ts');
  phone.setAway(true);
  // Can't be awaited here: it resolves only when "Send" is pressed, after the member is back.
  const answer = new Promise(resolve => showAlert('Send it?', '', [{text: 'Send', onPress: () => resolve('sent')}]));
  phone.setAway(false);
  await member.answer('Send');
  expect(await answer).toBe('sent');
});

/**
 * A live region also announces what is inside it, so the search goes up through the parents. A
 * plain text in a "polite" box counts; above the root the view is undefined and the result is
 * false.
 */
const isAnnounced = (view: View | undefined): boolean =>
  !!view && (['polite', 'assertive'].includes(view.props.accessibilityLiveRegion) || isAnnounced(view.parent));

test('a screen reader finds the content of a sheet, and announces errors', async () => {
  await start();
  await member.signIn(demoEmail('owner'), DEMO_PASSWORD);
  await member.tap('Hollis & June');
  await member.tap('Project menu');
  await member.sees('Delete this workspace');
  await member.hears('Hollis & June');
  // A general label on the sheet would be read out instead of its content.
  expect(member.texts()).not.toContain('Bottom Sheet');

  await member.tap('Edit project details');
  await member.tap('End date');
  // Today causes the error only because the project's start date lies in the future.
  await member.answer(new Date());
  expect(isAnnounced(await member.hears("Can't precede start date"))).toBe(true);
  // The label includes the chosen date by now, so the plain "End date" no longer fits.
  await member.tap(/^End date,/);
  // Removes the date error, so that saving gets as far as the server.
  await member.tap('Clear date');
  // Set right before saving, so that no earlier request to this address uses up the failure.
  await server.failNext(`events/${eventId('Hollis & June')}`);
  await member.tap('SAVE');
  expect(isAnnounced(await member.hears('Oops... failed to save project details'))).toBe(true);
});
