/*
 * Lists the library's attachment files from the company store, each as a row with its type, name
 * and size. The list asks the parent for the place of each file in the selection and passes the
 * row a plain number, from which the row derives its dimming, its accessibility state and its
 * numbered disc. A tap goes back to the parent as a file entry, and the new selection returns
 * through the same number.
 */
import {observer} from 'mobx-react-lite';
import {memo} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {getFileType} from '@/core/getFileType';
import {CompanyStoreController} from '@/model/controllers/CompanyStoreController';
import type {NonRealmAsset} from '@/model/entities/NonRealmAsset';
import {selectedState} from '@/src/app/Components/buttons/selectedState';
import {EmptyState} from '@/src/app/Components/lists/EmptyState';
import {VirtualList} from '@/src/app/Components/lists/VirtualList';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import picture from '@/src/assets/illustrations/empty-attachments-list.svg';
import {AttachmentIndicatorView} from './AttachmentIndicatorView';
import {type LibraryTabProps, ROOM_FOR_BUTTON} from './libraryTab';

/**
 * As an observer it renders again when the store's file list changes. Selection changes arrive
 * through getIndexOfAttachedItem instead.
 */
export const LibraryAttachmentsList = observer(function LibraryAttachmentsList({
  onTapItem,
  getIndexOfAttachedItem,
  emptyNoteText,
}: LibraryTabProps) {
  // The index is looked up here and not in the row. Handing the function down would give every
  // memoised row a new prop whenever the parent creates a new function.
  return (
    <VirtualList
      data={CompanyStoreController.getAttachmentsFilesList()}
      renderItem={({item, index}) => (
        <AttachmentItemView
          file={item}
          place={index}
          indexOfAttachedItem={getIndexOfAttachedItem?.(item)}
          onTapItem={onTapItem}
        />
      )}
      ListEmptyComponent={
        <EmptyState picture={picture} text={emptyNoteText} testID={TestIds.COMPANY._LIBRARY._EMPTY_ATTACHMENT_LIST} />
      }
      contentContainerStyle={styles.list}
    />
  );
});

interface AttachmentItemViewProps extends Pick<LibraryTabProps, 'onTapItem'> {
  file: NonRealmAsset;
  /**
   * Position in the list, used for the test id. It has nothing to do with the order of selection.
   */
  place: number;
  /**
   * Undefined when the parent offers no selection; the row then falls back to -1 and looks
   * unchosen.
   */
  indexOfAttachedItem?: number;
}

/**
 * Thanks to memo, a row whose props are unchanged is skipped. With files A, B and C chosen,
 * removing A changes all three indexes (0 to -1, 1 to 0, 2 to 1), so these rows draw again while
 * unchosen ones keep -1. This depends on onTapItem keeping its identity between renders.
 */
const AttachmentItemView = memo(({file, place, indexOfAttachedItem = -1, onTapItem}: AttachmentItemViewProps) => (
  <Pressable
    accessibilityRole="button"
    {...selectedState(indexOfAttachedItem >= 0)}
    onPress={() => onTapItem({type: WORKSPACE_FILES._FILE, item: file})}
    style={({pressed}) => [styles.row, pressed && styles.pressed]}
    testID={TestIds.COMPANY._LIBRARY._FILE_ITEM + place}
  >
    <View style={[styles.content, indexOfAttachedItem >= 0 && styles.chosen]}>
      <View style={styles.kind}>
        <PaperText numberOfLines={1} style={[Typography.emphasis12, styles.second]}>
          {getFileType(file.assetName ?? '').toUpperCase()}
        </PaperText>
      </View>
      <View style={styles.texts}>
        <PaperText numberOfLines={1} style={Typography.body16}>
          {file.assetName}
        </PaperText>
        {file.size ? (
          <PaperText numberOfLines={1} style={[Typography.body14, styles.second]}>
            {file.size} MB
          </PaperText>
        ) : null}
      </View>
    </View>
    <AttachmentIndicatorView indexOfAttachedItem={indexOfAttachedItem} size={23} />
  </Pressable>
));

/**
 * Each row takes 78 points: 70 of height plus a margin of 4 above and below, as margins don't
 * collapse in React Native. The chosen opacity sits on the content and not on the row, which keeps
 * the disc at full strength. The bottom padding lets the last row scroll clear of the floating
 * button.
 */
const styles = StyleSheet.create({
  list: {paddingTop: 8, paddingBottom: ROOM_FOR_BUTTON},
  row: {
    height: 70,
    justifyContent: 'center',
    marginVertical: 4,
    marginHorizontal: 14,
    paddingHorizontal: 12,
    borderRadius: 6,
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: '0 2px 4px rgba(0, 18, 71, 0.06), 0 0 0 1px rgba(0, 18, 71, 0.06)',
  },
  pressed: {backgroundColor: Colors.WHITE._THREE},
  content: {flexDirection: 'row', alignItems: 'center', gap: 12},
  chosen: {opacity: 0.4},
  kind: {
    width: 47,
    height: 47,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 3,
    backgroundColor: Colors.GREY._ONE,
  },
  texts: {flex: 1, gap: 2},
  second: {color: Colors.GREY._TWO},
});
