/*
 * Draws a small confirmation card with a picture, two lines of text and an OK button on top of the
 * shared lightbox base. It takes no data of its own and sends nothing: the base class supplies the
 * dismissal that the button calls.
 */
import {StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {SvgImage} from '@/platform/svg';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {BaseLightbox} from '@/src/app/Components/screens/BaseLightbox';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import picture from '@/src/assets/illustrations/invoice-sent.svg';

/** Tells the member that the test invoice was sent to their own email address. */
export class InvoiceSent extends BaseLightbox {
  _getAnalyticsPage() {
    return 'invoice_sent';
  }

  /**
   * The handler _dismiss is passed uncalled, so the card closes on the press and not while
   * rendering.
   */
  _innerRender() {
    return (
      <View role="alertdialog" aria-modal aria-label="Your invoice is on the way" style={styles.card}>
        <SvgImage source={picture} width={120} height={120} />
        <PaperText style={[Typography.title20, styles.text]}>Your invoice is on the way</PaperText>
        <PaperText style={[Typography.body18, styles.text]}>
          Check your inbox to view it as your clients will.
        </PaperText>
        <QNActionButton text="OK" size="large" isCapitalized={false} onPress={this._dismiss} />
      </View>
    );
  }
}

/**
 * The card is 30 narrower than the screen, so 390 gives 360. Spare height up to the minimum is
 * spread between the children.
 */
const styles = StyleSheet.create({
  card: {
    width: SCREEN._WIDTH - 30,
    minHeight: 360,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: 30,
    borderRadius: 4,
    backgroundColor: Colors.WHITE._ONE,
  },
  text: {textAlign: 'center'},
});
