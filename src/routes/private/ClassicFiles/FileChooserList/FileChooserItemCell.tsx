/*
 * Draws one library file as a card that can be tapped, and uses the file's name as the
 * accessibility label, or 'File' if it has none.
 */
import {StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {NonRealmAsset} from '@/model/entities/NonRealmAsset';
import {FileView} from '@/src/app/Components/domain/FileView';
import {Chosen} from '@/src/app/Components/lists/Chosen';

interface FileChooserItemCellProps {
  file: NonRealmAsset;
  /**
   * Counts from 1 among the marked entries, and is undefined while this file isn't marked.
   */
  location?: number;
  onPress(): void;
}

export const FileChooserItemCell = ({file, location, onPress}: FileChooserItemCellProps) => (
  <Chosen location={location} accessibilityLabel={file.assetName ?? 'File'} onPress={onPress} style={styles.card}>
    <FileView file={file} numberOfLines={2} />
  </Chosen>
);

const styles = StyleSheet.create({
  card: {flex: 1, minHeight: 64, justifyContent: 'center', padding: 14, backgroundColor: Colors.WHITE._ONE},
});
