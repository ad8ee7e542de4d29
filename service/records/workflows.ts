import {type Entry, kind} from '../storage/kind';
import type {Task} from './tasks';

/** A company's automation: steps that follow when a lead form is filled in. */
export type Workflow = Entry & {company_id: string; title: string; steps: Pick<Task, 'type' | 'description'>[]};

export const workflows = kind<Workflow>('workflow', 'company_id');
