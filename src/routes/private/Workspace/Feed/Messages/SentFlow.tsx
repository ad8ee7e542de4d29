import {observer} from 'mobx-react-lite';
import {FlowController} from '@/model/controllers/FlowController';
import type {NonRealmFeedItem} from '@/model/entities/NonRealmFeedItem';
import {MicroFlow} from '../../Flows/MicroFlow';
import {isGuestIn} from '../../isGuestIn';
import {openFlow, openFlowMenu} from '../flowOpeners';

interface SentFlowProps {
  feedItem: NonRealmFeedItem;
  workspaceId: string;
}

/** If the file was deleted, its title comes from the email. */
export const SentFlow = observer(function SentFlow({feedItem, workspaceId}: SentFlowProps) {
  const {flowId = '', title, status} = feedItem;
  // Without a flow, `isValid` is false, and a press makes `openFlow` show the notice about
  // deletion instead of opening anything. For a guest `isValid` is false too, but a press still
  // opens a flow that exists.
  const flow = FlowController.getExistingFlowWithId(flowId);

  return (
    <MicroFlow
      flow={flow ?? {id: flowId, title, status}}
      isValid={Boolean(flow) && !isGuestIn(workspaceId)}
      onFlowPress={() => openFlow({flowId, title, workspaceId, isThere: Boolean(flow)})}
      onThreeDotsPress={openFlowMenu}
    />
  );
});
