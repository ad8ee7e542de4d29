/*
 * Checks which sections and rows the builder makes from plain event objects, without a server or a
 * store. Most checks compare only section types and row titles, so that a missing, extra or
 * misplaced row shows up at once.
 */
import {expect, test} from 'vitest';
import {ProjectViewBuilderController} from './ProjectViewBuilderController';

const sectionsOf = (event: object) => ProjectViewBuilderController.getProjectDetailsSectionObj(event);

/**
 * Turns each section into its type followed by its row titles. Items without a title add nothing,
 * so the header becomes `['header']`.
 */
const titles = (event: object) =>
  sectionsOf(event).map(({type, data}) => [type, ...data.flatMap(({element}) => element.titleObj?.text ?? [])]);

/**
 * Months count from 0, so this is January 5.
 */
const date = new Date(2030, 0, 5);

test('a project with few details shows no empty rows', () => {
  expect(titles({name: 'Picnic', eventType: '', customProjectFields: [{name: 'Guests', value: ''}]})).toEqual([
    ['header'],
    ['public', 'Project type', 'Project name'],
    ['private_2'],
  ]);
  // Index 1 is the public section, and its first row is the project type.
  expect(sectionsOf({})[1].data[0].element.text).toBe('TBD');
});

test('a member of another company sees no private details', () => {
  expect(titles({isInViewMode: true, leadSource: 'A friend'}).map(([type]) => type)).toEqual(['header', 'public']);
});

test('each known detail has its own row, in the right order', () => {
  expect(
    titles({
      name: 'Picnic',
      date,
      about: 'Bring a blanket',
      leadSource: 'A friend',
      customProjectFields: [{name: 'Venue size', value: '200'}],
      scheduledSessions: [{title: 'Toast', dateTimeStart: '2030-01-05T14:00:00Z', dateTimeEnd: '2030-01-05T15:30:00Z'}],
    }),
  ).toEqual([
    ['header'],
    ['public', 'Project type', 'Project name', 'Dates & locations', 'YOUR SCHEDULE FOR JAN 5', 'VENUE SIZE', 'About'],
    ['scheduled_sessions', 'Toast'],
    ['private', 'Lead source'],
    ['private_2'],
  ]);
});

test.each([
  {event: {date, timezone: 'EDT'}, dates: {start: {date}}, zone: 'EDT/EST'},
  {event: {date, eventStartTime: '2:00 pm', timezone: 'CET'}, dates: {start: {date, time: '2:00 pm'}}, zone: 'CET'},
  {event: {endDate: date}, dates: {end: {date}}, zone: undefined},
])('the details show the dates and the time zone of $event', ({event, dates, zone}) => {
  const rows = sectionsOf(event)[1].data;
  // The type and the name always come first, so the dates are the third row.
  const {dateObj, titleObj} = rows[2].element;
  // `toEqual` ignores undefined properties, so a `time` that is undefined matches an expected
  // value without one.
  expect(dateObj).toEqual({title: 'Project date', ...dates});
  expect(titleObj?.rightTitle).toBe(zone);
  // The schedule row depends on the start date: an end date alone doesn't bring it.
  expect(rows.some(({type}) => type === 'ownCalendar')).toBe('date' in event);
});

test('a session without an end shows its start', () => {
  const session = {title: 'Toast', dateTimeStart: '2030-01-05T14:00:00Z', dateTimeEnd: null};
  // Skips the header and the public section.
  const [, , {data}] = sectionsOf({scheduledSessions: [session]});
  expect(data[0].element).toMatchObject({text: 'Jan 5th, 2030 2:00PM'});
});
