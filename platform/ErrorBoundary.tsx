import {Component, type ReactNode} from 'react';

interface ErrorBoundaryProps {
  onFailure(error: unknown): void;
  /** What stands in the place of that which cannot be drawn; nothing by default. */
  renderFallback?(retry: () => void): ReactNode;
  children: ReactNode;
}

/** What cannot be drawn takes its own place down, not the app. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, {hasFailed: boolean}> {
  state = {hasFailed: false};

  static getDerivedStateFromError = () => ({hasFailed: true});

  componentDidCatch(error: unknown) {
    this.props.onFailure(error);
  }

  private retry = () => this.setState({hasFailed: false});

  render() {
    const {renderFallback, children} = this.props;
    return this.state.hasFailed ? renderFallback?.(this.retry) : children;
  }
}
