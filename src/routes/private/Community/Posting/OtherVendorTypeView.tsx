/*
 * Asks for a creative type in the member's own words, in a lightbox on top of BaseLightbox. The
 * typed text is kept in the state as it is, and a getter trims it wherever its length or final
 * value matters. The SAVE button and the done key of the keyboard both end in save, which reports
 * the text and then dismisses the lightbox.
 */
import {StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {QNTextInput} from '@/src/app/Components/fields/QNTextInput';
import {BaseLightbox, type LightboxProps, type LightboxState} from '@/src/app/Components/screens/BaseLightbox';
import {QNText} from '@/src/app/Components/texts/QNText';

interface OtherVendorTypeProps extends LightboxProps {
  /**
   * Gets the trimmed text, which has 2 to 25 characters, before the lightbox is dismissed.
   */
  onComplete(text: string): void;
}

/**
 * Counted after trimming, whereas the maximum limits what can be typed, spaces included.
 */
const MIN_LENGTH = 2;
const MAX_LENGTH = 25;

export class OtherVendorTypeView extends BaseLightbox<OtherVendorTypeProps, LightboxState & {text?: string}> {
  constructor(props: OtherVendorTypeProps) {
    super(props);
    QNAnalyticsController.startScreen('Other Vendor Type');
  }

  _getAnalyticsPage() {
    return 'signup_other_vendor_type';
  }

  _isUseFadeAnimation() {
    return false;
  }

  /**
   * An input of " a " counts as one character here, so SAVE stays disabled. The field itself shows
   * the untrimmed state, or a space typed after a word would vanish at once.
   */
  private get text() {
    return (this.state.text ?? '').trim();
  }

  /**
   * An arrow function keeps its this when it's passed as a handler.
   */
  private save = () => {
    // The done key reaches this method even while the button is disabled, so the length is checked
    // here too.
    if (this.text.length < MIN_LENGTH) return;
    this.props.onComplete(this.text);
    this._dismiss();
  };

  _innerRender() {
    return (
      <View role="dialog" aria-modal aria-label="Please specify your creative type" style={styles.card}>
        <QNText style={styles.title}>Please specify your creative type</QNText>
        <QNTextInput
          autoFocus
          accessibilityLabel="Creative type"
          placeholder={`${MAX_LENGTH} chars max`}
          placeholderTextColor={Colors.GREY._TWO}
          maxLength={MAX_LENGTH}
          returnKeyType="done"
          selectionColor={Colors._QUILLNEST}
          value={this.state.text ?? ''}
          onChangeText={text => this.setStateWrapper({text})}
          onSubmitEditing={this.save}
          style={styles.field}
        />
        <QNActionButton size="large" text="SAVE" disabled={this.text.length < MIN_LENGTH} onPress={this.save} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  card: {
    width: SCREEN._WIDTH - (SCREEN._IS_IPHONE_5 ? 30 : 50),
    gap: 20,
    padding: 20,
    borderRadius: 4,
    backgroundColor: Colors.WHITE._ONE,
  },
  title: {fontSize: 16, fontWeight: '500', color: Colors.BLACK._TWO},
  field: {height: 32, padding: 0, fontSize: 20, color: Colors.BLACK._TWO},
});
