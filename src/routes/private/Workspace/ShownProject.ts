import type {ProjectRecord} from '@/controllers/Projects/projectRecord';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';

/** The project of a screen: the model's own or, until it has loaded, the few facts with which the screen opened. */
export type ShownProject = NonRealmWorkspace | ProjectRecord;

/** With what the project screen opens. */
export interface ProjectScreenData {
  extra: {workspaceId: string};
  /** Given when the model need not know the project yet. */
  workspace?(): ShownProject;
  stageId?: string;
  selectedView: string;
  isNewInquiry?: boolean;
  /** The contact from whose page the project was opened. */
  contactId?: string;
  backgroundColor?: string;
}
