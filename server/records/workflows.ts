import {type Entry, kind} from '../storage/kind';
import type {Task} from './tasks';

/** Emails to clients have the id of their template, which also has the attachments. */
type Step = Pick<Task, 'type' | 'description'> & {email_template_id?: string};

/** A company's automation: steps that follow when a lead form is filled in. */
export type Workflow = Entry & {company_id: string; title: string; steps: Step[]};

export const workflows = kind<Workflow>('workflow', 'company_id');
