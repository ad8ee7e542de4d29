/*
 * Shows the icon that documentKind picks for a file's type, centred in a slot of fixed size. A
 * missing file or type gets the icon for unknown files.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Icon} from '@/src/app/Components/images/Icon';
import {documentKind} from './documentKind';

interface LibraryFileIconProps {
  file?: {fileType?: string | null} | null;
  style?: StyleProp<ViewStyle>;
}

export const LibraryFileIcon = ({file, style}: LibraryFileIconProps) => (
  <View style={[styles.slot, style]}>
    <Icon name={documentKind(file?.fileType).icon} size={37} />
  </View>
);

const styles = StyleSheet.create({slot: {width: 37, height: 49, alignItems: 'center', justifyContent: 'center'}});
