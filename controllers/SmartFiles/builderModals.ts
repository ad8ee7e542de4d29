/*
 * Opens the preview of a file and the contract as page sheets with the same look. Each has its own
 * close id, and the preview adds a button for sending a test.
 */
import {Screens} from '@/constants/Screens';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {sendTestButton} from './sendTestButton';

/**
 * Spreading is shallow: options with their own `topBar` must spread `LOOK.topBar` too, or they
 * lose these two settings.
 */
const LOOK = {modalPresentationStyle: 'pageSheet', topBar: {noBorder: true, animate: false}} as const;

/** Shows the open file as its clients see it. The preview uses the builder's web page. */
export const showInternalFlowPreview = (flowId: string, isActiveRevision: boolean) =>
  openModal({
    name: PrivateRoutes.FlowInternalPreview,
    passProps: {isActiveRevision},
    title: 'Preview',
    closeId: Screens.NEW.FLOW.PREVIEW._CLOSE,
    options: {...LOOK, topBar: {...LOOK.topBar, rightButtons: [sendTestButton(flowId)]}},
  });

export const showFlowContract = () =>
  openModal({
    name: PrivateRoutes.FlowContract,
    title: 'Contract',
    closeId: Screens.NEW.FLOW.CONTRACT._CLOSE,
    options: LOOK,
  });
