/*
 * Shows the looping draft animation with a caption while a new draft is written; it has no props
 * and runs until its parent removes it.
 */
import {StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {DraftAnimation} from './DraftAnimation';

export const RegenerateLoader = () => (
  <View accessibilityRole="progressbar" style={styles.block}>
    <DraftAnimation />
    <PaperText style={Typography.title20}>Writing a new draft…</PaperText>
  </View>
);

/**
 * Takes 60% of the screen height, such as 480 of 800, so that the animation is centred in a raised
 * sheet.
 */
const styles = StyleSheet.create({
  block: {height: SCREEN._HEIGHT * 0.6, alignItems: 'center', justifyContent: 'center', gap: 32},
});
