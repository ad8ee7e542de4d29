/*
 * Leads the member through two steps: choosing a background image in the photo library, then
 * adjusting it in the settings. “Done” in the library leads to the settings. Each chosen image
 * goes to onSelect at once, and so does a cropped one, because a crop also yields a picture
 * record.
 */
import type {ReportedPicture} from '@/bridge/PageReports';
import {DEFAULT_STATE} from '../sheetStack';
import {useActionSheetManager} from '../useActionSheetManager';
import {ImageSettingsActionSheet} from './ImageSettingsActionSheet';
import {PhotoLibraryPicker} from './PhotoLibraryPicker';

interface ImagePickerActionSheetProps {
  selectedImage?: ReportedPicture | null;
  /** In percent. */
  imageOpacity: number;
  onSelect(image: ReportedPicture): void;
  onChangeOpacity(value: number): void;
  /** Called when the member has finished with the image. */
  onClose(): void;
}

export function ImagePickerActionSheet({onClose, ...props}: ImagePickerActionSheetProps) {
  const {selectedImage, imageOpacity, onSelect, onChangeOpacity} = props;
  const {viewState, goto, onCloseFinish} = useActionSheetManager<'IMAGE_PICKER' | 'IMAGE_SETTINGS'>({
    initialState: 'IMAGE_PICKER',
    onDefaultState: onClose,
  });
  if (viewState === DEFAULT_STATE) return null;
  // The library's selection is matched by _id first and by id if that is absent. In the settings,
  // replacing and closing both finish the sheet, but only closing passes true to onCloseFinish.
  return viewState === 'IMAGE_PICKER' ? (
    <PhotoLibraryPicker
      selectedItemId={selectedImage?._id ?? selectedImage?.id}
      onPress={onSelect}
      onDone={() => goto('IMAGE_SETTINGS')}
      onClose={() => onCloseFinish()}
    />
  ) : (
    <ImageSettingsActionSheet
      title="Background image"
      selectedImage={selectedImage}
      opacity={imageOpacity}
      onReplace={() => onCloseFinish()}
      onCrop={onSelect}
      onChangeOpacity={onChangeOpacity}
      onClose={() => onCloseFinish(true)}
    />
  );
}
