import type {ReactNode} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import type {EventOf} from '@/core/AppEvents';
import {Log} from '@/core/Log';
import {hidesOf} from '@/navigation/messageBarHides';
import {Navigation} from '@/navigation/Navigation';
import {AnimatedView, afterAnimations} from '@/platform/animation';
import {BaseComponent} from '@/src/app/Components/screens/BaseComponent';

export interface NotificationViewProps {
  componentId: string;
  /**
   * How often bars of this kind had been hidden when this bar was requested. If one has been hidden since then, this
   * bar closes at once.
   */
  hidesBefore?: number;
}

interface NotificationViewState {
  wrapperAnimation: string;
  dismissed?: boolean;
}

export class BaseNotificationView<
  Props extends NotificationViewProps = NotificationViewProps,
  State extends object = object,
> extends BaseComponent<Props, State & NotificationViewState> {
  state = {wrapperAnimation: 'slideInDown'} as State & NotificationViewState;

  componentDidMount() {
    super.componentDidMount();
    const event = this._getDismissEventName();
    if (!event) return;
    this.addListener(event, () => this._dismiss());
    const {hidesBefore} = this.props;
    if (hidesBefore !== undefined && hidesOf(event) > hidesBefore) this._dismiss();
  }

  /** The event that closes the bar. */
  _getDismissEventName(): EventOf<undefined> | undefined {
    return undefined;
  }

  _getWrapperStyle(): StyleProp<ViewStyle> {
    return undefined;
  }

  _innerRender(): ReactNode {
    return null;
  }

  _dismiss() {
    if (this.state.dismissed) return;
    this.setStateWrapper({wrapperAnimation: 'fadeOutUp', dismissed: true} as Partial<State & NotificationViewState>);
    void this.closeWhenStill();
  }

  dismissAfter(seconds: number) {
    setTimeout(() => this._dismiss(), seconds * 1000);
  }

  private async closeWhenStill() {
    await afterAnimations();
    Navigation.dismissOverlay(this.props.componentId).catch(error =>
      Log.log('A message bar was gone before it closed', error),
    );
  }

  render() {
    return (
      <AnimatedView
        accessibilityRole="alert"
        accessibilityLiveRegion="assertive"
        animation={this.state.wrapperAnimation}
        duration={300}
        style={this._getWrapperStyle()}
      >
        {this._innerRender()}
      </AnimatedView>
    );
  }
}
