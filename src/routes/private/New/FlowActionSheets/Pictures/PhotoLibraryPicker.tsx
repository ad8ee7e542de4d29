/*
 * Shows the member's photos in a grid, with a tile for adding a new one in front. The view
 * controller hook supplies the images, the selection and the adding of photos, and it receives the
 * caller's onPress and selectedItemId. Tapping a photo only selects it; the sheet stays open until
 * the member taps “Done” or dismisses it. The sheet's size and the tiles' size are both derived
 * from the screen.
 */
import {Image} from 'expo-image';
import {Pressable, StyleSheet, useWindowDimensions, View} from 'react-native';
import type {ReportedPicture} from '@/bridge/PageReports';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import type {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {selectedState} from '@/src/app/Components/buttons/selectedState';
import {Icon} from '@/src/app/Components/images/Icon';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {usePhotoLibraryPickerViewController} from './usePhotoLibraryPickerViewController';

const COLUMNS = 4;
/**
 * The side of a square tile. In a window 390 wide it is (390 - 10) / 4 = 95; four tiles with a
 * margin of 1 on both sides then take 4 * 97 = 388, so a row still fits. The hook follows the
 * window, so the tiles are resized when its width changes.
 */
const useSquareSize = () => (useWindowDimensions().width - 10) / COLUMNS;

interface PhotoLibraryPickerProps {
  selectedItemId?: string;
  /** Called with each image that the member taps or adds. */
  onPress(image: ReportedPicture): void;
  /** Called when the member taps “Done”. The sheet closes afterwards. */
  onDone?(): void;
  /** Called when the sheet has closed, for whatever reason. */
  onClose(): void;
}

/**
 * library holds the props meant for the view controller, selectedItemId and onPress; the other two
 * concern only the sheet.
 */
export function PhotoLibraryPicker({onDone, onClose, ...library}: PhotoLibraryPickerProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  const {images, selectedItem, onSelectItem, addNewImage} = usePhotoLibraryPickerViewController(library);
  // onDone comes before close, so a caller that goes on to another sheet has chosen it before
  // onClose arrives. Dismissing the sheet in another way skips onDone.
  const onPressDone = () => {
    onDone?.();
    close();
  };

  return (
    <UltraActionSheet
      actionSheetRef={actionSheetRef}
      accessibilityLabel="Photos"
      withOverlay={false}
      height={Math.floor(SCREEN._HEIGHT * 0.48)}
      onClose={onClose}
      flatListProps={{
        data: [undefined, ...images],
        numColumns: COLUMNS,
        // Only the leading undefined entry has no id, so the fixed key can't occur twice.
        keyExtractor: (image?: NonRealmCoverImage) => image?.id ?? 'addNewImage',
        extraData: selectedItem,
        showsVerticalScrollIndicator: false,
        contentContainerStyle: styles.grid,
        // The undefined entry at the head of the data becomes the plus tile, which is therefore
        // there even when the library is empty. The selection isn't part of the data, so it is
        // given to the list as extraData.
        renderItem: ({item: image}: {item?: NonRealmCoverImage}) =>
          image ? (
            <Item image={image} isSelected={image.id === selectedItem} onPress={() => onSelectItem(image)} />
          ) : (
            <PlusItem onPress={() => void addNewImage()} />
          ),
      }}
    >
      <View style={styles.footer}>
        <QNActionButton
          theme="primary alternative"
          size="large"
          text="DONE"
          testID={TestIds.FLOW.BUILDER._IMAGES_DONE_BUTTON}
          onPress={onPressDone}
        />
      </View>
    </UltraActionSheet>
  );
}

/**
 * The picture is requested for the width of the tile and shown whole inside the square, so a wide
 * photo leaves bars above and below. An empty name is read out as “Photo”, like a missing one.
 */
function Item({image, isSelected, onPress}: {image: NonRealmCoverImage; isSelected: boolean; onPress(): void}) {
  const width = useSquareSize();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={image.name || 'Photo'}
      {...selectedState(isSelected)}
      onPress={onPress}
      style={({pressed}) => [styles.tile, {width}, isSelected && styles.selected, pressed && styles.pressed]}
    >
      <Image source={image.croppedImageUrlBySize(width)} contentFit="contain" style={styles.picture} />
    </Pressable>
  );
}

/**
 * Uses the same width and tile style as Item, so that it lines up with the photos in its row.
 */
function PlusItem({onPress}: {onPress(): void}) {
  const width = useSquareSize();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Add new image"
      onPress={onPress}
      style={({pressed}) => [styles.tile, {width}, styles.plus, pressed && styles.pressed]}
    >
      <Icon name="plus" size={32} color={Colors.BLUE._THREE} />
    </Pressable>
  );
}

/**
 * Each tile has a border of 5 from the start, transparent until it is selected. Selecting only
 * changes the color, so the picture keeps its size. The order in the style arrays matters, because
 * later entries override the tile's own values.
 */
const styles = StyleSheet.create({
  grid: {paddingBottom: 8},
  tile: {
    aspectRatio: 1,
    margin: 1,
    borderWidth: 5,
    borderColor: 'transparent',
    backgroundColor: Colors.BLUE._THREE_OPACITY_15,
  },
  selected: {borderColor: Colors.BLUE._THREE},
  pressed: {opacity: 0.6},
  picture: {flex: 1},
  plus: {alignItems: 'center', justifyContent: 'center'},
  footer: {paddingHorizontal: 14, paddingTop: 8, paddingBottom: SCREEN._IS_IPHONE_X ? 34 : 14},
});
