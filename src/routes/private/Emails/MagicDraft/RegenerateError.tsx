/*
 * Tells the member that the rewrite failed and offers two ways on: try the same rewrite again, or
 * go back to the earlier draft. Both are left to the caller's callbacks, so this view changes no
 * state itself. The alert role and the assertive live region are there for screen readers, since
 * the message takes the place of the loader without any tap.
 */
import {StyleSheet} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {EntityUINames} from '@/constants/EntityUINames';
import {AnimatedView} from '@/platform/animation';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

/** Shown if rewriting the draft has failed. The previous version still exists. */
export const RegenerateError = ({onTryAgain, onCancel}: {onTryAgain(): void; onCancel(): void}) => (
  <AnimatedView
    accessibilityRole="alert"
    accessibilityLiveRegion="assertive"
    animation="fadeIn"
    duration={400}
    style={styles.block}
  >
    <PaperText style={[Typography.body18, styles.text]}>
      Sorry, there was an issue and <PaperText style={styles.name}>{EntityUINames.AI_COMPOSER_FEATURE_NAME}</PaperText>{' '}
      couldn’t draft a response.
    </PaperText>
    <QNActionButton
      text="TRY AGAIN"
      theme="primary alternative"
      size="large"
      customContainerStyle={styles.button}
      onPress={onTryAgain}
    />
    <QNActionButton
      text="VIEW PREVIOUS VERSION"
      theme="secondary"
      size="large"
      customContainerStyle={styles.button}
      onPress={onCancel}
    />
  </AnimatedView>
);

/**
 * Sizes are shares of the screen: with 400 by 800 points, the block is 560 high and each button
 * 324 wide. The fixed height is what gives the centred content room inside the sheet.
 */
const styles = StyleSheet.create({
  block: {height: SCREEN._HEIGHT * 0.7, alignItems: 'center', justifyContent: 'center', gap: 15, paddingHorizontal: 24},
  text: {textAlign: 'center', marginBottom: 5},
  name: {fontStyle: 'italic'},
  button: {width: SCREEN._WIDTH * 0.81},
});
