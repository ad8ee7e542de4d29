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
  /** The number of projects in this stage. */
  active: number;
  /** The number of archived projects that were in this stage. */
  inactive: number;
}

/** Saved on the device, so that the pipeline can be shown before the server has answered. */
export class PipelineStagesStore {
  static readonly kept: Kept<PipelineStagesStore> = ['stagesByCompany'];

  stagesByCompany: Record<string, readonly PipelineStage[]> = {};

  constructor() {
    makeAutoObservable(this, {stagesByCompany: observableShallow});
  }

  getStageByCompanyId(companyId: string) {
    return this.stagesByCompany[companyId] ?? [];
  }

  /** Ignores a refresh that changes nothing. Each project on the screen shows its stage, and would render again. */
  updateStages(companyId: string, stages: readonly PipelineStage[]) {
    if (compareStructural(this.stagesByCompany[companyId], stages)) return;
    this.stagesByCompany[companyId] = [...stages];
  }

  dispose() {
    reset(this);
  }
}
