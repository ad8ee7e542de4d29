import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';

export interface NewFlow {
  /** Chosen later when the file begins outside of any project. */
  workspaceId?: string | null;
  /** Opened for itself, not to be attached to a letter. */
  isOpeningStandaloneFile: boolean;
  /** Goes straight on to the invoice templates. */
  isGoToInvoiceDirectly?: boolean;
  /** What the open letter has already. */
  attachmentList?: object[];
}

/** Where a smart file begins: from blank, from a template or from one that was sent. */
export const showCreateFlowScreen = (data: NewFlow) =>
  openModal({
    name: PrivateRoutes.CreateFlow,
    passProps: {data},
    title: 'Start from...',
    closeId: Screens.COMPOSER.FILES._CLOSE,
    testID: TestIds.FLOW.CREATE._CLOSE_BUTTON,
    options: {modalPresentationStyle: 'fullScreen'},
  });
