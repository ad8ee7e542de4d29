import {Component, type ReactNode} from 'react';

interface ErrorBoundaryProps {
  onFailure(error: unknown): void;
  /** Without it, nothing is rendered after an error. */
  renderFallback?(retry: () => void): ReactNode;
  children: ReactNode;
}

/** Without a boundary, an error during rendering removes the whole app from the screen. */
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
