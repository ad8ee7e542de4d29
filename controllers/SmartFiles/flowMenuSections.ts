/*
 * Turns a file and the options of its menu into the sections of a list picker. The menu is first
 * written as a table of entries, which say when they are offered, what they report and what they
 * run. Entries that aren't offered are then dropped, and the others become picker rows. A tapped
 * row reports itself, waits for the menu to close and then runs.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EntityUINames} from '@/constants/EntityUINames';
import {FlowStatus} from '@/constants/FlowStatus';
import {TestIds} from '@/constants/TestIds';
import {ShareController} from '@/controllers/Sharing/ShareController';
import {IntercomController} from '@/core/IntercomController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {wait} from '@/core/wait';
import type {FlowController} from '@/model/controllers/FlowController';
import type {ListPickerRow} from '@/navigation/ListPickerData';
import {
  openInvoiceTour,
  openOutsideOfBuilderFlowCancelScheduleActionSheet,
  showClear,
  showCreateTemplate,
  showDelete,
  showFlowPreview,
} from './flowMenuActions';
import {SmartFileConfigurationNavigator} from './SmartFileConfigurationNavigator';
import {sendTestFlow} from './sendTestFlow';
import type {FlowMenu} from './showFlowThreeDotsActionSheet';

/**
 * Follows the return type of `getFlowWithId` without its empty result, so the caller must have
 * found the file first.
 */
type Flow = NonNullable<ReturnType<(typeof FlowController)['getFlowWithId']>>;

/**
 * A picker row whose `callBack` is still to be built: `rowOf` makes it from `action` and `run`.
 */
interface Entry extends Omit<ListPickerRow, 'callBack'> {
  /** The name of a menu action, or an event of its own. Without it, nothing is reported. */
  action?: string | {event: string; properties: Record<string, unknown>};
  /**
   * A missing value counts as true, so only entries with a condition need it.
   */
  isOffered?: boolean;
  run(): unknown;
}

const FILE = EntityUINames.FILE_SINGLE;
const ids = TestIds.FLOW.BUILDER.THREE_DOTS_FLOW_ACTION_MENU;

/**
 * Entries with a plain string as `action` share this event and differ in its `action` property.
 * Deleting has an event of its own, `flow_three_dots_menu_action_delete`.
 */
const MENU_ACTION = 'flow_three_dots_menu_action';

/** Enough time for the menu to close, before the next sheet opens. */
const MENU_GOES_MS = 400;

/**
 * `actions` can be left out, but `extraData` can't, because its fields are read right away.
 */
export function flowMenuSections(flow: Flow, {page, actions = {}, extraData, onRemoveScheduleToBeSent}: FlowMenu) {
  const {id, title, status} = flow;
  const {isDirty, onPreviewPress} = extraData;
  // `onClear` chooses between two rows: with it the menu offers to undo the changes, without it to
  // delete the file.
  const {onClear, onDelete} = actions;
  // Changes outweigh the status: a published file with `isDirty` set is titled as a draft.
  const isDraft = isDirty || status === FlowStatus.DRAFT;

  const sections: Entry[][] = [
    [
      {
        action: 'preview',
        title: isDraft ? `Preview draft ${FILE}` : `View published ${FILE}`,
        icon: 'eye',
        testID: ids._PREVIEW,
        // A given handler gets true for the published file and false for the draft. Without a
        // handler, both cases open the same preview.
        run: () => (onPreviewPress ? onPreviewPress(!isDraft) : showFlowPreview(id)),
      },
      {
        action: 'remove_schedule_send',
        isOffered: !!flow.scheduledToBeSent,
        title: 'Remove scheduled send',
        icon: 'clock',
        testID: ids._REMOVE,
        run: onRemoveScheduleToBeSent ?? (() => openOutsideOfBuilderFlowCancelScheduleActionSheet(id)),
      },
      {
        action: {event: 'smart_file_actions', properties: {type: 'configure', status: status ?? ''}},
        title: `Configure ${FILE}`,
        extraTextBelow: `Rename, set an expiration date, or expire the ${FILE}`,
        icon: 'preferences',
        testID: ids._CONFIGURE,
        run: () => SmartFileConfigurationNavigator.openSmartFileConfiguration(id),
      },
      {
        action: 'copy_link_to_flow',
        isOffered: !!flow.flowUrl,
        title: `Copy link to ${FILE}`,
        icon: 'link',
        testID: ids._COPY_LINK,
        run: () => ShareController.copyTextToClipboard(flow.flowUrl, 'Link copied'),
      },
    ],
    [
      {
        action: {event: MENU_ACTION, properties: {}},
        title: `Send yourself a test ${FILE}`,
        icon: 'send',
        testID: ids._SEND_TEST_FLOW,
        run: () => sendTestFlow(id),
      },
      {
        action: 'save_as_template',
        title: `Save ${FILE} as a template`,
        icon: 'save-template',
        testID: ids._SAVE_AS_TEMPLATE,
        run: () => showCreateTemplate({id, title}),
      },
      {
        action: 'undo',
        isOffered: !!onClear,
        title: 'Undo all changes',
        icon: 'undo',
        // The row is only offered with `onClear`, but the compiler can't conclude that inside this
        // function, so it is tested again.
        run: () => onClear && showClear({id, title}, onClear),
      },
      {
        action: {event: `${MENU_ACTION}_delete`, properties: {page: 'Builder', status}},
        isOffered: !onClear,
        title: `Delete ${FILE}`,
        icon: 'trash',
        isDestructive: true,
        testID: ids._DELETE,
        run: () => showDelete({id, title}, onDelete),
      },
    ],
    [
      {
        title: 'Take a 2-min invoice tour',
        icon: 'invoice',
        testID: ids._TAKE_A_TOUR_INVOICE,
        run: openInvoiceTour,
      },
      {
        action: {event: MENU_ACTION, properties: {action: 'take_a_flow_tour', page}},
        title: 'Take a 2-min tour of the builder',
        icon: 'tour',
        testID: ids._TAKE_A_TOUR,
        run: () => IntercomController.instance.displayFlowBuilderCarousel(),
      },
      {
        action: {event: MENU_ACTION, properties: {action: 'report_bug_request_feature'}},
        title: 'Report a bug or request a feature',
        icon: 'chat',
        testID: ids._REPORT_BUG_REQ_FEATURE,
        run: () => IntercomController.instance.openIntercomChat(),
      },
    ],
  ];

  // Takes off the fields that only matter here, so that the picker gets the look of the row and
  // its `callBack`.
  const rowOf = ({action, isOffered: _, run, ...look}: Entry): ListPickerRow => ({
    ...look,
    async callBack() {
      // The string 'preview' becomes the shared event with `{action: 'preview', page, status}`. An
      // object is reported as it stands, so it must bring its own `page` or `status`.
      const counted = typeof action === 'string' ? {event: MENU_ACTION, properties: {action, page, status}} : action;
      if (counted) {
        QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, counted.event, counted.properties);
      }
      await wait(MENU_GOES_MS);
      // The tap has been reported by now, so it counts even if the action fails.
      await run();
    },
  });
  // The divider depends on the position of the section, not on its rows. That works because each
  // section has an entry without a condition, so none of them ends up empty.
  return sections.map((entries, index) => ({
    hasDivider: index > 0,
    data: entries.filter(({isOffered = true}) => isOffered).map(rowOf),
  }));
}
