import {createOnce} from '@/core/createOnce';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {NonRealmFlowsManager} from '@/model/entities/NonRealmFlowsManager';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {FlowService} from '@/model/services/FlowService';
import {WorkspaceService} from '@/model/services/WorkspaceService';
import {rootStore} from '@/stores/rootStore';
import {findNewProject, knownProjectIds, PROJECTS} from '../workspace/createProjectOnce';
import {getWorkspace} from '../workspace/fetching';

export type Creation = {
  workspaceId?: string;
  templateId?: string;
  params?: object;
  /** With their current prices. With other prices, the same template creates a different file. */
  services?: object;
};
type Created = RawRecord & {_id: string; workspace_id?: string; created_at?: string};

const knownIds = () => [
  ...knownProjectIds(),
  ...NonRealmFlowsManager.instance.getFilteredAll().map(({id}) => id),
  ...Object.values(rootStore.flowStore.flowHash).flatMap(({id, workspaceId}) => [id, String(workspaceId)]),
];

async function newestFlowOf(workspaceId: string, known: ReadonlySet<string>) {
  const {flows = []} = (await WorkspaceService.getWorkspace(workspaceId)) as {flows?: Created[]};
  const [newest] = flows
    .filter(({_id}) => !known.has(_id))
    .sort((a, b) => (b.created_at ?? '').localeCompare(a.created_at ?? ''));
  return newest;
}

/** Creates the file only once, even if the response is lost. Without a project, the server also creates one. */
export async function createFlowOnce(creation: Creation, projectName: string) {
  const {workspaceId, templateId, services} = creation;
  // The files of the project must be loaded. Otherwise, the app can't tell which file is the new one.
  const isKnown = !workspaceId || NonRealmWorkspaceManager.instance.getById(workspaceId)?.flows;
  if (!isKnown) await getWorkspace(workspaceId);

  return createOnce<Created>({
    name: `flow ${JSON.stringify([templateId, workspaceId ?? projectName, services])}`,
    place: workspaceId ? `files of ${workspaceId}` : PROJECTS,
    create: () => FlowService.create(creation),
    knownIds,
    idsOf: ({_id, workspace_id}) => (workspaceId ? [_id] : [_id, String(workspace_id)]),
    async find(known, others) {
      const projectId = workspaceId ?? (await findNewProject(projectName, known, others))?._id;
      return projectId ? newestFlowOf(projectId, known) : undefined;
    },
  });
}
