/*
 * Shows a lightbox with the reasons for disabling replies and passes on the one that was tapped.
 * It doesn't save anything itself: the choice is recorded in analytics, then sent over the app's
 * event bus together with the post's data, and the box is dismissed. The list of reasons drives
 * both the buttons and the status that is sent.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {OPPORTUNITY} from '@/constants/AppConstants/OPPORTUNITY';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {AppEventBus} from '@/core/AppEventBus';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {BaseLightbox, type LightboxProps} from '@/src/app/Components/screens/BaseLightbox';
import {QNText} from '@/src/app/Components/texts/QNText';

interface OppCloseReasonsProps extends LightboxProps {
  data: {opp: {id: string; lookingFor?: string; description?: string}; close?(): void};
}

const {_BOOKED_FROM_COMMUNITY, _BOOKED_FROM_OTHER, _ENOUGH_REPLIES, _OTHER} = OPPORTUNITY.STATUS_TYPES;

/**
 * Each pair holds the button text and the status, in the order shown on screen. The status is also
 * the React key, so no two reasons may share one. "as const" keeps the pairs as tuples, so that
 * destructuring gives each part its own type.
 */
const REASONS = [
  ['Booked from Community', _BOOKED_FROM_COMMUNITY],
  ['Booked from other source', _BOOKED_FROM_OTHER],
  ['I have enough replies', _ENOUGH_REPLIES],
  ['Other', _OTHER],
] as const;

/**
 * Read once when the module loads. It narrows the side space of the card and reduces the title's
 * text size.
 */
const IS_SMALL = SCREEN._IS_IPHONE_5;

/** Asks why the member disables replies to their post. */
export class OppCloseReasonsView extends BaseLightbox<OppCloseReasonsProps> {
  /**
   * Reporting the screen here makes it happen once for each box. In _innerRender it would be
   * repeated with every drawing.
   */
  constructor(props: OppCloseReasonsProps) {
    super(props);
    QNAnalyticsController.startScreen('Opp Close Reasons');
  }

  _getAnalyticsPage() {
    return 'close_opportunity_reasons';
  }

  /**
   * A tap on "Other" sends _OTHER twice: as the reason in analytics and as the status in the
   * update event.
   */
  private choose(status: string) {
    const {id, lookingFor = '', description} = this.props.data.opp;
    QNAnalyticsController.newTrackWithProperties('success', 'disable_replies', {
      page: 'opportunity',
      reason: status,
      opportunityId: id,
    });
    // The event carries the title and description along with the status, and names the id oppId. A
    // missing title becomes an empty string, while a missing description stays undefined.
    const data = {oppId: id, lookingFor, description, status};
    // The result isn't awaited, so the box closes at once and doesn't show whether the update
    // succeeded.
    void AppEventBus.asyncEmit(EVENT._COMMUNITY, {type: EVENT.COMMUNITY._UPDATE_ISO, data});
    this._dismiss();
  }

  _innerRender() {
    return (
      <View role="dialog" aria-modal aria-label="Why are you disabling replies?" style={styles.card}>
        <QNText accessibilityRole="header" style={styles.title}>
          Why are you disabling replies?
        </QNText>
        {REASONS.map(([text, status]) => (
          <Pressable
            key={status}
            accessibilityRole="button"
            onPress={() => this.choose(status)}
            style={({pressed}) => [styles.reason, pressed && styles.pressed]}
          >
            <QNText style={styles.text}>{text}</QNText>
          </Pressable>
        ))}
      </View>
    );
  }
}

/**
 * The card's width follows from the screen: a width of 390 gives 390 - 40 = 350, while a small
 * screen of 320 gives 320 - 20 = 300.
 */
const styles = StyleSheet.create({
  card: {
    width: SCREEN._WIDTH - (IS_SMALL ? 20 : 40),
    gap: 14,
    padding: 20,
    borderRadius: 8,
    backgroundColor: Colors.WHITE._TWO,
    boxShadow: '0 4px 16px rgba(0, 18, 71, 0.16)',
  },
  title: {
    fontSize: IS_SMALL ? 20 : 22,
    lineHeight: IS_SMALL ? 24 : 26,
    textAlign: 'center',
    color: Colors.BLACK._TWO,
  },
  reason: {
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: Colors.GREY._ONE,
  },
  pressed: {opacity: 0.6},
  text: {fontSize: 18, lineHeight: 22, color: Colors.BLACK._TWO},
});
