import {StyleSheet, View} from 'react-native';
import {PaperText} from '@/src/app/Components/PaperText';
import {Typography} from '@/src/app/Components/Typography';

export const OnboardingTitleAndSubtitle = ({titleText, subTitleText}: {titleText: string; subTitleText?: string}) => (
  <View style={styles.block}>
    <PaperText accessibilityRole="header" style={styles.title}>
      {titleText}
    </PaperText>
    {subTitleText ? <PaperText style={[Typography.body16, styles.centred]}>{subTitleText}</PaperText> : null}
  </View>
);

const styles = StyleSheet.create({
  block: {gap: 8, paddingTop: 24, paddingBottom: 24, paddingHorizontal: 20},
  title: {...Typography.emphasis22, textAlign: 'center'},
  centred: {textAlign: 'center'},
});
