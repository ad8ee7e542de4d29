import {type StyleProp, StyleSheet, type TextStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {NewBrandColors} from '@/constants/NewBrandColors';
import {PaperText} from '@/src/app/Components/texts/PaperText';

export const NewBadge = ({style}: {style?: StyleProp<TextStyle>}) => (
  <PaperText style={[styles.badge, style]}>NEW</PaperText>
);

const styles = StyleSheet.create({
  badge: {
    paddingHorizontal: 5,
    paddingVertical: 1,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: NewBrandColors.YELLOW._ONE,
    fontSize: 14,
    lineHeight: 18,
    fontWeight: 'bold',
    color: Colors._QUILLNEST,
  },
});
