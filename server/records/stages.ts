import {PIPELINE_STAGES} from '@/constants/DomainConstants/PIPELINE_STAGES';
import {idOf} from '../storage/ids';
import {type Entry, kind} from '../storage/kind';
import type {Records} from '../storage/Records';

export type Stage = Entry & {
  company_id: string;
  name: string;
  /** The type of the stage: its index in `PIPELINE_STAGES_CD`. */
  type_cd: number;
  category: 'lead' | 'booked' | 'other';
  order: number;
};

export const stages = kind<Stage>('stage', 'company_id');

const OWN = 8;
const typeCodes: Record<string, number> = {
  _INQUIRY_: 0,
  _FOLLOW_UP_: 1,
  _MEETING_: 2,
  _PROPOSAL_SENT_: 3,
  _PROPOSAL_SIGNED_: 4,
  _CONTRACT_SIGNED_: 4,
  _RETAINER_PAID_: 5,
  _PLANNING_: 6,
  _CLOSED_: 7,
};

const categoryOf = (type_cd: number) => {
  if (type_cd === OWN) return 'other';
  return type_cd < 4 ? 'lead' : 'booked';
};

/** Creates the stages of a company's pipeline. Their ids follow from the company and the name of the stage. */
export function addStages(records: Records, company_id: string, names: string[] = PIPELINE_STAGES.map(s => s.name)) {
  names.forEach((name, order) => {
    const type_cd = typeCodes[name] ?? OWN;
    const _id = stageId(company_id, name);
    records.put(stages, {_id, company_id, name, type_cd, category: categoryOf(type_cd), order});
  });
}

export const stageId = (companyId: string, name: string) => idOf(`stage ${name} of ${companyId}`);
