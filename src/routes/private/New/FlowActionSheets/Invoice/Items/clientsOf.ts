import {FlowController} from '@/model/controllers/FlowController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';

/** The clients of a file, in its own order. Where its record does not name them, they are those of its project. */
export function clientsOf(flowId: string) {
  const {workspaceId, members} = FlowController.getFlowWithId(flowId) ?? {};
  const clients = WorkspaceController.getWorkspaceById(workspaceId)?.members?.filter(member => member.isClient()) ?? [];
  return members ? members.flatMap(({id}) => clients.find(client => client.id === id) ?? []) : clients;
}
