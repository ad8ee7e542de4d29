/*
 * Supplies the handlers and switch states for the sheet of the current lead form. Turning a form
 * on and removing an automation are requests made from the open sheet, each with its own busy
 * flag. Turning a form off and choosing an automation are left to other sheets.
 */
import {useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {removeAutomation, turnOnLeadForm} from '@/controllers/LeadForms/changeLeadForm';
import {openShareMenu} from '@/controllers/LeadForms/LeadFormsActions';
import {
  showDeactivateLeadFormsActionSheet,
  showLeadFormsAutomationsList,
} from '@/controllers/LeadForms/LeadFormsOpeners';
import {showLeadFormPreview} from '@/controllers/LeadForms/showLeadFormPreview';
import {turnOffWithNotice} from '@/controllers/LeadForms/turnOffWithNotice';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {skipWhileRunning} from '@/core/skipWhileRunning';
import {notices} from '@/navigation/notices';
import {useActionsUltraActionSheet} from '@/src/app/Components/sheets/useActionsUltraActionSheet';
import {rootStore} from '@/stores/rootStore';

export interface LeadFormSheetProps {
  componentId: string;
  /** `componentId` is the list of lead forms. The preview is pushed onto its stack. */
  data: {componentId: string};
}

const {LEAD_FORMS_ACTION_SHEET: PAGE, LEAD_FORMS_PREVIEW} = ANALYTICS_PAGES.LEAD_FORMS;

const track = (action: string, properties: object = {}) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, action, {page: PAGE, ...properties});

/**
 * Returns a busy flag and a function that runs a request. A failure is logged and shown as a
 * notice but not thrown again, so callers can drop the promise.
 */
function useRequest(failureText: string, seconds: number) {
  const [isBusy, setBusy] = useState(false);
  // Passed as an initializer, `skipWhileRunning` is called by React for the first render only.
  // Calling it on each render would give a new guard that knows nothing of a running request.
  const [once] = useState(skipWhileRunning);

  const run = (request: () => Promise<unknown>) =>
    once(async () => {
      setBusy(true);
      try {
        await request();
      } catch (error) {
        Log.log(failureText, error);
        void notices.error(failureText, seconds);
      }
      // Reached after success and failure alike, because the error is caught above.
      setBusy(false);
    });
  return [isBusy, run] as const;
}

export function useLeadFormsActionSheet({componentId, data}: LeadFormSheetProps) {
  const form = rootStore.leadForms.currentItem;
  const isLive = form?.public_flow_status === 'live';
  const hasAutomation = !!form?.public_flow_workflow_id;

  const {providerProps, wrapperProps} = useActionsUltraActionSheet({
    componentId,
    data: undefined,
    analytics: {
      mainEvent: ANALYTICS_EVENT_NAMES._LOAD,
      eventName: 'lead_forms',
      pageName: PAGE,
    },
  });
  const {close} = providerProps;
  const [isTurningOn, turnOn] = useRequest('something went wrong. please try again', 1.5);
  const [isRemoving, remove] = useRequest('Automation was not removed. Try again later.', 2.5);

  const toggleLiveForm = () => {
    if (!form || isTurningOn) return;
    const {public_flow_status: status, has_pending_changes} = form;
    track('lead_forms_toggle_live', {status, has_pending_changes, toggle_to: isLive ? 'off' : 'on'});
    // Turning on needs no confirmation, so the request starts here and the switch shows its
    // progress.
    if (!isLive) return void turnOn(() => turnOnLeadForm(form));
    close();
    // The request runs only if the member confirms. The closure keeps this form, whichever one is
    // current by then.
    void showDeactivateLeadFormsActionSheet(() => turnOffWithNotice(form));
  };

  const toggleAutomation = () => {
    if (!form || isRemoving) return;
    track('lead_form_toggle_automation', {has_connected_automation: hasAutomation, toggle_to: !hasAutomation});
    // Off means removing the connected automation. On can't be done directly, as the member first
    // has to pick one from the list.
    if (hasAutomation) void remove(() => removeAutomation(form));
    else void showLeadFormsAutomationsList();
  };

  return {
    wrapperProps,
    close,
    onSharePress: () => form && void openShareMenu(form, PAGE),
    onPreviewPress() {
      if (!form) return;
      close();
      track('lead_forms_preview');
      // Sharing from the preview is passed the preview's page, while `onSharePress` passes the
      // page of this sheet.
      void showLeadFormPreview(data.componentId, form, () => void openShareMenu(form, LEAD_FORMS_PREVIEW));
    },
    liveSwitch: {isOn: isLive, isBusy: isTurningOn, onPress: toggleLiveForm, onSwitchPress: toggleLiveForm},
    automationSwitch: {
      isOn: hasAutomation,
      isBusy: isRemoving,
      onSwitchPress: toggleAutomation,
      // A tap on the label opens the list even if an automation is connected, where the switch
      // would remove it.
      onPress() {
        track('lead_form_trigger_automation');
        void showLeadFormsAutomationsList();
      },
    },
  };
}
