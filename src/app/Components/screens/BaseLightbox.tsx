/*
 * The base of overlays that fade in over a dark backdrop, with the content supplied by a subclass
 * through `_innerRender`. Closing runs in a fixed order: `_dismiss` starts the exit animations,
 * `closeWhenStill` waits for them, removes the overlay and then tells the opener through
 * `data.close`. The entrance and exit animations are names kept in the state, so changing the
 * state is what plays them.
 */
import type {ReactNode} from 'react';
import {type LayoutChangeEvent, Pressable, StyleSheet, View} from 'react-native';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {Colors} from '@/constants/Colors';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import {ViewUtils} from '@/core/ViewUtils';
import {Navigation} from '@/navigation/Navigation';
import type {LightBoxAnimations} from '@/navigation/NavigationAdapter';
import {AnimatedView, afterAnimations} from '@/platform/animation';
import {IS_IPHONE} from '@/platform/device';
import {dismissKeyboard} from '@/platform/keyboard';
import {BaseScreen, type ScreenProps} from '@/src/app/Components/screens/BaseScreen';
import {KeyboardSpacer} from '@/src/app/Components/screens/KeyboardSpacer';

export interface LightboxProps extends ScreenProps {
  animations?: LightBoxAnimations;
  noBackground?: boolean;
  tapBackgroundToDismiss?: boolean;
  data?: {close?(): void};
}

export interface LightboxState {
  wrapperAnimation?: string;
  animation?: string;
}

/** While it is open, the top bar buttons of class screens do nothing. */
export class BaseLightbox<
  Props extends LightboxProps = LightboxProps,
  State extends LightboxState = LightboxState,
> extends BaseScreen<Props, State> {
  /**
   * Stays 0 until the first layout, and also when `animations` is given, because the content isn't
   * measured then.
   */
  _height = 0;
  private isDismissed = false;

  constructor(props: Props) {
    super(props);
    this._dismiss = this._dismiss.bind(this);
    this._innerRender = this._innerRender.bind(this);
    // The hook is called before the fields of a subclass are initialized, so an override must not
    // read them. Spreading false or undefined adds no key.
    this.state = {
      ...(this._isUseFadeAnimation() && {wrapperAnimation: 'fadeIn'}),
      ...(props.animations && {animation: props.animations.animateIn}),
    } as State;
  }

  /**
   * Decides whether mounting and unmounting send the events that switch the top bar buttons off
   * and on. Touches aren't handled here.
   */
  _isDisableTouchOutside() {
    return true;
  }

  _isUseFadeAnimation() {
    return true;
  }

  /**
   * If a subclass returns false, `_dismiss` neither hides the keyboard nor starts the exit
   * animations, and goes straight on to closing.
   */
  _isRunInitialDismiss() {
    return true;
  }

  componentDidMount() {
    super.componentDidMount();
    if (this._isDisableTouchOutside()) AppEventBus.syncEmit(EVENT.NAVIGATOR._DISABLE_BUTTONS);
  }

  componentWillUnmount() {
    super.componentWillUnmount();
    if (this._isDisableTouchOutside()) AppEventBus.syncEmit(EVENT.NAVIGATOR._ENABLE_BUTTONS);
  }

  onAndroidBackPressed() {
    this._dismiss();
    // Reports the press as handled even if the box is already closing, so that it isn't passed on
    // to an earlier back handler.
    return true;
  }

  /** Only the first call counts. `data.close` is called once the overlay is closed. */
  _dismiss() {
    if (this.isDismissed) return;
    this.isDismissed = true;
    if (this._isRunInitialDismiss()) this.initialDismiss();
    void this.closeWhenStill();
  }

  private async closeWhenStill() {
    // Removing the overlay at once would cut off the exit animations that `initialDismiss` has
    // just started.
    await afterAnimations();
    try {
      await Navigation.dismissOverlay(this.props.componentId);
    } catch (error) {
      // A failure is only logged, so `data.close` below is still called and the opener isn't left
      // waiting.
      Log.log('A light box was gone before it closed', error);
    }
    this.props.data?.close?.();
  }

  initialDismiss() {
    dismissKeyboard();
    // A function, so that `_getAnalyticsPage`, which throws unless a subclass overrides it, is
    // only called when there is an entrance animation to reverse and no `animateOut`.
    const exit = () =>
      this.props.animations?.animateOut ??
      ViewUtils.createAnimation('slideOut', 'y', this._getAnalyticsPage(), this._height);
    this.setStateWrapper({
      ...(this._isUseFadeAnimation() && {wrapperAnimation: 'fadeOut'}),
      ...(this.state.animation && {animation: exit()}),
    } as Partial<State>);
  }

  _innerRender(): ReactNode {
    return null;
  }

  _renderAbsoluteElement(): ReactNode {
    return null;
  }

  render(): ReactNode {
    const {animations, noBackground, tapBackgroundToDismiss} = this.props;
    const {animation, wrapperAnimation} = this.state;
    const box = (
      <View style={StyleSheet.absoluteFill}>
        <AnimatedView
          animation={wrapperAnimation}
          style={[StyleSheet.absoluteFill, !noBackground && styles.backdrop]}
        />
        <AnimatedView
          animation={animation}
          duration={animations && 250}
          onLayout={animations ? undefined : this.measure}
          style={styles.content}
        >
          {this._innerRender()}
          {this._renderAbsoluteElement()}
          <KeyboardSpacer />
        </AnimatedView>
      </View>
    );

    if (!IS_IPHONE) return box;
    return (
      <Pressable
        accessible={false}
        onPress={() => tapBackgroundToDismiss && this._dismiss()}
        style={StyleSheet.absoluteFill}
      >
        {box}
      </Pressable>
    );
  }

  /**
   * An arrow function because it is handed to `onLayout` without its object. The height goes into
   * the slide that `initialDismiss` creates.
   */
  private measure = ({nativeEvent}: LayoutChangeEvent) => {
    this._height = nativeEvent.layout.height;
  };
}

const styles = StyleSheet.create({
  backdrop: {backgroundColor: Colors.BLACK._ONE_OPACITY_2},
  content: {flex: 1, alignItems: 'center', justifyContent: 'center'},
});
