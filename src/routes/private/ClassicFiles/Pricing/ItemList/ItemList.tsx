/*
 * Draws packages and items as one flat list, where a package is a card, the cards of its items and
 * a closing piece. The list gets only the keys of the rows; renderRow looks each one up in the map
 * from useItemList and joins it with its edits, which also holds the actions behind the buttons.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {FILE} from '@/constants/AppConstants/FILE';
import {Colors} from '@/constants/Colors';
import type {NonRealmPackageService} from '@/model/entities/NonRealmPackageService';
import {EmptyState} from '@/src/app/Components/lists/EmptyState';
import {VirtualList} from '@/src/app/Components/lists/VirtualList';
import {KeyboardSpacer} from '@/src/app/Components/screens/KeyboardSpacer';
import picture from '@/src/assets/illustrations/empty-items.svg';
import {GrandTotalBar} from '../GrandTotalBar';
import type {PayableScreenProps} from '../payableNames';
import {ItemPicture} from './ItemPicture';
import {PriceCard} from './PriceCard';
import {useItemList} from './useItemList';

/**
 * The data entries are already keys. Defined outside the component, the function stays the same
 * between renders.
 */
const keyOf = (key: string) => key;

export const ItemList = observer(function ItemList({componentId, data}: PayableScreenProps) {
  const {file, rows, listProps, editsOf, add, onMenuPress, onPicturePress} = useItemList(componentId, data.getFile());
  const canEdit = file.canEdit();

  const renderRow = (key: string) => {
    const row = rows[key];
    // A key without a row draws nothing, so the lookup is checked before the type is read.
    if (!row) return null;
    // Handled before editsOf is called, because a closing piece has no fields to edit.
    if (row.type === FILE._PACKAGE_END) return <View style={styles.end} />;
    const card = {row: editsOf(row), canEdit, onMenuPress: () => onMenuPress(row)};
    if (row.type === FILE._PACKAGE) return <PriceCard kind="package" {...card} />;
    // The cast relies on the two checks above: whatever is neither a closing piece nor a package
    // is treated as an item. Another row type would need its own branch before this line.
    const item = row.val as NonRealmPackageService;
    return (
      <PriceCard
        kind="item"
        isInPackage={Boolean(row.packageId)}
        picture={<ItemPicture item={item} canEdit={canEdit} onPress={() => onPicturePress(item, row.packageId)} />}
        {...card}
      />
    );
  };

  return (
    <View style={styles.screen}>
      <VirtualList
        {...listProps}
        data={Object.keys(rows)}
        keyExtractor={keyOf}
        renderItem={({item}) => renderRow(item)}
        contentContainerStyle={styles.list}
        ListEmptyComponent={
          <EmptyState picture={picture} button={canEdit ? {text: 'ADD ITEM OR PACKAGE', onPress: add} : undefined} />
        }
      />
      <GrandTotalBar file={file} />
      <KeyboardSpacer />
    </View>
  );
});

/**
 * The closing piece has the same side margins as a card and rounds the lower corners, as the
 * package card rounds the upper ones, so the group looks like one sheet.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._THREE},
  list: {paddingTop: 10, paddingBottom: 80},
  end: {
    height: 34,
    marginHorizontal: 6,
    marginBottom: 20,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: Colors.WHITE._ONE,
  },
});
