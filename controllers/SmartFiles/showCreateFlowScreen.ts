import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';

export interface NewFlow {
  /** If it is missing, the member chooses the project later. */
  workspaceId?: string | null;
  /** The file is opened on its own, and not to attach it to an email. */
  isOpeningStandaloneFile: boolean;
  /** Opens the invoice templates right away. */
  isGoToInvoiceDirectly?: boolean;
  /** The attachments that the open email already has. */
  attachmentList?: object[];
}

/** Lets the member start a smart file: an empty one, or a copy of a template or of a file that was sent. */
export const showCreateFlowScreen = (data: NewFlow) =>
  openModal({
    name: PrivateRoutes.CreateFlow,
    passProps: {data},
    title: 'Start from...',
    closeId: Screens.COMPOSER.FILES._CLOSE,
    testID: TestIds.FLOW.CREATE._CLOSE_BUTTON,
    options: {modalPresentationStyle: 'fullScreen'},
  });
