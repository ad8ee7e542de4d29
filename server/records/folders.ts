import {type Entry, kind} from '../storage/kind';

/** A folder for a company's smart file templates. `path` is its name. */
export type Folder = Entry & {path: string; order: number; company_id: string; created_at: string};

export const folders = kind<Folder>('folder', 'company_id');
