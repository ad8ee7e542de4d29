/*
 * Offers to replace, crop or fade a chosen background image. It holds no image state of its own:
 * replacing and opacity go straight to the caller, while cropping runs through selectCrop, which
 * delivers the result to onCrop. “Done” closes the sheet, and the changes have been passed on by
 * then.
 */
import {StyleSheet, View} from 'react-native';
import type {ReportedPicture} from '@/bridge/PageReports';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {IconTextButton} from '../Controls/IconTextButton';
import {SliderProps} from '../Controls/SliderProps';
import {FlowActionSheet} from '../FlowActionSheet';
import {selectCrop} from './cropPicture';

interface ImageSettingsProps {
  title: string;
  /**
   * CROP is disabled while there is no image or the image has no url.
   */
  selectedImage?: ReportedPicture | null;
  /**
   * In percent, like imageOpacity in ImagePickerActionSheet.
   */
  opacity: number;
  /**
   * The sheet doesn't close itself after REPLACE; the caller has to move on to another sheet.
   */
  onReplace(): void;
  onCrop(image: ReportedPicture): void;
  onChangeOpacity(value: number): void;
  onClose(): void;
}

export function ImageSettingsActionSheet({title, selectedImage, opacity, onClose, ...changes}: ImageSettingsProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  return (
    <FlowActionSheet actionSheetRef={actionSheetRef} title={title} callbacks={{onDone: close}} onClose={onClose}>
      <View style={styles.buttons}>
        <IconTextButton icon="replace" text="REPLACE" onPress={changes.onReplace} />
        <IconTextButton
          icon="crop"
          text="CROP"
          disabled={!selectedImage?.url}
          onPress={() => selectedImage && void selectCrop(selectedImage, changes.onCrop)}
        />
      </View>
      <SliderProps text="Page background image opacity" minValue={0} value={opacity} save={changes.onChangeOpacity} />
    </FlowActionSheet>
  );
}

const styles = StyleSheet.create({buttons: {flexDirection: 'row', gap: 12, paddingVertical: 8}});
