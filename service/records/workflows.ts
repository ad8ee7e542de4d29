import {type Entry, kind} from '../storage/kind';

/** A company's automation: steps that follow when a lead form is filled in. */
export type Workflow = Entry & {company_id: string; title: string};

export const workflows = kind<Workflow>('workflow', 'company_id');
