/*
 * Shows a file as an icon for its type, followed by its name unless `isJustImage` is set. The type
 * is derived from the name alone, so no other data of the file is needed.
 */
import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {getFileType} from '@/core/getFileType';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface FileViewProps {
  file: {assetName?: string | null};
  isJustImage?: boolean;
  numberOfLines?: number;
  textStyle?: StyleProp<TextStyle>;
}

const {_PNG, _PDF, _JPG, _XLS, _DOC, _HTML} = ICON_IMAGE.FILE;

/**
 * Keys have to be lower case, because the type is lowercased before the lookup: "PDF" finds `pdf`.
 * A type without an entry gets the `_HTML` icon.
 */
const ICONS: Record<string, string> = {
  png: _PNG,
  pdf: _PDF,
  jpeg: _JPG,
  jpg: _JPG,
  xls: _XLS,
  xlsx: _XLS,
  docx: _DOC,
  doc: _DOC,
};

export const FileView = ({file: {assetName}, isJustImage, numberOfLines = 1, textStyle}: FileViewProps) => (
  <View style={styles.row}>
    <Icon name={ICONS[getFileType(assetName ?? '').toLowerCase()] ?? _HTML} color={Colors.GREY._TWO} />
    {isJustImage ? null : (
      <PaperText numberOfLines={numberOfLines} style={[Typography.body16, styles.name, textStyle]}>
        {assetName}
      </PaperText>
    )}
  </View>
);

/**
 * `flexShrink` lets a long name be shortened within the row instead of running past its edge.
 */
const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center', gap: 12}, name: {flexShrink: 1}});
