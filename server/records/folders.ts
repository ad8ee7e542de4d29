import {type Entry, kind} from '../storage/kind';

/** Where a company keeps templates of smart files; the path is the folder's name. */
export type Folder = Entry & {path: string; order: number; company_id: string; created_at: string};

export const folders = kind<Folder>('folder', 'company_id');
