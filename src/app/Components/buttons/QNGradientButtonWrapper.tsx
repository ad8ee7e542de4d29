/*
 * Sets a full-width action button on a gradient strip, either in the normal layout or pinned to
 * the bottom over the content. The strip only arranges things: text, enabled state and press
 * handler go on to the button inside.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native';
import {BUTTON} from '@/constants/AppConstants/BUTTON';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {BaseComponent} from '@/src/app/Components/screens/BaseComponent';

interface QNGradientButtonWrapperProps {
  buttonText: string;
  onPress(): void;
  isEnabled: boolean;
  /**
   * Left undefined, it falls back to the button's own default, which capitalizes the text.
   */
  isCapitalized?: boolean;
  /** Covers the bottom of the content. */
  isFloating?: boolean;
  /**
   * Goes to the strip, after its own styles; `textStyle` goes to the button's text.
   */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** The height of the strip above its button. */
export const FADE = 28;

/** The main button of a screen. It is on a strip into which the content fades out. */
export class QNGradientButtonWrapper extends BaseComponent<QNGradientButtonWrapperProps> {
  render() {
    const {buttonText, onPress, isEnabled, isCapitalized, isFloating, style, textStyle} = this.props;
    return (
      <LinearGradient
        colors={[Colors.WHITE._OPACITY_00, Colors.WHITE._OPACITY_E5]}
        style={[styles.strip, isFloating && styles.floating, style]}
      >
        <QNActionButton
          size="large"
          text={buttonText}
          isCapitalized={isCapitalized}
          customTextStyle={textStyle}
          customContainerStyle={styles.button}
          onPress={onPress}
          disabled={!isEnabled}
        />
      </LinearGradient>
    );
  }
}

/**
 * `box-none` lets touches on the faded part through to the content, while the button still gets
 * its own. The strip's height is fixed, so a larger `FADE` leaves less of it for the button.
 * `flex: 1` stretches the button along the row, between side margins of 14.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    height: BUTTON._SPECIAL_HEIGHT,
    paddingTop: FADE,
    paddingBottom: SCREEN._IS_IPHONE_X ? 34 : 14,
    pointerEvents: 'box-none',
  },
  floating: {position: 'absolute', left: 0, right: 0, bottom: 0},
  button: {flex: 1, marginHorizontal: 14},
});
