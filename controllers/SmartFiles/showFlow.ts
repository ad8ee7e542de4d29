import {Screens} from '@/constants/Screens';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';

interface ShownFlow {
  flowId?: string;
  workspaceId?: string;
  /** Opened for itself, not to be attached to a letter. */
  isOpeningStandaloneFile?: boolean;
}

export const showFlow = ({flowId, ...data}: ShownFlow) =>
  openModal({
    name: PrivateRoutes.FlowView,
    passProps: {data: {...data, originalFlowId: flowId, isModal: true}},
    closeId: Screens.WORKSPACE_FILE.FLOW.SELECT._CLOSE,
    options: {modalPresentationStyle: 'fullScreen', popGesture: false},
  });
