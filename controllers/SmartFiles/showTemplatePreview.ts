/*
 * Opens a template in the smart file screen in preview mode, with a button to leave on the left
 * and a USE button on the right. Whether a `componentId` is given decides both how the screen
 * opens and how the leave button looks.
 */
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {FlowController} from '@/model/controllers/FlowController';
import {PublicRoutes} from '@/navigation/RouteNames';
import {openSmartFile} from './openSmartFile';
import type {LoadedFlow} from './SmartFileScreenData';

const {SELECT} = Screens.WORKSPACE_FILE.FLOW;
const ids = TestIds.MY_TEMPLATES._PREVIEW;

/** Opens a template as clients would see it, with a button that runs `onPress`. Resolves when the preview is open. */
export function showTemplatePreview(componentId: string | undefined, {_id}: {_id: string}, onPress: () => void) {
  // With a `componentId` the preview isn't a modal and gets a back icon; without one it is a modal
  // and gets a close icon. `isModal` below depends on the same value, so change the two together.
  const leave = componentId
    ? {id: SELECT._PREVIEW, icon: ICON_IMAGE.NAV_BAR._BACK}
    : {id: SELECT._CLOSE, icon: ICON_IMAGE.NAV_BAR._CLOSE};
  // `onPress` reaches the button as a prop of its component, not through the button's id.
  const use = {
    id: Screens.MY_TEMPLATES._PREVIEW._USE_TEMPLATE,
    component: {
      name: PublicRoutes.NavBarButton,
      passProps: {
        buttonText: 'USE',
        backgroundColor: Colors._QUILLNEST,
        testID: ids._USE_TEMPLATE_BUTTON,
        onPress,
      },
    },
  };
  return openSmartFile(
    {
      originalFlowId: _id,
      isPreview: true,
      isModal: !componentId,
      webviewAction: FlowBuilderCommands.goToFlowPreview,
      getEntity: () => FlowController.getEntity(_id) as Promise<LoadedFlow>,
      flowAnalyticsParams: {smart_file_load_type: 'exists', workspace_load_type: 'exists'},
    },
    {
      id: Screens.MY_TEMPLATES._SHOW_TEMPLATE_ID,
      topBarProperties: {
        leftButtons: [{...leave, testID: ids._BACK_BUTTON, color: Colors.GREY._TWO}],
        rightButtons: [use],
      },
    },
    componentId,
  );
}
