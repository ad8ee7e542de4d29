/*
 * Runs the calendar against a seeded test server and checks the titles shown for a day, the
 * requests sent, and the messages and emails that result. The member acts through
 * CalendarController, while a second session from signIn changes data that the app has yet to hear
 * of. Failures, delays and lost responses are set up for coming requests, so they must be placed
 * right before the step they are meant for, and earlier requests to the same path must be finished
 * by then.
 */
import {autorun} from 'mobx';
import {beforeEach, expect, test, vi} from 'vitest';
import {LoadingStatus} from '@/constants/LoadingStatus';
import {connectFeatures} from '@/controllers/App/connectFeatures';
import {EventController} from '@/controllers/Projects/EventController';
import {addDays, dayKey, monthStart} from '@/core/date/dayKeys';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {toSnakeCaseKeys} from '@/core/toSnakeCaseKeys';
import {serverWithMember, watchNotices} from '@/model/testing';
import * as dialogs from '@/platform/dialogs';
import {ids} from '@/server/seed/ids';
import {eventId, projectId} from '@/server/seed/projects';
import {rootStore} from '@/stores/rootStore';
import {CalendarController} from './CalendarController';
import {CalendarFilter} from './CalendarFilter';
import {CalendarService} from './CalendarService';
import {type CalendarItemEvent, meetingFrom} from './entries/CalendarItemEvent';
import {paymentFrom} from './entries/CalendarPaymentEvent';
import {projectEventFrom} from './entries/CalendarProjectEvent';
import {GoogleCalendarProviders} from './GoogleCalendarProviders';
import {loadEntries} from './loadEntries';
import {timesOfNewMeeting, timesToSend} from './meetingTimes';

const server = serverWithMember();
const {calendarStore} = rootStore;
const today = dayKey(new Date()) ?? '';

const titlesOn = (day: string) => CalendarFilter.getDateEvents(day).map(({title}) => title);
/**
 * The controller returns nothing to wait for, so the store's status tells when loading has ended.
 * An error counts as an end too, which lets tests look at a partly loaded month.
 */
async function loadToday() {
  CalendarController.refreshEventsForMonthByDate(today);
  await vi.waitFor(() =>
    expect([LoadingStatus._IDLE, LoadingStatus._ERROR] as string[]).toContain(calendarStore.loadingStatus),
  );
}
/**
 * Finds the first entry with this title. Despite the cast the result is undefined if there is
 * none, which one test uses to check a deletion.
 */
const heldMeeting = (title: string) =>
  Object.values(calendarStore.events).find(entry => entry.title === title) as CalendarItemEvent;

const allDayOn = (day: string, last = day) => ({all_day: true, date_start: day, date_end: last});
/**
 * The controller takes camel case and converts it back to snake case before sending, hence the
 * conversion here.
 */
const made = (title: string, day: string) =>
  CalendarController.createOrUpdateMeeting({title, ...toCamelCaseKeys<object>(allDayOn(day))} as {id?: string});

/** Runs a step when the server has sent the next response with meetings, but the app has not received it yet. */
function whileOnItsWay(step: () => unknown) {
  // Taken before the spy is installed. Calling the service by name inside the replacement would go
  // through the spy again and be counted as another request.
  const {getCalendarItems} = CalendarService;
  return vi.spyOn(CalendarService, 'getCalendarItems').mockImplementationOnce(async (...span) => {
    const response = await getCalendarItems(...span);
    await step();
    return response;
  });
}

beforeEach(() => {
  connectFeatures();
  // Puts the real service methods back. A spy that replaces a method for more than one call, such
  // as the one on createMeeting, would otherwise reach into the next test.
  vi.restoreAllMocks();
});

