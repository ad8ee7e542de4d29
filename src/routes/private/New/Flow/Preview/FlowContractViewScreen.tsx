import {SmartFieldWebActions} from '@/bridge/SmartFieldWebActions';
import {Screens} from '@/constants/Screens';
import {WEBVIEW_API} from '@/constants/WEBVIEW_API';
import {FlowBuilderModal} from './FlowBuilderModal';

interface FlowContractViewScreenProps {
  componentId: string;
  parentComponentId: string;
}

/** The contract of the open file. */
export const FlowContractViewScreen = (ids: FlowContractViewScreenProps) => (
  <FlowBuilderModal
    {...ids}
    opening={SmartFieldWebActions.showContract}
    closing={SmartFieldWebActions.closeContract}
    loadedEvent={WEBVIEW_API.FLOW.INBOUND.MODAL._LOADED}
    closeId={Screens.NEW.FLOW.CONTRACT._CLOSE}
    analytics={{eventName: 'flow_contract', pageName: 'Flow Builder Contract Screen View'}}
  />
);
