/*
 * Shows the library's images three to a row, with the store's order reversed. The flat list from
 * the store is cut into row objects first, so the virtual list handles whole rows, and each row
 * places its own cells. As in the attachments list, a cell gets its place in the selection as a
 * number and reports a tap to the parent.
 */
import {Image} from 'expo-image';
import {observer} from 'mobx-react-lite';
import {memo} from 'react';
import {Pressable, StyleSheet, useWindowDimensions, View} from 'react-native';
import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {CompanyStoreController} from '@/model/controllers/CompanyStoreController';
import type {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import {selectedState} from '@/src/app/Components/buttons/selectedState';
import {EmptyState} from '@/src/app/Components/lists/EmptyState';
import {VirtualList} from '@/src/app/Components/lists/VirtualList';
import picture from '@/src/assets/illustrations/empty-gallery.svg';
import {AttachmentIndicatorView} from './AttachmentIndicatorView';
import {type LibraryTabProps, ROOM_FOR_BUTTON} from './libraryTab';

/**
 * Used for both the slicing and the cell width, so the two can't drift apart.
 */
const IN_A_ROW = 3;

/**
 * Seven images give Math.ceil(7 / 3) = 3 rows that start at 0, 3 and 6, the last with a single
 * image. No images give no rows, and the list shows its empty state.
 */
function rowsOf(images: readonly NonRealmCoverImage[]) {
  // Copied first because reverse works in place and would otherwise reorder the store's own array.
  const newestFirst = [...images].reverse();
  return Array.from({length: Math.ceil(images.length / IN_A_ROW)}, (_, row) => {
    const entries = newestFirst.slice(row * IN_A_ROW, (row + 1) * IN_A_ROW);
    // Rounding up the row count guarantees at least one entry in each row, so entries[0] exists.
    // The id follows the first image, so one image added at the end of the store's list shifts the
    // cells and can change the id of every row.
    return {id: entries[0].id, entries, start: row * IN_A_ROW};
  });
}

export const LibraryImagesGrid = observer(function LibraryImagesGrid({
  onTapItem,
  getIndexOfAttachedItem,
  emptyNoteText,
}: LibraryTabProps) {
  return (
    <VirtualList
      data={rowsOf(CompanyStoreController.getImagesList())}
      renderItem={({item: {entries, start}}) => (
        <View style={styles.row}>
          {entries.map((image, column) => (
            <ImageItemView
              key={image.id}
              image={image}
              place={start + column}
              indexOfAttachedItem={getIndexOfAttachedItem?.(image)}
              onTapItem={onTapItem}
            />
          ))}
        </View>
      )}
      ListEmptyComponent={
        <EmptyState picture={picture} text={emptyNoteText} testID={TestIds.COMPANY._LIBRARY._EMPTY_GALLERY} />
      }
      contentContainerStyle={styles.list}
    />
  );
});

interface ImageItemViewProps extends Pick<LibraryTabProps, 'onTapItem'> {
  image: NonRealmCoverImage;
  /**
   * Position across the whole grid: the third cell of the second row is 3 + 2 = 5. An image
   * without a name is then read out as "Image 6".
   */
  place: number;
  indexOfAttachedItem?: number;
}

const ImageItemView = memo(({image, place, indexOfAttachedItem = -1, onTapItem}: ImageItemViewProps) => {
  // Read inside the cell, so a rotation updates the width even though memo sees the same props. A
  // window of 390 points gives cells of 130, and the short last row keeps that width instead of
  // stretching.
  const width = useWindowDimensions().width / IN_A_ROW;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={image.name || `Image ${place + 1}`}
      {...selectedState(indexOfAttachedItem >= 0)}
      onPress={() => onTapItem({type: WORKSPACE_FILES._IMAGE, item: image})}
      style={({pressed}) => [styles.cell, {width}, pressed && styles.pressed]}
      testID={TestIds.COMPANY._LIBRARY._IMAGE_ITEM + place}
    >
      <Image
        accessibilityLabel=""
        source={image.croppedImageUrlBySize(width - 0.5)}
        contentFit="contain"
        style={[styles.image, indexOfAttachedItem >= 0 && styles.chosen]}
      />
      <AttachmentIndicatorView indexOfAttachedItem={indexOfAttachedItem} size={28} />
    </Pressable>
  );
});

/**
 * The square cell takes its height from its width through aspectRatio. The chosen opacity applies
 * to the image alone, so the disc above it stays fully visible.
 */
const styles = StyleSheet.create({
  list: {paddingBottom: ROOM_FOR_BUTTON},
  row: {flexDirection: 'row'},
  cell: {aspectRatio: 1, borderWidth: 0.5, borderColor: Colors.WHITE._ONE},
  pressed: {opacity: 0.6},
  image: {flex: 1, backgroundColor: Colors.GREY._ONE},
  chosen: {opacity: 0.3},
});
