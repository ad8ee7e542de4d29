import {Pressable, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import type {ReportedPage} from '@/bridge/PageReports';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {DragList} from '@/src/app/Components/lists/DragList';
import {Icon} from '@/src/app/Components/pictures/Icon';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {PagesHeader} from '@/src/app/Components/texts/PagesHeader';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {TopButton} from '../../Controls/TopButton';
import {PageThumbnail} from '../PageThumbnail';
import {usePagesReorderActionSheetViewController} from './usePagesReorderActionSheetViewController';

interface PagesReorderProps {
  componentId: string;
  pages: readonly ReportedPage[];
  /** The screen has gone, whichever way. */
  onClose(): void;
}

/** The pages of a smart file, to be dragged into another order. */
export function PagesReorderActionSheet({componentId, pages, onClose}: PagesReorderProps) {
  const {pagesLocal, onDragEnd} = usePagesReorderActionSheetViewController(pages);
  const {top} = useSafeAreaInsets();
  useOnMount(() => onClose);

  return (
    <View style={[styles.screen, {paddingTop: top + 12}]}>
      <PagesHeader
        rightButtons={<TopButton onPress={() => NavigationAdapter.dismissModal(componentId, 'AA28')}>DONE</TopButton>}
      >
        Reorder pages
      </PagesHeader>
      <DragList
        data={pagesLocal}
        keyExtractor={page => page.page_id}
        onDragEnd={onDragEnd}
        renderItem={(page, row) => <RowItem title={page.title} {...row} />}
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

const RowItem = ({title, isActive, drag}: {title: string; isActive: boolean; drag(): void}) => (
  <Pressable
    accessibilityLabel={title}
    onLongPress={drag}
    style={({pressed}) => [styles.row, pressed && styles.pressed, isActive && styles.lifted]}
  >
    <View
      accessibilityLabel={`Move ${title}`}
      onStartShouldSetResponder={() => true}
      onResponderGrant={drag}
      style={styles.handle}
    >
      <Icon name="drag" color={Colors.GREY._TWO} />
    </View>
    <PageThumbnail />
    <PaperText numberOfLines={1} style={[Typography.body18, styles.title]}>
      {title}
    </PaperText>
  </Pressable>
);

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
  // The browser would scroll.
  handle: {width: 48, height: 64, alignItems: 'center', justifyContent: 'center', touchAction: 'none'} as object,
  title: {flex: 1},
});