test('a month shows projects and meetings, and the member can load it again after a failure', async () => {
  const notices = watchNotices();
  // Only the meetings fail. Projects come from another request, so the wedding is shown while
  // 'Pack the bags' is missing, and the day doesn't count as loaded.
  await server.failNext(`users/${ids.owner}/calendar_items`);
  await loadToday();
  expect(titlesOn(today)).toContain('Whitaker & Cole Wedding');
  expect(titlesOn(today)).not.toContain('Pack the bags');
  expect(calendarStore.isDayLoaded(today)).toBe(false);
  expect(notices.texts()).toEqual(['Some calendar events could not be loaded. Tap to try again.']);

  // Does what a tap on the message does: it requests the same month again, which is possible
  // because the incomplete load left the loaded range unchanged.
  notices.retry();
  await vi.waitFor(() => expect(calendarStore.isDayLoaded(today)).toBe(true));
  expect(titlesOn(today)).toEqual(expect.arrayContaining(['Whitaker & Cole Wedding', 'Pack the bags']));
});

test('a month waits until the list of external calendars has loaded', async () => {
  await GoogleCalendarProviders.whenKnown(ids.owner); // the login has started this request
  // The delay keeps the list open while loadToday starts. The request below is not awaited for the
  // same reason; with the list already known, the test would prove nothing about waiting.
  await server.delayNext(`users/${ids.owner}/calendar_provider`, 200);
  calendarStore.dispose();
  void GoogleCalendarProviders.checkForGoogleProviders(ids.owner);
  await loadToday();
  // Events of an external calendar can only be requested once the list has named it, so this
  // request shows that the month has waited.
  expect((await server.requests()).some(({path}) => path.includes('calendar_importer/events'))).toBe(true);
});

test('a month loads the list of external calendars once more if the first request has failed', async () => {
  const question = `users/${ids.owner}/calendar_provider`;
  const asked = async () => (await server.requests()).filter(({path}) => path.endsWith('/calendar_provider')).length;
  // Empties the calendar, so that today's month has to load again, and asks for the list once,
  // which uses up the first failure.
  const failFirst = async (times: number) => {
    await server.failNext(question, 503, {times});
    calendarStore.dispose();
    await GoogleCalendarProviders.checkForGoogleProviders(ids.owner);
  };
  // The second failure is left for loadToday, whose own attempt must fail as well without keeping
  // the other entries off the calendar.
  await failFirst(2);
  const before = await asked();
  await loadToday();
  expect([titlesOn(today).length > 0, await asked()]).toEqual([true, before + 1]);

  await failFirst(1);
  await GoogleCalendarProviders.whenKnown(ids.member); // another member than the one who is signed in
  // One request came from loadToday and one from failFirst(1). Asking about another member must
  // add none.
  expect(await asked()).toBe(before + 2);
  await loadToday();
  expect((await server.requests()).some(({path}) => path.includes('calendar_importer/events'))).toBe(true);
});

test('a month does not wait for a slow external calendar, whose entries are updated later', async () => {
  // Leaves the next request to an external calendar unanswered and returns the function that
  // answers it. The promise runs its callback at once, so `respond` is already the real one when
  // it is returned.
  const keepSilent = () => {
    let respond = (_events: Record<string, object[]>) => {};
    const silence = new Promise<Record<string, object[]>>(resolve => {
      respond = resolve;
    });
    vi.spyOn(CalendarService, 'getCalendarProviderByDate').mockReturnValueOnce(silence);
    return respond;
  };
  let respond = keepSilent();
  await GoogleCalendarProviders.checkForGoogleProviders(ids.owner);
  CalendarController.refreshEventsForMonthByDate(today);
  // The external calendar is still silent here, so the member's own meetings must appear without
  // it.
  await vi.waitFor(() => expect(titlesOn(today)).toContain('Pack the bags'), {timeout: 20_000});
  const dentist = {id: 'dentist', summary: 'Dentist', start: {date: today}, end: {date: today}};
  // Resolves the promise that loadMonth has kept as `late`; its entries are merged into the month
  // that is already shown.
  respond({'private@calendar.example': [dentist]});
  await vi.waitFor(() => expect(titlesOn(today)).toContain('Dentist'));

  // The second round refreshes a month that already holds an external entry. Until the calendar
  // answers, that entry must stay.
  respond = keepSilent();
  const elsewhere = await server.signIn();
  await elsewhere.post(`users/${ids.owner}/calendar_item`, {title: 'Late booking', ...allDayOn(today)});
  CalendarController.refreshLoadedMonths();
  await vi.waitFor(() => expect(titlesOn(today)).toContain('Late booking'), {timeout: 20_000});
  await made('Tea', today);
  const own = titlesOn(today).filter(title => title !== 'Dentist');
  // The one extra title is 'Dentist', which is still there although the refresh has brought no
  // news about it.
  expect(titlesOn(today)).toHaveLength(own.length + 1);
  // An empty answer removes 'Dentist' but not 'Tea', which was created while the answer was
  // outstanding.
  respond({});
  await vi.waitFor(() => expect(titlesOn(today)).toEqual(own));
});

