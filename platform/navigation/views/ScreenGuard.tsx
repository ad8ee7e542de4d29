import {Component, type ReactNode} from 'react';
import {FAILURE} from '@/platform/navigation/tree/partNames';
import type {Screen} from '@/platform/navigation/tree/Screen';
import {tree} from '@/platform/navigation/tree/tree';
import type {FailureProps} from '@/platform/navigation/types';
import {Part} from './Part';

interface ScreenGuardProps extends Pick<FailureProps, 'isSheet'> {
  screen: Screen;
  children: ReactNode;
}

/** What cannot be drawn takes its own screen down, not the app. */
export class ScreenGuard extends Component<ScreenGuardProps, {hasFailed: boolean}> {
  state = {hasFailed: false};

  static getDerivedStateFromError = () => ({hasFailed: true});

  componentDidCatch(error: unknown) {
    tree.reportFailed(this.props.screen, error);
  }

  private tryAgain = () => {
    tree.setFailed(this.props.screen, false);
    this.setState({hasFailed: false});
  };

  render() {
    const {screen, isSheet, children} = this.props;
    if (!this.state.hasFailed) return children;
    if (screen.isNotice) return null;

    const isFirst = tree.presentationOf(screen.id) === 'root';
    const onBack = isFirst ? undefined : () => void tree.goBack();
    const passProps: FailureProps = {isSheet, onRetry: this.tryAgain, onBack};
    return <Part name={FAILURE} passProps={passProps} />;
  }
}
