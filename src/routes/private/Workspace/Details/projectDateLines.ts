import type {ProjectDates, ProjectMoment} from '@/controllers/Projects/ProjectDetailsSection';
import {formatWithPattern} from '@/core/date/formatWithPattern';

const textOf = ({date, time}: ProjectMoment) =>
  formatWithPattern(date, 'ddd, MMM D, YYYY') + (time ? ` At ${time}` : '');

/** A project's days in one line, or in two when it has a beginning and an end. */
export function projectDateLines({start, end}: ProjectDates) {
  if (start && end) return [`From ${textOf(start)}`, `To ${textOf(end)}`];
  const only = start ?? end;
  return only ? [textOf(only)] : [];
}
