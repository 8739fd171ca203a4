/*
 * Catches what its children throw while rendering, reports it and shows the result of
 * `renderFailure` instead. The failure ends when `retry` is called or a different `resetKey`
 * arrives, and the children are then rendered again.
 */
import { Component, type ReactNode } from 'react';
import { logFailure } from '@/core/log';
import { reportFailure } from '@/platform/crashReports';

interface ErrorCatcherProps {
  resetKey?: string;
  renderFailure?: (retry: () => void) => ReactNode;
  onRenderError?: () => void;
  children?: ReactNode;
}

interface ErrorCatcherState {
  resetKey?: string;
  failed: boolean;
}

/** An error boundary for a part of a page. For whole pages, use `ErrorBoundary`. */
export class ErrorCatcher extends Component<ErrorCatcherProps, ErrorCatcherState> {
  state: ErrorCatcherState = { resetKey: this.props.resetKey, failed: false };

  /**
   * The last key is kept in the state because this static method gets no previous props to compare
   * with.
   */
  static getDerivedStateFromProps({ resetKey }: ErrorCatcherProps, state: ErrorCatcherState) {
    return resetKey === state.resetKey ? null : { resetKey, failed: false };
  }

  static getDerivedStateFromError() {
    return { failed: true };
  }

  componentDidCatch(error: unknown) {
    logFailure(error);
    reportFailure(error);
    this.props.onRenderError?.();
  }

  retry = () => this.setState({ failed: false });

  render() {
    return this.state.failed ? this.props.renderFailure?.(this.retry) : this.props.children;
  }
}
