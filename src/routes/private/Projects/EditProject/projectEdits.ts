import {TIMEZONES} from '@/constants/DomainConstants/TIMEZONES';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {ownTimezone} from '@/core/date/ownTimezone';
import {parseDate} from '@/core/date/parseDate';
import type {NonRealmEvent} from '@/model/entities/NonRealmEvent';
import type {NonRealmLeadSource} from '@/model/entities/NonRealmLeadSource';
import type {ProjectDates} from '@/src/app/Components/fields/DateTimeSection';
import type {FormErrors} from '@/src/app/Components/fields/useFormState';

interface ProjectEntries extends ProjectDates {
  name: string;
  type: string;
  timezone: string;
  location: string;
  about: string;
  leadSource: string;
  /** The keys are the ids of the fields. */
  customFields: Record<string, string>;
}

const dayText = (date?: Date | null) => (date ? formatWithPattern(date, 'ddd, MMM D, YYYY') : '');

export const entriesOf = (event: NonRealmEvent): ProjectEntries => ({
  name: event.name ?? '',
  type: event.eventType ?? '',
  startDate: dayText(event.date),
  startTime: event.eventStartTime ?? '',
  endDate: dayText(event.endDate),
  endTime: event.eventEndTime ?? '',
  timezone: event.timezone ?? '',
  location: event.location ?? '',
  about: event.about ?? '',
  leadSource: event.leadSource ?? '',
  customFields: Object.fromEntries((event.customProjectFields ?? []).map(({id, value}) => [id, value ?? ''])),
});

/** Returns the name of a time zone, or its code if the app doesn't offer this time zone. */
export const timezoneName = (code: string) =>
  code ? (TIMEZONES.find(({value}) => value === code)?.displayName ?? code) : '';

const MIN_NAME_LENGTH = 3;
const WHEN = ['startDate', 'startTime', 'endDate', 'endTime'] as const;

/** Only checks what the member has changed. Otherwise a project with older invalid data couldn't be saved. */
export function validate(entries: ProjectEntries, before: ProjectEntries) {
  const errors: FormErrors<ProjectEntries> = {};
  if (entries.name !== before.name && entries.name.length < MIN_NAME_LENGTH) errors.name = 'A project name is required';
  if (WHEN.some(name => entries[name] !== before[name])) Object.assign(errors, dateErrors(entries));
  return errors;
}

function dateErrors({startDate, startTime, endDate, endTime}: ProjectDates): FormErrors<ProjectDates> {
  const isReversed = (start: string, end: string) => {
    const [from, to] = [parseDate(start), parseDate(end)];
    return !!from && !!to && to < from;
  };
  if (!startDate || !endDate) return {};
  if (isReversed(startDate, endDate)) return {startDate: "Can't exceed end date", endDate: "Can't precede start date"};
  const isWrongTime =
    startDate === endDate && startTime && endTime && isReversed(`${startDate} ${startTime}`, `${endDate} ${endTime}`);
  return isWrongTime ? {startTime: 'Invalid', endTime: 'Invalid'} : {};
}

const SERVER_KEYS = {
  name: 'event_name',
  type: 'event_type',
  startDate: 'event_date',
  startTime: 'event_time_start',
  endDate: 'event_end_date',
  endTime: 'event_time_end',
  timezone: 'event_timezone',
  location: 'event_location',
  about: 'event_details',
  leadSource: 'lead_source',
} as const;

const names = Object.keys(SERVER_KEYS) as (keyof typeof SERVER_KEYS)[];

/** Returns the name for the analytics of the first field with an error. */
export function firstFault(errors: FormErrors<ProjectEntries>) {
  const name = names.find(name => errors[name]);
  return name && `__${SERVER_KEYS[name]}__error`;
}

/**
 * Without a time zone, the server reads times as UTC. Members mean their local time, so new times are sent with the
 * member's time zone.
 */
function zoneOfNewHours(entries: ProjectEntries, before: ProjectEntries) {
  const areNew = (['startTime', 'endTime'] as const).some(name => entries[name] && entries[name] !== before[name]);
  const zone = areNew && ownTimezone(parseDate(entries.startDate) ?? new Date());
  return zone ? {event_timezone: zone} : {};
}

/** Returns the changes in the format of the server. */
export function changesOf(
  entries: ProjectEntries,
  before: ProjectEntries,
  {customProjectFields = [], timezone}: Pick<NonRealmEvent, 'customProjectFields' | 'timezone'>,
  leadSources: Pick<NonRealmLeadSource, 'label' | 'openText'>[],
) {
  const changed = names.filter(name => entries[name] !== before[name]);
  const fields = customProjectFields.filter(({id}) => entries.customFields[id] !== before.customFields[id]);
  const hasOpenText = leadSources.some(({label, openText}) => label === entries.leadSource && openText);
  return {
    ...Object.fromEntries(changed.map(name => [SERVER_KEYS[name], entries[name]])),
    // A colleague may have chosen a time zone in the meantime, which must not be overwritten.
    ...(!entries.timezone && !timezone && zoneOfNewHours(entries, before)),
    // The text about the old lead source doesn't fit the new one.
    ...(changed.includes('leadSource') && !hasOpenText && {lead_source_open_text: null}),
    ...(fields.length && {
      custom_project_fields: fields.map(({id, name, type}) => ({
        _id: id,
        value: entries.customFields[id],
        name,
        type,
      })),
    }),
  };
}
