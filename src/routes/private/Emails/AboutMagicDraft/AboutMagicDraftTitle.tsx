/*
 * Shows the title of the introduction to the AI composer with an icon beside it. The feature's
 * name is nested in the title's text, so both flow as one text and only the name is set in
 * italics.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {EntityUINames} from '@/constants/EntityUINames';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

export const AboutMagicDraftTitle = () => (
  <View style={styles.row}>
    <PaperText accessibilityRole="header" style={Typography.title18}>
      Introducing <PaperText style={styles.name}>{EntityUINames.AI_COMPOSER_FEATURE_NAME}</PaperText>
    </PaperText>
    <Icon name="draft" color={Colors.BLUE._THREE} />
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  name: {fontStyle: 'italic'},
});
