/*
 * Shows a file's type as an icon with a label beside it. A type that has no entry in FileKindIcons
 * gets the "note" icon.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {FileKindIcons} from '@/constants/FileKindIcons';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

/**
 * Agreements are labelled "Contract". Other types just get a capital first letter and are
 * otherwise unchanged, so "invoice" becomes "Invoice".
 */
const labelOf = (type: string) =>
  type === WORKSPACE_FILES._AGREEMENT ? 'Contract' : type.charAt(0).toUpperCase() + type.slice(1);

export const ThirdRow = ({type = '', style}: {type?: string; style?: StyleProp<ViewStyle>}) => (
  <View style={[styles.row, style]}>
    <View style={styles.icon}>
      <Icon name={FileKindIcons[type] ?? 'note'} />
    </View>
    <PaperText style={Typography.body14}>{labelOf(type)}</PaperText>
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  icon: {width: 24, height: 24},
});
