/*
 * Shows at most one page sheet at a time, chosen by the view state that the controller hook keeps.
 * The sheets report through callbacks of that hook, which lead to another state and so to another
 * sheet. All of them share the same onClose.
 */
import type {ReportedPage} from '@/bridge/PageReports';
import {DEFAULT_STATE} from '../sheetStack';
import {NewPageNameActionSheet} from './Names/pageNameSheets';
import {SmoothNavigationActionSheet} from './Names/SmoothNavigationActionSheet';
import {PagesSelect} from './PagesSelect';
import {SinglePageArea} from './SinglePage/SinglePageArea';
import {usePagesActionSheetsViewController} from './usePagesActionSheetsViewController';

interface PagesActionSheetsProps {
  flowId: string;
  pages: readonly ReportedPage[];
  selectedPage: ReportedPage | null;
}

export function PagesActionSheets({flowId, pages, selectedPage}: PagesActionSheetsProps) {
  const {viewState, page, onClose, ...group} = usePagesActionSheetsViewController({flowId, pages});
  switch (viewState) {
    case DEFAULT_STATE:
    // Reordering needs no sheet here, since PagesReorderActionSheet is a screen that is dismissed
    // as a modal.
    case 'PAGES_REORDER':
      return null;
    case 'NEW_PAGE_NAME':
      return <NewPageNameActionSheet pages={pages} onDone={group.onDoneNewPageName} onClose={onClose} />;
    case 'PAGE_OPTIONS':
      // The state alone isn't enough: without a page there is nothing to show options for.
      return page ? <SinglePageArea page={page} pages={pages} onClose={onClose} /> : null;
    case 'SMOOTH_NAVIGATION':
      return <SmoothNavigationActionSheet onClose={onClose} />;
    // The page list stands for every state not named above, so a new state needs its own case.
    default:
      return (
        <PagesSelect
          flowId={flowId}
          pages={pages}
          selectedPage={selectedPage}
          onReorder={group.onPressReorder}
          onAddNewPage={group.onAddNewPage}
          onPressPageMenu={group.onPressPageMenu}
          onPressEditNavigation={group.onPressEditNavigation}
          onClose={onClose}
        />
      );
  }
}
