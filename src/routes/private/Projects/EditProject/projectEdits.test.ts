/*
 * These tests pin down how edits to a project are checked and turned into a request. Each one
 * spreads a few edits over the baseline that `entriesOf` made from a stored event, then passes
 * both to `validate` or `changesOf`, so that anything not listed counts as untouched. The last
 * table also changes the time zone of the process, because the zone that is sent depends on the
 * place and the day.
 */
import {expect, test, vi} from 'vitest';
import {NonRealmEvent} from '@/model/entities/NonRealmEvent';
import {changesOf, entriesOf, firstFault, validate} from './projectEdits';

const event = new NonRealmEvent({
  _id: 'e1',
  event_name: 'Al',
  event_date: '2024-03-05',
  event_end_date: '2024-03-05',
  event_time_start: '7:30 pm',
  event_time_end: '',
  event_timezone: 'PDT',
  lead_source: 'Other',
  custom_project_fields: [
    {_id: 'c1', name: 'Colours', value: 'white', type: 'text'},
    {_id: 'c2', name: 'Flowers', value: null, type: 'text'},
  ],
});
/**
 * The stored `null` of field c2 becomes an empty string here, so a field without a value compares
 * equal to an untouched input.
 */
const before = entriesOf(event);

const TUESDAY = 'Tue, Mar 5, 2024';
const WEDNESDAY = 'Wed, Mar 6, 2024';
const REVERSED = {startDate: "Can't exceed end date", endDate: "Can't precede start date"};
const WRONG_TIMES = {startTime: 'Invalid', endTime: 'Invalid'};

test.each([
  [{}, {}], // a stored name that is too short doesn't prevent saving
  [{name: 'Bo'}, {name: 'A project name is required'}],
  [{name: 'Bob'}, {}],
  [{startDate: WEDNESDAY}, REVERSED],
  [{startDate: WEDNESDAY, endDate: WEDNESDAY}, {}], // the new end date also corrects the error of the start date
  [{startDate: WEDNESDAY, endDate: ''}, {}],
  [{endTime: '7:15pm'}, WRONG_TIMES],
  [{endTime: '7:30pm'}, {}],
  [{endTime: '1:00am', endDate: WEDNESDAY}, {}],
])('a project that is changed to %o shows the errors %o', (edits, errors) => {
  // With the stored start of 7:30 pm on the same day, an end of 7:15pm is reversed and marks both
  // times. An end of 7:30pm passes, because only a strictly earlier end counts.
  expect(validate({...before, ...edits}, before)).toEqual(errors);
});

test('the analytics get the name of the first invalid field', () => {
  // Both the name and the dates are wrong here. The name wins because `firstFault` follows the key
  // order of `SERVER_KEYS`, not the order in which the errors were added.
  expect(firstFault(validate({...before, startDate: WEDNESDAY, name: 'Bo'}, before))).toBe('__event_name__error');
  expect(firstFault(REVERSED)).toBe('__event_date__error');
});

test('only changed fields are sent, with the names that the server uses', () => {
  const changes = (edits: object) =>
    changesOf({...before, ...edits}, before, event, [{label: 'Friend', openText: undefined}]);
  expect(before).toMatchObject({startDate: TUESDAY, startTime: '7:30 pm', timezone: 'PDT'});
  expect(changes({})).toEqual({});
  expect(changes({startDate: '', startTime: '', timezone: 'CDT'})).toEqual({
    event_date: '',
    event_time_start: '',
    event_timezone: 'CDT',
  });
  // Field c1 still has its stored value and is left out, so the list holds just c2.
  expect(changes({customFields: {c1: 'white', c2: 'roses'}})).toEqual({
    custom_project_fields: [{_id: 'c2', value: 'roses', name: 'Flowers', type: 'text'}],
  });
  expect(changes({leadSource: 'Friend'})).toEqual({lead_source: 'Friend', lead_source_open_text: null});
});

const SUMMER = 'Fri, Jul 5, 2030';

test.each([
  {place: 'America/Los_Angeles', event_timezone: 'PDT'},
  {place: 'America/Detroit', startDate: SUMMER, event_timezone: 'EDT'},
  {place: 'America/Puerto_Rico', startDate: SUMMER, event_timezone: 'AST'}, // in summer, the same time as in New York
  {place: 'America/Puerto_Rico', startDate: 'Thu, Mar 14, 2030', event_timezone: 'AST'},
  {place: 'America/Phoenix', startDate: SUMMER, event_timezone: 'PDT'}, // the server has no code for this time zone
  {place: 'America/Phoenix', event_timezone: 'MDT'},
  {place: 'America/St_Johns', event_timezone: 'NST'},
  {place: 'Europe/Berlin', event_timezone: undefined},
])(
  'a member in $place who adds the first times to a project gets the time zone $event_timezone',
  ({place, event_timezone, ...days}) => {
    // The zone must be set before any date is parsed or formatted, as all of these steps use the
    // local time of the process.
    vi.stubEnv('TZ', place);
    const inquiry = entriesOf(new NonRealmEvent({_id: 'e2', event_name: 'Ada Moss', event_date: '2030-01-05'}));
    const sent = (edits: object, held = inquiry, timezone?: string) =>
      changesOf({...held, ...edits}, held, {customProjectFields: [], timezone}, []);
    // Rows without a `startDate` keep the day of the inquiry, January 5, so they expect winter
    // codes.
    const hours = {...days, startTime: '2:00pm', endTime: '10:00pm'};
    const zones = [
      sent(hours),
      sent({...hours, timezone: 'HST'}),
      sent(hours, {...inquiry, timezone: 'HST'}),
      sent(hours, inquiry, 'HST'), // a colleague has already chosen a time zone
      sent({name: 'Ada & Lin', ...days}, {...inquiry, ...hours}),
      sent({startTime: '', endTime: ''}, {...inquiry, ...hours}),
    ].map(changes => ('event_timezone' in changes ? changes.event_timezone : undefined));
    // The environment is restored before the assertion, so a failing row can't pass its time zone
    // on to the next one.
    vi.unstubAllEnvs();
    expect(zones).toEqual([event_timezone, 'HST', undefined, undefined, undefined, undefined]);
  },
);
