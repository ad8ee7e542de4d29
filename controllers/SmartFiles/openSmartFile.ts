/*
 * Opens the screen of a file, either to edit it or as a preview. The bridge is prepared first,
 * then the layout is built and shown, and the request to rate the app comes last. New files take
 * this path too, with null as their id.
 */
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {Colors} from '@/constants/Colors';
import {ERateAppTriggers} from '@/constants/ERateAppTriggers';
import {Screens} from '@/constants/Screens';
import {RateAppController} from '@/controllers/RateApp/RateAppController';
import {SmartFileBuilderBridge} from '@/controllers/SmartFileBuilder/SmartFileBuilderBridge';
import {leaveButton} from '@/navigation/leaveButton';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {screenLayout} from '@/navigation/screenLayout';
import type {TopBarOptions} from '@/platform/navigation/types';
import type {SmartFileScreenData} from './SmartFileScreenData';
import {sendTestButton} from './sendTestButton';

interface HowToOpen {
  id?: string;
  /** Options that replace those of the top bar. Only a preview has a top bar. */
  topBarProperties?: TopBarOptions;
  isFromContractSignedPush?: boolean;
}

/**
 * A file that hasn't been created has no id to send, so its preview gets no test button.
 */
const previewBar = (flowId: string | null): TopBarOptions => ({
  title: {text: 'Preview', ...DESIGN._TITLE},
  noBorder: true,
  elevation: 0,
  rightButtons: flowId ? [sendTestButton(flowId)] : [],
});

/** The file is pushed onto the screen `componentId`, or opens in a modal without it. */
export async function openSmartFile(
  data: SmartFileScreenData,
  {id, topBarProperties, isFromContractSignedPush}: HowToOpen = {},
  componentId?: string,
) {
  // This comes before the navigation, so that the bridge is ready when the screen starts.
  SmartFileBuilderBridge.setSmartFileBuilderDataOnLoad(data.originalFlowId);
  const name = data.isPreview ? PrivateRoutes.FlowPreview : PrivateRoutes.FlowView;
  // The top bar is merged in order: the defaults, the preview's bar, then the caller's options. A
  // new file's `noBorder: false` and `elevation: 1` therefore win over the preview's true and 0.
  const layout = screenLayout(
    name,
    {data},
    {
      popGesture: false,
      modalPresentationStyle: data.isPreview ? 'pageSheet' : 'fullScreen',
      layout: {componentBackgroundColor: Colors.WHITE._ONE},
      statusBar: {drawBehind: true},
      topBar: {
        visible: !!data.isPreview,
        drawBehind: false,
        animate: true,
        leftButtons: [leaveButton(false, Screens.WORKSPACE_FILE.FLOW.SELECT)],
        ...(data.isPreview && previewBar(data.originalFlowId)),
        ...topBarProperties,
      },
    },
  );
  const component = {...layout, id};
  // Waiting here keeps the rating request from starting before the navigation is done, or after it
  // has failed.
  if (componentId) await NavigationAdapter.push(componentId, {component});
  else await NavigationAdapter.showModal({stack: {children: [{component}]}});
  if (isFromContractSignedPush) void RateAppController.onTriggerInitiated(ERateAppTriggers.ContractSigned);
}