test('a response to a request from before the calendar was emptied is ignored', async () => {
  await server.delayNext(`users/${ids.owner}/calendar_items`, 300);
  CalendarController.refreshEventsForMonthByDate(today);
  // The first load must have sent its request for projects before the failure is set up below;
  // otherwise the failure would hit that one instead of the next.
  await vi.waitFor(async () =>
    expect((await server.requests()).some(({path}) => path.includes('reports/calendar'))).toBe(true),
  );
  calendarStore.clearPartial();
  await server.failNext(`reporting/users/${ids.owner}/reports/calendar`);
  await loadToday();
  expect(titlesOn(today)).toContain('Pack the bags');
  // The request for projects fails after the emptying, so the wedding would reveal that the
  // earlier response was used after all.
  expect(titlesOn(today)).not.toContain('Whitaker & Cole Wedding');
});

test('a member creates, changes and deletes a meeting, which comes back if the server could not delete it', async () => {
  const alerts = vi.spyOn(dialogs, 'showAlert').mockImplementation(() => {});
  const times = timesToSend({...timesOfNewMeeting(new Date()), allDay: true});
  const made = await CalendarController.createOrUpdateMeeting({title: 'Tea', ...times} as {id?: string});
  expect(titlesOn(today)).toEqual(['Tea']);

  // The fields of the saved meeting carry its id, which makes this an update. The title comes
  // last, so it replaces the old one from those fields.
  await CalendarController.createOrUpdateMeeting({...made?.fields, ...times, title: 'Coffee'} as {id?: string});
  expect(titlesOn(today)).toEqual(['Coffee']);

  // The pattern matches the path of a single meeting, so the deletion fails. The meeting has left
  // the calendar by then and must be put back.
  await server.failNext(`users/${ids.owner}/calendar_items/*`);
  await CalendarController.deleteMeeting(heldMeeting('Coffee'), false);
  expect(titlesOn(today)).toEqual(['Coffee']);
  expect(alerts.mock.lastCall?.[0]).toBe('Oops...');

  await CalendarController.deleteMeeting(heldMeeting('Coffee'), false);
  expect(titlesOn(today)).toEqual([]);
});

