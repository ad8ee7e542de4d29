/*
 * Checks how `changeMeetingOnce` settles an edit whose request failed: it reads the meeting again,
 * and the change counts as saved if the server's record already matches what was sent. Each case
 * pairs the sent fields with the ways in which that record differs from `held`. Both service calls
 * are mocked, so no server is involved.
 */
import {expect, test, vi} from 'vitest';
import {CalendarService} from './CalendarService';
import {changeMeetingOnce} from './changeMeetingOnce';
import {timesToSend} from './meetingTimes';

/**
 * Months count from 0, so 4 is May: 9:00 to 11:00 local time on May 1, 2030, the day used in
 * `wholeDay`.
 */
const [start, end] = [9, 11].map(hour => new Date(2030, 4, 1, hour));
const held = {
  _id: 'tasting',
  title: 'Tasting',
  description: '',
  workspace_id: 'p1',
  event_name: 'Petra & Milo',
  all_day: false,
  date_time_start: start.toISOString(),
  date_time_end: end.toISOString(),
};
const noProject = {workspace_id: null, event_id: null, event_name: null};
/**
 * Takes the times from `timesToSend` and renames them to the server's field names, so the cases
 * follow the format of real requests.
 */
const sentTimes = ({allDay}: {allDay: boolean}) => {
  const {dateStart, dateEnd, dateTimeStart, dateTimeEnd} = timesToSend({start, end, allDay});
  const times = {date_start: dateStart, date_end: dateEnd, date_time_start: dateTimeStart, date_time_end: dateTimeEnd};
  return {...times, all_day: allDay};
};
const wholeDay = {all_day: true, date_start: '2030-05-01', date_end: '2030-05-01', date_time_start: null};

// `workspace_id: undefined` still overwrites "p1" when it is spread over `held`, which imitates a
// server that omits the field.
test.each([
  {name: 'trims a title', sent: {title: 'Tasting '}, response: {}, isThere: true},
  {name: 'returns times in another time zone', sent: sentTimes({allDay: false}), response: {}, isThere: true},
  {
    name: 'returns an all-day meeting without times',
    sent: sentTimes({allDay: true}),
    response: wholeDay,
    isThere: true,
  },
  {name: 'leaves out empty fields', sent: noProject, response: {workspace_id: undefined}, isThere: true},
  {
    name: 'adds guests and a location',
    sent: {title: 'Tasting'},
    response: {guests: [1], location: 'X'},
    isThere: true,
  },
  {name: 'does not have the new title', sent: {title: 'Cake'}, response: {}, isThere: false},
  {name: 'still has the old day', sent: sentTimes({allDay: true}), response: {}, isThere: false},
])(
  'after a lost response, a change counts as saved by a server that $name: $isThere',
  async ({name, sent, response, isThere}) => {
    // Kept in a variable because `toBe` compares identity: the caller must get this very error,
    // not a new one.
    const failure = {error: 1001};
    vi.spyOn(CalendarService, 'editMeeting').mockRejectedValueOnce(failure);
    vi.spyOn(CalendarService, 'getCalendarItem').mockResolvedValueOnce({...held, ...response});
    // The second argument differs from case to case, because it is the name of the case.
    const change = changeMeetingOnce('u1', name, {id: 'tasting', notify: true, ...sent});
    if (isThere) expect(await change).toMatchObject({_id: 'tasting'});
    else await expect(change).rejects.toBe(failure);
  },
);
