/*
 * Gathers the two days from which a file's payments fall due: its first publishing, and its
 * project's event, or null without a project.
 */
import type {Records} from '../storage/Records';
import type {Dates} from './dueDates';
import {projects} from './projects';
import type {SmartFile} from './smartFiles';

export const datesOf = (
  records: Records,
  {workspace_id, first_published_at}: Pick<SmartFile, 'workspace_id' | 'first_published_at'>,
): Dates => ({
  sentOn: first_published_at,
  projectDay: records.get(projects, workspace_id ?? undefined)?.event.event_date ?? null,
});