test('guests get one email about a change or a cancellation whose response gets lost', async () => {
  const alerts = vi.spyOn(dialogs, 'showAlert').mockImplementation(() => {});
  // The server carries out the request and only its response gets lost, so sending it again
  // blindly could email the guests twice.
  const lose = (method: string) => server.dropNext(`users/${ids.owner}/calendar_items/*`, {method, drop: 'afterwards'});
  const change = (fields: object) =>
    CalendarController.createOrUpdateMeeting({...fields, notify: true} as {id?: string});
  const workspaceId = projectId('Petra & Milo');
  const times = timesOfNewMeeting(new Date());
  const {id} = (await change({title: 'Tasting', workspaceId, ...timesToSend(times)})) ?? {};
  const guest = (await server.outbox()).at(-1)?.to;

  await lose('PUT');
  // Moves the end by 48 hours, which the server reports to the guest as rescheduled. The title
  // isn't sent and must survive the partial update.
  const later = timesToSend({...times, end: new Date(times.end.getTime() + 48 * 3_600_000)});
  expect(await change({id, ...later})).toMatchObject({id, title: 'Tasting'});
  await lose('PUT');
  // With reading the meeting blocked as well, the app can't find out whether the change arrived.
  // It has to report a failure, although the server has the new title.
  await server.failNext(`users/${ids.owner}/calendar_items/*`, 503, {method: 'GET'});
  const renamed = {id, title: 'Cake tasting'};
  expect(await change(renamed)).toBeUndefined();
  expect(alerts).toHaveBeenCalledOnce();
  // Repeating a change that the server already has must succeed without a second 'Updated' email.
  expect(await change(renamed)).toMatchObject(renamed);
  await lose('DELETE');
  await CalendarController.deleteMeeting(heldMeeting('Cake tasting'), true);
  expect(heldMeeting('Cake tasting')).toBeUndefined();

  // Still the one alert from the failed rename: the lost response to the deletion was recognised
  // as a success.
  expect(alerts).toHaveBeenCalledOnce();
  const emails = (await server.outbox()).filter(({to, subject}) => to === guest && /tasting/i.test(subject ?? ''));
  expect(emails.map(({subject}) => subject)).toEqual([
    'Scheduled: Tasting',
    'Rescheduled: Tasting',
    'Updated: Cake tasting',
    'Canceled: Cake tasting',
  ]);
});

test('months that load again show changes from other devices, and keep the changes that the member makes meanwhile', async () => {
  await loadToday();
  const elsewhere = await server.signIn();
  const book = (title: string) => elsewhere.post(`users/${ids.owner}/calendar_item`, {title, ...allDayOn(today)});
  await book('Late booking');
  await elsewhere.delete(`users/${ids.owner}/calendar_items/${heldMeeting('Pack the bags').id}`);

  const cake = await made('Cake', today);
  // The response held back here was written before these three steps. It lacks 'Tea', still calls
  // the scones 'Cake' and still contains the final call, and none of this may undo what the member
  // did.
  whileOnItsWay(async () => {
    await made('Tea', today);
    await CalendarController.createOrUpdateMeeting({id: cake?.id, title: 'Scones'} as {id?: string});
    await CalendarController.deleteMeeting(heldMeeting('Final call with Nora'), false);
  });
  CalendarController.refreshLoadedMonths();
  await vi.waitFor(() => expect(titlesOn(today)).toContain('Late booking'));
  const shown = titlesOn(today);
  expect(shown).toEqual(expect.arrayContaining(['Tea', 'Scones', 'Whitaker & Cole Wedding']));
  expect(shown).not.toContain('Pack the bags');
  expect(shown).not.toContain('Final call with Nora');

  const notices = watchNotices();
  await server.failNext(`users/${ids.owner}/calendar_items`);
  const seen: unknown[][] = [];
  // Runs once immediately and then on each change of the list, so a moment in which the calendar
  // is empty would be recorded too.
  const stop = autorun(() => void seen.push(titlesOn(today)));
  CalendarController.refreshLoadedMonths();
  // The failed refresh must be over before the next booking, so that the second refresh is the one
  // that brings it.
  await vi.waitFor(async () => expect((await server.requests()).some(({status}) => status >= 500)).toBe(true));
  await book('Later booking');
  CalendarController.refreshLoadedMonths();
  await vi.waitFor(() => expect(titlesOn(today)).toContain('Later booking'));
  stop();
  // Two entries, before and after: the failed refresh changed nothing on screen, and the good one
  // changed it in a single step. It also showed no message.
  expect(seen).toEqual([shown, titlesOn(today)]);
  expect(notices.texts()).toEqual([]);
});

