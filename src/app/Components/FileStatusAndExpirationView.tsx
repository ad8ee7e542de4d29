/*
 * Shows a file's status and, once the file has expired, a second label in red beside it; the style
 * goes to the row, and everything else to the first label.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {FileStatusView, type FileStatusViewProps} from '@/src/app/Components/FileStatusView';

export const FileStatusAndExpirationView = ({style, ...file}: FileStatusViewProps) => (
  <View style={[styles.row, style]}>
    <FileStatusView {...file} />
    {file.isExpired ? <FileStatusView fileState="expired" style={styles.expired} /> : null}
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 4},
  expired: {backgroundColor: Colors._QUILLNEST_RED},
});
