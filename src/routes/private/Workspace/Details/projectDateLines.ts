import type {ProjectDates, ProjectMoment} from '@/controllers/Projects/ProjectDetailsSection';
import {printDate} from '@/core/date/printDate';

const textOf = ({date, time}: ProjectMoment) => printDate(date, 'ddd, MMM D, YYYY') + (time ? ` At ${time}` : '');

/** A project's days in one line, or in two when it has a beginning and an end. */
export function projectDateLines({start, end}: ProjectDates) {
  if (start && end) return [`From ${textOf(start)}`, `To ${textOf(end)}`];
  const only = start ?? end;
  return only ? [textOf(only)] : [];
}