test('five refreshes during a request cause one more request, and another month does not wait for them', async () => {
  const nextMonth = monthStart(today, 1);
  await loadToday();
  await made('Far away', nextMonth);
  const elsewhere = await server.signIn();
  const isLoaded = () => vi.waitFor(() => expect(calendarStore.isDayLoaded(nextMonth)).toBe(true));
  // The refresh can't end before this step does, and the step waits for the next month. If that
  // month waited for the refresh, neither would finish.
  const reading = whileOnItsWay(async () => {
    await elsewhere.post(`users/${ids.owner}/calendar_item`, {title: 'Late booking', ...allDayOn(today)});
    for (let times = 0; times < 5; times++) CalendarController.refreshLoadedMonths();
    CalendarController.refreshEventsForMonthByDate(nextMonth);
    await isLoaded();
  });
  CalendarController.refreshLoadedMonths();
  await isLoaded();
  await vi.waitFor(() => expect(titlesOn(today)).toContain('Late booking'));
  expect(titlesOn(nextMonth)).toContain('Far away');
  // The held refresh, the next month, and one more refresh that stands for all five calls.
  expect(reading).toHaveBeenCalledTimes(3); // including the request for the next month
});

test('a changed meeting stays changed when the next month loads with its old title', async () => {
  const nextMonth = monthStart(today, 1);
  const owner = await server.signIn();
  // Spans the end of this month, so the response for the next month contains it as well, with the
  // title from before the change.
  const trip = {title: 'Trip', ...allDayOn(today, nextMonth)};
  const {_id: id} = (await owner.post(`users/${ids.owner}/calendar_item`, trip)).body;
  await loadToday();
  whileOnItsWay(() => CalendarController.createOrUpdateMeeting({id, title: 'Journey'} as {id?: string}));
  CalendarController.refreshEventsForMonthByDate(nextMonth);
  await vi.waitFor(() => expect(calendarStore.isDayLoaded(nextMonth)).toBe(true));
  expect(titlesOn(nextMonth)).toContain('Journey');
});

test('a deleted meeting does not come back with a response that was sent before', async () => {
  await loadToday();
  const meeting = heldMeeting('Pack the bags');
  const {getCalendarItem} = CalendarService;
  // The meeting is deleted after the server has sent it but before refreshMeeting receives it. The
  // id noted in `deletedIds` has to outlast that response.
  vi.spyOn(CalendarService, 'getCalendarItem').mockImplementationOnce(async (...item) => {
    const response = await getCalendarItem(...item);
    await CalendarController.deleteMeeting(meeting, false);
    return response;
  });
  await CalendarController.refreshMeeting(meeting.id);
  expect(titlesOn(today)).not.toContain('Pack the bags');
});

test('a meeting whose response got lost is created once, with the latest changes', async () => {
  const {createMeeting} = CalendarService;
  // The meeting reaches the server each time, but the app sees a failure each time and has to look
  // for the result itself.
  const create = vi.spyOn(CalendarService, 'createMeeting').mockImplementation(async (...meeting) => {
    await createMeeting(...meeting);
    throw {error: 1001};
  });
  const meeting = {title: 'Tea', ...timesToSend(timesOfNewMeeting(new Date()))} as {id?: string};
  await server.failNext(`users/${ids.owner}/calendar_items`); // the app looks for the meeting here
  expect(await CalendarController.createOrUpdateMeeting(meeting)).toBeUndefined();
  const changed = {...meeting, description: 'Bring cake'};
  // This attempt finds the meeting from the first one and changes it, rather than creating another
  // with the new description.
  expect(await CalendarController.createOrUpdateMeeting(changed)).toMatchObject({fields: {description: 'Bring cake'}});
  // The attempt before succeeded, so the same input now means a new meeting. It must not be
  // mistaken for the one with the cake.
  const first = await CalendarController.createOrUpdateMeeting(meeting);
  expect(first).toMatchObject({title: 'Tea'});
  expect(first?.fields.description).not.toBe('Bring cake');
  // One call for the first attempt and one for the last; the attempt in between created nothing.
  expect(create).toHaveBeenCalledTimes(2);
});

