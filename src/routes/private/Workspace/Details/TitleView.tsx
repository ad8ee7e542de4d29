/*
 * Draws the title line of a details row: an optional icon, the title in capitals and an optional
 * text at the right. The title is announced as a header, so a screen reader can move between rows
 * by it.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {DetailsTitle} from '@/controllers/Projects/ProjectDetailsSection';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

export const TitleView = ({titleObj}: {titleObj: DetailsTitle}) => {
  const {text, icon, rightTitle} = titleObj;
  return (
    <View style={styles.line}>
      {icon ? <Icon name={icon} size={18} color={Colors.GREY._TWO} /> : null}
      <PaperText accessibilityRole="header" aria-level={2} style={[Typography.emphasis14, styles.title]}>
        {text.toUpperCase()}
      </PaperText>
      {rightTitle ? <PaperText style={Typography.body14}>{rightTitle}</PaperText> : null}
    </View>
  );
};

/**
 * The title's flex fills the space left over, which pushes the right-hand text to the edge.
 */
const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', gap: 7},
  title: {flex: 1, letterSpacing: 0.4, color: Colors.GREY._TWO},
});
