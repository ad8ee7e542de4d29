/*
 * Tests calendars from the outside: lists of meetings, plans of a day, the emails about meetings,
 * the payment report and events of an outside calendar. One server runs for all tests, but its
 * data is reset before each, so a test may change what it likes. Days are given relative to today
 * through `day`, except where an exact text is expected. Some tests also change the time zone of
 * the process, and have to restore it for the tests that follow.
 */
import {afterAll, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {day} from '../days';
import {eventId, ids, projectId} from '../seed/ids';
import {idOf} from '../storage/ids';
import {startForTests} from '../testing';

/**
 * Meetings have a `title`, projects an `event_name`, and the payment report marks undated
 * payments. One loose type covers the entries of these lists.
 */
type Titled = {title?: string; event_name?: string; payment_date_is_tbd?: boolean};

let server: Awaited<ReturnType<typeof startForTests>>;
let owner: Awaited<ReturnType<typeof server.signIn>>;
beforeAll(async () => {
  server = await startForTests();
});
beforeEach(async () => {
  await server.reset();
  // Signs in after the reset, so that the session belongs to the fresh data.
  owner = await server.signIn('owner');
});
afterAll(() => server.close());

/** The demo's meeting "Inventory" is always at the end of the month, which may be today. */
const isOfAnyMonth = ({title}: Titled) => title !== 'Inventory';

/**
 * Returns the titles in alphabetical order, so the expected lists don't depend on the order of the
 * response.
 */
const titles = async (from_date: string, to_date: string, member = owner) => {
  const {body} = await member.get(`users/${member.id}/calendar_items`, {from_date, to_date});
  return body.calendar_items
    .filter(isOfAnyMonth)
    .map(({title}: Titled) => title)
    .sort();
};

test('a list of meetings excludes its last day, and includes meetings that began earlier', async () => {
  expect(await titles(day(0), day(1))).toEqual([
    'Final call with Nora',
    'Meet the second photographer',
    'Pack the bags',
    'Studio closed for visitors',
  ]);
  // A span of one day finds a meeting that began before it, so the start alone doesn't decide.
  expect(await titles(day(205), day(206))).toEqual(['Summer break']);
  expect(await titles(day(214), day(215))).toEqual([]);
});

test("members only see their own meetings if the company doesn't share its calendar", async () => {
  const path = `companies/${owner.user.company._id}/settings`;
  await owner.put(path, {company_settings: {share_team_members_calendar: false}});
  const member = await server.signIn('member');
  // The owner sees four meetings on this day by default, as the test above shows; this member is
  // left with one.
  expect(await titles(day(0), day(1), member)).toEqual(['Meet the second photographer']);
});

// The times are sent in the text form of a JavaScript date, not as ISO text. 23:30 at GMT+0200 is
// stored as 21:30 UTC, while `date_start` stays the day that was sent.
test("a meeting accepts the times that the app sends, is announced in its project, and can't end before it starts", async () => {
  const body = {
    title: 'Tasting',
    type: 'other',
    all_day: false,
    date_start: '2030-05-01',
    date_end: '2030-05-01',
    date_time_start: 'Wed May 01 2030 23:30:00 GMT+0200',
    date_time_end: 'Wed May 01 2030 23:45:00 GMT+0200',
    timezone: 'Europe/Berlin',
    location: 'Kitchen <b>2</b>',
    workspace_id: projectId('Petra & Milo'),
    notify: true,
  };
  // The ampersand here and the tags in the location show that the email escapes HTML.
  await server.set('company', ids.studio, {company_name: 'Juniper & Lane'});
  const path = `users/${owner.id}/calendar_item`;
  const {body: meeting} = await owner.post(path, body);
  expect(meeting).toMatchObject({
    date_start: '2030-05-01',
    date_time_start: '2030-05-01T21:30:00.000Z',
    event_name: 'Petra & Milo',
  });
  const emails = await server.outbox();
  // `\s` stands before PM because date formatting may put a narrow no-break space there, depending
  // on the runtime.
  const words = expect.stringMatching(
    /^<p>Juniper &amp; Lane scheduled this meeting:<\/p><p>Wednesday, May 1, 2030 at 11:30\sPM GMT\+2, Kitchen &lt;b&gt;2&lt;\/b&gt;<\/p>$/,
  );
  expect(emails.map(email => email.body)).toEqual([words, words]);

  // Moves the start to 23:50 while the end stays at 23:45.
  const late = await owner.put(`${path}s/${meeting._id}`, {
    ...body,
    date_time_start: 'Wed May 01 2030 23:50:00 GMT+0200',
  });
  expect([late.status, late.body.error_message]).toEqual([400, 'The meeting ends before it starts.']);
  await owner.delete(`${path}s/${meeting._id}`, {notify: false});
  expect((await owner.get(`${path}s/${meeting._id}`)).status).toBe(404);

  const {feed} = (await owner.get(`workspaces/${projectId('Petra & Milo')}/feed`)).body;
  const actions = feed.feed_items.map(({data}: {data: {action_type?: string}}) => data.action_type);
  // The two latest entries are sorted, so their order among each other doesn't matter.
  expect(actions.slice(0, 2).sort()).toEqual(['meeting_canceled', 'meeting_scheduled']);
});

// All rows start at 21:30 UTC. Eight hours later it is 11:30 PM in Denver, still the same day, so
// only the start is given; in New York it is 1:30 AM on the next day, so the end is given too. An
// all-day meeting keeps its `date_start`, although it is already May 2 in Tokyo.
test.each([
  {timezone: 'Asia/Tokyo', words: 'Thursday, May 2, 2030 at 6:30 AM GMT+9'},
  {timezone: 'Nowhere/Else', words: 'Wednesday, May 1, 2030 at 2:30 PM PDT'},
  {timezone: '', words: 'Wednesday, May 1, 2030 at 2:30 PM PDT'},
  {timezone: 'Asia/Tokyo', all_day: true, words: 'Wednesday, May 1, 2030'},
  {timezone: 'America/Denver', hours: 8, words: 'Wednesday, May 1, 2030 at 3:30 PM MDT'},
  {
    timezone: 'America/New_York',
    hours: 8,
    words: 'Wednesday, May 1, 2030 at 5:30 PM EDT – Thursday, May 2, 2030 at 1:30 AM EDT',
  },
  {timezone: '', all_day: true, date_end: '2030-05-03', words: 'Wednesday, May 1 – Friday, May 3, 2030'},
])(
  'an email gives the time of a meeting in the time zone "$timezone" as "$words"',
  async ({words, hours = 0, ...details}) => {
    // An unknown or empty time zone falls back to that of the server, so it must be fixed for the
    // rows that expect PDT.
    vi.stubEnv('TZ', 'America/Los_Angeles');
    const time = '2030-05-01T21:30:00.000Z';
    await owner.post(`users/${owner.id}/calendar_item`, {
      title: 'Tasting',
      date_start: '2030-05-01',
      date_time_start: time,
      date_time_end: new Date(Date.parse(time) + hours * 3600_000),
      workspace_id: projectId('Hale Wedding'),
      notify: true,
      ...details,
    });
    // Comes before the assertion, so that a wrong text doesn't leave the time zone changed for
    // later tests.
    vi.unstubAllEnvs();
    const [{body}] = await server.outbox();
    expect(body.replace(/\s/g, ' ')).toBe(`<p>Juniper Lane Studio scheduled this meeting:</p><p>${words}</p>`);
  },
);

test('emails about a meeting end with its video link and description, and only say that it was rescheduled if its time has changed', async () => {
  const path = `users/${owner.id}/calendar_item`;
  const meeting = {
    title: 'Tasting',
    date_time_start: 'Wed May 01 2030 23:30:00 GMT+0200',
    date_time_end: 'Wed May 01 2030 23:45:00 GMT+0200',
    timezone: 'Europe/Berlin',
    description: 'Side door <left>\nBring forks ',
    video_meeting_link: 'https://video.example/tasting',
    phone_call_number: '555-0134',
    workspace_id: projectId('Hale Wedding'),
    notify: true,
  };
  const {_id} = (await owner.post(path, meeting)).body;
  // Each change builds on the one before. The second differs from the held start by 20.5 seconds
  // and in its time zone, which doesn't count as a new time. The fifth changes the time of day of
  // a meeting that is all-day by then, which doesn't count either. A new day or a new last day
  // does.
  const changes = [
    {description: ' '},
    {...meeting, date_time_start: '2030-05-01T21:30:20.500Z', timezone: 'Asia/Tokyo'}, // as older apps send all fields
    {date_time_start: '2030-05-01T21:15:00.000Z'},
    {all_day: true, date_start: '2030-05-01', date_end: '2030-05-01'},
    {date_time_start: '2030-05-01T04:00:00.000Z', date_start: '2030-05-01'},
    {date_start: '2030-05-02', date_end: '2030-05-02'},
    {date_end: '2030-05-04'},
  ];
  // One request at a time, because the expected subjects depend on the order.
  for (const change of changes) await owner.put(`${path}s/${_id}`, {...change, notify: true});
  await owner.delete(`${path}s/${_id}`, {notify: true});

  const emails = await server.outbox();
  const link = '<p>https://video.example/tasting</p>';
  const details = `${link}<p>Side door &lt;left&gt;<br>Bring forks</p>`;
  // Removes the first two paragraphs, the announcement and the time, which another test covers.
  // Nothing is left of the cancellation, so it has neither link nor description.
  expect(emails.map(({subject, body}) => [subject, body.replace(/^(<p>.*?<\/p>){2}/, '')])).toEqual([
    ['Scheduled: Tasting', details],
    ['Updated: Tasting', link],
    ['Updated: Tasting', details],
    ['Rescheduled: Tasting', details],
    ['Rescheduled: Tasting', details],
    ['Updated: Tasting', details],
    ['Rescheduled: Tasting', details],
    ['Rescheduled: Tasting', details],
    ['Canceled: Tasting', ''],
  ]);
});

test('every list of the payment report has payments, and payments without a date are marked', async () => {
  const {body} = await owner.get(`reporting/users/${owner.id}/reports/payments`, {minimal_response: true});
  // Every list needs an entry, or a broken list would go unnoticed.
  for (const list of Object.values(body) as Titled[][]) expect(list.length).toBeGreaterThan(0);
  const undated = (Object.values(body).flat() as Titled[]).filter(({payment_date_is_tbd}) => payment_date_is_tbd);
  expect(undated.length).toBeGreaterThan(0);
});

test('the plan of a day has its booked projects, and an outside calendar the events of a time span', async () => {
  // The same day as start and end asks for one day, so this end is included, unlike `to_date` in
  // the lists of meetings.
  const plan = (await owner.get(`users/${owner.id}/calendar_events`, {date: day(0), end_date: day(0)})).body;
  expect(plan.booked_events.map(({event_name}: Titled) => event_name)).toEqual(['Whitaker & Cole Wedding']);
  expect(plan.meetings.filter(isOfAnyMonth)).toHaveLength(3); // without the meeting of a colleague

  // The span is two times in one path segment, separated by a slash, and their offsets have
  // seconds.
  const span = `${day(13)}T00:00:00+02:00:00/${day(13)}T23:00:00+02:00:00`;
  const {body} = await owner.get(`users/${owner.id}/calendar_provider/calendar_importer/events/${span}`);
  expect(Object.values(body).flat()).toMatchObject([{summary: 'Camping'}]);
  expect((await (await server.signIn('member')).get(`users/${owner.id}/calendar_provider`)).status).toBe(403);
});

test("the plan of a day has the member's own projects and meetings, for whichever business", async () => {
  // Joins the three lists of a plan into names, taking the title of a meeting and the event name
  // of a project.
  const plan = async (days: number, member = owner) => {
    const {body} = await member.get(`users/${member.id}/calendar_events`, {date: day(days)});
    return [...body.lead_events, ...body.booked_events, ...body.meetings].map(entry => entry.title ?? entry.event_name);
  };
  const festival = projectId('Garden Festival');
  expect(await plan(70)).toEqual(['Garden Festival']);
  expect(await plan(70, await server.signIn('member'))).toEqual([]);
  // Each change alone must hide the project. An empty `collaborator_ids` hides it from the owner,
  // whereas null doesn't.
  for (const change of [{collaborator_ids: []}, {active_state: false}, {member_ids: [ids.birthday]}]) {
    await server.set('project', festival, change);
    expect(await plan(70)).toEqual([]);
    // Undoes the change and checks that the project is back, so the next round tests only its own
    // change.
    await server.set('project', festival, {collaborator_ids: null, active_state: true, member_ids: [ids.owner]});
    expect(await plan(70)).toEqual(['Garden Festival']);
  }

  const colleague = await server.signIn('member');
  const add = async (title: string, details: object = {}, member = owner) => {
    const times = {all_day: true, date_start: day(71), date_end: day(71)};
    return (await member.post(`users/${member.id}/calendar_item`, {title, ...times, ...details})).body;
  };
  await add('Fitting', {ctxc: ids.paper});
  await add('Dentist', {}, colleague);
  await add('Tasting', {workspace_id: projectId('Hollis & June')}, colleague); // the owner is a member of this project
  const {_id} = await add('Planning call', {}, colleague);
  // Written straight into the data, since the meeting was added by the colleague as an ordinary
  // one.
  await server.set('meeting', _id, {session_id: idOf('session Planning call')}); // the whole team hosts this session
  // The dentist appointment of the colleague is missing here, and the owner's fitting is missing
  // from the plan below.
  expect((await plan(71)).sort()).toEqual(['Fitting', 'Planning call', 'Tasting']);
  expect((await plan(71, colleague)).sort()).toEqual(['Dentist', 'Planning call', 'Tasting']);
});

test('a project is listed on each of its days, however long it takes', async () => {
  const name = 'Whitaker & Cole Wedding';
  // Asks both the calendar report and the plan of the day, and requires them to agree. The result
  // is how often the project is listed, so 0 means that it isn't there.
  const isThere = async (days: number) => {
    const span = {from_date: day(days), to_date: day(days + 1)};
    const {future_events, past_events} = (await owner.get(`reporting/users/${owner.id}/reports/calendar`, span)).body;
    const {booked_events} = (await owner.get(`users/${owner.id}/calendar_events`, {date: day(days)})).body;
    const found = [[...future_events, ...past_events], booked_events].map(
      events => events.filter(({event_name}: Titled) => event_name === name).length,
    );
    expect(found[0]).toBe(found[1]);
    return found[0];
  };
  const daysWith = async (from: number, to: number | null) => {
    const dates = {event_date: day(from), event_end_date: to === null ? null : day(to)};
    await owner.put(`events/${eventId(name)}`, dates);
    const shown: number[] = [];
    // Tries the days at and next to both ends of the longest span, and some in between. For -400
    // to 300, the days -401 and 301 must be missing.
    for (const days of [-401, -400, -399, -340, 0, 300, 301]) if (await isThere(days)) shown.push(days);
    return shown;
  };
  expect(await daysWith(-400, 300)).toEqual([-400, -399, -340, 0, 300]);
  expect(await daysWith(-400, null)).toEqual([-400]);
  // An end before the start is ignored, and the project is listed on its first day only.
  expect(await daysWith(0, -400)).toEqual([0]); // the member has mistyped the end
});

test('an evening event of an outside calendar is listed on its local day, even if it is the next day in UTC', async () => {
  vi.stubEnv('TZ', 'America/Los_Angeles');
  // The reset and the sign-in are repeated after the time zone has changed, so that the demo data
  // is made in that zone.
  await server.reset();
  owner = await server.signIn('owner');
  // The span ends at 23:59 with an offset of -08:00, which is 07:59 UTC on the following day.
  const span = `${day(2)}T00:00:00-08:00:00/${day(2)}T23:59:00-08:00:00`;
  const {body} = await owner.get(`users/${owner.id}/calendar_provider/calendar_importer/events/${span}`);
  vi.unstubAllEnvs();
  expect(Object.values(body).flat()).toMatchObject([{summary: 'Rehearsal'}]);
});
