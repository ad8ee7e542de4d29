/*
 * Fades in one quote over five seconds, with the text in italics and the author below it in
 * upright type. The hyphen before the author is added here, so the records hold the bare name.
 */
import {StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {AnimatedView} from '@/platform/animation';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import type {QuoteRecord} from './quotes';

export const Quote = ({quote}: {quote: QuoteRecord}) => (
  <AnimatedView animation="fadeIn" duration={5000} easing={[0.42, 0, 0.58, 1]} style={styles.quote}>
    <PaperText style={[styles.text, styles.italic]}>{quote.QUOTE}</PaperText>
    <PaperText style={styles.text}>{`-${quote.AUTHOR}`}</PaperText>
  </AnimatedView>
);

const styles = StyleSheet.create({
  quote: {alignSelf: 'stretch', gap: 20, paddingHorizontal: 24},
  text: {...Typography.body18, color: Colors.WHITE._ONE},
  italic: {fontStyle: 'italic'},
});
