import type {MeetingProject} from '@/controllers/Calendar/chooseProject';
import type {CalendarItemEvent} from '@/controllers/Calendar/entries/CalendarItemEvent';
import {
  type MeetingTimes,
  nameOfTimes,
  timesOf,
  timesOfNewMeeting,
  timesToSend,
} from '@/controllers/Calendar/meetingTimes';
import {dayKey} from '@/core/date/dayKeys';

export interface MeetingToEdit {
  meeting?: CalendarItemEvent;
  /** The date for which a new meeting is created. */
  date?: Date;
  project?: MeetingProject;
}

export interface MeetingForm {
  title: string;
  times: MeetingTimes;
  project: MeetingProject;
  description: string;
}

export const NO_PROJECT: MeetingProject = {workspaceId: null, eventId: null, eventName: null};

export function entriesOf({meeting, date, project = NO_PROJECT}: MeetingToEdit): MeetingForm {
  if (!meeting) return {title: '', times: timesOfNewMeeting(date), project, description: ''};
  const {workspaceId, eventId, eventName, title, description} = meeting.fields;
  return {
    title: title ?? '',
    times: timesOf(meeting),
    project: {workspaceId, eventId, eventName},
    description: description ?? '',
  };
}

/**
 * The draft's name contains the meeting's times. So a draft isn't restored for another day, or after someone has moved
 * the meeting.
 */
export const draftName = ({meeting}: MeetingToEdit, {times}: MeetingForm) =>
  meeting ? `meeting.${meeting.id}.${nameOfTimes(times)}` : `meeting.new.${dayKey(times.start)}`;

/**
 * Start and end are always sent together. One of them alone might not fit the times that a colleague has saved in the
 * meantime.
 */
const changesSince = (before: MeetingForm, {title, times, project, description}: MeetingForm) => ({
  ...(title.trim() !== before.title.trim() && {title: title.trim()}),
  ...(nameOfTimes(times) !== nameOfTimes(before.times) && timesToSend(times)),
  ...(project.workspaceId !== before.project.workspaceId && project),
  ...(description !== before.description && {description}),
});

/**
 * Returns the fields to send. `found` has the form's first values and those of earlier requests, because the server may
 * have saved a request although its response was lost.
 */
export const changesOf = (entries: MeetingForm, found: readonly MeetingForm[]): ReturnType<typeof changesSince> =>
  Object.assign({}, ...found.map(before => changesSince(before, entries)));
