/*
 * Shows the pages as a draggable list on a screen of its own. The controller hook supplies the
 * sorted pages and takes each drop as two indexes, from and to. A move is dealt with when the page
 * is dropped, so DONE has nothing to save and only dismisses the modal.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {DragHandle} from '@/src/app/Components/lists/DragHandle';
import {DragList, type DragRow} from '@/src/app/Components/lists/DragList';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {PagesHeader} from '@/src/app/Components/texts/PagesHeader';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {TopButton} from '../../Controls/TopButton';
import {PageThumbnail} from '../PageThumbnail';
import {usePagesReorderActionSheetViewController} from './usePagesReorderActionSheetViewController';

interface PagesReorderProps {
  componentId: string;
  flowId: string;
  /** Called when the screen has closed, for whatever reason. */
  onClose(): void;
}

/**
 * The hook runs inside the observer, so observable data that it reads while rendering brings the
 * screen up to date when it changes.
 */
export const PagesReorderActionSheet = observer(function PagesReorderActionSheet({
  componentId,
  flowId,
  onClose,
}: PagesReorderProps) {
  const {pages, onDragEnd} = usePagesReorderActionSheetViewController(flowId);
  const {top} = useSafeAreaInsets();
  // The callback returns onClose instead of calling it, which makes it the cleanup on unmount.
  // That way it also covers a screen that closes without DONE.
  useOnMount(() => onClose);

  return (
    <View style={[styles.screen, {paddingTop: top + 12}]}>
      <PagesHeader
        rightButtons={<TopButton onPress={() => NavigationAdapter.dismissModal(componentId, 'AA28')}>DONE</TopButton>}
      >
        Reorder pages
      </PagesHeader>
      <DragList
        data={pages}
        keyExtractor={page => page.page_id}
        onDragEnd={onDragEnd}
        renderItem={(page, row) => <RowItem title={page.title} row={row} />}
        contentContainerStyle={styles.list}
      />
    </View>
  );
});

/**
 * A long press anywhere on the row starts the drag, in addition to the handle. The wrapper is kept
 * out of the accessibility tree and the tab order, so that it doesn't hide the handle and the
 * title inside it as one element.
 */
const RowItem = ({title, row}: {title: string; row: DragRow}) => (
  <Pressable
    accessible={false}
    tabIndex={-1}
    onLongPress={row.drag}
    style={({pressed}) => [styles.row, pressed && styles.pressed, row.isActive && styles.lifted]}
  >
    <DragHandle name={title} row={row} style={styles.handle} />
    <PageThumbnail />
    <PaperText numberOfLines={1} style={[Typography.body18, styles.title]}>
      {title}
    </PaperText>
  </Pressable>
);

/**
 * Rows need an opaque background, or the rows under a lifted one would show through it.
 * userSelect: 'none' keeps a long press from selecting the title instead of dragging.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  list: {paddingBottom: SCREEN._IS_IPHONE_X ? 34 : 14},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 64,
    paddingRight: 14,
    backgroundColor: Colors.WHITE._ONE,
    userSelect: 'none',
  },
  pressed: {backgroundColor: Colors.GREY._FIVE},
  lifted: {boxShadow: '0 4px 16px rgba(0, 18, 71, 0.16)'},
  handle: {width: 48, height: 64},
  title: {flex: 1},
});
