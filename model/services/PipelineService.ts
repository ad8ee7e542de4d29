import {api} from '@/core/api';

export type ServerStage = {
  _id: string;
  name: string;
  category: string;
  type_cd: number;
  order?: number;
  counts: {active: number; inactive: number};
};

/** The stages with their counts, or a page of projects. */
export const PipelineService = {
  getPipelineNetwork: (params: object) =>
    api.get<{user_pipeline_stages: ServerStage[]; data?: unknown; last_page?: boolean}>('workspaces/pipeline', params),
};
