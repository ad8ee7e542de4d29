import {FlowController} from '@/model/controllers/FlowController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';

/** If the file was loaded without its members, returns all clients of its project. */
export function clientsOf(flowId: string) {
  const {workspaceId, members} = FlowController.getFlowWithId(flowId) ?? {};
  const project = WorkspaceController.getWorkspaceById(workspaceId);
  const clients = project?.members?.filter(member => member.isClient() || project.serves(member)) ?? [];
  return members ? members.flatMap(({id}) => clients.find(client => client.id === id) ?? []) : clients;
}
