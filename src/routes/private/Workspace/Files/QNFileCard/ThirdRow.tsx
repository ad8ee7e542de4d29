import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {Icon} from '@/src/app/Components/Icon';
import {PaperText} from '@/src/app/Components/PaperText';
import {Typography} from '@/src/app/Components/Typography';

const {_AGREEMENT, _PROPOSAL, _INVOICE, _BROCHURE, _QUESTIONNAIRE, _TIMELINE} = WORKSPACE_FILES;

const ICONS: Record<string, string | undefined> = {
  [_AGREEMENT]: 'signature',
  [_PROPOSAL]: 'draft',
  [_INVOICE]: 'invoice',
  [_BROCHURE]: 'image',
  [_QUESTIONNAIRE]: 'contact-forms',
  [_TIMELINE]: 'clock',
};

const labelOf = (type: string) => (type === _AGREEMENT ? 'Contract' : type.charAt(0).toUpperCase() + type.slice(1));

/** What kind of file a card shows. */
export const ThirdRow = ({type = '', style}: {type?: string; style?: StyleProp<ViewStyle>}) => (
  <View style={[styles.row, style]}>
    <View style={styles.icon}>
      <Icon name={ICONS[type] ?? 'draft'} />
    </View>
    <PaperText style={Typography.body14}>{labelOf(type)}</PaperText>
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  icon: {width: 24, height: 24},
});
