/*
 * Shows the preview of the open file in FlowBuilderModal, with the mobile and desktop tabs as its
 * header.
 */
import {FlowPreviewActions} from '@/bridge/FlowPreviewActions';
import {Screens} from '@/constants/Screens';
import {WEBVIEW_API} from '@/constants/WEBVIEW_API';
import {FlowBuilderModal} from './FlowBuilderModal';
import {FlowPreviewButtons} from './FlowPreviewButtons';

interface FlowInternalPreviewScreenProps {
  componentId: string;
  isActiveRevision: boolean;
}

/**
 * `opening` is a closure because the modal calls it without arguments, on mount and again when the
 * page reports that it has reloaded.
 */
export const FlowInternalPreviewScreen = ({componentId, isActiveRevision}: FlowInternalPreviewScreenProps) => (
  <FlowBuilderModal
    componentId={componentId}
    opening={() => FlowPreviewActions.showPreview(isActiveRevision)}
    closing={FlowPreviewActions.closePreview}
    loadedEvent={WEBVIEW_API.FLOW.INBOUND.PREVIEW._GO_TO}
    closeId={Screens.NEW.FLOW.PREVIEW._CLOSE}
    analytics={{eventName: 'flow_internal_preview', pageName: 'Flow Internal Preview Screen View'}}
    header={<FlowPreviewButtons />}
  />
);
