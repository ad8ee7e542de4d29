/*
 * Turns an event into the sections that the project details show, without changing the event or
 * keeping any state. Small functions each return a list of items or sections, empty if the event
 * lacks the detail, and the lists are spread into one another. The order of the spreads is
 * therefore the order on the screen. Only a few rows appear regardless of what the event contains.
 */
import {PROJECT_DETAILS} from '@/constants/AppConstants/PROJECT_DETAILS';
import {QN_TBD_DATE} from '@/constants/AppConstants/QN_TBD_DATE';
import {TIMEZONES} from '@/constants/DomainConstants/TIMEZONES';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {parseDate} from '@/core/date/parseDate';
import type {ScheduledSession} from '@/model/entities/eventFields';
import type {NonRealmEvent} from '@/model/entities/NonRealmEvent';
import type {ProjectDates, ProjectDetailsItem, ProjectDetailsSection} from './ProjectDetailsSection';

const {TYPES, SECTION_TYPES} = PROJECT_DETAILS;

type DetailsEvent = Partial<NonRealmEvent>;

export const ProjectViewBuilderController = {
  getProjectDetailsSectionObj: (event: DetailsEvent): ProjectDetailsSection[] => [
    {type: SECTION_TYPES._HEADER, data: [{type: TYPES._HEADER, element: {}}]},
    {type: SECTION_TYPES._PUBLIC, data: publicItems(event)},
    ...sessionSections(event),
    // In a project of another company, the member doesn't see that company's private details.
    ...(event.isInViewMode ? [] : privateSections(event)),
  ],
};

const shortText = (title: string, text: string): ProjectDetailsItem => ({
  type: TYPES._SHORT_TEXT,
  element: {titleObj: {text: title}, text},
});

/**
 * Type and name are shown even when they are missing, and `||` lets an empty type become the
 * placeholder too. A custom field without a value is left out: "Venue size" with "200" becomes the
 * row "VENUE SIZE", but with an empty text there is no row.
 */
const publicItems = (event: DetailsEvent): ProjectDetailsItem[] => [
  shortText('Project type', event.eventType || QN_TBD_DATE),
  shortText('Project name', event.name || ''),
  ...datesAndLocations(event),
  ...ownSchedule(event),
  ...(event.customProjectFields ?? []).flatMap(({name, value}) =>
    value ? shortText((name ?? '').toUpperCase(), value) : [],
  ),
  ...about(event),
];

function datesAndLocations(event: DetailsEvent): ProjectDetailsItem[] {
  const {timezone, location} = event;
  const dateObj = datesOf(event);
  // Either a date or a location is enough for the row, the other part then stays undefined.
  if (!dateObj && !location) return [];
  // A known zone gets its display name, as "EDT" becomes "EDT/EST". An unknown one is shown as it
  // is, and an empty one becomes undefined.
  const rightTitle = TIMEZONES.find(({value}) => value === timezone)?.displayName ?? (timezone || undefined);
  const titleObj = {text: 'Dates & locations', icon: 'calendar', rightTitle};
  const locationObj = location ? {title: 'Project location', text: location} : undefined;
  return [{type: TYPES._DATES_AND_LOCATIONS, element: {titleObj, dateObj, locationObj}}];
}

/**
 * Spreading an undefined date adds nothing, so `start` or `end` is absent as a key. The check
 * above the result keeps the promise that at least one is set.
 */
function datesOf({date, endDate, eventStartTime, eventEndTime}: DetailsEvent): ProjectDates | undefined {
  if (!date && !endDate) return undefined;
  return {
    title: 'Project date',
    ...(date && {start: {date, time: eventStartTime || undefined}}),
    ...(endDate && {end: {date: endDate, time: eventEndTime || undefined}}),
  };
}

/**
 * The whole text is put in capitals after formatting, because the pattern gives "Jan 5" and the
 * heading needs "JAN 5".
 */
function ownSchedule({date}: DetailsEvent): ProjectDetailsItem[] {
  if (!date) return [];
  const text = `YOUR SCHEDULE FOR ${formatWithPattern(date, 'MMM D')}`.toUpperCase();
  return [{type: TYPES._OWN_CALENDAR, element: {titleObj: {text, icon: 'clock'}}}];
}

const about = ({about: text}: DetailsEvent): ProjectDetailsItem[] =>
  text ? [{type: TYPES._LONG_TEXT, element: {titleObj: {text: 'About', icon: 'about'}, text}}] : [];

export function sessionSections({scheduledSessions}: DetailsEvent): ProjectDetailsSection[] {
  if (!scheduledSessions?.length) return [];
  return [
    {type: SECTION_TYPES._SCHEDULED_SESSIONS, title: 'SCHEDULED SESSIONS', data: scheduledSessions.map(sessionItem)},
  ];
}

function sessionItem({title, dateTimeStart, dateTimeEnd}: ScheduledSession) {
  // A missing time gives an empty text, which is filtered out before joining.
  const print = (time: string | null | undefined, pattern: string) => {
    const date = parseDate(time);
    return date ? formatWithPattern(date, pattern) : '';
  };
  // A session from 14:00 to 15:30 reads "Jan 5th, 2030 2:00PM - 3:30PM". Without an end, the dash
  // disappears as well.
  const times = [print(dateTimeStart, 'MMM Do, YYYY h:mmA'), print(dateTimeEnd, 'h:mmA')];
  return shortText(title || '', times.filter(Boolean).join(' - '));
}

/**
 * The lead source has a section of its own, and only if it is set. The heading for the notes comes
 * last in either case.
 */
const privateSections = ({leadSource}: DetailsEvent): ProjectDetailsSection[] => [
  ...(leadSource ? [privateDetails(leadSource)] : []),
  // Only a heading: the notes are shown below the list.
  {
    type: SECTION_TYPES._PRIVATE_2,
    title: 'PRIVATE DETAILS',
    subtitle: 'Only visible to you & team members.',
    data: [],
  },
];

const privateDetails = (leadSource: string): ProjectDetailsSection => ({
  type: SECTION_TYPES._PRIVATE,
  title: 'PRIVATE DETAILS',
  subtitle: 'The following information is only visible to you and team members.',
  data: [shortText('Lead source', leadSource)],
});
