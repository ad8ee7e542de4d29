/*
 * Shows a lead form as its clients see it, by opening it as a smart file in preview mode. The
 * form's `_id` serves as the flow's id, both for loading the flow and for the opened file. The top
 * bar gets a back button and a share button, whose action comes from the caller.
 */
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {openSmartFile} from '@/controllers/SmartFiles/openSmartFile';
import type {LoadedFlow} from '@/controllers/SmartFiles/SmartFileScreenData';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {FlowController} from '@/model/controllers/FlowController';
import {PublicRoutes} from '@/navigation/RouteNames';
import type {LeadForm} from '@/stores/LeadFormsStore';

/**
 * `componentId` names the screen onto which the preview is pushed; `isModal: false` below belongs
 * to that.
 */
export function showLeadFormPreview(componentId: string, {_id}: LeadForm, onShare: () => void) {
  const page = ANALYTICS_PAGES.LEAD_FORMS.LEAD_FORMS_PREVIEW;
  // Counted when the preview is asked for, before the flow has loaded, so an opening that fails
  // later is included.
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, 'lead_form_preview', {page});
  const {_BACK_BUTTON, _SHARE_BUTTON} = TestIds.LEAD_FORMS._PREVIEW;
  const back = {id: Screens.WORKSPACE_FILE.FLOW.SELECT._PREVIEW, testID: _BACK_BUTTON, icon: ICON_IMAGE.NAV_BAR._BACK};
  // A component instead of a plain button, so `onPress` is handed over as a prop and runs without
  // a listener for the button's id.
  const share = {
    id: Screens.LEAD_FORMS._PREVIEW._SHARE,
    component: {
      name: PublicRoutes.NavBarButton,
      passProps: {buttonText: 'SHARE', testID: _SHARE_BUTTON, backgroundColor: Colors._QUILLNEST, onPress: onShare},
    },
  };
  return openSmartFile(
    {
      originalFlowId: _id,
      isPreview: true,
      isModal: false,
      // `activeMode` stands after the spread, so it is true whatever `opened` holds.
      webviewAction: opened => FlowBuilderCommands.goToFlowPreview({...opened, activeMode: true}),
      getEntity: () => FlowController.getEntity(_id, true) as Promise<LoadedFlow>,
      flowAnalyticsParams: {smart_file_load_type: 'exists', workspace_load_type: 'exists'},
    },
    {
      topBarProperties: {
        title: {text: 'Live form', ...DESIGN._TITLE},
        leftButtons: [{...back, color: Colors.GREY._TWO}],
        rightButtons: [share],
      },
    },
    componentId,
  );
}