// No retries: a second run would find the meeting that the first run has created.
test('a second attempt without an email to the guests creates no second meeting', {retry: 0}, async () => {
  const {createMeeting} = CalendarService;
  vi.spyOn(CalendarService, 'createMeeting').mockImplementationOnce(async (...meeting) => {
    await createMeeting(...meeting);
    throw {error: 1001};
  });
  const meeting = {title: 'Cake', ...timesToSend(timesOfNewMeeting(new Date()))};
  await server.failNext(`users/${ids.owner}/calendar_items`); // the app looks for the meeting here
  await CalendarController.createOrUpdateMeeting({...meeting, notify: true} as object);
  // Differs from the first attempt only in `notify`, which must not make it count as another
  // meeting.
  await CalendarController.createOrUpdateMeeting({...meeting, notify: false} as object);
  // Reads the day from the server, where a duplicate would show even if the app knew of only one.
  await loadToday();
  expect(titlesOn(today).filter(title => title === 'Cake')).toHaveLength(1);
});

test('the next attempt creates a meeting that never reached the server, even if a colleague has the same one', async () => {
  const meeting = {title: 'Tea', ...timesToSend(timesOfNewMeeting(new Date()))} as {id?: string};
  const first = await CalendarController.createOrUpdateMeeting(meeting);
  // Rejects without calling the server, so nothing new exists there. The equal meetings found
  // later are the one from before and the colleague's.
  vi.spyOn(CalendarService, 'createMeeting').mockRejectedValueOnce({error: 1001});
  expect(await CalendarController.createOrUpdateMeeting(meeting)).toBeUndefined();
  const colleague = await server.signIn('member');
  const theirs = await colleague.post(`users/${ids.member}/calendar_item`, toSnakeCaseKeys(meeting));

  const second = await CalendarController.createOrUpdateMeeting(meeting);
  expect(second?.title).toBe('Tea');
  // The new meeting needs an id of its own: adopting either of the others would report a success
  // although nothing was created.
  expect([first?.id, theirs.body._id]).not.toContain(second?.id);
});

test('the next attempt creates a meeting on an empty day, also if the server leaves out empty lists', async () => {
  const meeting = {title: 'Scones', ...timesToSend(timesOfNewMeeting(new Date()))};
  vi.spyOn(CalendarService, 'createMeeting').mockRejectedValueOnce({error: 1001});
  // A successful response without the list, twice. It must be read as an empty day and not as a
  // failed search, or the next attempt could not create the meeting.
  await server.failNext(`users/${ids.owner}/calendar_items`, 200, {body: {}, times: 2});
  expect(await CalendarController.createOrUpdateMeeting(meeting as object)).toBeUndefined();
  expect((await CalendarController.createOrUpdateMeeting(meeting as object))?.title).toBe('Scones');
});

test("a colleague's meeting is only shown if the company shares calendars and the colleague's one is switched on", async () => {
  await CalendarController.onCalendarLoaded();
  await loadToday();
  const theirs = heldMeeting('Meet the second photographer');
  expect(theirs.fields.ownerId).toBe(ids.member);

  const isListed = () => titlesOn(today).includes(theirs.title ?? '');
  expect(isListed()).toBe(true);
  calendarStore.updateMemberCalendarVisibility(`team_${ids.member}`, false);
  expect(isListed()).toBe(false);
  // Switched on again, so that the next check depends on the company's setting alone.
  calendarStore.updateMemberCalendarVisibility(`team_${ids.member}`, true);
  rootStore.userStore.setShareTeamMembersCalendar(false);
  expect(isListed()).toBe(false);
});

