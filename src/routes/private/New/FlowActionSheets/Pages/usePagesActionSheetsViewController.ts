/*
 * Controls the sheets around the list of pages: choosing, adding and reordering pages, the options
 * of one page, and the navigation settings. When the sheet manager reaches its default state, the
 * flow's builder data is set back to the bottom view.
 */
import {useState} from 'react';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedPage} from '@/bridge/PageReports';
import {injectJavaScript} from '@/bridge/WebViewController';
import {ViewState} from '@/constants/ViewState';
import {SmartFileBuilderBridge} from '@/controllers/SmartFileBuilder/SmartFileBuilderBridge';
import {trackAction} from '../track';
import {useActionSheetManager} from '../useActionSheetManager';
import {openReorderActionSheetScreen} from './openReorderActionSheetScreen';

type Sheet = 'PAGES_SELECT' | 'PAGES_REORDER' | 'PAGE_OPTIONS' | 'NEW_PAGE_NAME' | 'SMOOTH_NAVIGATION';

export function usePagesActionSheetsViewController({flowId, pages}: {flowId: string; pages: readonly ReportedPage[]}) {
  const {viewState, goto, onCloseFinish} = useActionSheetManager<Sheet>({
    initialState: 'PAGES_SELECT',
    onDefaultState: () => SmartFileBuilderBridge.setSmartFileBuilderData(flowId, {viewState: ViewState.BottomView}),
  });
  // Only the id is stored, and the page is looked up in the current list on each render, so it
  // carries the latest changes. It is undefined before a menu is pressed, and again once the page
  // is gone from the list.
  const [selectedPageId, setSelectedPageId] = useState<string>();

  return {
    viewState,
    onClose: () => onCloseFinish(),
    page: pages.find(({page_id}) => page_id === selectedPageId),

    onPressPageMenu({page_id}: ReportedPage) {
      setSelectedPageId(page_id);
      goto('PAGE_OPTIONS');
    },
    onAddNewPage: () => goto('NEW_PAGE_NAME'),
    // The order matters: the list is requested after the page is added, so that it can include the
    // new page.
    onDoneNewPageName(title: string) {
      injectJavaScript(FlowBuilderCommands.addPage(title, null));
      injectJavaScript(FlowBuilderCommands.getPages());
    },
    onPressReorder() {
      trackAction('reorder_page');
      goto('PAGES_REORDER');
      // The reorder screen is a modal outside the sheets, so PAGES_REORDER is finished by that
      // screen's onClose.
      void openReorderActionSheetScreen({flowId, onClose: () => onCloseFinish()});
    },
    onPressEditNavigation: () => goto('SMOOTH_NAVIGATION'),
  };
}
