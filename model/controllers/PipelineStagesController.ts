/*
 * Loads the project stages of the connected company with their project counts, and answers
 * questions about them from the store. updatePipelineStages fetches the stages, converts and sorts
 * them, and stores them under the company id. The readers start from getStages, so they find
 * nothing until that has happened for the current company.
 */
import {PIPELINE} from '@/constants/AppConstants/PIPELINE';
import {PIPELINE_STAGES_CD} from '@/constants/DomainConstants/PIPELINE_STAGES_CD';
import {PIPELINE_STAGES_NAMES_MAP} from '@/constants/DomainConstants/PIPELINE_STAGES_NAMES_MAP';
import {DatadogLogger} from '@/core/DatadogLogger';
import {Log} from '@/core/Log';
import {PipelineService, type ServerStage} from '@/model/services/PipelineService';
import type {PipelineStage} from '@/stores/PipelineStagesStore';
import {rootStore} from '@/stores/rootStore';

const countBehind = (name: 'active' | 'inactive') => getStages().reduce((sum, stage) => sum + stage[name], 0);

function getStages() {
  const {companyId} = rootStore.userStore;
  // Without a company the list is empty, so the lookups give undefined and the counts 0.
  return companyId ? rootStore.pipelineStagesStore.getStageByCompanyId(companyId) : [];
}

export const PipelineStagesController = {
  getStages,
  getStageById: (id?: string | null) => getStages().find(stage => stage.id === id),
  getStageByType: (type: string) => getStages().find(stage => stage.type === type),

  /** Returns the first stage if the company doesn't have this one. */
  getNextStage(id?: string | null): PipelineStage | undefined {
    const stages = getStages();
    // An unknown id has the index -1, and -1 + 1 = 0 gives the first stage. After the last of 5
    // stages, the index 5 is past the end and gives undefined.
    return stages[stages.findIndex(stage => stage.id === id) + 1];
  },

  /** For "active" and "archived", returns the number of all active or all archived projects. */
  projectsCountByStageId(id: string) {
    // These two keys are not stages, so they are handled before the lookup by id.
    if (id === PIPELINE.ACTIVE_PROJECTS._KEY) return countBehind('active');
    if (id === PIPELINE.ARCHIVED._KEY) return countBehind('inactive');
    // A single stage counts only its active projects, and an unknown one gives 0.
    return PipelineStagesController.getStageById(id)?.active ?? 0;
  },

  async updatePipelineStages() {
    Log.log('updatePipelineStages - fetching stages and counts');
    try {
      const params = {counts_only: true, user_id: rootStore.userStore.id};
      const {user_pipeline_stages} = await PipelineService.getPipelineNetwork(params);
      storeStages(parseAndSortServerStages(user_pipeline_stages));
    } catch (error) {
      DatadogLogger.log('updatePipelineStages failed to fetch stages', DatadogLogger.LogType._E, {error});
      Log.log('updatePipelineStages - Failed to fetch stages with error: ', error);
      // The error is logged and passed on, so callers have to handle it. The stored stages stay as
      // they were.
      throw error;
    }
  },
};

function storeStages(stages: PipelineStage[]) {
  const {companyId} = rootStore.userStore;
  // The company is read after the response has arrived. If there is none, the stages are dropped
  // with a warning.
  if (companyId) {
    Log.log('updatePipelineStages - stages fetch completed successfully');
    rootStore.pipelineStagesStore.updateStages(companyId, stages);
  } else {
    DatadogLogger.log('updatePipelineStages - stages fetched but missing companyId', DatadogLogger.LogType._W);
  }
}

/**
 * Sorting comes after the conversion, because toStage fills in a missing order. map returns a new
 * array, so the response keeps its own order.
 */
const parseAndSortServerStages = (stages: ServerStage[]) => stages.map(toStage).sort((a, b) => a.order - b.order);

/**
 * A stage without a numeric order takes its type_cd: with type_cd 3 it gets the order 3. An order
 * of 0 is kept. A name that is not in the map is shown itself, in capitals.
 */
const toStage = ({_id, name, category, type_cd, order, counts}: ServerStage): PipelineStage => ({
  id: _id,
  nameCaps: (PIPELINE_STAGES_NAMES_MAP[name]?.displayName ?? name).toUpperCase(),
  category,
  typeCd: type_cd,
  type: PIPELINE_STAGES_CD[type_cd],
  order: typeof order === 'number' ? order : type_cd,
  active: counts.active,
  inactive: counts.inactive,
});
