/*
 * Stores a company's tokens with the ids of what each one opens.
 */
import {type Entry, kind} from '../storage/kind';

export type Link = Entry & {
  company_id: string;
  token: string;
  opens: {workspace_id?: string; flow_id?: string; file_id?: string; payment_id?: string};
};

export const links = kind<Link>('link');
