/*
 * Lists the pages of a file, with buttons to select, add, reorder and open the options of a page.
 * Selecting is handled here, by a command to the web page and a change of the builder's view
 * state. The other buttons lead elsewhere: they tell the parent first and then close this sheet.
 */
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedPage} from '@/bridge/PageReports';
import {injectJavaScript} from '@/bridge/WebViewController';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {ViewState} from '@/constants/ViewState';
import {SmartFileBuilderBridge} from '@/controllers/SmartFileBuilder/SmartFileBuilderBridge';
import {PagesActionSheet} from '@/src/app/Components/sheets/PagesActionSheet';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {TopButton} from '../Controls/TopButton';
import {trackAction} from '../track';
import {AddPageButton, EditNavigation, RowItem} from './PageRow';

interface PagesSelectProps {
  flowId: string;
  pages: readonly ReportedPage[];
  /**
   * With null, no row is marked and the button for editing the navigation is left out.
   */
  selectedPage: ReportedPage | null;
  onReorder(): void;
  onAddNewPage(): void;
  onPressPageMenu(page: ReportedPage): void;
  onPressEditNavigation(): void;
  onClose(): void;
}

export function PagesSelect({flowId, pages, selectedPage, onClose, ...leads}: PagesSelectProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  // Wraps a lead in a press handler. The lead runs before close, so that the parent knows where to
  // go next by the time it hears of the closing.
  const closing = (lead: () => void) => () => {
    lead();
    close();
  };
  // Unlike the leads, this doesn't call close. It sends the page id to the web page and then sets
  // the view state to BottomView.
  const onPress = ({page_id}: ReportedPage) => {
    trackAction('change page');
    injectJavaScript(FlowBuilderCommands.pageSelected(page_id));
    SmartFileBuilderBridge.setSmartFileBuilderData(flowId, {viewState: ViewState.BottomView});
  };
  const onEditNavigation = closing(() => {
    trackAction('Navigation edit', {page: 'edit_navigation_sheet'});
    leads.onPressEditNavigation();
  });

  return (
    <PagesActionSheet
      actionSheetRef={actionSheetRef}
      height={SCREEN._HEIGHT * 0.7}
      title="Pages"
      headerRightButtons={<TopButton onPress={closing(leads.onReorder)}>REORDER</TopButton>}
      onClose={onClose}
      flatListProps={{
        data: pages,
        // The id stays the same when a page is renamed or moved, so its row keeps its identity.
        keyExtractor: (page: ReportedPage) => page.page_id,
        renderItem: ({item}: {item: ReportedPage}) => (
          <RowItem
            page={item}
            isSelected={item.page_id === selectedPage?.page_id}
            onPress={() => onPress(item)}
            onPressMenu={closing(() => leads.onPressPageMenu(item))}
          />
        ),
        ListFooterComponent: <AddPageButton onPress={closing(leads.onAddNewPage)} />,
      }}
    >
      {selectedPage ? <EditNavigation item={selectedPage} onPress={onEditNavigation} /> : null}
    </PagesActionSheet>
  );
}
