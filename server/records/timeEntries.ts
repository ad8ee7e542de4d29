import {type Entry, kind} from '../storage/kind';

/** Working time that a member has written down; hours and rate are texts with two decimals. */
export type TimeEntry = Entry & {
  company_id: string;
  user_id: string;
  project_id: string | null;
  description: string;
  billable: boolean;
  completed_on: string;
  hours: string;
  rate: string;
  invoiced_at: string | null;
};

export const timeEntries = kind<TimeEntry>('time_entry', 'company_id');
