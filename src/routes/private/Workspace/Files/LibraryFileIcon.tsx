import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Icon} from '@/src/app/Components/Icon';
import {documentKind} from './documentKind';

interface LibraryFileIconProps {
  file?: {fileType?: string | null} | null;
  style?: StyleProp<ViewStyle>;
}

/** Shows what kind of document a file is. */
export function LibraryFileIcon({file, style}: LibraryFileIconProps) {
  const {icon} = documentKind(file?.fileType);
  return <View style={[styles.slot, style]}>{icon ? <Icon name={icon} size={37} /> : null}</View>;
}

const styles = StyleSheet.create({slot: {width: 37, height: 49, alignItems: 'center', justifyContent: 'center'}});
