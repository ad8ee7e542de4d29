import {compareStructural, makeAutoObservable, observableShallow} from 'mobx';
import type {Kept} from './persistence';
import {reset} from './reset';

export interface PipelineStage {
  id: string;
  nameCaps: string;
  category: string;
  typeCd: number;
  type: string;
  order: number;
  /** How many projects are in it. */
  active: number;
  /** How many archived ones were. */
  inactive: number;
}

/** The stages of each business with their counts, so that the pipeline shows before the server has answered. */
export class PipelineStagesStore {
  static readonly kept: Kept<PipelineStagesStore> = ['stagesByCompany'];

  stagesByCompany: Record<string, readonly PipelineStage[]> = {};

  constructor() {
    makeAutoObservable(this, {stagesByCompany: observableShallow});
  }

  getStageByCompanyId(companyId: string) {
    return this.stagesByCompany[companyId] ?? [];
  }

  /** Every project in sight shows its stage, so a refresh that says the same must not redraw them all. */
  updateStages(companyId: string, stages: readonly PipelineStage[]) {
    if (compareStructural(this.stagesByCompany[companyId], stages)) return;
    this.stagesByCompany[companyId] = [...stages];
  }

  dispose() {
    reset(this);
  }
}
