/*
 * Builds analytics records step by step. Each tagger takes a record, or nothing, and returns a
 * copy with one more value, so taggers can be nested:
 * `FlowAnalyticsEvents.previewFlow(FlowAnalyticsEventTypes.tap())` gives `{eventType: 'tap',
 * event: 'preview_flow'}`. The record passed in is never changed.
 */
import type {AnalyticsRecord} from '@/core/AnalyticsPageProps';

type Tagger = (record?: AnalyticsRecord) => AnalyticsRecord;

/**
 * Turns a map of names and values into a map of the same names and taggers. `Object.fromEntries`
 * loses the exact names, so the cast restores them and a misspelled name doesn't compile.
 */
const taggers = <Name extends string>(names: Record<Name, string>, tag: (value: string) => Tagger) =>
  Object.fromEntries(Object.entries<string>(names).map(([name, value]) => [name, tag(value)])) as Record<Name, Tagger>;

export const FlowAnalyticsEventTypes = taggers(
  {action: 'action', load: 'load', server: 'server', success: 'success', tap: 'tap'},
  eventType => record => ({...record, eventType}),
);

/**
 * `event` comes after the spread, so it replaces an event that the record already has.
 */
const named =
  (event: string): Tagger =>
  record => ({...record, event});

export const FlowAnalyticsEvents = {
  ...taggers(
    {
      actionNotification: 'action_notification',
      backButtonFromBuilder: 'back_button_from_builder',
      composerThreeDotsMenuAction: 'composer_three_dots_menu_action',
      confirmDirectLinkCreation: 'confirm_direct_link_creation',
      copyFlowDirectLink: 'copy_flow_direct_link',
      createFlowDirectLink: 'create_flow_direct_link',
      deleteFlow: 'delete_flow',
      flow: 'flow',
      flowAction: 'flow_action',
      flowError: 'flow_error',
      flowFeedItem: 'flow_feed_item',
      flowNotification: 'flow_notification',
      flowThreeDotsMenuAction: 'flow_three_dots_menu_action',
      globalPlusSelection: 'global_plus_selection',
      notificationItem: 'notification_item',
      openTakeActionScreen: 'open_take_action_screen',
      previewFlow: 'preview_flow',
      receivedNotification: 'received_notification',
      renameFlow: 'rename_flow',
      saveFlowAsTemplate: 'save_flow_as_template',
      saveFlowRename: 'save_flow_rename',
      saveFlowSsTemplate: 'save_flow_as_template',
      scheduledEmail: 'scheduled_email',
      sendTestFlow: 'send_test_flow',
      sentNotification: 'sent_notification',
    },
    named,
  ),
  customEvent: (event: string, record?: AnalyticsRecord) => named(event)(record),
};

/**
 * The action goes into `innerProps`, next to the values already there: `rename({innerProps: {id:
 * 1}})` gives `{innerProps: {id: 1, action: 'rename'}}`. Without the inner spread those values
 * would be lost. A missing record is fine, since spreading undefined adds nothing.
 */
export const FlowAnalyticsActions = taggers(
  {
    actionDelete: 'delete',
    actionUndo: 'undo',
    copyLinkToFlow: 'copy_link_to_flow',
    preview: 'preview',
    previewSendTestFlow: 'preview_send_test_flow',
    printResponses: 'print_responses',
    removeScheduleSend: 'remove_schedule_send',
    rename: 'rename',
    renameSmartFile: 'smaf_renamed',
    reportBugReqFeature: 'report_bug_request_feature',
    saveAsTemplate: 'save_as_template',
    takeAFlowTour: 'take_a_flow_tour',
    useEmailTemplate: 'use_email_template',
  },
  action => record => ({...record, innerProps: {...record?.innerProps, action}}),
);
