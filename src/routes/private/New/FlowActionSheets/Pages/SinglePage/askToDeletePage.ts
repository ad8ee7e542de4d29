/*
 * Asks the member to confirm the deletion of a page in an overlay, and tells the web page to
 * delete it if the answer is yes. The question includes the note from deletePageNote about what
 * else is lost. For a scheduler page, the answer is also tracked, with the same properties that
 * the overlay's own analytics carry.
 */
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedPage} from '@/bridge/PageReports';
import {injectJavaScript} from '@/bridge/WebViewController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {trackAction} from '../../track';
import {schedulerProperties} from '../schedulerProperties';
import {deletePageNote} from './deletePageNote';

interface Answers {
  onDeleted(): void;
  /** Called when the question has closed, whatever the answer was. */
  onClose(): void;
}

export function askToDeletePage(page: ReportedPage, pages: readonly ReportedPage[], {onDeleted, onClose}: Answers) {
  // Stays undefined for other pages, and so also decides below which event name is used and
  // whether the answer is tracked.
  const properties = page.isScheduleContainerBlock ? schedulerProperties(page) : undefined;
  const analytics = {
    mainEvent: 'load',
    pageName: 'builder',
    eventName: properties ? 'confirm_delete_scheduler_page_action_sheet' : 'delete_page_confirmation',
    props: {...properties},
  };
  void ActionSheetPresenter.showActionSheetOverlay(
    {screen: PrivateRoutes.WorkspaceDeleteConfirmation},
    {
      title: `Delete “${page.title}”`,
      subtitle: 'The page and all its content will be permanently deleted.',
      quoteSubtitle: deletePageNote(page, pages),
      submitButtonText: 'DELETE PAGE',
      cancelButtonText: "DON'T DELETE",
      analytics,
      onSubmit() {
        if (properties) trackAction('confirm_delete_scheduler_page', properties);
        // The command is only sent here; onDeleted follows at once and doesn't wait for the web
        // page to report a new list.
        injectJavaScript(FlowBuilderCommands.deletePage(page.page_id));
        onDeleted();
      },
      onCancel() {
        if (properties) trackAction('discard_delete_scheduler_page', properties);
      },
      // The overlay is dismissed before the caller is told. The inner onClose() is the caller's
      // callback, because a method's name isn't in scope within its own body.
      onClose(componentId) {
        NavigationAdapter.dismissOverlay(componentId);
        onClose();
      },
    },
  );
}
