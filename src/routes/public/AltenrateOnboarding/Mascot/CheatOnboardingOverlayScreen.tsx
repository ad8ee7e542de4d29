/*
 * Draws a round mascot that floats over other pages and is steered by events alone. Mounting
 * subscribes to the events, each handler writes a small change to the state, and the render turns
 * that state into a scale, a vertical shift and an optional number. Size and position are separate
 * flags, so some events change one and others both.
 */
import {StyleSheet} from 'react-native';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {Log} from '@/core/Log';
import {AnimatedView, animations} from '@/platform/animation';
import {GlidingView} from '@/platform/animation/GlidingView';
import {SvgImage} from '@/platform/svg';
import {BaseNotificationView, type NotificationViewProps} from '@/src/app/Components/notices/BaseNotificationView';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import mascot from '@/src/assets/illustrations/mascot.svg';

const {ONBOARDING, IN_APP_NOTIFICATION} = EVENT;
const SIZE = 58;
const SMALL = 44;
const BELOW_NOTCH = 44;
const LOWER = 48;

animations.set('mascotGrows', {to: {scale: 1}});
// The scale is 44 / 58, about 0.76. The image keeps its layout size of 58 and is only drawn
// smaller, so nothing around it moves.
animations.set('mascotShrinks', {to: {scale: SMALL / SIZE}});

/**
 * All fields are optional: unset flags mean full size and the upper position, and an unset page
 * means no number.
 */
interface Look {
  isSmall?: boolean;
  isLow?: boolean;
  page?: number;
}

/** The mascot over the pages of the sign-up. These pages change its size and position by events. */
export class CheatOnboardingOverlayScreen extends BaseNotificationView<NotificationViewProps, Look> {
  componentDidMount() {
    // The base class has its own work on mount, so this call must stay when the method is changed.
    super.componentDidMount();
    // Builds a handler with a fixed change, so the event's own arguments are ignored. The name is
    // logged only if one is given.
    const look = (changes: Look, name?: string) => () => {
      if (name) Log.log(name);
      this.setStateWrapper(changes);
    };
    this.addListener(ONBOARDING._SCALE_DOWN_IMAGE, look({isSmall: true}, 'scale down'));
    this.addListener(ONBOARDING._SCALE_UP_IMAGE, look({isSmall: false}, 'scale up'));
    this.addListener(ONBOARDING._SCALE_UP_AND_EXPAND, look({isSmall: false, isLow: true}));
    this.addListener(ONBOARDING._SCALE_DOWN_AND_SHRINK, look({isSmall: true, isLow: false}));
    // Can't use look, because the number arrives with the event.
    this.addListener(ONBOARDING._SHOW_NUMBER, page => this.setStateWrapper({page}));
    this.addListener(ONBOARDING._HIDE_NUMBER, look({page: undefined}));
  }

  _getDismissEventName() {
    return IN_APP_NOTIFICATION._DISMISS_CHEAT_OVERLAY;
  }

  _getWrapperStyle() {
    return styles.overlay;
  }

  _innerRender() {
    const {isSmall, isLow, page} = this.state;
    // Compares with undefined so that a page 0 would still be drawn.
    return (
      <>
        {page === undefined ? null : <PaperText style={styles.page}>{page}</PaperText>}
        <GlidingView translateY={isLow ? LOWER : 0}>
          <AnimatedView animation={isSmall ? 'mascotShrinks' : 'mascotGrows'} duration={300} style={styles.frame}>
            <SvgImage source={mascot} width={SIZE} />
          </AnimatedView>
        </GlidingView>
      </>
    );
  }
}

/**
 * With pointerEvents 'none' the overlay lets taps through to the page below it. The number is
 * placed absolutely, so showing or hiding it doesn't shift the mascot, and a radius of half the
 * size makes the frame a circle.
 */
const styles = StyleSheet.create({
  overlay: {
    alignSelf: 'center',
    alignItems: 'center',
    width: SCREEN._WIDTH - 200,
    paddingTop: SCREEN._IS_IPHONE_X ? BELOW_NOTCH : 24,
    pointerEvents: 'none',
  },
  page: {...Typography.body16, position: 'absolute', top: 0, color: Colors.GREY._THREE},
  frame: {width: SIZE, height: SIZE, borderRadius: SIZE / 2, overflow: 'hidden', backgroundColor: Colors.BLUE._THREE},
});
