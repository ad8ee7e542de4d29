/*
 * Puts a file's status label in a row and adds a second, red one if the file has expired. `style`
 * applies to the row, while the other props go to the first label, which keeps showing the file's
 * own state.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {FileStatusView} from '@/src/app/Components/domain/FileStatusView';
import type {FileStatusFacts} from '@/src/app/Components/domain/fileStatusLabel';

export const FileStatusAndExpirationView = ({style, ...file}: FileStatusFacts & {style?: StyleProp<ViewStyle>}) => (
  <View style={[styles.row, style]}>
    <FileStatusView {...file} />
    {file.isExpired ? <FileStatusView fileState="expired" style={styles.expired} /> : null}
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 4},
  expired: {backgroundColor: Colors._QUILLNEST_RED},
});
