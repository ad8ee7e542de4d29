import {createOnce} from '@/core/createOnce';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {NonRealmFlowsManager} from '@/model/entities/NonRealmFlowsManager';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {FlowService} from '@/model/services/FlowService';
import {WorkspaceService} from '@/model/services/WorkspaceService';
import {rootStore} from '@/stores/rootStore';
import {findNewProject, knownProjectIds} from '../workspace/createProjectOnce';
import {getWorkspace} from '../workspace/fetching';

export type Creation = {workspaceId?: string; templateId?: string; params?: object};
type Created = RawRecord & {_id: string; created_at?: string};

/** The files that the app has seen, and their projects. */
const knownIds = () => [
  ...knownProjectIds(),
  ...NonRealmFlowsManager.instance.getFilteredAll().map(({id}) => id),
  ...Object.values(rootStore.flowStore.flowHash).flatMap(({id, workspaceId}) => [id, String(workspaceId)]),
];

async function newestFlowOf(workspaceId: string) {
  const {flows = []} = (await WorkspaceService.getWorkspace(workspaceId)) as {flows?: Created[]};
  return [...flows].sort((a, b) => (b.created_at ?? '').localeCompare(a.created_at ?? ''))[0];
}

/** A smart file that is there after one request, however often its answer gets lost. Without a project it brings one. */
export async function createFlowOnce(creation: Creation, projectName: string) {
  const {workspaceId, templateId} = creation;
  // Only who knows the project's files can tell a new one from them.
  const isKnown = !workspaceId || NonRealmWorkspaceManager.instance.getById(workspaceId)?.flows;
  if (!isKnown) await getWorkspace(workspaceId);

  return createOnce<Created>({
    name: `flow ${templateId} ${workspaceId ?? projectName}`,
    create: () => FlowService.create(creation),
    knownIds,
    async find(known) {
      const projectId = workspaceId ?? (await findNewProject(projectName, known))?._id;
      const newest = projectId && (await newestFlowOf(projectId));
      return newest && !known.has(newest._id) ? newest : undefined;
    },
  });
}
