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
  /** Absent for a new one. */
  meeting?: CalendarItemEvent;
  /** Of a new one. */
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

/** What was begun for another day, or before somebody moved the meeting, is not to be taken up. */
export const draftName = ({meeting}: MeetingToEdit, {times}: MeetingForm) =>
  meeting ? `meeting.${meeting.id}.${nameOfTimes(times)}` : `meeting.new.${dayKey(times.start)}`;

/** The times go together: half of them would not fit those that a colleague has chosen meanwhile. */
const changesSince = (before: MeetingForm, {title, times, project, description}: MeetingForm) => ({
  ...(title.trim() !== before.title.trim() && {title: title.trim()}),
  ...(nameOfTimes(times) !== nameOfTimes(before.times) && timesToSend(times)),
  ...(project.workspaceId !== before.project.workspaceId && project),
  ...(description !== before.description && {description}),
});

/** `found`: what the form began with, and what earlier tries have sent, as `changedFields` takes it. */
export const changesOf = (entries: MeetingForm, found: readonly MeetingForm[]): ReturnType<typeof changesSince> =>
  Object.assign({}, ...found.map(before => changesSince(before, entries)));
