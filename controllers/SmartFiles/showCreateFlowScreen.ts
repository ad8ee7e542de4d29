/*
 * Opens the full-screen modal in which the member picks what a new file starts from, and passes
 * the data on unchanged.
 */
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';

export interface NewFlow {
  /** If it is missing, the member chooses the project later. */
  workspaceId?: string | null;
  /**
   * Unlike the other fields this one is required, so each caller has to decide it.
   */
  isOpeningStandaloneFile: boolean;
  isGoToInvoiceDirectly?: boolean;
  attachmentList?: object[];
}

export const showCreateFlowScreen = (data: NewFlow) =>
  openModal({
    name: PrivateRoutes.CreateFlow,
    passProps: {data},
    title: 'Start from...',
    closeId: Screens.COMPOSER.FILES._CLOSE,
    testID: TestIds.FLOW.CREATE._CLOSE_BUTTON,
    options: {modalPresentationStyle: 'fullScreen'},
  });
