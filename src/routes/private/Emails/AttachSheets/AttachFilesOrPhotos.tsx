/*
 * Lists the three sources for an attachment, each row calling the matching handler from its props.
 */
import {View} from 'react-native';
import {SheetRow} from '@/src/app/Components/sheets/SheetRow';
import type {AttachSheetActions} from './useAttachActionSheetViewController';

/**
 * Picked from the hook's return type, so renaming a handler there fails type checking here.
 * Callers may spread the whole sheet object.
 */
type Sources = Pick<AttachSheetActions, 'onSelectFromQuillnestLibrary' | 'onSelectFromDevicePhotos' | 'onTakePhoto'>;

export const AttachFilesOrPhotos = (sources: Sources) => (
  <View style={{paddingBottom: 14}}>
    <SheetRow
      item={{title: 'Select from Quillnest Library', icon: 'library'}}
      onPress={sources.onSelectFromQuillnestLibrary}
    />
    <SheetRow item={{title: 'Select from device photos', icon: 'image'}} onPress={sources.onSelectFromDevicePhotos} />
    <SheetRow item={{title: 'Take new photo', icon: 'image-add'}} onPress={sources.onTakePhoto} />
  </View>
);
