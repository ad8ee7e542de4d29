/*
 * Describes the stages and projects of the pipeline as the server sends them, and fetches them
 * with a single request.
 */
import {api} from '@/core/api';

export type ServerStage = {
  _id: string;
  name: string;
  category: string;
  type_cd: number;
  order?: number;
  counts: {active: number; inactive: number};
};

/** Any field can be missing. */
export type ServerProject = {
  _id?: string;
  active_state?: boolean;
  created_at?: string;
  workspace_pipeline_data?: {
    disable_tracking?: boolean;
    current_stage?: {stage_id?: string; moved_on?: string};
  };
  event?: {
    _id: string;
    event_name?: string;
    event_date?: string;
    last_activity_date?: string;
    event_image?: {cloudinary_public_id?: string};
  };
};

/**
 * One answer carries both the stages and a page of projects. `last_page` can be absent, so compare
 * it with care: undefined is not false.
 */
type Pipeline = {user_pipeline_stages: ServerStage[]; data: ServerProject[]; last_page?: boolean};

export const PipelineService = {
  getPipelineNetwork: (params: object) => api.get<Pipeline>('workspaces/pipeline', params),
};
