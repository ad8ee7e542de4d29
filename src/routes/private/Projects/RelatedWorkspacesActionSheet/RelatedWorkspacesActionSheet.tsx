/*
 * Shows a sheet of workspaces and runs the action of the one the member taps. The rows are read
 * from `data` on each render and handed to the sheet's list. A tap passes the row's
 * `moveToRelatedWorkspace` to `choose` from `useChoiceSheet`, which also supplies the sheet's ref
 * and its close handler, so choosing and closing go through one hook.
 */
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import type {RelatedWorkspaceRow} from '@/controllers/Projects/relatedWorkspaces';
import {PagesActionSheet} from '@/src/app/Components/sheets/PagesActionSheet';
import {useChoiceSheet} from '@/src/app/Components/sheets/useChoiceSheet';
import {RowItem} from './RowItem';

interface RelatedWorkspacesActionSheetProps {
  componentId: string;
  data: {
    type?: string;
    title?: string;
    analytics: {eventName: string; pageName: string};
    getRelatedWorkspacesListData(): RelatedWorkspaceRow[];
    onClose?(hasChosen: boolean): void;
  };
}

/**
 * Rounded down to whole units: a screen height of 844 gives 717.4, so 717.
 */
const HEIGHT = Math.floor(0.85 * SCREEN._HEIGHT);
/** With no more rows than this, the sheet is only as high as the rows. Otherwise it has a fixed height. */
const FEW_ROWS = 5;

export function RelatedWorkspacesActionSheet({componentId, data}: RelatedWorkspacesActionSheetProps) {
  const {actionSheetRef, choose, onClosed} = useChoiceSheet(componentId, data, data.type);
  const rows = data.getRelatedWorkspacesListData();

  return (
    <PagesActionSheet
      actionSheetRef={actionSheetRef}
      onClose={onClosed}
      height={rows.length <= FEW_ROWS ? undefined : HEIGHT}
      title={data.title}
      flatListProps={{
        data: rows,
        // Titles may repeat, so the index keeps the keys unique.
        keyExtractor: ({title}, index) => `${title}-${index}`,
        renderItem: ({item}) => <RowItem item={item} onPress={() => choose(item.moveToRelatedWorkspace)} />,
      }}
    />
  );
}
