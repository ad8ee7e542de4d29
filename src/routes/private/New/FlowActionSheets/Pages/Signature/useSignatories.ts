/*
 * Supplies the members of a flow's workspace as signatories and lets the member add one more. The
 * list is read synchronously from the controllers into local state. After someone is added, the
 * flow is requested again, the list is re-read, and the new person is passed on to the web page.
 */
import {useState} from 'react';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {ProjectViewController} from '@/controllers/Projects/ProjectViewController';
import {tryAndLog} from '@/core/tryAndLog';
import {FlowController} from '@/model/controllers/FlowController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';

const projectOf = (flowId: string) => FlowController.getFlowWithId(flowId)?.workspaceId ?? '';

const participantsOf = (flowId: string) => WorkspaceController.getWorkspaceById(projectOf(flowId))?.members ?? [];

export function useSignatories(flowId: string) {
  const [signatories, setSignatories] = useState(() => participantsOf(flowId));

  const onAdded = async (userId: string) => {
    await tryAndLog('The smart file', () => FlowController.getFlow(flowId));
    const participants = participantsOf(flowId);
    setSignatories(participants);
    const added = participants.find(({id}) => id === userId);
    // By now the list in state is already replaced; without a matching member only the message to
    // the web page is skipped.
    if (!added) return;
    const known = added.toRecord();
    // id and name stand after the spread, so they win over fields of the same name in the record.
    injectJavaScript(FlowBuilderCommands.addMember({...known, id: userId, name: added.fullName}));
  };
  const addParticipant = () =>
    void ProjectViewController.showAttachUserTo({workspaceId: projectOf(flowId), text: 'Add participant', onAdded});

  return {signatories, addParticipant};
}
