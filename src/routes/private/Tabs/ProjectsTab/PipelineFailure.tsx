/*
 * Shows that loading failed, with a picture, the given text and a button to try again. It holds no
 * state: the parent decides when it appears and what a retry does.
 */
import {StyleSheet, View} from 'react-native';
import {SvgImage} from '@/platform/svg';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import unplugged from '@/src/assets/illustrations/error-unplugged.svg';
import {StageButton} from './StageButton';

interface PipelineFailureProps {
  text: string;
  onRetry(): void;
}

/**
 * The live region lets Android's screen reader announce the text when it appears, without
 * interrupting current speech.
 */
export const PipelineFailure = ({text, onRetry}: PipelineFailureProps) => (
  <View accessibilityLiveRegion="polite" style={styles.page}>
    <SvgImage source={unplugged} width={220} height={168} />
    <PaperText style={[Typography.title20, styles.text, styles.title]}>{text}</PaperText>
    <StageButton text="TRY AGAIN" onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  page: {alignItems: 'center', paddingTop: 58, paddingBottom: 32},
  text: {marginTop: 10, marginHorizontal: 20, textAlign: 'center'},
  title: {fontWeight: '500'},
});
