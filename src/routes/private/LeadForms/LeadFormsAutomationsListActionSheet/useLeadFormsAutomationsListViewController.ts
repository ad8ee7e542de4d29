/*
 * Feeds the automations sheet from the lead form store and carries out the choice. The list is
 * fetched if it is empty, and the fetch must fill the store, since its result is not used here. A
 * press connects the automation to the current form behind a loading view, then closes the sheet
 * whether or not that worked.
 */
import {useRef} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {connectAutomation} from '@/controllers/LeadForms/changeLeadForm';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {CompanyController} from '@/model/controllers/CompanyController';
import {InAppNotification} from '@/navigation/InAppNotification';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {useLoaded} from '@/src/app/Components/lists/useLoaded';
import {useActionsUltraActionSheet} from '@/src/app/Components/sheets/useActionsUltraActionSheet';
import {rootStore} from '@/stores/rootStore';

const PAGE = 'automation_list_action_sheet';

export function useLeadFormsAutomationsListViewController(componentId: string) {
  const {automationsList, currentItem} = rootStore.leadForms;
  // Set by the first accepted press and not reset, as the sheet closes afterwards. A ref changes
  // at once, so a quick second tap is stopped before the next render.
  const isConnecting = useRef(false);
  const {providerProps, wrapperProps} = useActionsUltraActionSheet({
    componentId,
    data: undefined,
    analytics: {
      mainEvent: ANALYTICS_EVENT_NAMES._LOAD,
      eventName: PAGE,
      pageName: PAGE,
      props: {has_automations: automationsList.length > 0},
    },
  });

  /** The list is usually loaded at login. An empty list may mean that this has failed, so it's loaded again here. */
  const {status, reload} = useLoaded(async () => {
    // With a filled list this ends without a request. An error from the fetch is left to
    // useLoaded.
    if (!automationsList.length) await CompanyController.fetchAutomations();
  });

  const onPressAutomation = async (automationId: string) => {
    // Must come before showLoading: a return after it would leave the loading view standing.
    if (isConnecting.current || !currentItem) return;
    isConnecting.current = true;
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'select_automation', {page: PAGE});
    LoadingViewController.showLoading();
    try {
      await connectAutomation(currentItem, automationId);
    } catch (error) {
      Log.log('setAutomationOnLeadForm failed: ', error);
      new InAppNotification().text('Automation was not applied. Try again later.').error().duration(2.5).show();
    }
    // Stands after the catch, so both outcomes take the loading view away before the sheet closes.
    LoadingViewController.dismissLoading();
    providerProps.close();
  };

  return {
    automationsList,
    connectedId: currentItem?.public_flow_workflow_id,
    status,
    load: reload,
    close: providerProps.close,
    wrapperProps,
    onPressAutomation,
  };
}
