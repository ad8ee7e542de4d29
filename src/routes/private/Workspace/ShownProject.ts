import type {ProjectRecord} from '@/controllers/Projects/projectRecord';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';

/** The project that a screen shows. Until the project has loaded, this is the data that the screen was opened with. */
export type ShownProject = NonRealmWorkspace | ProjectRecord;

export interface ProjectScreenData {
  extra: {workspaceId: string};
  /** Set if the model may not contain the project yet. */
  workspace?(): ShownProject;
  stageId?: string;
  selectedView: string;
  isNewInquiry?: boolean;
  /** The contact from whose page the project was opened. */
  contactId?: string;
  backgroundColor?: string;
}
