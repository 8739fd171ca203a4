import { Component, type ReactNode } from 'react';
import { logFailure } from '@/core/log';
import { ErrorIndicator } from './ErrorIndicator';

interface ErrorBoundaryState {
  failed: boolean;
}

/** Replaces what fails to draw by the error screen; all that stands outside keeps working. */
export class ErrorBoundary extends Component<{ children?: ReactNode }, ErrorBoundaryState> {
  state: ErrorBoundaryState = { failed: false };

  static getDerivedStateFromError(): ErrorBoundaryState {
    return { failed: true };
  }

  componentDidCatch(error: unknown) {
    logFailure(error);
  }

  retry = () => this.setState({ failed: false });

  render() {
    return this.state.failed ? <ErrorIndicator onClose={this.retry} /> : this.props.children;
  }
}
