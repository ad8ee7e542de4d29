/*
 * Holds the id of the selected pipeline stage and ties reloading to it. A change of company puts
 * the selection back to the active projects and requests the stages again, while a second effect
 * listens for events that may have changed the projects.
 */
import {useEffect, useState} from 'react';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {PIPELINE} from '@/constants/AppConstants/PIPELINE';
import {PipelineProjectsController} from '@/controllers/Projects/PipelineProjectsController';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import {tryAndLog} from '@/core/tryAndLog';
import {CompanyController} from '@/model/controllers/CompanyController';
import {PipelineStagesController} from '@/model/controllers/PipelineStagesController';
import {rootStore} from '@/stores/rootStore';

const ACTIVE = PIPELINE.ACTIVE_PROJECTS._KEY;

/** The selected stage. Its projects are loaded again whenever they may have changed. */
export function usePipelineStage() {
  const [selectedStageId, setSelectedStageId] = useState<string>(ACTIVE);
  const companyId = CompanyController.getConnectedCompanyId();

  useEffect(() => {
    // A falsy result from `enterCompany` ends the effect here, so the stage the member chose stays
    // selected.
    if (!companyId || !rootStore.projectsStore.enterCompany(companyId)) return;
    Log.log('Company switched - clearing in memory data and fetching projects');
    setSelectedStageId(ACTIVE);
    void tryAndLog('The stages of the pipeline', PipelineStagesController.updatePipelineStages);
  }, [companyId]);

  // The listeners hold the stage id of their render. So they are replaced when the selection
  // changes, or they would go on reloading the previous stage.
  useEffect(() => {
    const reload = () => PipelineProjectsController.reload(selectedStageId);
    const subscriptions = [EVENT.PIPELINE._UPDATED, EVENT.WORKSPACE._DELETED].map(event =>
      AppEventBus.instance.addListener(event, reload),
    );
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [selectedStageId]);

  return {selectedStageId, setSelectedStageId};
}
