import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface TitleProps {
  titleText: string;
  subTitleText?: string;
  style?: StyleProp<ViewStyle>;
}

export const OnboardingTitleAndSubtitle = ({titleText, subTitleText, style}: TitleProps) => (
  <View style={[styles.block, style]}>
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
