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
  /** What the template sells by now: with other prices it makes another file. */
  services?: object;
};
type Created = RawRecord & {_id: string; workspace_id?: string; created_at?: string};

/** The files that the app has seen, and their projects. */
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

/** A smart file that is there after one request, however often its answer gets lost. Without a project it brings one. */
export async function createFlowOnce(creation: Creation, projectName: string) {
  const {workspaceId, templateId, services} = creation;
  // Only who knows the project's files can tell a new one from them.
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