test('a day counts the entries that the filters hide, without calendars that are not in the filters', () => {
  const owner_id = ids.member;
  calendarStore.askFor({minDate: today, maxDate: addDays(today, 7)});
  // All four entries fall on today. Only the trip, which lasts until the day after tomorrow, also
  // covers tomorrow.
  calendarStore.mergeEvents([
    projectEventFrom({_id: 'wedding', event_date: today, event_time_start: '2:00 pm', is_booked: true}, true),
    paymentFrom({payment_id: 'rest', payment_due_date: today, payment_amount: 100}, 'due_payments'),
    meetingFrom({_id: 'trip', ...allDayOn(today, addDays(today, 2))}),
    meetingFrom({_id: 'theirs', owner_id, date_time_start: `${today}T09:00`}),
  ]);
  // Gives the counts for today and tomorrow, in this order.
  const hidden = () => [0, 1].map(days => CalendarFilter.countHidden(addDays(today, days)));
  const colleague = `team_${ids.member}`;
  const offer = (value: boolean) =>
    calendarStore.setMemberCalendarVisibility({[colleague]: {name: 'Ines', color: '', value}});
  rootStore.userStore.setShareTeamMembersCalendar(true);
  calendarStore.setMemberCalendarVisibility({});
  // The colleague's calendar isn't in the filters yet, so the member couldn't switch it on, and
  // its meeting isn't counted.
  expect(hidden()).toEqual([0, 0]);
  offer(true);
  expect(hidden()).toEqual([0, 0]);
  offer(false);
  expect(hidden()).toEqual([1, 0]);

  calendarStore.setIsFilterProjects(false);
  calendarStore.setIsFilterPayments(false);
  calendarStore.setIsFilterMeetings(false);
  // Today hides the wedding, the payment, the trip and the colleague's meeting; tomorrow hides the
  // trip.
  expect(hidden()).toEqual([4, 1]);
  calendarStore.setIsMinimizeAllDayEvents(true); // the trip is always shown in the line of all-day entries
  expect(hidden()).toEqual([3, 0]);
  rootStore.userStore.setShareTeamMembersCalendar(false);
  // Without sharing, the colleague's meeting no longer counts, which leaves the wedding and the
  // payment.
  expect(hidden()).toEqual([2, 0]);
});

test('the calendar is updated when the dates of a project are saved', async () => {
  await loadToday();
  const wedding = 'Whitaker & Cole Wedding';
  // The test requests no month after this: saving alone must move the entry to its new day.
  await EventController.updateEventDetails(eventId(wedding), {event_date: '2031-01-05', event_end_date: null});
  await vi.waitFor(() => expect(titlesOn('2031-01-05')).toEqual([wedding]));
  expect(titlesOn(today)).not.toContain(wedding);
});

test('a project that began long ago leaves the calendar when a colleague archives it', async () => {
  const wedding = 'Whitaker & Cole Wedding';
  const colleague = await server.signIn();
  // The project starts 100 days before today and ends 100 days after it, so its first day lies
  // well outside the current month.
  const dates = {event_date: addDays(today, -100), event_end_date: addDays(today, 100)};
  await colleague.put(`events/${eventId(wedding)}`, dates);
  await loadToday();
  expect(titlesOn(today)).toContain(wedding);
  await colleague.put(`workspaces/${projectId(wedding)}/block`, {reason: 'Spam'});
  CalendarController.refreshLoadedMonths();
  await vi.waitFor(() => expect(titlesOn(today)).not.toContain(wedding));
});

test('the app responds to taps while it reads two years of meetings', async () => {
  let isTapped = false;
  // Reading this title schedules the tap as a timer. Timers run only when the running code gives
  // up control, so the title of the last meeting shows whether there was a pause in between.
  const first = {
    _id: 'first',
    get title() {
      setTimeout(() => {
        isTapped = true;
      });
      return 'First';
    },
  };
  const last = {
    _id: 'last',
    get title() {
      return isTapped ? 'After the tap' : 'Before the tap';
    },
  };
  const others = Array.from({length: 1000}, (_, index) => ({_id: `meeting ${index}`}));
  const calendar_items = [first, ...others, last];
  vi.spyOn(CalendarService, 'getCalendarItems').mockResolvedValueOnce({calendar_items});
  const {entries} = await loadEntries(ids.owner, today, today);
  // Projects are in the result too and are left out here. All 1002 meetings must be there, so that
  // none is lost where the work is interrupted.
  expect(entries.filter(({id}) => calendar_items.some(({_id}) => _id === id))).toHaveLength(calendar_items.length);
  expect(entries.find(({id}) => id === 'last')?.title).toBe('After the tap');
});
