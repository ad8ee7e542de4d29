/*
 * Draws an animated text whose style is put together from the app's font, the caller's style and
 * an extra style from subclasses, in that order. A later entry wins over an earlier one.
 */
import type {TextProps} from 'react-native';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {AnimatedText} from '@/platform/animation';
import type {AnimationProps} from '@/platform/animation/types';
import {BaseComponent} from '@/src/app/Components/screens/BaseComponent';

const base = {fontFamily: FONTS._PROXIMA_NOVA};

/** A text in the app's font, for class screens and overlays. */
export class QNText extends BaseComponent<TextProps & AnimationProps> {
  /**
   * Subclasses override this to add a style that the caller's `style` can't undo.
   */
  _getExtraStyle(): object {
    return {};
  }

  render() {
    const style = [base, this.props.style, this._getExtraStyle()];
    this._fixStyle(style);
    // What follows the spread replaces the props of the same name.
    return <AnimatedText {...this.props} style={style} allowFontScaling={false} />;
  }
}
